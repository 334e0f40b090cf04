import type { Instant } from '@/foundation/models/records';
import type { Club } from '../core/club';

type Booked = { order: number | undefined; product: number; start: Instant };

/** Value cards get back what they gave for a class or a service. Other money counts as returned. */
export function refund({ records }: Club, { order: orderId, product, start }: Booked) {
  const order = records.orders.find(orderId);
  if (!order) return;
  const item = [...order.groupActivityItems, ...order.serviceItems].find(
    (candidate) => candidate.product.id === product && candidate.duration.start === start,
  );
  for (const reservation of order.reservations) {
    const card = records.valueCards.find(reservation.valueCard.id);
    for (const { amount } of reservation.pays.filter((paid) => paid.item === item?.id)) {
      if (card?.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) + 1;
      else if (card?.amountLeft) card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount + amount };
    }
    reservation.pays = reservation.pays.filter((paid) => paid.item !== item?.id);
  }
}
