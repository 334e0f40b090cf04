import { StyleSheet, View } from 'react-native';
import type { Money } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

export type ReceiptRow = {
  id: number;
  /** The texts of the row, one below the other. The keys become part of the test ids. */
  lines: Record<string, string>;
  price?: Money;
};
type Props = { heading: string; testIdPlural: string; testIdSingular: string; rows: ReceiptRow[] };

/** Lists the items of one kind on a receipt, such as all classes. Renders nothing if there are none. */
export function ReceiptItems({ heading, testIdPlural, testIdSingular, rows }: Props) {
  const { getFormattedPrice } = useCurrencyFormatter();
  if (rows.length === 0) return null;
  return (
    <DetailsSection heading={heading} headingTestID={getTestID(`receipt_${testIdPlural}_title`)}>
      {rows.map(({ id, lines, price }) => (
        <View key={id} style={styles.row}>
          <View style={styles.lines}>
            {Object.entries(lines).map(([key, text]) => (
              <LightText
                key={key}
                type="secondary2XsBold"
                numberOfLines={1}
                testID={getTestID(`receipt_${testIdSingular}_item_${key}`)}
                title={text}
              />
            ))}
          </View>
          <LightText
            type="secondary2XsBold"
            numberOfLines={1}
            testID={getTestID(`receipt_${testIdSingular}_item_price`)}
            title={price ? getFormattedPrice(price) : ''}
          />
        </View>
      ))}
    </DetailsSection>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  lines: { flex: 1 },
});
