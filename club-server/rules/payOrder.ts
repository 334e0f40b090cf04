import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { PaymentDetails, Receipt, StoredOrder } from '../records';
import { addClassBookings, addEventBookings, addServiceBookings } from './addBookings';
import { issueReceipt } from './issueReceipt';
import { issueValueCards } from './issueValueCards';
import { getOrderItems } from './orders';
import { isOfKind } from './productKinds';
import { getAmountDue, getCouponDiscount, recalculateOrder } from './recalculateOrder';
import { getSettings } from './settings';
import { startSubscriptions } from './subscriptions';
import { chargeReservedCards } from './valueCardReservations';
import { vatRates } from './vat';

/** Creates the value cards, bookings and subscriptions that were ordered. Guests only get value cards, because bookings
 * and subscriptions need a member. The places that a guest ordered stay reserved. */
function deliverOrder(club: Club, order: StoredOrder, { isDebited }: { isDebited: boolean }) {
  const owner = order.customer?.id;
  issueValueCards(club, order);
  if (owner === undefined) return;
  addClassBookings(club, { order, owner, isDebited });
  addServiceBookings(club, { order, owner, isDebited });
  addEventBookings(club, { order, owner, isDebited });
  startSubscriptions(club, order, owner);
}

/** Lets a suspended member book again if the order contains the no-show fee. */
function resetNoShowsIfFeePaid({ records }: Club, { customer, businessUnit, articleItems }: StoredOrder) {
  const feeProductId = records.facilities.get(businessUnit.id).releaseSuspensionProduct?.id;
  const member = records.members.find(customer?.id);
  if (member && articleItems.some(({ product }) => product.id === feeProductId)) member.noShows = 0;
}

const getVatRate = ({ articleItems, valueCardItems }: StoredOrder, { id }: OrderItem) => {
  if (articleItems.some((item) => item.id === id)) return vatRates.goods;
  return valueCardItems.some((item) => item.id === id) ? vatRates.valueCards : vatRates.training;
};

function getRequiredConsents({ records }: Club, { subscriptionItems }: StoredOrder) {
  const subscriptions = subscriptionItems
    .flatMap(({ product }) => records.products.find(product.id) ?? [])
    .filter(isOfKind('SUBSCRIPTION'));
  return subscriptions.some(({ debitMethod }) => debitMethod === 'DIRECT_DEBIT_NO') ? ['DIRECT_DEBIT_NO'] : [];
}

/** Issues the receipt for an order. The reserved value cards pay first, and the chosen payment method pays the rest. */
function issueOrderReceipt(club: Club, order: StoredOrder, { paymentMethod, receiptEmails }: PaymentDetails): Receipt {
  const coupon = club.records.coupons.find(order.coupon);
  const remainingPrice = { amount: getAmountDue(order), currency: order.leftToPay.currency };
  const valueCardPayments = order.reservations.map(({ valueCard, amountUsed }) => ({
    paymentMethod: 'Value card',
    amount: amountUsed,
    valueCard: { id: valueCard.id },
  }));
  return issueReceipt(club, {
    owner: order.customer?.id ?? null,
    facilityId: order.businessUnit.id,
    orders: [{ number: order.number }],
    items: getOrderItems(order).map((item) => ({
      name: item.product.name,
      quantity: item.quantity,
      price: item.price,
      paidAmount: item.price.amount - getCouponDiscount(coupon, item),
      vatRate: getVatRate(order, item),
    })),
    payments:
      remainingPrice.amount > 0 ? [...valueCardPayments, { paymentMethod, amount: remainingPrice }] : valueCardPayments,
    consents: getRequiredConsents(club, order),
    receiptEmails,
  });
}

/** Pays for an order: issues the receipt, charges the reserved value cards, and creates the bookings and whatever else
 * was ordered. */
export function payOrder(club: Club, order: StoredOrder, paymentDetails: PaymentDetails): Receipt {
  if (!order.preliminary) throwHttpError(409, 'ORDER_NOT_PRELIMINARY');
  recalculateOrder(club, order); // a reserved value card may have paid for another order in the meantime
  const receipt = issueOrderReceipt(club, order, paymentDetails);
  chargeReservedCards(club, order);
  deliverOrder(club, order, { isDebited: true });
  resetNoShowsIfFeePaid(club, order);
  order.preliminary = false;
  order.leftToPay = { ...order.leftToPay, amount: 0 };
  return receipt;
}

/** Confirms an order that the member will pay for later. Releases the order's value cards, because the full price will
 * be due. */
export function confirmOrder(club: Club, order: StoredOrder) {
  if (!order.preliminary) throwHttpError(409, 'ORDER_NOT_PRELIMINARY');
  order.reservations = [];
  deliverOrder(club, order, { isDebited: false });
  order.preliminary = false;
}

/** Returns whether the member can confirm an order now and pay later. The order must contain nothing but services and
 * events, and the facility must allow later payment for them. */
export function canPayLater(club: Club, order: StoredOrder) {
  const { paymentAlternativeService, paymentAlternativeEvent } = getSettings(club, order.businessUnit.id);
  const { serviceItems, eventItems } = order;
  const hasOtherItems = getOrderItems(order).length > serviceItems.length + eventItems.length;
  const mustPayServicesNow = serviceItems.length > 0 && paymentAlternativeService === 'PAY';
  const mustPayEventsNow = eventItems.length > 0 && paymentAlternativeEvent === 'PAY';
  return !hasOtherItems && !mustPayServicesNow && !mustPayEventsNow;
}
