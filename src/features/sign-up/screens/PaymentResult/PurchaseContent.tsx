/*
 * Stacks the sections of a purchase and picks a source for each. The receipt takes precedence for
 * the header, seller and sums, and the order for the items, because it separates them by kind. One
 * mapping function turns all three kinds of order items into the rows that the lists expect.
 */
import { OrderHeader } from '@/features/purchases/components/ReceiptHeader/OrderHeader';
import { ReceiptHeader } from '@/features/purchases/components/ReceiptHeader/ReceiptHeader';
import { ReceiptCustomer } from '@/features/purchases/components/ReceiptParties/ReceiptCustomer';
import { ReceiptSeller } from '@/features/purchases/components/ReceiptParties/ReceiptSeller';
import { ReceiptProducts } from '@/features/purchases/components/ReceiptProducts/ReceiptProducts';
import { LeftToPay } from '@/features/purchases/components/ReceiptSums/LeftToPay';
import { ReceiptSums } from '@/features/purchases/components/ReceiptSums/ReceiptSums';
import type { Order, OrderItem, ReceiptData, SubscriptionOrderItem } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MReceiptItemList } from '@/ui-kit/receipts/MReceiptItemList/MReceiptItemList';

type Props = { receipt: ReceiptData | null; order?: Order | null };

/** Shows what was bought: the header and sums of the receipt, and the items of the order. If the receipt or the order
 * is missing, everything comes from the other. */
export function PurchaseContent({ receipt, order }: Props) {
  // With both present, the page shows the receipt's header, seller and sums around the order's
  // items. With only an order, it shows the order header, its items and what is left to pay, but
  // no seller. With only a receipt, the items come from `receipt.items`. The customer appears in
  // each case.
  return (
    <>
      {receipt && (
        <>
          <ReceiptHeader receipt={receipt} />
          <ReceiptSeller receipt={receipt} />
        </>
      )}
      {order && !receipt && <OrderHeader order={order} number={order.id} />}
      <ReceiptCustomer />
      {order ? <OrderItems order={order} /> : <ReceiptProducts items={receipt?.items} />}
      {receipt && <ReceiptSums receipt={receipt} />}
      {order && !receipt && <LeftToPay order={order} />}
    </>
  );
}

/** Lists the order's memberships, articles and value cards, each kind under its own heading. */
function OrderItems({ order: { subscriptionItems, articleItems, valueCardItems } }: { order: Order }) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  // The type makes the membership fields optional, so that articles and value cards, which may
  // lack `boundUntil`, can use the same function. An empty product name becomes '-', and a
  // quantity of 0 or none leaves the description empty, while 2 gives the quantity label, '- 2'
  // and the unit.
  const toReceiptItem = (item: OrderItem & Partial<SubscriptionOrderItem>) => ({
    title: item.product?.name || '-',
    description: item.quantity ? `${t('subscription:qty')} - ${item.quantity} ${t('subscription:pcs')}` : '',
    price: getFormattedPrice(item.price),
    boundUntil: item.boundUntil && getLocaleDate(item.boundUntil),
  });
  // A kind that the order lacks reaches its list as undefined, not as an empty array.
  return (
    <>
      <MReceiptItemList
        heading={t('subscription:subscriptionAndAdditions')}
        receiptItems={subscriptionItems?.map(toReceiptItem)}
      />
      <MReceiptItemList heading={t('subscription:items')} receiptItems={articleItems?.map(toReceiptItem)} />
      <MReceiptItemList heading={t('valueCards:valueCards')} receiptItems={valueCardItems?.map(toReceiptItem)} />
    </>
  );
}
