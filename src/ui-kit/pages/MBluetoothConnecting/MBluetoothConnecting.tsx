/*
 * Fills the page with a Bluetooth icon and instructions for unlocking a door. It neither scans nor
 * checks any setting itself: the parent decides when to show it, and `isLocationOff` picks the
 * last line.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';

/** Shown on the page that unlocks doors, until the phone has found a card reader. */
export function MBluetoothConnecting({ isLocationOff = false }: { isLocationOff?: boolean }) {
  const { t } = useTranslation('bluetoothEntrance');
  const { primary } = useThemeColors();
  // On Android, the polite live region lets the screen reader announce a changed text, such as the
  // switch to the location hint, without interrupting what it is saying.
  return (
    <View style={styles.page} accessibilityLiveRegion="polite">
      <Icon name="bluetooth" size={100} color={primary[200]} />
      <MText type="secondarySmRegular" color={primary[100]} title={t('connecting')} />
      <LightText type="secondaryMdBold" marginTop={20} textAlign="center" title={t('standCloseToDoorToUnlock')} />
      <LightText
        type="secondarySmRegular"
        textAlign="center"
        title={t(isLocationOff ? 'turnOnLocation' : 'makeSureBTEnabled')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 8, justifyContent: 'center', padding: 20 },
});
