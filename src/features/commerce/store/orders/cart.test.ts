import { fillOrder } from '@/foundation/api/extractOrder';
import { refuse, serve } from '@/foundation/api/mockServer';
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

const anOrder = (id: number, facts: object = {}) =>
  fillOrder({ id, preliminary: true, valueCardItems: [{ id: 1 }] as Order['valueCardItems'], ...facts });
const empty = { valueCardItems: [] };
const start = '2026-03-04T10:00:00.000Z';

const storeWithCart = (cart: Order | null) => {
  const store = createReduxStore();
  if (cart) store.dispatch(GET_CART_DETAILS.succeeded(cart));
  return store;
};

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(async () => {
  jest.restoreAllMocks();
  await vyrOrderDataManager.clear();
});

describe('a value card goes into', () => {
  const add = () => createANewOrderWithValueCardsForCart(5, 30, 42, 0, {});

  it.each([
    { cart: 'a new cart', held: null, read: null, requests: ['POST /orders', 'POST /orders/12/items/valuecards'] },
    {
      cart: 'the cart that is there',
      held: anOrder(9),
      read: anOrder(9),
      requests: ['GET /orders/9', 'POST /orders/9/items/valuecards'],
    },
    {
      cart: 'a new cart once the old one is empty',
      held: anOrder(9),
      read: anOrder(9, empty),
      requests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
    {
      cart: 'a new cart once the old one is paid',
      held: anOrder(9),
      read: anOrder(9, { preliminary: false }),
      requests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
    {
      cart: 'a new cart once the club no longer knows the old one',
      held: anOrder(9),
      read: () => refuse(404, { errorCode: 'ID_NOT_FOUND' }),
      requests: ['GET /orders/9', 'POST /orders', 'POST /orders/12/items/valuecards'],
    },
  ])('$cart', async ({ held, read, requests }) => {
    const store = storeWithCart(held);
    const asked = serve({
      'GET /orders/9': read,
      'POST /orders': anOrder(12, empty),
      'POST /orders/9/items/valuecards': anOrder(9),
      'POST /orders/12/items/valuecards': anOrder(12),
    });
    const adding = store.dispatch(add());
    expect(selectLoadingOrderForCart(store.getState())).toBe(true);
    await adding;
    expect(selectLoadingOrderForCart(store.getState())).toBe(false);
    expect(asked).toEqual(requests);
    const isNew = requests.includes('POST /orders');
    expect(await vyrOrderDataManager.getOrderId()).toBe(isNew ? 12 : null);
    expect(store.getState().orders).toMatchObject({
      cartDetails: { id: isNew ? 12 : 9 },
      isValueCardAdded: true,
    });
  });

  it('no cart when the one that is there cannot be read', async () => {
    const store = storeWithCart(anOrder(9));
    const asked = serve({});
    await store.dispatch(add());
    expect(asked).toEqual(['GET /orders/9']);
    expect(store.getState().orders).toMatchObject({
      cartDetails: { id: 9 },
      createdOrderError: 'REFUSED',
      isValueCardAdded: false,
      isCreatedOrderForCartLoading: false,
    });
  });
});

it('puts two things that are added at once into one cart', async () => {
  const store = createReduxStore();
  const asked = serve({
    'POST /orders': anOrder(12, empty),
    'POST /orders/12/items/groupactivities?groupActivityItem=70': anOrder(12),
    'GET /orders/12': anOrder(12),
    'POST /orders/12/items/services': anOrder(12),
  });
  await Promise.all([
    store.dispatch(createANewOrderWithGroupActivityForCart(5, 70)),
    store.dispatch(createANewOrderWithServicesForCart(42, 1, 5, 31, start)),
  ]);
  expect(asked.filter((request) => request === 'POST /orders')).toHaveLength(1);
  expect(asked.at(-1)).toBe('POST /orders/12/items/services');
});

it('leaves a cart behind that is made while another club is chosen', async () => {
  const store = createReduxStore();
  let answerLate = (_: Response) => {};
  const asked = serve({ 'POST /orders': () => new Promise<Response>((resolve) => (answerLate = resolve)) });
  const adding = store.dispatch(createANewOrderWithValueCardsForCart(5, 30, 42, 0, {}));
  await new Promise(setImmediate);
  store.dispatch(CHANGE_PROVIDER());
  answerLate(new Response(JSON.stringify(anOrder(12, empty))));
  await adding;
  expect([asked, await vyrOrderDataManager.getOrderId()]).toEqual([['POST /orders'], null]);
});

it('tells who adds an event how it went', async () => {
  const store = createReduxStore();
  const add = () => store.dispatch(createANewOrderWidthEventForCart(42, 1, 5, [], 60));
  serve({ 'POST /orders': anOrder(12, empty) });
  expect(await add()).toEqual({ type: 'error', createdOrderError: 'REFUSED', createdOrderErrorOption: {} });
  expect(store.getState().orders).toMatchObject({ cartDetails: null, isEventAdded: false });

  serve({ 'POST /orders': anOrder(13, empty), 'POST /orders/13/items/events': anOrder(13) });
  expect(await add()).toEqual(anOrder(13));
  expect(store.getState().orders).toMatchObject({ cartDetails: { id: 13 }, isEventAdded: true });
});

describe('a change whose answer is lost', () => {
  const loseAnswer = () => Promise.reject(new Error('Lost'));

  it.each([
    { is: 'made', read: anOrder(12), cart: anOrder(12) },
    { is: 'not made', read: anOrder(12, empty), cart: null },
    { is: 'still unknown', read: loseAnswer, cart: null },
  ])('is $is, as the cart shows', async ({ read, cart }) => {
    const store = createReduxStore();
    const item = 'POST /orders/12/items/valuecards';
    serve({ 'POST /orders': anOrder(12, empty), [item]: loseAnswer, 'GET /orders/12': read });
    await store.dispatch(createANewOrderWithValueCardsForCart(5, 30, 42, 1, {}));
    expect(store.getState().orders.isValueCardAdded).toBe(cart !== null);
    await new Promise(setImmediate);
    expect(store.getState().orders.cartDetails).toEqual(cart);
  });

  it('leaves a cart that was emptied empty', async () => {
    const store = storeWithCart(anOrder(12));
    serve({ 'DELETE /orders/12/items/valuecards/1': loseAnswer, 'GET /orders/12': anOrder(12, empty) });
    await store.dispatch(removeValueCardsFromOrder(12, 1));
    await waitForMS(10);
    expect(store.getState().orders.cartDetails).toEqual(anOrder(12, empty));
  });
});

it('shows the cart as it was read after a value card was removed', async () => {
  const store = storeWithCart(anOrder(12));
  serve({ 'DELETE /orders/12/items/valuecards/1': {}, 'GET /orders/12': anOrder(12, empty) });
  await store.dispatch(removeValueCardsFromOrder(12, 1));
  expect(store.getState().orders.cartDetails).toEqual(anOrder(12, empty));
});

describe('after a restart', () => {
  it.each([
    { stored: "the member's own cart", order: anOrder(12, { customer: { id: 42 } }), isKept: true, attaches: false },
    { stored: "a guest's cart", order: anOrder(12), isKept: true, attaches: true },
    { stored: "another member's cart", order: anOrder(12, { customer: { id: 8 } }), isKept: false, attaches: false },
    { stored: 'a paid cart', order: anOrder(12, { preliminary: false }), isKept: false, attaches: false },
    { stored: 'a cart with articles alone', order: anOrder(12, { ...empty, articleItems: [{}] }), isKept: false },
    { stored: 'a cart that cannot be read', order: undefined, isKept: false, attaches: false },
  ])('$stored is there: $isKept', async ({ order, isKept, attaches = false }) => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    const asked = serve({ ...(order && { 'GET /orders/12': order }), 'PUT /orders/12': {} });
    await store.dispatch(loadOrderForShoppingCart());
    expect(store.getState().orders.cartDetails).toEqual(isKept ? order : null);
    expect(await vyrOrderDataManager.getOrderId()).toBe(isKept ? 12 : null);
    expect(asked.includes('PUT /orders/12')).toBe(attaches);
  });

  const add = () => createANewOrderWithValueCardsForCart(5, 30, 42, 0, {});
  const answers = {
    'GET /orders/12': anOrder(12),
    'PUT /orders/12': {},
    'POST /orders/12/items/valuecards': anOrder(12),
  };

  it.each([
    { first: 'taken up', actions: [loadOrderForShoppingCart, add] },
    { first: 'added to', actions: [add, loadOrderForShoppingCart] },
  ])('a cart that is $first while it is slow is the one that was left', async ({ actions }) => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    const asked = serve(answers);
    await Promise.all(actions.map((action) => store.dispatch(action())));
    expect(asked).not.toContain('POST /orders');
    expect(store.getState().orders.cartDetails).toEqual(anOrder(12));
    expect(await vyrOrderDataManager.getOrderId()).toBe(12);
  });

  it('the cart of a guest whose phone was full is there after his login', async () => {
    const store = createReduxStore();
    await vyrOrderDataManager.setOrderId(11);
    jest.spyOn(vyrOrderDataManager, 'setOrderId').mockRejectedValueOnce(new Error('full'));
    serve({ ...answers, 'GET /orders/11': anOrder(11), 'POST /orders': anOrder(12) });
    await store.dispatch(add());
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await store.dispatch(loadOrderForShoppingCart());
    expect(store.getState().orders.cartDetails).toEqual(anOrder(12));
  });

  it('the cart of somebody who logs out while it is read stays his', async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    serve({
      'GET /orders/12': () => {
        store.dispatch(LOGOUT());
        return refuse(401, { errorCode: 'REFUSED' });
      },
    });
    await store.dispatch(loadOrderForShoppingCart());
    expect(await vyrOrderDataManager.getOrderId()).toBe(12);
  });

  it('a cart of another facility is shown, and takes nothing from this one', async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    const cart = anOrder(12, { businessUnit: { id: 6 } });
    const asked = serve({ ...answers, 'GET /orders/12': cart });
    await Promise.all([store.dispatch(loadOrderForShoppingCart()), store.dispatch(add())]);
    expect(asked).not.toContain('POST /orders/12/items/valuecards');
    expect(store.getState().orders).toMatchObject({
      cartDetails: cart,
      createdOrderError: 'CUSTOM_CART_OF_OTHER_FACILITY',
    });
  });

  const lose = () => Promise.reject(new Error('Lost'));
  const clubs = {
    'out of reach': lose,
    'in trouble': () => refuse(500),
    silent: () => jest.advanceTimersByTimeAsync(HTTP_RESPONSE_TIMEOUT).then(lose),
  };
  it.each([
    { atStart: 'out of reach', later: 'out of reach', cart: 12 },
    { atStart: 'silent', later: 'out of reach', cart: 12 },
    { atStart: 'silent', later: 'silent', cart: 13 },
    { atStart: 'in trouble', later: 'in trouble', cart: 13 },
    { later: 'silent', cart: 12 },
  ] as const)(
    'a cart is left for a new one only if the club never gets it out: $atStart, then $later',
    async ({ atStart, later, cart }) => {
      jest.useFakeTimers();
      const store = createReduxStore();
      store.dispatch(LOGOUT()); // what failed before, failed for somebody else
      store.dispatch(GLOBAL_LOGIN.succeeded(42));
      await vyrOrderDataManager.setOrderId(12);
      if (atStart) {
        serve({ 'GET /orders/12': clubs[atStart] });
        await store.dispatch(loadOrderForShoppingCart());
        expect(await vyrOrderDataManager.getOrderId()).toBe(12);
      }
      serve({
        'GET /orders/12': clubs[later],
        'POST /orders': anOrder(13),
        'POST /orders/13/items/valuecards': anOrder(13),
      });
      await store.dispatch(add());
      expect(await vyrOrderDataManager.getOrderId()).toBe(cart);
      jest.useRealTimers();
    },
  );

  it('a cart that has been read since the start waits for the club, whatever else was refused', async () => {
    jest.useFakeTimers();
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    await vyrOrderDataManager.setOrderId(12);
    serve({ 'GET /orders/12': clubs['out of reach'] });
    await store.dispatch(loadOrderForShoppingCart());
    serve({ ...answers, 'POST /orders/12/items/valuecards': () => refuse(409, { errorCode: 'SOLD_OUT' }) });
    await store.dispatch(add());
    serve({
      'GET /orders/12': clubs.silent,
      'POST /orders': anOrder(13),
      'POST /orders/13/items/valuecards': anOrder(13),
    });
    await store.dispatch(add());
    expect(await vyrOrderDataManager.getOrderId()).toBe(12);
    jest.useRealTimers();
  });

  it('nobody waits for what the last member had asked for', async () => {
    const store = createReduxStore();
    store.dispatch(LOGOUT());
    let answerLate = (_: Response) => {};
    serve({ 'POST /orders': () => new Promise<Response>((resolve) => (answerLate = resolve)) });
    void store.dispatch(add());
    await new Promise(setImmediate);
    store.dispatch(LOGOUT());
    serve({ 'POST /orders': anOrder(13), 'POST /orders/13/items/valuecards': anOrder(13) });
    await store.dispatch(add());
    expect(store.getState().orders.cartDetails).toEqual(anOrder(13));
    answerLate(refuse(500));
  });
});

