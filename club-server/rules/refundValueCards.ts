import type { Club } from '../core/club';

/** Gives value cards back what they paid for an order item. All other payments are only simulated, so they need no
 * refund. */
export function refundValueCards({ records }: Club, orderItemId: number) {
  for (const { valueCard, pays } of records.orders.all().flatMap(({ reservations }) => reservations)) {
    const card = records.valueCards.find(valueCard.id);
    for (const { amount } of pays.filter(({ item }) => item === orderItemId)) {
      if (card?.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) + 1;
      else if (card?.amountLeft) card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount + amount };
    }
  }
}
