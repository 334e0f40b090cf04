/*
 * Puts the price title at one end of a row and, at the other, either a turning loader or the
 * formatted price.
 */
import { StyleSheet, View } from 'react-native';
import type { Money } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { TurningIcon } from '@/ui-kit/pictures/TurningIcon/TurningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';

/** What the chosen number of participants costs. */
export function EventPrice({ price, isLoading }: { price: Money | null; isLoading: boolean }) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const { getFormattedPrice } = useCurrencyFormatter();
  // Loading wins over the price: an amount that is still held from an earlier count stays hidden
  // until the new one is there. With no price and no loading, the title stands alone.
  return (
    <View style={styles.row}>
      <SectionTitle title={t('eventDetails:price')} />
      {isLoading ? <TurningIcon name="loader" size={20} color={primary[200]} isRotating /> : null}
      {price && !isLoading ? <LightText type="secondaryBaseBold" title={getFormattedPrice(price)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
