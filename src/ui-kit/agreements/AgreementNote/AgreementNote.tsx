import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MGenericReceiptNote } from '@/ui-kit/cards/MGenericReceiptNote/MGenericReceiptNote';

export type AgreementNoteProps = { onPressLink?: () => void; paddingTop?: number; paddingHorizontal?: number };
type Props = AgreementNoteProps & { title: string; description: string; linkText: string };

export const DEFAULT_PADDING = 23;

/** A note about an agreement that the member still has to complete or sign, with a link for doing so. */
export function AgreementNote({
  onPressLink,
  paddingTop = 20,
  paddingHorizontal = DEFAULT_PADDING,
  title,
  description,
  linkText,
}: Props) {
  const { primary } = useThemeColors();
  return (
    <View style={{ backgroundColor: primary[600], marginTop: paddingTop, paddingHorizontal, paddingVertical: 16 }}>
      <MGenericReceiptNote
        title={title}
        description={description}
        linkButtonText={linkText}
        onPressLinkButton={onPressLink}
      />
    </View>
  );
}
