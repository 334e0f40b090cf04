/*
 * Draws one line of a receipt, with the texts stacked at the start and the price at the end,
 * vertically centred. `MReceiptItemList` renders one of these per item and spreads the item into
 * the props, so `ReceiptItem` is both the data type and the props type.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/** `boundUntil` is the formatted day until which the member can't end the subscription. */
export type ReceiptItem = { title: string; description: string; price: string; boundUntil?: string };

export function MReceiptItem({ title, description, price, boundUntil }: ReceiptItem) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The extra line, such as "Bound until - 1 May", appears only for a `boundUntil` that isn't
  // empty.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <LightText type="secondarySmBold" numberOfLines={1} title={title} />
        <LightText type="secondary2XsRegular" numberOfLines={1} title={description} />
        {boundUntil ? (
          <LightText
            type="secondary2XsRegular"
            numberOfLines={1}
            title={`${t('subscription:boundUntil')} - ${boundUntil}`}
          />
        ) : null}
      </View>
      <LightText type="secondarySmBold" numberOfLines={1} title={price} />
    </View>
  );
}

/**
 * The limit of 65% leaves about a third of the row for the price, however long the title is.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.gray[200],
    borderBottomWidth: 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 12,
  },
  texts: { maxWidth: '65%' },
}));
