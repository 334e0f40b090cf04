/*
 * Tests the cart operations against a real store, a mocked server and the storage that keeps the
 * cart id between starts. The cart therefore exists in up to three places: the order on the
 * server, `cartDetails` in the store and the id in `vyrOrderDataManager`. The tests check that
 * these agree after additions, removals, restarts, logins and lost responses. `mockServer` maps
 * requests to responses and returns the list of requests made, in order. A request that isn't in
 * the map is refused with the code 'REFUSED', which several tests use as a simple failure.
 */
import { withOrderDefaults } from '@/foundation/api/extractOrder';
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import type { Order } from '@/foundation/models/records';
import { CHANGE_PROVIDER } from '@/foundation/store/app/actions';
import { GLOBAL_LOGIN, LOGOUT } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { waitForMS } from '@/foundation/util/waitForMS';
import { CREATE_A_NEW_ORDER_FOR_CART, GET_CART_DETAILS, resetCart } from './actions';
import {
  createANewOrderWidthEventForCart,
  createANewOrderWithGroupActivityForCart,
  createANewOrderWithNoShowFeeProduct,
  createANewOrderWithServicesForCart,
  createANewOrderWithValueCardsForCart,
  getCartDetails,
  loadOrderForShoppingCart,
  removeOrderIdFromAsyncStorage,
  removeServiceItemFromOrder,
  removeValueCardsFromOrder,
  validateCartOrder,
} from './cartOperations';
import { selectLoadingOrderForCart } from './selectors';

/**
 * Builds an open order with one value card. `fields` comes last and so wins over these defaults:
 * `createOrder(9, { preliminary: false })` is a paid order that still has its value card.
 */
const createOrder = (id: number, fields: object = {}) =>
  withOrderDefaults({ id, preliminary: true, valueCardItems: [{ id: 1 }] as Order['valueCardItems'], ...fields });
/**
 * Replaces the default value card, so `createOrder(12, noItems)` is an open but empty cart.
 */
const noItems = { valueCardItems: [] };
const start = '2026-03-04T10:00:00.000Z';

/**
 * Puts the cart straight into the store, as if it had just been loaded. No request is made and no
 * id is stored, so a test that needs the stored id has to set it itself.
 */
const createStoreWithCart = (cart: Order | null) => {
  const store = createReduxStore();
  if (cart) store.dispatch(GET_CART_DETAILS.succeeded(cart));
  return store;
};

// Keeps the warnings of the expected failures out of the test output.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
// The storage outlives the store of a single test. An id left behind would be restored as the cart
// of the next test.
afterEach(async () => {
  jest.restoreAllMocks();
  await vyrOrderDataManager.clear();
});

