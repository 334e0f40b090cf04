/*
 * Shows the fee as a single cart line inside a `DetailsSection`. It builds its own row instead of
 * using `DetailRow` and `Detail`, because each side stacks two texts without a grey label: the
 * fee's name above the quantity, and "pay today" above the price.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { DetailsSection } from '../DetailsSection/DetailsSection';

/**
 * `price` is shown as it is, so it must already be formatted. Without a `quantity`, the line says
 * 0 pieces.
 */
type Props = { price: string; quantity?: number };

/** Shows the no-show fee, which a suspended member pays in order to book classes again. */
export function MNoShowFeeDetails({ price, quantity = 0 }: Props) {
  const { t } = useTranslation();
  return (
    <DetailsSection heading={t('orders:yourCart')} headingTestID={getTestID('noShow_fee_details_header')}>
      <View style={styles.row}>
        <View style={styles.fee}>
          <LightText type="secondarySmRegular" numberOfLines={1} title={t('orders:noShowFee')} />
          <LightText
            type="secondarySmRegular"
            numberOfLines={1}
            testID={getTestID('noShow_fee_details_quantity')}
            title={`${quantity} ${t('subscription:pcs')}`}
          />
        </View>
        <View style={styles.price}>
          <LightText type="secondary3XsRegular" numberOfLines={1} title={t('orders:payToday').toUpperCase()} />
          <LightText
            type="secondarySmRegular"
            numberOfLines={1}
            testID={getTestID('noShow_fee_details_price')}
            title={price}
          />
        </View>
      </View>
    </DetailsSection>
  );
}

/**
 * Only the fee's side may shrink. A View in React Native doesn't shrink by default, so if space is
 * short, the fee's texts are cut off before the price is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  fee: { flexShrink: 1 },
  price: { alignItems: 'flex-end' },
});
