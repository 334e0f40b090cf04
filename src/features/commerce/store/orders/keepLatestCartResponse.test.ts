import { fillOrder } from '@/foundation/api/extractOrder';
import { serve } from '@/foundation/api/mockServer';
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

const cart = fillOrder({
  id: 12,
  preliminary: true,
  valueCardItems: [{ id: 1 }],
  serviceItems: [{ id: 2 }],
} as Order);
const terms = { eventId: 3, participants: [], acceptedRegistrationTerms: null, haveParentalConsent: true };

/** A club that does at once what it is asked for, but keeps one answer back. */
const openClub = (slow: string) => {
  let order = cart;
  let letGo = () => {};
  let isHeld = false;
  const change =
    (request: string, facts: (order: Order) => Partial<Order> = () => ({})) =>
    () => {
      order = { ...order, ...facts(order) };
      const answer = new Response(JSON.stringify(order));
      if (request !== slow || isHeld) return answer;
      isHeld = true;
      return new Promise<Response>((resolve) => {
        letGo = () => resolve(answer);
      });
    };
  const changes: Parameters<typeof change>[] = [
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
  const asked = serve({
    ...Object.fromEntries(changes.map(([request, facts]) => [request, change(request, facts)])),
    'PUT /orders/12': {},
    'POST /orders/12/valuecardreservations': { id: 7 },
    'GET /orders/12/valuecardreservations': [{ id: 7 }],
  });
  return { asked, getOrder: () => order, letGo: () => letGo() };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(async () => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  await vyrOrderDataManager.clear();
});

describe.each([
  { what: 'a coupon', ask: () => applyCouponOnOrder(12, 'MAY', true), slow: 'POST /orders/12/coupons' },
  { what: 'a value card that pays', ask: () => reserveValueCardForOrder(12, '123'), slow: 'GET /orders/12' },
  { what: 'terms', ask: () => updateEventItemOnOrder(cart, [terms]), slow: 'PUT /orders/12/items/events/3' },
  { what: 'a removal', ask: () => removeValueCardsFromOrder(12, 1), slow: 'GET /orders/12' },
  {
    what: 'an addition',
    ask: () => createANewOrderWithValueCardsForCart(5, 30, 42, 1, {}),
    slow: 'POST /orders/12/items/valuecards',
  },
  { what: 'a reading', ask: () => getCartDetails(12), slow: 'GET /orders/12' },
  { what: 'the take-up after a login', ask: () => loadOrderForShoppingCart(), slow: 'GET /orders/12' },
])('the late answer to $what', ({ ask, slow }) => {
  const askSlowly = async () => {
    const store = createReduxStore();
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    store.dispatch(GET_CART_DETAILS.succeeded(cart));
    await vyrOrderDataManager.setOrderId(12);
    const club = openClub(slow);
    const asking = store.dispatch(ask() as ReturnType<typeof getCartDetails>);
    await jest.advanceTimersByTimeAsync(6000);
    const end = async () => {
      const before = club.asked.length;
      club.letGo();
      await jest.advanceTimersByTimeAsync(6000);
      await asking;
      return club.asked.slice(before);
    };
    return { store, club, end };
  };

  it('hides nothing that was changed meanwhile', async () => {
    const { store, club, end } = await askSlowly();
    void store.dispatch(removeServiceItemFromOrder(12, 2));
    await jest.advanceTimersByTimeAsync(6000);
    expect(store.getState().orders.cartDetails?.serviceItems).toEqual([]);
    await end();
    expect(store.getState().orders.cartDetails).toEqual(club.getOrder());
  });

  it.each([resetCart, LOGOUT])('brings nothing back after %p, and asks for nothing more', async (leave) => {
    const { store, end } = await askSlowly();
    store.dispatch(leave());
    expect(await end()).not.toContain('GET /orders/12');
    expect(store.getState().orders.cartDetails).toBeNull();
  });
});