describe('a check that finds the order', () => {
  const paid = anOrder(12, { preliminary: false });
  const refuseUnknown = () => refuse(404, { errorCode: 'ID_NOT_FOUND' });

  it.each([
    { found: 'paid', answer: paid, cart: 'the cart that it checked', held: 12, stored: 12, isOver: true },
    { found: 'paid', answer: paid, cart: 'a cart filled meanwhile', held: 13, stored: 13, isOver: false },
    { found: 'gone', answer: refuseUnknown, cart: 'the cart that it checked', held: 12, stored: 12, isOver: true },
  ])('$found ends $cart: $isOver', async ({ answer, held, stored, isOver }) => {
    const store = storeWithCart(anOrder(held));
    await vyrOrderDataManager.setOrderId(stored);
    serve({ 'GET /orders/12': answer });
    await store.dispatch(validateCartOrder(12));
    expect(store.getState().orders.cartDetails).toEqual(isOver ? null : anOrder(held));
    expect(await vyrOrderDataManager.getOrderId()).toBe(isOver ? null : stored);
  });

  it('leaves an open cart, and one that it could not read', async () => {
    const store = storeWithCart(anOrder(12));
    for (const answers of [{ 'GET /orders/12': anOrder(12, { changed: true }) }, {}]) {
      serve(answers);
      await store.dispatch(validateCartOrder(12));
      expect(store.getState().orders.cartDetails).toEqual(anOrder(12));
    }
  });
});

