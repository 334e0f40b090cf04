/*
 * Shows a membership of an order in an OrderedItem: a one-line description and the end of the
 * binding period as content, and the period and rate as two columns in the footer. The footer is
 * left out only if both of its texts are missing. Prices and dates arrive as finished text, and
 * only the description is converted here.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import { OrderedItem } from '../OrderedItem/OrderedItem';

type Props = {
  title?: string;
  /** HTML, shown as plain text. */
  description?: string;
  /**
   * Already formatted for the member's language. Without it, the line is left out instead of
   * showing a label with no date.
   */
  boundUntil?: string;
  price?: string;
  /** The period that the member pays for now. */
  period?: string;
  /** The recurring price. */
  rate?: string;
  image?: ImageAsset | null;
};

/** A membership that the member is about to pay for. */
export function MYourCartItem({ title = '', description, boundUntil, price = '', period, rate, image }: Props) {
  const { t } = useTranslation();
  return (
    <OrderedItem
      name="cart_item"
      spokenHint={t('accessibility:yourCartItemHint', { title, price })}
      image={image}
      title={title}
      price={price}
      footer={
        period || rate ? (
          <>
            <Column title={t('subscription:period')} text={period} testID="cart_item_period" />
            <Column title={t('subscription:rate').toUpperCase()} text={rate} testID="cart_item_rate" />
          </>
        ) : null
      }
    >
      <LightText
        type="secondary2XsRegular"
        numberOfLines={1}
        testID={getTestID('cart_item_description')}
        title={getSimpleTextFormatWithRegex(description)}
      />
      {boundUntil ? (
        <LightText
          type="secondary2XsRegular"
          numberOfLines={2}
          testID={getTestID('cart_item_bound_until')}
          title={`${t('subscription:boundUntil')} - ${boundUntil}`}
        />
      ) : null}
    </OrderedItem>
  );
}

/**
 * One of the footer's two columns. A missing or empty text becomes a dash, so a membership with a
 * period but no rate still shows both headings, with a dash under the rate.
 */
function Column({ title, text, testID }: { title: string; text?: string; testID: string }) {
  const { gray } = useThemeColors();
  return (
    <View style={styles.column}>
      <MText type="secondary3XsBold" color={gray[400]} title={title} />
      <LightText type="secondary2XsRegular" testID={getTestID(testID)} title={text || '-'} />
    </View>
  );
}

/**
 * With flex 1, the two columns share the width equally, however long their texts are.
 */
const styles = StyleSheet.create({ column: { flex: 1, gap: 2 } });
