import { ReceiptProducts } from '@/features/purchases/components/ReceiptProducts/ReceiptProducts';
import { ReceiptSums } from '@/features/purchases/components/ReceiptSums/ReceiptSums';
import type { Order, OrderItem, ReceiptData, SubscriptionOrderItem } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MCustomer } from '@/ui-kit/papers/MCustomer/MCustomer';
import { MOrderDetails } from '@/ui-kit/papers/MOrderDetails/MOrderDetails';
import { MReceiptDetails } from '@/ui-kit/papers/MReceiptDetails/MReceiptDetails';
import { MReceiptItemList } from '@/ui-kit/papers/MReceiptItemList/MReceiptItemList';
import { MSellerDetails } from '@/ui-kit/papers/MSellerDetails/MSellerDetails';
import { MTotalInfo } from '@/ui-kit/papers/MTotalInfo/MTotalInfo';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';
import { getSeller } from '@/ui-kit/rules/getSeller';

type Props = { receipt: ReceiptData | null; order?: Order | null };

/** The receipt of a membership with what its order tells of it; either is shown without the other. */
export function PurchaseContent({ receipt, order }: Props) {
  return (
    <>
      {receipt && <ReceiptHead receipt={receipt} />}
      {order && !receipt && <OrderHead order={order} />}
      <Buyer />
      {order ? <OrderItems order={order} /> : <ReceiptProducts items={receipt?.items} />}
      {receipt && <ReceiptSums receipt={receipt} />}
      {order && !receipt && <LeftToPay order={order} />}
    </>
  );
}

function ReceiptHead({ receipt }: { receipt: ReceiptData }) {
  const { getLocaleDate } = useDateTimeHelper();
  const { sellerDetails, created, orders, paymentMethod, number } = receipt;
  return (
    <>
      <MReceiptDetails
        date={getLocaleDate(created)}
        orderNumber={String(orders?.[0]?.number ?? '-')}
        paymentMethod={paymentMethod || '-'}
        receiptNumber={String(number ?? '-')}
      />
      <MSellerDetails
        seller={getSeller(sellerDetails) || '-'}
        vatNumber={sellerDetails?.organizationNumber || '-'}
        email={sellerDetails?.email || '-'}
        phoneNumber={getPhoneNumber(sellerDetails?.phoneNumber) || '-'}
      />
    </>
  );
}

function OrderHead({ order }: { order: Order }) {
  const { getLocaleDateAndTime } = useDateTimeHelper();
  return (
    <MOrderDetails
      date={getLocaleDateAndTime(order.created)}
      orderNumber={String(order.id)}
      facilityName={order.businessUnit?.name || '-'}
    />
  );
}

function Buyer() {
  const profile = useAppSelector((state) => state.customer.customerProfile);
  return profile ? (
    <MCustomer
      name={getName(profile) || '-'}
      customerNumber={profile.customerNumber || '-'}
      email={profile.email || '-'}
      mobileNumber={getPhoneNumber(profile.mobilePhone) || '-'}
      address={getAddress(profile.shippingAddress) || '-'}
    />
  ) : null;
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

function LeftToPay({ order: { leftToPay } }: { order: Order }) {
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  return (
    <MTotalInfo
      total={getFormattedPrice(leftToPay)}
      totalInAlternativePrice={getAlternativeFormattedPrice(leftToPay)}
      hideTotalCostRow
      defaultCurrencyCode={leftToPay?.currency}
    />
  );
}
