/*
 * Composes the body of the result page from a receipt, an order or both. The receipt is preferred
 * for the header and the totals, and the order for the items. The buyer and the event details come
 * from the store instead of the props.
 */
import type { Order, ReceiptData } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { MFacilityDetails } from '@/ui-kit/receipts/MFacilityDetails/MFacilityDetails';
import { MNoShowFeeDetails } from '@/ui-kit/receipts/MNoShowFeeDetails/MNoShowFeeDetails';
import { MPersonalDetails } from '@/ui-kit/receipts/MPersonalDetails/MPersonalDetails';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';
import { MEventItemsForReceipt } from '../../components/MEventItemsForReceipt/MEventItemsForReceipt';
import { MGroupActivityItemsForReceipt } from '../../components/MGroupActivityItemsForReceipt/MGroupActivityItemsForReceipt';
import { MServiceItemsForReceipt } from '../../components/MServiceItemsForReceipt/MServiceItemsForReceipt';
import { MValueCardsForReceipt } from '../../components/MValueCardsForReceipt/MValueCardsForReceipt';
import { OrderHeader } from '../../components/ReceiptHeader/OrderHeader';
import { ReceiptHeader } from '../../components/ReceiptHeader/ReceiptHeader';
import { ReceiptProducts } from '../../components/ReceiptProducts/ReceiptProducts';
import { LeftToPay } from '../../components/ReceiptSums/LeftToPay';
import { ReceiptSums } from '../../components/ReceiptSums/ReceiptSums';

/**
 * Either record can be null. `isNoShowFeeOrder` matters only with an order, and `isPaidLater` only
 * with an order that has no receipt.
 */
type Props = { receipt: ReceiptData | null; order: Order | null; isNoShowFeeOrder: boolean; isPaidLater: boolean };

/** Shows the items of an order between the header and the totals of its receipt. If the order or the receipt is
 * missing, everything comes from the other one. */
export function ReceiptContent({ receipt, order, isNoShowFeeOrder, isPaidLater }: Props) {
  // With both records, the order's items stand between `ReceiptHeader` and `ReceiptSums`. With
  // only an order, `OrderHeader` and `LeftToPay` surround them. With only a receipt,
  // `ReceiptProducts` lists its items. The conditions exclude each other, so that no header, item
  // list or total appears twice.
  return (
    <>
      {receipt ? <ReceiptHeader receipt={receipt} /> : null}
      {order && !receipt ? <OrderHeader order={order} number={order.number} /> : null}
      <Buyer />
      {order ? <OrderItems order={order} isNoShowFeeOrder={isNoShowFeeOrder} /> : null}
      {receipt && !order ? <ReceiptProducts items={receipt.items} /> : null}
      {receipt ? <ReceiptSums receipt={receipt} /> : null}
      {order && !receipt ? <LeftToPay order={order} isPaidLater={isPaidLater} /> : null}
    </>
  );
}

/**
 * Shows the signed-in member's profile, and nothing while the profile is missing. Neither the
 * order nor the receipt has an influence on it.
 */
function Buyer() {
  const profile = useAppSelector((state) => state.customer.customerProfile);
  return profile ? (
    <MPersonalDetails
      name={getName(profile)}
      phone={getPhoneNumber(profile.mobilePhone)}
      address={getAddress(profile.shippingAddress)}
      email={profile.email ?? ''}
    />
  ) : null;
}

/**
 * Splits the order by type of item and gives each list to its own component. A no-show fee adds
 * the facility and the fee above these lists.
 */
function OrderItems({ order, isNoShowFeeOrder }: { order: Order; isNoShowFeeOrder: boolean }) {
  const { getFormattedPrice } = useCurrencyFormatter();
  const events = useAppSelector((state) => state.events.eventsDetails);
  const businessUnit = order.businessUnit?.name;
  // The fee is read from the first article item. Without one, the price and the quantity are
  // undefined. It is used only if `isNoShowFeeOrder` is true.
  const feeItem = order.articleItems?.[0];
  // The facility block needs the whole business unit, while the item lists take only its name. The
  // lists are rendered for a no-show fee as well.
  return (
    <>
      {isNoShowFeeOrder ? (
        <>
          <MFacilityDetails facility={order.businessUnit} />
          <MNoShowFeeDetails price={getFormattedPrice(feeItem?.price)} quantity={feeItem?.quantity} />
        </>
      ) : null}
      <MValueCardsForReceipt valueCardItems={order.valueCardItems} />
      <MServiceItemsForReceipt services={order.serviceItems} businessUnit={businessUnit} />
      <MGroupActivityItemsForReceipt groupActivities={order.groupActivityItems} businessUnit={businessUnit} />
      <MEventItemsForReceipt eventOrderItems={order.eventItems} events={events} businessUnit={businessUnit} />
    </>
  );
}
