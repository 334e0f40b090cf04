/*
 * Turns the value card items of an order into stored cards. Each call adds new cards without
 * looking for earlier ones, so it must run once per order.
 */
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { getProductOfKind } from './productKinds';
import { sendEmail } from './sendEmail';

/** Creates the value cards that were ordered. A gift has no owner, and its number is emailed to the receiver. */
export function issueValueCards(club: Club, order: StoredOrder) {
  const { valueCards } = club.records;
  for (const { product, price, validUntil, receiverTarget } of order.valueCardItems) {
    const { unitsOnCard, paysFor } = getProductOfKind(club, 'VALUE_CARD', product.id);
    const id = valueCards.nextId();
    // Id 57 gives 40010057. Ids above 9999 aren't cut, and make the number longer.
    const number = `4001${String(id).padStart(4, '0')}`;
    // A product without units becomes an amount card that starts with the price of the item.
    valueCards.add({
      id,
      owner: receiverTarget ? null : (order.customer?.id ?? null),
      number,
      ...(unitsOnCard ? { type: 'UNIT', unitsLeft: unitsOnCard } : { type: 'AMOUNT', amountLeft: price }),
      validUntil,
      isValid: true,
      validForProducts: paysFor.map((productId) => ({ id: productId })),
      valueCardProduct: product,
    });
    if (receiverTarget) sendEmail(club, receiverTarget, 'VALUE_CARD', `${product.name} ${number}`);
  }
}
