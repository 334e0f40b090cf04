import type { Order, ValueCardReservation } from '@/foundation/models/records';

type Reserved = Pick<ValueCardReservation, 'amountUsed'>;

export const getReservedAmount = (reservations: Reserved[]) =>
  reservations.reduce((sum, { amountUsed }) => sum + amountUsed.amount, 0);

/** What is left after the value cards. They may hold more than the order costs, once a coupon has made it cheaper. */
export const getAmountDue = (order: Partial<Pick<Order, 'leftToPay'>> | null, reservations: Reserved[]) =>
  order?.leftToPay ? Math.max(0, order.leftToPay.amount - getReservedAmount(reservations)) : 0;
