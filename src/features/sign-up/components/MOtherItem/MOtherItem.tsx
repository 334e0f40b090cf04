/*
 * Shows one line of an order in an OrderedItem, with the quantity as its content and the rate in
 * its footer. It is display only: the texts arrive already formatted, and no press handlers are
 * accepted.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MStepper } from '@/ui-kit/buttons/MStepper/MStepper';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { OrderedItem } from '../OrderedItem/OrderedItem';

/**
 * price is for the whole line, and rate is for one piece. For example, three pieces at 100 each
 * have a price of 300 and a rate of 100.
 */
type Props = { title?: string; quantity?: string; price?: string; rate?: string; image?: ImageAsset | null };

/** An article or value card that the member is about to pay for. */
export function MOtherItem({ title, quantity, price, rate, image }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const spokenHint = t('accessibility:otherItem');
  return (
    <OrderedItem
      name="other_item"
      spokenHint={spokenHint}
      image={image}
      title={title}
      price={price}
      footer={
        <>
          <MText type="secondary2XsBold" color={gray[400]} title={t('subscription:rate').toUpperCase()} />
          <LightText type="secondary2XsRegular" testID={getTestID('other_item_rate')} title={rate} />
        </>
      }
    >
      <View style={styles.quantity}>
        {/* Disabled, because it only shows the quantity. */}
        <MStepper label={quantity} product={title} disabled />
      </View>
    </OrderedItem>
  );
}

/**
 * Children of a column stretch to its full width by default. This keeps the stepper at its own
 * width, on the leading side.
 */
const styles = StyleSheet.create({ quantity: { alignItems: 'flex-start' } });
