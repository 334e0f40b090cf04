import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { PaymentWish, Receipt, StoredOrder } from '../records';
import { deliverClasses, deliverEvents, deliverServices } from './addBookings';
import { writeReceipt } from './issueReceipt';
import { deliverValueCards } from './issueValueCards';
import { itemsOf } from './orders';
import { isOfKind } from './productKinds';
import { amountDue, discountOn, reckonOrder } from './recalculateOrder';
import { settingsAt } from './settings';
import { startSubscriptions } from './subscriptions';
import { spendReservedCards } from './valueCardReservations';
import { vatRates } from './vat';

/** A guest gets nothing that needs a member: his places stay taken, and his goods are at the desk. */
function deliver(club: Club, order: StoredOrder, isDebited: boolean) {
  const owner = order.customer?.id;
  deliverValueCards(club, order);
  if (owner === undefined) return;
  deliverClasses(club, { order, owner, isDebited });
  deliverServices(club, { order, owner, isDebited });
  deliverEvents(club, { order, owner, isDebited });
  startSubscriptions(club, order, owner);
}

/** Paying the fee lets a member book again. */
function forgiveNoShows({ records }: Club, { customer, businessUnit, articleItems }: StoredOrder) {
  const fee = records.facilities.get(businessUnit.id).releaseSuspensionProduct?.id;
  const member = records.members.find(customer?.id);
  if (member && articleItems.some(({ product }) => product.id === fee)) member.noShows = 0;
}

const rateOf = ({ articleItems, valueCardItems }: StoredOrder, { id }: OrderItem) => {
  if (articleItems.some((item) => item.id === id)) return vatRates.goods;
  return valueCardItems.some((item) => item.id === id) ? vatRates.valueCards : vatRates.training;
};

const consentsFor = ({ records }: Club, { subscriptionItems }: StoredOrder) =>
  subscriptionItems
    .flatMap(({ product }) => records.products.find(product.id) ?? [])
    .filter(isOfKind('SUBSCRIPTION'))
    .some(({ debitMethod }) => debitMethod === 'DIRECT_DEBIT_NO')
    ? ['DIRECT_DEBIT_NO']
    : [];

/** Value cards pay first, and the chosen method the rest. */
function receiptFor(club: Club, order: StoredOrder, { paymentMethod, receiptEmails }: PaymentWish): Receipt {
  const coupon = club.records.coupons.find(order.coupon);
  const due = { amount: amountDue(order), currency: order.leftToPay.currency };
  const cards = order.reservations.map(({ valueCard, amountUsed }) => ({
    paymentMethod: 'Value card',
    amount: amountUsed,
    valueCard: { id: valueCard.id },
  }));
  return writeReceipt(club, {
    owner: order.customer?.id ?? null,
    facility: order.businessUnit.id,
    orders: [{ number: order.number }],
    items: itemsOf(order).map((item) => ({
      name: item.product.name,
      quantity: item.quantity,
      price: item.price,
      paid: item.price.amount - discountOn(coupon, item),
      rate: rateOf(order, item),
    })),
    payments: due.amount > 0 ? [...cards, { paymentMethod, amount: due }] : cards,
    consents: consentsFor(club, order),
    receiptEmails,
  });
}

export function payOrder(club: Club, order: StoredOrder, wish: PaymentWish): Receipt {
  if (!order.preliminary) refuse(409, 'ORDER_NOT_PRELIMINARY');
  reckonOrder(club, order); // a card may have been used elsewhere since it was reserved
  const receipt = receiptFor(club, order, wish);
  spendReservedCards(club, order);
  deliver(club, order, true);
  forgiveNoShows(club, order);
  order.preliminary = false;
  order.leftToPay = { ...order.leftToPay, amount: 0 };
  return receipt;
}

/** The member pays later, and then all of it: no value card stays reserved. */
export function confirmOrder(club: Club, order: StoredOrder) {
  if (!order.preliminary) refuse(409, 'ORDER_NOT_PRELIMINARY');
  order.reservations = [];
  deliver(club, order, false);
  order.preliminary = false;
}

/** Only services and events can be paid later, and only where the facility does not want its money now. */
export function mayPayLater(club: Club, order: StoredOrder) {
  const { paymentAlternativeService, paymentAlternativeEvent } = settingsAt(club, order.businessUnit.id);
  const { serviceItems, eventItems } = order;
  const isOther = itemsOf(order).length > serviceItems.length + eventItems.length;
  if (isOther || (serviceItems.length && paymentAlternativeService === 'PAY')) return false;
  return !(eventItems.length && paymentAlternativeEvent === 'PAY');
}
