import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton } from '@/ui-kit/util/a11y';
import { widenTouch } from '@/ui-kit/util/widenTouch';

export enum ViewMoreType {
  MORE,
  LESS,
}

type Props = { type?: ViewMoreType; onPress?: () => void; isTextUnderlined?: boolean };

export function MViewMore({ type = ViewMoreType.MORE, onPress, isTextUnderlined = true }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const title = t(
    type === ViewMoreType.MORE ? 'groupActivityDetailsPage:viewMore' : 'groupActivityDetailsPage:viewLess',
  );
  return (
    <TouchableOpacity
      {...a11yLinkButton({ label: title, hint: t('accessibility:seeMoreHint') })}
      onPress={onPress}
      style={styles.link}
      testID="view more"
    >
      <MText
        accessible={false}
        type="secondaryXsMedium"
        color={primary[200]}
        style={isTextUnderlined && styles.underlined}
        title={title}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: widenTouch(14, 10),
  underlined: { textDecorationLine: 'underline' },
});
