/*
 * Checks which requests `createOrUpdateSubscriptionOrder` sends to bring an order in line with a
 * selection, and what it leaves in the store. A mocked server answers by method and path and
 * records each request, so the expected lists also fix the sequence of the requests. Unless a test
 * overrides its fields, the existing order 12 belongs to member 42 and contains subscription 80,
 * which is just what `submitOrder` asks for.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import type { Order } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { createOrUpdateSubscriptionOrder } from './subscriptionOrder';

/**
 * Index 3 is the position of `additions` in the parameter list, so moving that parameter changes
 * this type.
 */
type Additions = Parameters<typeof createOrUpdateSubscriptionOrder>[3];

/**
 * The first number is the id of the item in the order, the second the id of its product. `[3, 90]`
 * becomes item 3 with one unit of product 90.
 */
const createItems = (...entries: [id: number, product: number, quantity?: number][]) =>
  entries.map(([id, product, quantity = 1]) => ({ id, product: { id: product }, quantity }));
/**
 * `fields` is spread last, so even `customer: undefined` overrides the default member.
 */
const createOrder = (fields: object = {}) =>
  ({ id: 12, preliminary: true, customer: { id: 42 }, subscriptionItems: createItems([1, 80]), ...fields }) as Order;

/** Mocks a server on which order 12 is `existingOrder`, or doesn't exist if that is null. New orders get the id 13. */
const mockOrderServer = (existingOrder: Order | null, reservations: object[] = []) => {
  const requests = mockServer({});
  // Takes over from the answers of `mockServer`, so this function has to add the requests to the
  // list itself.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = `${init?.method} ${new URL(String(address)).pathname}`;
    requests.push(request);
    if (request === 'GET /orders/12/valuecardreservations') return new Response(JSON.stringify(reservations));
    if (!existingOrder && request === 'GET /orders/12') return createErrorResponse(404, { errorCode: 'ID_NOT_FOUND' });
    // Adding an item to order 13 also counts as new, but a POST below `/orders/12` gets the
    // existing order.
    const isNew = request.startsWith('POST /orders') && !request.includes('/orders/12');
    return new Response(JSON.stringify(isNew ? { id: 13, preliminary: true } : existingOrder));
  });
  return requests;
};
const submitOrder = async (additions: Additions, orderId?: number) => {
  const store = createReduxStore();
  await store.dispatch(createOrUpdateSubscriptionOrder(5, 80, '2000-01-01', additions, 42, 1, undefined, orderId));
  return store.getState().orders;
};

afterEach(() => jest.restoreAllMocks());

it('changes nothing if the order already contains the selected items', async () => {
  const requests = mockOrderServer(createOrder());
  expect(await submitOrder([], 12)).toMatchObject({ createdOrder: createOrder(), orderUpdateStatus: 'success' });
  // Without a difference the operation returns early and doesn't even ask for the reservations.
  expect(requests).toEqual(['GET /orders/12']);
});

it('changes only the items that differ from the selection, and releases the reserved value cards', async () => {
  const existingOrder = createOrder({
    subscriptionItems: createItems([1, 80], [2, 81]),
    articleItems: createItems([3, 90]),
    valueCardItems: createItems([4, 95]),
  });
  const requests = mockOrderServer(existingOrder, [{ id: 7 }]);
  await submitOrder(
    [
      { id: 90, productType: 'ARTICLE' },
      { id: 90, productType: 'ARTICLE' },
      { id: 91, productType: 'ARTICLE', isMandatory: true },
      { id: 96, productType: 'VALUE_CARD' },
    ],
    12,
  );
  // Product 80 stays. Product 81 goes by its item id 2, article 90 rises from one unit to two, and
  // mandatory article 91 is left to the server. The reservations come last because the item
  // changes are queued before them.
  expect(requests).toEqual([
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
  { order: 'a paid order', fields: { preliminary: false } },
  { order: "another member's order", fields: { customer: { id: 8 } } },
  { order: 'an order without a member', fields: { customer: undefined } },
  { order: 'an order with a coupon', fields: { couponDiscount: { amount: 100 } } },
  { order: 'an order that no longer exists on the server', fields: null },
])('creates a new order instead of changing $order', async ({ fields }) => {
  // Null must get through as null, because `createOrder(null)` would return the default order.
  const requests = mockOrderServer(fields && createOrder(fields));
  await submitOrder([], 12);
  expect(requests.slice(0, 3)).toEqual(['GET /orders/12', 'POST /orders', 'POST /orders/13/items/subscriptions']);
});

it('reports an error and stores no order if a change is rejected', async () => {
  const requests = mockServer({ 'GET /orders/12': createOrder(), 'GET /orders/12/valuecardreservations': [] });
  const state = await submitOrder([{ id: 90, productType: 'ARTICLE' }], 12);
  // The rejected POST for the article doesn't stop the lookup of the reservations. Its error is
  // thrown only afterwards.
  expect(requests).toHaveLength(3);
  expect(state).toMatchObject({
    createdOrder: null,
    createdOrderError: 'REFUSED',
    isCreatedOrderLoading: false,
    orderUpdateStatus: 'error',
  });
});
