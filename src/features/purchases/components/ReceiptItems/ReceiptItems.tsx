import { StyleSheet, View } from 'react-native';
import type { Money } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

export type ReceiptRow = {
  id: number;
  /** The lines of the row, each under the name by which tests know it. */
  lines: Record<string, string>;
  price?: Money;
};
type Props = { heading: string; kinds: string; kind: string; rows: ReceiptRow[] };

/** What was bought of one kind, with its price; nothing where nothing was. */
export function ReceiptItems({ heading, kinds, kind, rows }: Props) {
  const { getFormattedPrice } = useCurrencyFormatter();
  if (rows.length === 0) return null;
  return (
    <DetailsSection heading={heading} headingTestID={getTestID(`receipt_${kinds}_title`)}>
      {rows.map(({ id, lines, price }) => (
        <View key={id} style={styles.row}>
          <View style={styles.lines}>
            {Object.entries(lines).map(([name, text]) => (
              <LightText
                key={name}
                type="secondary2XsBold"
                numberOfLines={1}
                testID={getTestID(`receipt_${kind}_item_${name}`)}
                title={text}
              />
            ))}
          </View>
          <LightText
            type="secondary2XsBold"
            numberOfLines={1}
            testID={getTestID(`receipt_${kind}_item_price`)}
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
