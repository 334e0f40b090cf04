import type { Instant } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';

type Booked = { product: number; start: Instant };

/** The item by which a class or a service was booked. */
export const bookedItem = ({ groupActivityItems, serviceItems }: StoredOrder, { product, start }: Booked) =>
  [...groupActivityItems, ...serviceItems].find((item) => item.product.id === product && item.duration.start === start);

/** Value cards get back what they gave for a class or a service. Other money counts as returned. */
export function refund({ records }: Club, order: StoredOrder, booked: Booked) {
  const item = bookedItem(order, booked);
  for (const reservation of order.reservations) {
    const card = records.valueCards.find(reservation.valueCard.id);
    for (const { amount } of reservation.pays.filter((paid) => paid.item === item?.id)) {
      if (card?.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) + 1;
      else if (card?.amountLeft) card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount + amount };
    }
    reservation.pays = reservation.pays.filter((paid) => paid.item !== item?.id);
  }
}
