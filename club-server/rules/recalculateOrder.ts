import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import type { Coupon, Reservation, StoredOrder, StoredSubscriptionItem } from '../records';
import { itemsOf } from './orders';

export const couponFits = ({ products }: Coupon, { product }: OrderItem) => products?.includes(product.id) ?? true;

export const discountOn = (coupon: Coupon | undefined, item: OrderItem) =>
  coupon && couponFits(coupon, item) ? Math.round((item.price.amount * coupon.percent) / 100) : 0;

const monthsIn = { WEEK: 12 / 52, MONTH: 1, YEAR: 12 };

/** What a subscription costs until its bound time ends, apart from the first payment. */
function laterPayments({ payRecurring, boundMonths }: StoredSubscriptionItem) {
  if (!payRecurring) return 0;
  const { interval, price } = payRecurring;
  const payments = Math.ceil(boundMonths / (monthsIn[interval.unit] * interval.numberOf));
  return price.amount * Math.max(0, payments - 1);
}

/** What a card gives for each item. `due` is what is left to pay of them before it. */
function payWithCard({ valueCard }: Reservation, items: OrderItem[], due: Map<number, number>): Reservation['pays'] {
  const open = items.map(({ id, product }) => ({ item: id, amount: due.get(id) ?? 0, product: product.id }));
  const unpaid = open.filter(({ amount }) => amount > 0);
  if (valueCard.type === 'UNIT') {
    const units = valueCard.allowNegativeUnits ? unpaid.length : Math.max(0, valueCard.unitsLeft ?? 0);
    return unpaid
      .filter(({ product }) => valueCard.validForProducts.some(({ id }) => id === product))
      .slice(0, units)
      .map(({ item, amount }) => ({ item, amount }));
  }
  let left = valueCard.amountLeft?.amount ?? 0;
  return unpaid.flatMap(({ item, amount }) => {
    const given = Math.min(left, amount);
    left -= given;
    return given ? { item, amount: given } : [];
  });
}

/** Works out anew what a changed order costs, and what its coupon and each reserved card give. */
export function reckonOrder({ records }: Club, order: StoredOrder): StoredOrder {
  const { currency } = order.leftToPay;
  const items = itemsOf(order);
  const coupon = records.coupons.find(order.coupon);
  const due = new Map(items.map((item) => [item.id, item.price.amount - discountOn(coupon, item)]));

  order.couponDiscount = { amount: sum(items.map((item) => discountOn(coupon, item))), currency };
  order.leftToPay = { amount: sum([...due.values()]), currency };
  if (order.subscriptionItems.length) {
    order.totalCost = { amount: order.leftToPay.amount + sum(order.subscriptionItems.map(laterPayments)), currency };
  } else {
    delete order.totalCost;
  }
  order.reservations = order.reservations.flatMap((reservation) => {
    const pays = payWithCard(reservation, items, due);
    for (const { item, amount } of pays) due.set(item, (due.get(item) ?? 0) - amount);
    return pays.length
      ? { ...reservation, pays, amountUsed: { amount: sum(pays.map(({ amount }) => amount)), currency } }
      : [];
  });
  return order;
}

/** What is left to pay after the reserved value cards. */
export const amountDue = ({ leftToPay, reservations }: StoredOrder) =>
  leftToPay.amount - sum(reservations.map(({ amountUsed }) => amountUsed.amount));
