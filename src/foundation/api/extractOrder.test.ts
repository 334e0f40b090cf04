/*
 * Checks how gaps in an order are filled, with one order that lacks its amounts and one that has
 * them.
 */
import { fillOrder } from './extractOrder';

it('fills what the club leaves out of an order, in the currency of its items', () => {
  const nothing = { amount: 0, currency: 'SEK' };
  const card = { id: 1, product: { id: 2, name: 'Ten Classes' }, quantity: 1, price: { amount: 500, currency: 'SEK' } };
  expect(fillOrder({ id: 7, preliminary: true, articleItems: [card] })).toMatchObject({
    preliminary: true,
    articleItems: [card],
    eventItems: [],
    serviceItems: [],
    valueCardItems: [],
    leftToPay: nothing,
    couponDiscount: nothing,
  });
  // `toBe` requires the same object, so an amount from the club must be kept as it is.
  expect(fillOrder({ id: 7, leftToPay: card.price, couponDiscount: nothing }).leftToPay).toBe(card.price);
});
