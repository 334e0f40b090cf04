/*
 * Draws a full-width row with a translated text on the left and a chevron on the right, and hands
 * presses to the caller. The whole row is the touch target, and the text inside isn't a separate
 * stop for screen readers.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yLinkButton } from '@/ui-kit/util/a11y';

/** The link to the booking information of a class. */
export function MGroupTrainingInfoPolicies({ onPress }: { onPress?: () => void }) {
  const { primary } = useThemeColors();
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      {...a11yLinkButton({ hint: t('accessibility:infoLinkHint') })}
      onPress={onPress}
      style={styles.row}
      testID="info link"
    >
      <LightText accessible={false} type="secondaryBaseBold" title={t('services:bookingInformation')} />
      <Icon name="chevron-right" size={32} color={primary[200]} />
    </TouchableOpacity>
  );
}

/**
 * `minHeight` keeps the row at least 44 points high, so it stays easy to press even though the
 * icon is only 32.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 44 },
});
