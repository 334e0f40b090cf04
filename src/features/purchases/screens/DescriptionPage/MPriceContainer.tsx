/*
 * Draws one row with the billing interval beside the formatted price, using the translated word
 * for "price" as the label if the interval is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';

type Props = { interval?: string; price?: string; isBottom?: boolean };

export function MPriceContainer({ interval, price, isBottom = false }: Props) {
  const { t } = useTranslation('subscription');
  return (
    <View style={[styles.row, isBottom && styles.bottom]}>
      <LightText accessible={false} type="secondaryBaseRegular" title={interval || t('price')} />
      <LightText accessible={false} type="secondaryXlExtraBold" title={price} />
    </View>
  );
}

/**
 * `bottom` comes after `row` in the style array, so it replaces only `justifyContent` and keeps
 * the rest.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'baseline', flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'flex-end' },
  bottom: { justifyContent: 'center' },
});
