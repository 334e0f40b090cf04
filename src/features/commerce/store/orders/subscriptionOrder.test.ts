import { refuse, serve } from '@/foundation/api/mockServer';
import type { Order } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { createOrUpdateSubscriptionOrder } from './subscriptionOrder';

type Additions = Parameters<typeof createOrUpdateSubscriptionOrder>[3];

const items = (...entries: [id: number, product: number, quantity?: number][]) =>
  entries.map(([id, product, quantity = 1]) => ({ id, product: { id: product }, quantity }));
const anOrder = (facts: object = {}) =>
  ({ id: 12, preliminary: true, customer: { id: 42 }, subscriptionItems: items([1, 80]), ...facts }) as Order;

/** Answers every request about an order with that order, if the club still knows it. */
const serveOrders = (held: Order | null, reservations: object[] = []) => {
  const asked = serve({});
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = `${init?.method} ${new URL(String(address)).pathname}`;
    asked.push(request);
    if (request === 'GET /orders/12/valuecardreservations') return new Response(JSON.stringify(reservations));
    if (!held && request === 'GET /orders/12') return refuse(404, { errorCode: 'ID_NOT_FOUND' });
    const isNew = request.startsWith('POST /orders') && !request.includes('/orders/12');
    return new Response(JSON.stringify(isNew ? { id: 13, preliminary: true } : held));
  });
  return asked;
};
const build = async (additions: Additions, orderId?: number) => {
  const store = createReduxStore();
  await store.dispatch(createOrUpdateSubscriptionOrder(5, 80, '2000-01-01', additions, 42, 1, undefined, orderId));
  return store.getState().orders;
};

afterEach(() => jest.restoreAllMocks());

it('asks for nothing more when the order holds what is wanted', async () => {
  const asked = serveOrders(anOrder());
  expect(await build([], 12)).toMatchObject({ createdOrder: anOrder(), orderUpdateStatus: 'success' });
  expect(asked).toEqual(['GET /orders/12']);
});

it('sends what differs, kind by kind, and frees the value cards that were to pay', async () => {
  const held = anOrder({
    subscriptionItems: items([1, 80], [2, 81]),
    articleItems: items([3, 90]),
    valueCardItems: items([4, 95]),
  });
  const asked = serveOrders(held, [{ id: 7 }]);
  await build(
    [
      { id: 90, productType: 'ARTICLE' },
      { id: 90, productType: 'ARTICLE' },
      { id: 91, productType: 'ARTICLE', isMandatory: true },
      { id: 96, productType: 'VALUE_CARD' },
    ],
    12,
  );
  expect(asked).toEqual([
    'GET /orders/12',
    'DELETE /orders/12/items/subscriptions/2',
    'PUT /orders/12/items/articles/3',
    'POST /orders/12/items/valuecards',
    'DELETE /orders/12/items/valuecards/4',
    'GET /orders/12/valuecardreservations',
    'DELETE /orders/12/valuecardreservations/7',
  ]);
});

it.each([
  { order: 'a paid order', facts: { preliminary: false } },
  { order: "another member's order", facts: { customer: { id: 8 } } },
  { order: 'an order without a member', facts: { customer: undefined } },
  { order: 'an order with a coupon', facts: { couponDiscount: { amount: 100 } } },
  { order: 'an order that the club no longer knows', facts: null },
])('fills a new order instead of $order', async ({ facts }) => {
  const asked = serveOrders(facts && anOrder(facts));
  await build([], 12);
  expect(asked.slice(0, 3)).toEqual(['GET /orders/12', 'POST /orders', 'POST /orders/13/items/subscriptions']);
});

it('tells the first refused change, and keeps the order as it was known', async () => {
  const asked = serve({ 'GET /orders/12': anOrder(), 'GET /orders/12/valuecardreservations': [] });
  const state = await build([{ id: 90, productType: 'ARTICLE' }], 12);
  expect(asked).toHaveLength(3);
  expect(state).toMatchObject({
    createdOrder: null,
    createdOrderError: 'REFUSED',
    isCreatedOrderLoading: false,
    orderUpdateStatus: 'error',
  });
});
