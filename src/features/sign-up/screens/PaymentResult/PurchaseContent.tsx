import { OrderHead } from '@/features/purchases/components/ReceiptHeader/OrderHeader';
import { ReceiptHead } from '@/features/purchases/components/ReceiptHeader/ReceiptHeader';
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

/** The receipt of a membership with what its order tells of it; either is shown without the other. */
export function PurchaseContent({ receipt, order }: Props) {
  return (
    <>
      {receipt && (
        <>
          <ReceiptHead receipt={receipt} />
          <ReceiptSeller receipt={receipt} />
        </>
      )}
      {order && !receipt && <OrderHead order={order} number={order.id} />}
      <ReceiptCustomer />
      {order ? <OrderItems order={order} /> : <ReceiptProducts items={receipt?.items} />}
      {receipt && <ReceiptSums receipt={receipt} />}
      {order && !receipt && <LeftToPay order={order} />}
    </>
  );
}

function OrderItems({ order: { subscriptionItems, articleItems, valueCardItems } }: { order: Order }) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const describe = (item: OrderItem & Partial<SubscriptionOrderItem>) => ({
    title: item.product?.name || '-',
    description: item.quantity ? `${t('subscription:qty')} - ${item.quantity} ${t('subscription:pcs')}` : '',
    price: getFormattedPrice(item.price),
    boundUntil: item.boundUntil && getLocaleDate(item.boundUntil),
  });
  return (
    <>
      <MReceiptItemList
        heading={t('subscription:subscriptionAndAdditions')}
        receiptItems={subscriptionItems?.map(describe)}
      />
      <MReceiptItemList heading={t('subscription:items')} receiptItems={articleItems?.map(describe)} />
      <MReceiptItemList heading={t('valueCards:valueCards')} receiptItems={valueCardItems?.map(describe)} />
    </>
  );
}
