import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { productOf } from './productKinds';
import { sendLetter } from './sendEmail';

/** A card joins the buyer's own, unless it is for somebody else. */
export function deliverValueCards(club: Club, order: StoredOrder) {
  const { valueCards } = club.records;
  for (const { product, price, validUntil, receiverTarget } of order.valueCardItems) {
    const { unitsOnCard, paysFor } = productOf(club, 'VALUE_CARD', product.id);
    const id = valueCards.nextId();
    const number = `4001${String(id).padStart(4, '0')}`;
    valueCards.add({
      id,
      owner: receiverTarget ? null : (order.customer?.id ?? null),
      number,
      ...(unitsOnCard ? { type: 'UNIT', unitsLeft: unitsOnCard } : { type: 'AMOUNT', amountLeft: price }),
      validUntil,
      isValid: true,
      validForProducts: paysFor.map((id) => ({ id })),
      valueCardProduct: product,
    });
    if (receiverTarget) sendLetter(club, receiverTarget, 'VALUE_CARD', `${product.name} ${number}`);
  }
}
