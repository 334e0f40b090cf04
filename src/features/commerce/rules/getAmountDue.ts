import type { Order, ValueCardReservation } from '@/foundation/models/records';

type Reserved = Pick<ValueCardReservation, 'amountUsed'>;

export const getReservedAmount = (reservations: Reserved[]) =>
  reservations.reduce((sum, { amountUsed }) => sum + amountUsed.amount, 0);

/** What is left after the value cards; below 0 when they hold more than the order costs. */
export const getAmountDue = (order: Partial<Pick<Order, 'leftToPay'>> | null, reservations: Reserved[]) =>
  order?.leftToPay ? order.leftToPay.amount - getReservedAmount(reservations) : 0;