describe('adding a value card', () => {
  const add = () => createANewOrderWithValueCardsForCart(5, 30, 42, 0, {});

  // The current cart is read before anything is added to it. If it turns out to be empty, paid or
  // gone, order 12 is created and takes the value card. Without a current cart there is nothing to
  // read, so the first case has no GET request.
  it.each([
    {
      cart: 'a new cart',
      cartBefore: null,
      response: null,
      expectedRequests: ['POST /orders', 'POST /orders/12/items/valuecards'],
    },
    {
      cart: 'the current cart',
      cartBefore: createOrder(9),
      response: createOrder(9),
      expectedRequests: ['GET /orders/9', 'POST /orders/9/items/valuecards'],
    },
    {
      cart: 'a new cart if the current one is empty',
      cartBefore: createOrder(9),
      response: createOrder(9, noItems),
      expectedRequests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
    {
      cart: 'a new cart if the current one has been paid',
      cartBefore: createOrder(9),
      response: createOrder(9, { preliminary: false }),
      expectedRequests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
    {
      cart: 'a new cart if the current one no longer exists on the server',
      cartBefore: createOrder(9),
      // The code 'ID_NOT_FOUND' is what marks the cart as gone. The next test shows that another
      // error doesn't lead to a new cart.
      response: () => createErrorResponse(404, { errorCode: 'ID_NOT_FOUND' }),
      expectedRequests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
  ])('puts the value card into $cart', async ({ cartBefore, response, expectedRequests }) => {
    const store = createStoreWithCart(cartBefore);
    const requests = mockServer({
      'GET /orders/9': response,
      'POST /orders': createOrder(12, noItems),
      'POST /orders/9/items/valuecards': createOrder(9),
      'POST /orders/12/items/valuecards': createOrder(12),
    });
    // Not awaited yet, because the loading state has to be true as soon as the addition is
    // dispatched.
    const adding = store.dispatch(add());
    expect(selectLoadingOrderForCart(store.getState())).toBe(true);
    await adding;
    expect(selectLoadingOrderForCart(store.getState())).toBe(false);
    expect(requests).toEqual(expectedRequests);
    // Only a new cart has its id stored here. Cart 9 was put into the store without an id, and
    // adding to it doesn't write one, hence the expected null.
    const isNewCart = expectedRequests.includes('POST /orders');
    expect(await vyrOrderDataManager.getOrderId()).toBe(isNewCart ? 12 : null);
    expect(store.getState().orders).toMatchObject({
      cartDetails: { id: isNewCart ? 12 : 9 },
      isValueCardAdded: true,
    });
  });

  it('fails without creating a new cart if the current one cannot be loaded', async () => {
    const store = createStoreWithCart(createOrder(9));
    // The empty map refuses GET /orders/9. Creating another order now could leave the member with
    // two carts, so no second request may follow.
    const requests = mockServer({});
    await store.dispatch(add());
    expect(requests).toEqual(['GET /orders/9']);
    expect(store.getState().orders).toMatchObject({
      cartDetails: { id: 9 },
      createdOrderError: 'REFUSED',
      isValueCardAdded: false,
      isCreatedOrderForCartLoading: false,
    });
  });
});

// Additions have to run one after the other. The group activity creates order 12, and the service
// then finds that cart, reads it again and goes into it. If both ran at once, each would see no
// cart and create its own.
it('puts two items that are added at the same time into the same new cart', async () => {
  const store = createReduxStore();
  const requests = mockServer({
    'POST /orders': createOrder(12, noItems),
    'POST /orders/12/items/groupactivities?groupActivityItem=70': createOrder(12),
    'GET /orders/12': createOrder(12),
    'POST /orders/12/items/services': createOrder(12),
  });
  await Promise.all([
    store.dispatch(createANewOrderWithGroupActivityForCart(5, 70)),
    store.dispatch(createANewOrderWithServicesForCart(42, 1, 5, 31, start)),
  ]);
  expect(requests.filter((request) => request === 'POST /orders')).toHaveLength(1);
  // The service was dispatched second, so its request has to be the last one.
  expect(requests.at(-1)).toBe('POST /orders/12/items/services');
});

it('does not store the id of a cart that was created while the member switched to another club', async () => {
  const store = createReduxStore();
  // Replaced by the `resolve` of the pending response once the request arrives, so that the test
  // decides when the server answers.
  let respondLate = (_: Response) => {};
  const requests = mockServer({ 'POST /orders': () => new Promise<Response>((resolve) => (respondLate = resolve)) });
  const adding = store.dispatch(createANewOrderWithValueCardsForCart(5, 30, 42, 0, {}));
  // Lets the addition get as far as its request. Without this pause, the club would change before
  // the order was requested, and `respondLate` would still do nothing.
  await new Promise(setImmediate);
  store.dispatch(CHANGE_PROVIDER());
  respondLate(new Response(JSON.stringify(createOrder(12, noItems))));
  await adding;
  // After the switch, the late order is neither filled nor remembered: no item request follows the
  // first one, and no id is stored.
  expect([requests, await vyrOrderDataManager.getOrderId()]).toEqual([['POST /orders'], null]);
});

it('returns the cart after adding an event, or an error if the event could not be added', async () => {
  const store = createReduxStore();
  const add = () => store.dispatch(createANewOrderWidthEventForCart(42, 1, 5, [], 60));
  // Creating the order works, but adding the event is refused. Order 12 must not become the cart
  // then.
  mockServer({ 'POST /orders': createOrder(12, noItems) });
  // The operation resolves with an error object instead of rejecting, so callers have to tell it
  // from an order by looking at the result.
  expect(await add()).toEqual({ type: 'error', createdOrderError: 'REFUSED', createdOrderErrorOption: {} });
  expect(store.getState().orders).toMatchObject({ cartDetails: null, isEventAdded: false });

  mockServer({ 'POST /orders': createOrder(13, noItems), 'POST /orders/13/items/events': createOrder(13) });
  // The second attempt starts from an empty store again and therefore creates order 13.
  expect(await add()).toEqual(createOrder(13));
  expect(store.getState().orders).toMatchObject({ cartDetails: { id: 13 }, isEventAdded: true });
});

describe('when the response to a cart change is lost', () => {
  // A rejected request doesn't tell whether the server carried out the change. The cart has to be
  // reloaded to find out.
  const loseResponse = () => Promise.reject(new Error('Lost'));

  // The reloaded cart decides whether the addition counts. If it is empty or can't be loaded, the
  // store keeps null as its cart and not the new, empty order 12.
  it.each([
    {
      addedOrNot: 'added',
      reloadResult: 'the reloaded cart contains it',
      reloadedCart: createOrder(12),
      cart: createOrder(12),
    },
    {
      addedOrNot: 'not added',
      reloadResult: 'the reloaded cart is empty',
      reloadedCart: createOrder(12, noItems),
      cart: null,
    },
    { addedOrNot: 'not added', reloadResult: 'the reload fails, too', reloadedCart: loseResponse, cart: null },
  ])('treats a value card as $addedOrNot if $reloadResult', async ({ reloadedCart, cart }) => {
    const store = createReduxStore();
    const item = 'POST /orders/12/items/valuecards';
    mockServer({ 'POST /orders': createOrder(12, noItems), [item]: loseResponse, 'GET /orders/12': reloadedCart });
    await store.dispatch(createANewOrderWithValueCardsForCart(5, 30, 42, 1, {}));
    expect(store.getState().orders.isValueCardAdded).toBe(cart !== null);
    // The flag is already checked above, but the cart gets one more turn of the event loop before
    // it is compared.
    await new Promise(setImmediate);
    expect(store.getState().orders.cartDetails).toEqual(cart);
  });

  // Unlike a failed addition, this leaves the empty order 12 as the cart and not null, because the
  // cart existed before the removal.
  it('shows the cart as empty if the reload shows that its last item was removed', async () => {
    const store = createStoreWithCart(createOrder(12));
    mockServer({ 'DELETE /orders/12/items/valuecards/1': loseResponse, 'GET /orders/12': createOrder(12, noItems) });
    await store.dispatch(removeValueCardsFromOrder(12, 1));
    // The removal ends without waiting for the reload, so the test has to give the reload time to
    // finish.
    await waitForMS(10);
    expect(store.getState().orders.cartDetails).toEqual(createOrder(12, noItems));
  });
});

it('updates the cart in the store after a value card was removed', async () => {
  const store = createStoreWithCart(createOrder(12));
  // The response to the removal is an empty object. The updated cart can only come from the GET
  // request.
  mockServer({ 'DELETE /orders/12/items/valuecards/1': {}, 'GET /orders/12': createOrder(12, noItems) });
  await store.dispatch(removeValueCardsFromOrder(12, 1));
  expect(store.getState().orders.cartDetails).toEqual(createOrder(12, noItems));
});

describe('after a restart, a login or a logout', () => {
  // A stored cart has to be open, must not belong to another member and needs more than articles
  // in it. A guest's cart has no customer yet, so it is also assigned to the member, which is the
  // PUT request.
  it.each([
    {
      restoredOrNot: 'restored',
      storedCart: "the member's own cart",
      order: createOrder(12, { customer: { id: 42 } }),
      isRestored: true,
      isAssigned: false,
    },
    {
      restoredOrNot: 'restored',
      storedCart: "a guest's cart",
      order: createOrder(12),
      isRestored: true,
      isAssigned: true,
    },
    {
      restoredOrNot: 'not restored',
      storedCart: "another member's cart",
      order: createOrder(12, { customer: { id: 8 } }),
      isRestored: false,
      isAssigned: false,
    },
    {
      restoredOrNot: 'not restored',
      storedCart: 'a paid cart',
      order: createOrder(12, { preliminary: false }),
      isRestored: false,
      isAssigned: false,
    },
    {
      restoredOrNot: 'not restored',
      storedCart: 'a cart with nothing but articles',
      order: createOrder(12, { ...noItems, articleItems: [{}] }),
      isRestored: false,
    },
    {
      restoredOrNot: 'not restored',
      storedCart: 'a cart that cannot be loaded',
      order: undefined,
      isRestored: false,
      isAssigned: false,
    },
  ])(
    'restores a stored cart only if the member can still use it: $storedCart is $restoredOrNot',
    async ({ order, isRestored, isAssigned = false }) => {
      const store = createReduxStore();
      store.dispatch(GLOBAL_LOGIN.succeeded(42));
      // The id is stored while the store has no cart, which is the state after a restart.
      await vyrOrderDataManager.setOrderId(12);
      // Without an `order`, the GET request is missing from the map and is refused.
      const requests = mockServer({ ...(order && { 'GET /orders/12': order }), 'PUT /orders/12': {} });
      await store.dispatch(loadOrderForShoppingCart());
      expect(store.getState().orders.cartDetails).toEqual(isRestored ? order : null);
      // A cart that can't be used also loses its stored id, so it isn't tried again at the next
      // start.
      expect(await vyrOrderDataManager.getOrderId()).toBe(isRestored ? 12 : null);
      expect(requests.includes('PUT /orders/12')).toBe(isAssigned);
    },
  );

  const add = () => createANewOrderWithValueCardsForCart(5, 30, 42, 0, {});
  // Order 12 has no customer here, so restoring it for member 42 also needs the PUT request.
  const responses = {
    'GET /orders/12': createOrder(12),
    'PUT /orders/12': {},
    'POST /orders/12/items/valuecards': createOrder(12),
  };

  // Both orders matter. If the addition starts first, the store is still empty, and the addition
  // has to find the cart through the stored id instead of creating a new one.
  it.each([
    { startedFirst: 'the restoration', operations: [loadOrderForShoppingCart, add] },
    { startedFirst: 'the addition', operations: [add, loadOrderForShoppingCart] },
  ])(
    'adds an item to the stored cart while the cart is being restored ($startedFirst starts first)',
    async ({ operations }) => {
      const store = createReduxStore();
      store.dispatch(GLOBAL_LOGIN.succeeded(42));
      await vyrOrderDataManager.setOrderId(12);
      const requests = mockServer(responses);
      // `map` dispatches the operations in the order of the list, so the first entry really starts
      // first.
      await Promise.all(operations.map((operation) => store.dispatch(operation())));
      expect(requests).not.toContain('POST /orders');
      expect(store.getState().orders.cartDetails).toEqual(createOrder(12));
      expect(await vyrOrderDataManager.getOrderId()).toBe(12);
    },
  );

  it("restores a guest's cart after the login, even if the cart id could not be stored on the phone", async () => {
    const store = createReduxStore();
    await vyrOrderDataManager.setOrderId(11);
    // Fails only the first write. The storage keeps the old id 11, while the guest's new cart is
    // order 12. After the login, order 12 has to win over the outdated id.
    jest.spyOn(vyrOrderDataManager, 'setOrderId').mockRejectedValueOnce(new Error('full'));
    mockServer({ ...responses, 'GET /orders/11': createOrder(11), 'POST /orders': createOrder(12) });
    await store.dispatch(add());
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await store.dispatch(loadOrderForShoppingCart());
    expect(store.getState().orders.cartDetails).toEqual(createOrder(12));
  });

  it('keeps the stored cart id if the member logs out while the cart is loading', async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    mockServer({
      'GET /orders/12': () => {
        // Logs out while the request is under way. The refusal that follows is due to the logout
        // and says nothing about the cart, so the id has to stay for the next login.
        store.dispatch(LOGOUT());
        return createErrorResponse(401, { errorCode: 'REFUSED' });
      },
    });
    await store.dispatch(loadOrderForShoppingCart());
    expect(await vyrOrderDataManager.getOrderId()).toBe(12);
  });

  it("refuses to add an item while another facility's cart is being restored", async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    // The item is for a different facility than this cart. That only shows once the cart has been
    // restored, so the addition has to wait for it before it can refuse.
    const cart = createOrder(12, { businessUnit: { id: 6 } });
    const requests = mockServer({ ...responses, 'GET /orders/12': cart });
    await Promise.all([store.dispatch(loadOrderForShoppingCart()), store.dispatch(add())]);
    expect(requests).not.toContain('POST /orders/12/items/valuecards');
    // The refusal must not harm the restoration: the other facility's cart is in the store, next
    // to the error.
    expect(store.getState().orders).toMatchObject({
      cartDetails: cart,
      createdOrderError: 'CUSTOM_CART_OF_OTHER_FACILITY',
    });
  });

  const loseResponse = () => Promise.reject(new Error('Lost'));
  // Three ways to fail that the operations must tell apart: no connection at all, an error from
  // the server, and no answer in time.
  const failures = {
    'not reachable': loseResponse,
    failing: () => createErrorResponse(500),
    // Moves the fake clock past the time limit before rejecting, so the time-out fires without a
    // real wait. Works only with fake timers.
    silent: () => jest.advanceTimersByTimeAsync(HTTP_RESPONSE_TIMEOUT).then(loseResponse),
  };
  // The stored cart is given up only after the server has failed twice, by a time-out or an error,
  // at the start and again at the addition. A time-out followed by a lost connection keeps cart
  // 12, and so does a first time-out. Two time-outs in a row replace it with 13.
  it.each([
    {
      keptOrReplaced: 'kept',
      situation: 'the server was unreachable at the start and still is',
      atStart: 'not reachable',
      afterwards: 'not reachable',
      usedCart: 12,
    },
    {
      keptOrReplaced: 'kept',
      situation: 'the server timed out at the start and is now unreachable',
      atStart: 'silent',
      afterwards: 'not reachable',
      usedCart: 12,
    },
    {
      keptOrReplaced: 'replaced',
      situation: 'the server timed out at the start and does so again',
      atStart: 'silent',
      afterwards: 'silent',
      usedCart: 13,
    },
    {
      keptOrReplaced: 'replaced',
      situation: 'the server reported an error at the start and does so again',
      atStart: 'failing',
      afterwards: 'failing',
      usedCart: 13,
    },
    {
      keptOrReplaced: 'kept',
      situation: 'the server times out for the first time',
      afterwards: 'silent',
      usedCart: 12,
    },
  ] as const)(
    'when an item is added, the stored cart is $keptOrReplaced if $situation',
    async ({ atStart, afterwards, usedCart }) => {
      jest.useFakeTimers();
      const store = createReduxStore();
      store.dispatch(LOGOUT()); // begins a new session, so that failures in earlier tests don't count
      store.dispatch(GLOBAL_LOGIN.succeeded(42));
      await vyrOrderDataManager.setOrderId(12);
      // Without `atStart`, nothing is loaded beforehand, so the request made by the addition is
      // the first one to fail.
      if (atStart) {
        mockServer({ 'GET /orders/12': failures[atStart] });
        await store.dispatch(loadOrderForShoppingCart());
        // Whatever the kind of failure, the first one must not delete the id.
        expect(await vyrOrderDataManager.getOrderId()).toBe(12);
      }
      // Order 13 could be created in every case, so a kept cart is the operation's decision and
      // not the result of a refused request.
      mockServer({
        'GET /orders/12': failures[afterwards],
        'POST /orders': createOrder(13),
        'POST /orders/13/items/valuecards': createOrder(13),
      });
      await store.dispatch(add());
      expect(await vyrOrderDataManager.getOrderId()).toBe(usedCart);
      // Fake timers would otherwise stay on for later tests, which wait with real ones.
      jest.useRealTimers();
    },
  );

  // Three steps: the connection fails at the start, then the cart loads, then a request for it
  // times out. The successful load in between means that the time-out doesn't count as a repeated
  // failure.
  it('keeps a stored cart that loaded earlier, even if a later request for it times out', async () => {
    jest.useFakeTimers();
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    mockServer({ 'GET /orders/12': failures['not reachable'] });
    await store.dispatch(loadOrderForShoppingCart());
    // The cart loads, but the item is refused. This gives a successful load without a completed
    // addition.
    mockServer({
      ...responses,
      'POST /orders/12/items/valuecards': () => createErrorResponse(409, { errorCode: 'SOLD_OUT' }),
    });
    await store.dispatch(add());
    mockServer({
      'GET /orders/12': failures.silent,
      'POST /orders': createOrder(13),
      'POST /orders/13/items/valuecards': createOrder(13),
    });
    await store.dispatch(add());
    expect(await vyrOrderDataManager.getOrderId()).toBe(12);
    jest.useRealTimers();
  });

  it('adds an item without waiting for the requests of the previous member', async () => {
    const store = createReduxStore();
    // Begins a new session, so that additions of earlier tests can't hold this one up.
    store.dispatch(LOGOUT());
    let respondLate = (_: Response) => {};
    mockServer({ 'POST /orders': () => new Promise<Response>((resolve) => (respondLate = resolve)) });
    // Not awaited, because its request stays unanswered until the end of the test.
    void store.dispatch(add());
    await new Promise(setImmediate);
    store.dispatch(LOGOUT());
    mockServer({ 'POST /orders': createOrder(13), 'POST /orders/13/items/valuecards': createOrder(13) });
    // Additions normally wait for each other. If this one still waited for the addition from
    // before the logout, it would not finish.
    await store.dispatch(add());
    expect(store.getState().orders.cartDetails).toEqual(createOrder(13));
    // Answers the first request at last, so that no addition is left hanging after the test.
    respondLate(createErrorResponse(500));
  });
});

describe('checking whether the cart is still open', () => {
  const paid = createOrder(12, { preliminary: false });
  const respondNotFound = () => createErrorResponse(404, { errorCode: 'ID_NOT_FOUND' });

  // The check is always for order 12. If the cart has meanwhile become order 13, the result for 12
  // must leave both the cart in the store and the stored id alone.
  it.each([
    {
      removedOrKept: 'removed',
      whichCart: 'checked',
      situation: 'it has been paid',
      response: paid,
      currentCartId: 12,
      storedId: 12,
      isRemoved: true,
    },
    {
      removedOrKept: 'kept',
      whichCart: 'newer',
      situation: 'the checked one has been paid',
      response: paid,
      currentCartId: 13,
      storedId: 13,
      isRemoved: false,
    },
    {
      removedOrKept: 'removed',
      whichCart: 'checked',
      situation: 'it no longer exists',
      response: respondNotFound,
      currentCartId: 12,
      storedId: 12,
      isRemoved: true,
    },
  ])(
    'the $whichCart cart is $removedOrKept if $situation',
    async ({ response, currentCartId, storedId, isRemoved }) => {
      const store = createStoreWithCart(createOrder(currentCartId));
      await vyrOrderDataManager.setOrderId(storedId);
      mockServer({ 'GET /orders/12': response });
      await store.dispatch(validateCartOrder(12));
      expect(store.getState().orders.cartDetails).toEqual(isRemoved ? null : createOrder(currentCartId));
      expect(await vyrOrderDataManager.getOrderId()).toBe(isRemoved ? null : storedId);
    },
  );

  it('keeps the cart if its order is still unpaid or cannot be loaded', async () => {
    const store = createStoreWithCart(createOrder(12));
    // The extra field makes the server's order differ from the cart. The comparison below
    // therefore also shows that the check doesn't write the loaded order into the store. The empty
    // map stands for a failed load.
    for (const responses of [{ 'GET /orders/12': createOrder(12, { changed: true }) }, {}]) {
      mockServer(responses);
      await store.dispatch(validateCartOrder(12));
      expect(store.getState().orders.cartDetails).toEqual(createOrder(12));
    }
  });
});

it('does not restore a cart that was closed while a value card was being removed from it', async () => {
  const store = createStoreWithCart(createOrder(12));
  mockServer({ 'DELETE /orders/12/items/valuecards/1': {}, 'GET /orders/12': createOrder(12) });
  const removal = store.dispatch(removeValueCardsFromOrder(12, 1));
  // Closes the cart before the removal has its answers. The GET request still returns order 12 as
  // open, and this late result has to be dropped.
  store.dispatch(resetCart());
  await removal;
  expect(store.getState().orders.cartDetails).toBeNull();
});

it('keeps reporting that an item is being added if the cart is reloaded meanwhile', async () => {
  const store = createStoreWithCart(createOrder(12));
  mockServer({ 'GET /orders/12': createOrder(12) });
  // Only the start of an addition is dispatched, so its loading flag has to stay true until the
  // end of the test.
  store.dispatch(CREATE_A_NEW_ORDER_FOR_CART.started());
  const reading = store.dispatch(getCartDetails(12));
  expect(store.getState().orders.isCartDetailsLoading).toBe(true);
  await reading;
  // Reading the cart and adding to it have separate flags. If the end of the read reset both, the
  // page would show the addition as finished too early.
  expect(store.getState().orders).toMatchObject({ isCartDetailsLoading: false, isCreatedOrderForCartLoading: true });
});

it('reports the cart as loading while it is being reloaded after a lost response', async () => {
  const store = createStoreWithCart(createOrder(12));
  let respondLate = (_: Response) => {};
  // The response stays pending, which holds the reload open while the loading flag is checked.
  const respondToReload = jest.fn(() => new Promise<Response>((resolve) => (respondLate = resolve)));
  mockServer({
    'DELETE /orders/12/items/services/2': () => Promise.reject(new Error('Lost')),
    'GET /orders/12': respondToReload,
  });
  // The removal reports its error at once and leaves the reload running.
  expect(await store.dispatch(removeServiceItemFromOrder(12, 2))).toHaveProperty('error');
  await waitForMS(10);
  expect(respondToReload).toHaveBeenCalled();
  expect(store.getState().orders.isCartDetailsLoading).toBe(true);
  // Ends the pending reload, so that it doesn't outlast the test.
  respondLate(createErrorResponse(500));
});

// The id passed in is a guard. A late clean-up for order 13 must not delete the id of the current
// cart 12. Without an id, whatever is stored is deleted.
it.each([
  { deletedOrKept: 'deleted', idToDelete: 'not specified', orderId: undefined, storedId: null },
  { deletedOrKept: 'deleted', idToDelete: 'the same', orderId: 12, storedId: null },
  { deletedOrKept: 'kept', idToDelete: 'another one', orderId: 13, storedId: 12 },
])('the stored cart id is $deletedOrKept if the id to delete is $idToDelete', async ({ orderId, storedId }) => {
  await vyrOrderDataManager.setOrderId(12);
  await createReduxStore().dispatch(removeOrderIdFromAsyncStorage(orderId));
  expect(await vyrOrderDataManager.getOrderId()).toBe(storedId);
});

it('removes the previous order for a no-show fee, even if the new one cannot be created', async () => {
  const store = createReduxStore();
  const create = () => store.dispatch(createANewOrderWithNoShowFeeProduct(42, 5, 90));
  mockServer({ 'POST /orders': createOrder(20), 'POST /orders/20/items/articles': createOrder(20) });
  await create();
  expect(store.getState().orders).toMatchObject({
    noShowFeeOrderDetails: { id: 20 },
    createNoShowFeeOrderSucess: true,
  });

  // Order 21 can be created, but adding the article to it is refused, so the second attempt fails
  // halfway.
  mockServer({ 'POST /orders': createOrder(21) });
  await create();
  // Order 20 is gone although nothing replaced it, because the action that starts the operation
  // also clears it. `cartDetails` stays null, since the order for a fee is kept apart from the
  // cart.
  expect(store.getState().orders).toMatchObject({
    noShowFeeOrderDetails: null,
    createNoShowFeeOrderSucess: false,
    createNoShowFeeOrderFailed: true,
    cartDetails: null,
  });
});
