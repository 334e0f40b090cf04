import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MGenericReceiptNote } from '@/ui-kit/cards/MGenericReceiptNote/MGenericReceiptNote';

export type AgreementNoteProps = { onPressLink?: () => void; paddingTop?: number; paddingHorizontal?: number };
type Props = AgreementNoteProps & { title: string; description: string; linkText: string };

export const DEFAULT_PADDING = 23;

/** Tells a member what is still to be agreed on, and leads there. */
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
