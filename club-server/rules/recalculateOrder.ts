import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import type { Coupon, Reservation, StoredOrder, StoredSubscriptionItem } from '../records';
import { getOrderItems } from './orders';

export const isCouponApplicable = ({ products }: Coupon, { product }: OrderItem) =>
  products?.includes(product.id) ?? true;

export const getCouponDiscount = (coupon: Coupon | undefined, item: OrderItem) =>
  coupon && isCouponApplicable(coupon, item) ? Math.round((item.price.amount * coupon.percent) / 100) : 0;

const monthsPerUnit = { WEEK: 12 / 52, MONTH: 1, YEAR: 12 };

/** Returns what a subscription costs after the first payment, until the end of its minimum term. */
function getLaterPayments({ payRecurring, boundMonths }: StoredSubscriptionItem) {
  if (!payRecurring) return 0;
  const { interval, price } = payRecurring;
  const paymentCount = Math.ceil(boundMonths / (monthsPerUnit[interval.unit] * interval.numberOf));
  return price.amount * Math.max(0, paymentCount - 1);
}

/** Returns how much a reserved value card pays for each item. `dueAmounts` holds what is still due for each item after
 * the previous cards, by item id. */
function getCardPayments(
  { valueCard }: Reservation,
  items: OrderItem[],
  dueAmounts: Map<number, number>,
): Reservation['pays'] {
  const unpaidItems = items
    .map(({ id, product }) => ({ item: id, amount: dueAmounts.get(id) ?? 0, product: product.id }))
    .filter(({ amount }) => amount > 0);
  // One unit pays whatever is still due for an item, but only if the card is valid for the product.
  if (valueCard.type === 'UNIT') {
    const payableItems = unpaidItems.filter(({ product }) =>
      valueCard.validForProducts.some(({ id }) => id === product),
    );
    const availableUnits = valueCard.allowNegativeUnits ? payableItems.length : Math.max(0, valueCard.unitsLeft ?? 0);
    return payableItems.slice(0, availableUnits).map(({ item, amount }) => ({ item, amount }));
  }
  // Money pays for any item, until the card is empty.
  let remainingAmount = valueCard.amountLeft?.amount ?? 0;
  return unpaidItems.flatMap(({ item, amount }) => {
    const usedAmount = Math.min(remainingAmount, amount);
    remainingAmount -= usedAmount;
    return usedAmount ? { item, amount: usedAmount } : [];
  });
}

/** Updates the totals, the coupon discount and the value card reservations of a changed order. Removes reservations
 * that no longer pay for anything. */
export function recalculateOrder({ records }: Club, order: StoredOrder): StoredOrder {
  const { currency } = order.leftToPay;
  const getTotal = (amounts: number[]) => ({ amount: sum(amounts), currency });
  const items = getOrderItems(order);
  const coupon = records.coupons.find(order.coupon);
  const dueAmounts = new Map(items.map((item) => [item.id, item.price.amount - getCouponDiscount(coupon, item)]));

  order.couponDiscount = getTotal(items.map((item) => getCouponDiscount(coupon, item)));
  order.leftToPay = getTotal([...dueAmounts.values()]);
  // Only orders with a subscription have a total cost: it adds the payments that are due later.
  if (order.subscriptionItems.length) {
    order.totalCost = getTotal([order.leftToPay.amount, ...order.subscriptionItems.map(getLaterPayments)]);
  } else {
    delete order.totalCost;
  }
  order.reservations = order.reservations.flatMap((reservation) => {
    const pays = getCardPayments(reservation, items, dueAmounts);
    if (!pays.length) return [];
    // The next card only has to pay what this one leaves.
    for (const { item, amount } of pays) dueAmounts.set(item, (dueAmounts.get(item) ?? 0) - amount);
    return { ...reservation, pays, amountUsed: getTotal(pays.map(({ amount }) => amount)) };
  });
  return order;
}

/** Returns what is left to pay after the coupon and the reserved value cards. */
export const getAmountDue = ({ leftToPay, reservations }: StoredOrder) =>
  leftToPay.amount - sum(reservations.map(({ amountUsed }) => amountUsed.amount));
