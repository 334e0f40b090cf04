/*
 * Covers two calculations on cart items: splitting an item's total price into a price per unit,
 * and reducing an order's item lists to the product ids that the cart needs. Both work on plain
 * objects, so the tests pass in partial items and orders and compare the results by value.
 */
import type { Order } from '@/foundation/models/records';
import { CartItemKind, getPricePerUnit, getProductIdsInCart } from './cartItems';

const sek = (amount: number) => ({ amount, currency: 'SEK' });

it.each([
  {
    result: 'a third of the price',
    itemDescription: 'three services',
    kind: CartItemKind.SERVICE,
    item: { price: sek(30000), quantity: 3 },
    price: sek(10000),
  },
  {
    result: 'the whole price',
    itemDescription: 'three value cards',
    kind: CartItemKind.VALUE_CARD,
    item: { price: sek(30000), quantity: 3 },
    price: sek(30000),
  },
  {
    result: 'unknown',
    itemDescription: 'a value card without a price',
    kind: CartItemKind.VALUE_CARD,
    item: {},
    price: undefined,
  },
  {
    result: 'unknown',
    itemDescription: 'a class without a quantity',
    kind: CartItemKind.GROUP_ACTIVITY,
    item: { price: sek(30000) },
    price: undefined,
  },
  {
    result: 'unknown',
    itemDescription: 'an event with the quantity 0',
    kind: CartItemKind.EVENT,
    item: { price: sek(30000), quantity: 0 },
    price: undefined,
  },
])('the price per unit is $result for $itemDescription', ({ kind, item, price }) => {
  expect(getPricePerUnit(kind, item)).toEqual(price);
});

it('lists each product id once, and the product id of an event once per facility', () => {
  const product = { id: 8 };
  // Two of the three event items share the pair 8-1, so they collapse into one entry, while 8-2
  // stays separate.
  const eventItems = [1, 2, 1].map((id) => ({ product, businessUnit: { id } }));
  // The lists for value cards and classes are left out on purpose: they must come back as empty
  // arrays, not undefined.
  const order = { serviceItems: [{ product }, { product: { id: 7 } }, { product }], eventItems } as Order;
  expect(getProductIdsInCart(order)).toEqual({
    valueCards: [],
    services: [8, 7],
    classes: [],
    events: [
      { productId: 8, businessUnitId: 1 },
      { productId: 8, businessUnitId: 2 },
    ],
  });
});
