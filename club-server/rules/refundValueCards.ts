import type { Club } from '../core/club';

/** Value cards get back what they gave for an item of an order. Other money counts as returned. */
export function refund({ records }: Club, itemId: number) {
  for (const { valueCard, pays } of records.orders.all().flatMap(({ reservations }) => reservations)) {
    const card = records.valueCards.find(valueCard.id);
    for (const { amount } of pays.filter(({ item }) => item === itemId)) {
      if (card?.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) + 1;
      else if (card?.amountLeft) card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount + amount };
    }
  }
}
