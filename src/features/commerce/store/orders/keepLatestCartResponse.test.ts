/*
 * Checks that a late answer from the server can't overwrite newer cart state. A mock server
 * applies each change at once but holds back one response, which thus becomes outdated while the
 * test goes on. The same two tests run for each cart request in the table: one removes another
 * item during the wait, the other closes the cart or logs out. Only then is the held response
 * released, and the cart in the store is compared with the server's order or expected to be null.
 */
import { withOrderDefaults } from '@/foundation/api/extractOrder';
import { mockServer } from '@/foundation/api/mockServer';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import type { Order } from '@/foundation/models/records';
import { GLOBAL_LOGIN, LOGOUT } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { GET_CART_DETAILS, resetCart } from './actions';
import {
  createANewOrderWithValueCardsForCart,
  getCartDetails,
  loadOrderForShoppingCart,
  removeServiceItemFromOrder,
  removeValueCardsFromOrder,
} from './cartOperations';
import { applyCouponOnOrder, reserveValueCardForOrder, updateEventItemOnOrder } from './operations';

/**
 * Preliminary and not empty, so that adding an item reuses order 12 instead of creating a new
 * order.
 */
const cart = withOrderDefaults({
  id: 12,
  preliminary: true,
  valueCardItems: [{ id: 1 }],
  serviceItems: [{ id: 2 }],
} as Order);
const terms = { eventId: 3, participants: [], acceptedRegistrationTerms: null, haveParentalConsent: true };

/** Mocks a server that makes every change immediately, but holds back its first response to `slowRequest` until
 * `releaseResponse` is called. */
const mockSlowServer = (slowRequest: string) => {
  let serverOrder = cart;
  let releaseResponse = () => {};
  let hasHeldBack = false;
  const createResponder =
    (request: string, getChange: (serverOrder: Order) => Partial<Order> = () => ({})) =>
    () => {
      // The change is made and the body serialized before any holding back, so the held response
      // is a snapshot. If service item 2 is removed meanwhile, the snapshot still lists it.
      serverOrder = { ...serverOrder, ...getChange(serverOrder) };
      const response = new Response(JSON.stringify(serverOrder));
      // Only the first response is held. The removal in the first test also fetches `GET
      // /orders/12`, and would hang if that were held each time.
      if (request !== slowRequest || hasHeldBack) return response;
      hasHeldBack = true;
      return new Promise<Response>((resolve) => {
        releaseResponse = () => resolve(response);
      });
    };
  const changes: Parameters<typeof createResponder>[] = [
    ['GET /orders/12'],
    ['PUT /orders/12/items/events/3'],
    ['POST /orders/12/coupons', () => ({ couponDiscount: { amount: 10, currency: 'SEK' } })],
    [
      'POST /orders/12/items/valuecards',
      ({ valueCardItems }) => ({ valueCardItems: [...valueCardItems, ...valueCardItems] }),
    ],
    ['DELETE /orders/12/items/valuecards/1', () => ({ valueCardItems: [] })],
    ['DELETE /orders/12/items/services/2', () => ({ serviceItems: [] })],
  ];
  const requests = mockServer({
    ...Object.fromEntries(changes.map(([request, getChange]) => [request, createResponder(request, getChange)])),
    'PUT /orders/12': {},
    'POST /orders/12/valuecardreservations': { id: 7 },
    'GET /orders/12/valuecardreservations': [{ id: 7 }],
  });
  // Both variables are reassigned later, so they are read through functions. Returning them
  // directly would hand out the initial order and the empty callback.
  return { requests, getServerOrder: () => serverOrder, releaseResponse: () => releaseResponse() };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(async () => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  // The stored id lives outside the Redux store, so a new store alone would not stop it from
  // reaching the next test.
  await vyrOrderDataManager.clear();
});

describe.each([
  {
    request: 'applying a coupon',
    sendRequest: () => applyCouponOnOrder(12, 'MAY', true),
    slowRequest: 'POST /orders/12/coupons',
  },
  {
    request: 'reserving a value card',
    // The reservation responses contain no order here, so the response to hold back is that of the
    // order fetch.
    sendRequest: () => reserveValueCardForOrder(12, '123'),
    slowRequest: 'GET /orders/12',
  },
  {
    request: 'accepting event terms',
    sendRequest: () => updateEventItemOnOrder(cart, [terms]),
    slowRequest: 'PUT /orders/12/items/events/3',
  },
  { request: 'removing an item', sendRequest: () => removeValueCardsFromOrder(12, 1), slowRequest: 'GET /orders/12' },
  {
    request: 'adding an item',
    sendRequest: () => createANewOrderWithValueCardsForCart(5, 30, 42, 1, {}),
    slowRequest: 'POST /orders/12/items/valuecards',
  },
  { request: 'reloading the cart', sendRequest: () => getCartDetails(12), slowRequest: 'GET /orders/12' },
  {
    request: 'restoring the cart after a login',
    sendRequest: () => loadOrderForShoppingCart(),
    slowRequest: 'GET /orders/12',
  },
])('a late response to $request', ({ sendRequest, slowRequest }) => {
  const startSlowRequest = async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    store.dispatch(GET_CART_DETAILS.succeeded(cart));
    // `loadOrderForShoppingCart` looks for the id here before it falls back on the cart in the
    // store.
    await vyrOrderDataManager.setOrderId(12);
    const server = mockSlowServer(slowRequest);
    const pendingOperation = store.dispatch(sendRequest() as ReturnType<typeof getCartDetails>);
    await jest.advanceTimersByTimeAsync(6000);
    const receiveLateResponse = async () => {
      // Counting first limits the result to requests sent after the release, so earlier fetches of
      // the order don't affect the check.
      const requestCountBefore = server.requests.length;
      server.releaseResponse();
      await jest.advanceTimersByTimeAsync(6000);
      // Awaited only after the clock has advanced, because pending fake timers would otherwise
      // never fire.
      await pendingOperation;
      return server.requests.slice(requestCountBefore);
    };
    return { store, server, receiveLateResponse };
  };

  it('does not undo a change that was made to the cart before the response arrived', async () => {
    const { store, server, receiveLateResponse } = await startSlowRequest();
    void store.dispatch(removeServiceItemFromOrder(12, 2));
    await jest.advanceTimersByTimeAsync(6000);
    // Passes while the slow response is still held, so the removal must not wait for it.
    expect(store.getState().orders.cartDetails?.serviceItems).toEqual([]);
    await receiveLateResponse();
    expect(store.getState().orders.cartDetails).toEqual(server.getServerOrder());
  });

  it.each([
    { event: 'the cart was closed', action: resetCart },
    { event: 'the member logged out', action: LOGOUT },
  ])('neither restores nor reloads the cart if $event before the response arrived', async ({ action }) => {
    const { store, receiveLateResponse } = await startSlowRequest();
    store.dispatch(action());
    expect(await receiveLateResponse()).not.toContain('GET /orders/12');
    expect(store.getState().orders.cartDetails).toBeNull();
  });
});
