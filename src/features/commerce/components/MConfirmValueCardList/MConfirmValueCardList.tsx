/*
 * Turns the value cards of an order into rows for `ConfirmItems`, which shows nothing if there are
 * none.
 */
import type { Order, ValueCardProduct } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { ConfirmItems } from '../ConfirmItems/ConfirmItems';

type Props = {
  /** The products in the order. Only their images are used; everything else comes from `orderDetails`. */
  data?: ValueCardProduct[];
  orderDetails?: Order | null;
};

export function MConfirmValueCardList({ data, orderDetails }: Props) {
  const { t } = useTranslation();
  // `lines` are shown in the order of their keys, so the label must come before its date.
  // `validUntil` is shown as the order has it, without formatting; if it is missing, an empty line
  // follows the label.
  const rows = orderDetails?.valueCardItems?.map(({ id, product, price, validUntil }) => ({
    id,
    price,
    product: data?.find((candidate) => candidate.id === product.id),
    title: product.name,
    lines: { validUntil: t('profilePage:validUntil'), validDate: validUntil ?? '' },
  }));
  return (
    <ConfirmItems
      heading={t('valueCards:yourOrder')}
      headingTestID="your_order_text"
      rows={rows ?? []}
      rowTestID="value_card_confirm_item"
      textTestID="confirm_value_card_item"
    />
  );
}
