import type { Order, ValueCardReservation } from '@/foundation/models/records';

type Reserved = Pick<ValueCardReservation, 'amountUsed'>;

export const getReservedAmount = (reservations: Reserved[]) =>
  reservations.reduce((sum, { amountUsed }) => sum + amountUsed.amount, 0);

/** Returns what is left to pay after the reserved value cards. The reservations may exceed the price if a coupon has
 * reduced it since, so the result is never negative. */
export const getAmountDue = (order: Partial<Pick<Order, 'leftToPay'>> | null, reservations: Reserved[]) =>
  order?.leftToPay ? Math.max(0, order.leftToPay.amount - getReservedAmount(reservations)) : 0;