it('does not bring a cart back that ended while a card was being removed from it', async () => {
  const store = storeWithCart(anOrder(12));
  serve({ 'DELETE /orders/12/items/valuecards/1': {}, 'GET /orders/12': anOrder(12) });
  const removal = store.dispatch(removeValueCardsFromOrder(12, 1));
  store.dispatch(resetCart());
  await removal;
  expect(store.getState().orders.cartDetails).toBeNull();
});

it('tells that the cart is read, and not that what is on its way into it has come', async () => {
  const store = storeWithCart(anOrder(12));
  serve({ 'GET /orders/12': anOrder(12) });
  store.dispatch(CREATE_A_NEW_ORDER_FOR_CART.started());
  const reading = store.dispatch(getCartDetails(12));
  expect(store.getState().orders.isCartDetailsLoading).toBe(true);
  await reading;
  expect(store.getState().orders).toMatchObject({ isCartDetailsLoading: false, isCreatedOrderForCartLoading: true });
});

it('goes on telling that the cart is read after a removal whose answer was lost', async () => {
  const store = storeWithCart(anOrder(12));
  let answerLate = (_: Response) => {};
  const read = jest.fn(() => new Promise<Response>((resolve) => (answerLate = resolve)));
  serve({ 'DELETE /orders/12/items/services/2': () => Promise.reject(new Error('Lost')), 'GET /orders/12': read });
  expect(await store.dispatch(removeServiceItemFromOrder(12, 2))).toHaveProperty('error');
  await waitForMS(10);
  expect(read).toHaveBeenCalled();
  expect(store.getState().orders.isCartDetailsLoading).toBe(true);
  answerLate(refuse(500));
});

it.each([
  { order: undefined, stored: null },
  { order: 12, stored: null },
  { order: 13, stored: 12 },
])('forgets the stored cart, or only that of a certain order: $order', async ({ order, stored }) => {
  await vyrOrderDataManager.setOrderId(12);
  await createReduxStore().dispatch(removeOrderIdFromAsyncStorage(order));
  expect(await vyrOrderDataManager.getOrderId()).toBe(stored);
});

it('never shows the order of an earlier no-show fee for a new one', async () => {
  const store = createReduxStore();
  const create = () => store.dispatch(createANewOrderWithNoShowFeeProduct(42, 5, 90));
  serve({ 'POST /orders': anOrder(20), 'POST /orders/20/items/articles': anOrder(20) });
  await create();
  expect(store.getState().orders).toMatchObject({
    noShowFeeOrderDetails: { id: 20 },
    createNoShowFeeOrderSucess: true,
  });

  serve({ 'POST /orders': anOrder(21) });
  await create();
  expect(store.getState().orders).toMatchObject({
    noShowFeeOrderDetails: null,
    createNoShowFeeOrderSucess: false,
    createNoShowFeeOrderFailed: true,
    cartDetails: null,
  });
});
