import type { Order } from '@/foundation/models/records';
import { CartItemKind, getIdsOfSelectedServices, getPricePerUnit, getProductsInCart } from './cartItems';

const sek = (amount: number) => ({ amount, currency: 'SEK' });

it.each([
  { kind: CartItemKind.SERVICE, item: { price: sek(30000), quantity: 3 }, price: sek(10000) },
  { kind: CartItemKind.VALUE_CARD, item: { price: sek(30000), quantity: 3 }, price: sek(30000) },
  { kind: CartItemKind.VALUE_CARD, item: {}, price: undefined },
  { kind: CartItemKind.GROUP_ACTIVITY, item: { price: sek(30000) }, price: undefined },
  { kind: CartItemKind.EVENT, item: { price: sek(30000), quantity: 0 }, price: undefined },
])('shows $price for one piece of $item', ({ kind, item, price }) => {
  expect(getPricePerUnit(kind, item)).toEqual(price);
});

it('asks for each product once, and for that of an event once at each facility', () => {
  const product = { id: 8 };
  const eventItems = [1, 2, 1].map((id) => ({ product, businessUnit: { id } }));
  const order = { serviceItems: [{ product }, { product: { id: 7 } }, { product }], eventItems } as Order;
  expect(getProductsInCart(order)).toEqual({
    valueCards: [],
    services: [8, 7],
    classes: [],
    events: [
      { productId: 8, businessUnitId: 1 },
      { productId: 8, businessUnitId: 2 },
    ],
  });
});

it('knows the chosen services by name, each with its id', () => {
  const products = [
    { id: 1, name: 'Massage' },
    { id: 2, name: 'Sauna' },
    { id: 1, name: 'Massage' },
    { id: 3, name: 'Yoga' },
  ];
  expect(getIdsOfSelectedServices(products, ['All', 'Yoga', 'Massage'])).toEqual({
    ids: [1, 3],
    names: ['Massage', 'Yoga'],
  });
});
