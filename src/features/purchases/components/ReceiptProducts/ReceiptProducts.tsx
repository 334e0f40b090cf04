/*
 * Renders a receipt's items under one heading, each with its name above a line for quantity and
 * price. Unlike `ReceiptItems`, it makes no difference between kinds of items and keeps the
 * heading when the list is empty.
 */
import { StyleSheet, View } from 'react-native';
import type { ReceiptData } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/** Lists all items of a receipt, whatever kind of product they are. */
export function ReceiptProducts({ items = [] }: { items?: ReceiptData['items'] }) {
  const { t } = useTranslation('transactions');
  const { getFormattedPrice } = useCurrencyFormatter();
  // A quantity of 2 is shown as "2" between the translated label and unit. Zero is shown as "0",
  // because `??` puts a dash only for null or undefined.
  return (
    <DetailsSection heading={t('products')}>
      {items.map(({ id, product, quantity, price }) => (
        <View key={id}>
          <LightText type="secondarySmBold" numberOfLines={1} title={product?.name} />
          <View style={styles.row}>
            <LightText
              type="secondary2XsRegular"
              numberOfLines={1}
              title={`${t('qty')} - ${quantity ?? '-'} ${t('pcs')}`}
            />
            <LightText type="secondary2XsRegular" numberOfLines={1} title={getFormattedPrice(price)} />
          </View>
        </View>
      ))}
    </DetailsSection>
  );
}

/**
 * Pushes the quantity to the left edge and the price to the right.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' } });
