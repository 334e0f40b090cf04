/*
 * Runs the order operations against the app's Redux store and a mocked server, and checks what
 * ends up in the `orders` state. The store starts with two different orders, the cart 12 and the
 * sign-up order 13, so that a response written to the wrong one shows up. `mockServer` takes its
 * answers by method and path, either as data or as a function that builds the response, and
 * returns the list of requests it received.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import type { Order } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { GET_CART_DETAILS, GET_ORDER } from './actions';
import {
  addEventsParticipantsToOrder,
  applyCouponOnOrder,
  getSignatureCasesUrlForReceipt,
  refreshSignUpOrder,
  removeReservationForOrder,
  reserveValueCardForOrder,
  searchValueCard,
  updateEventItemOnOrder,
} from './operations';

const createOrder = (id: number, fields: object = {}) => ({ id, preliminary: true, ...fields }) as Order;
const cart = createOrder(12);
const signUpOrder = createOrder(13);

const createFilledStore = () => {
  const store = createReduxStore();
  store.dispatch(GET_CART_DETAILS.succeeded(cart));
  store.dispatch(GET_ORDER.succeeded(signUpOrder));
  return store;
};

afterEach(() => jest.restoreAllMocks());

describe.each([
  { changedOrder: 'the cart', id: 12, isSignUp: false },
  { changedOrder: 'the order of a sign-up', id: 13, isSignUp: true },
])('changing $changedOrder', ({ id, isSignUp }) => {
  const changed = createOrder(id, { changed: true });
  // The order that is not changed must stay as `createFilledStore` left it: with id 12, `order` is
  // still 13, and with id 13, `cartDetails` is still 12.
  const orders = isSignUp ? { cartDetails: cart, order: changed } : { cartDetails: changed, order: signUpOrder };

  it('updates only the order to which a coupon was applied', async () => {
    const { dispatch, getState } = createFilledStore();
    mockServer({ [`POST /orders/${id}/coupons`]: changed });
    // The last argument means the cart here, but in `reserveValueCardForOrder` and
    // `removeReservationForOrder` it means the sign-up, hence the negation.
    await dispatch(applyCouponOnOrder(id, 'MAY', !isSignUp));
    expect(getState().orders).toMatchObject({ ...orders, isSuccessApplyCoupon: true, isApplyCouponLoading: false });
  });

  it('reloads the order after a value card was reserved for it or released', async () => {
    const { dispatch, getState } = createFilledStore();
    const list = `/orders/${id}/valuecardreservations`;
    // The operation reads the list of reservations and then the order, so both need an answer. The
    // list is requested once more at the end, without the operation waiting for it.
    const responses = { [`GET ${list}`]: [{ id: 7 }], [`GET /orders/${id}`]: changed };
    mockServer({ ...responses, [`POST ${list}`]: { id: 7 } });
    await dispatch(reserveValueCardForOrder(id, '123', isSignUp));
    expect(getState().orders).toMatchObject({
      ...orders,
      reservationsForOrder: [{ id: 7 }],
      isSuccessReserveValueCard: true,
    });

    // The spread comes first, so the empty list replaces the one with reservation 7, as if the
    // server had released it.
    mockServer({ ...responses, [`GET ${list}`]: [], [`DELETE ${list}/7`]: {} });
    await dispatch(removeReservationForOrder(id, 7, isSignUp));
    expect(getState().orders).toMatchObject({ ...orders, reservationsForOrder: [] });
  });
});

it.each([
  { meanwhile: 'no change', leftToPay: 389 },
  { meanwhile: 'a change', leftToPay: 529 },
])(
  'refreshes the order of a sign-up, unless the order changes during the request ($meanwhile)',
  async ({ meanwhile, leftToPay }) => {
    const store = createFilledStore();
    const createOrderWithCost = (amount: number) => createOrder(13, { leftToPay: { amount, currency: 'SEK' } });
    mockServer({
      'GET /orders/13': () => {
        // Runs while the request is under way, after `refreshSignUpOrder` has remembered the
        // stored order and before it compares. The order with 529 is a new object, so the response
        // with 389 is returned to the caller but not stored.
        if (meanwhile === 'a change') store.dispatch(GET_ORDER.succeeded(createOrderWithCost(529)));
        return new Response(JSON.stringify(createOrderWithCost(389)));
      },
    });
    expect(await store.dispatch(refreshSignUpOrder(13))).toMatchObject({ result: createOrderWithCost(389) });
    expect(store.getState().orders.order).toMatchObject(createOrderWithCost(leftToPay));
  },
);

it('stores the errors of a rejected coupon and leaves the cart unchanged', async () => {
  const { dispatch, getState } = createFilledStore();
  const fieldErrors = [{ field: 'couponName', errorCode: 'ID_NOT_FOUND' }];
  mockServer({
    'POST /orders/12/coupons': () => createErrorResponse(400, { errorCode: 'INVALID_INPUT', fieldErrors }),
  });
  await dispatch(applyCouponOnOrder(12, 'MAI', true));
  expect(getState().orders).toMatchObject({
    cartDetails: cart,
    isSuccessApplyCoupon: false,
    applyCouponError: 'INVALID_INPUT',
    applyCouponFieldErrors: fieldErrors,
  });
});

it('adds each value card found by its number to the end of the search results', async () => {
  const { dispatch, getState } = createFilledStore();
  for (const id of [7, 8]) {
    // The POST returns a reservation, so it isn't looked up in the list by card number. The second
    // search appends 8 to the search results after 7, but replaces the reservations, which then
    // contain 8 alone.
    mockServer({ 'POST /orders/12/valuecardreservations': { id }, 'GET /orders/12/valuecardreservations': [{ id }] });
    await dispatch(searchValueCard(12, String(id)));
  }
  expect(getState().orders).toMatchObject({
    valueCardSearchResults: [{ id: 7 }, { id: 8 }],
    reservationsForOrder: [{ id: 8 }],
  });
});

describe('the terms for event participants', () => {
  const terms = { needAcceptRegistrationTerms: true, needParentalConsent: false };
  const items = [21, 22].map((eventId) => ({ eventId, participants: [] }));

  it.each([
    { failure: 'no request fails', responses: [terms, terms], expectedIds: [21, 22] },
    { failure: 'one request fails', responses: [terms], expectedIds: [] },
  ])('are only stored if the requests for all events succeed ($failure)', async ({ responses, expectedIds }) => {
    const { dispatch, getState } = createFilledStore();
    const remainingResponses = [...responses];
    mockServer({
      'POST /orders/12/items/events/participants': () => {
        // Both events are sent to the same path, so the answers are handed out by count: with one
        // response, the second request finds the list empty and gets a 500. `Promise.all` then
        // rejects, and the terms of the first event are dropped, too.
        const response = remainingResponses.shift();
        return response ? new Response(JSON.stringify(response)) : createErrorResponse(500);
      },
    });
    const { error } = await dispatch(addEventsParticipantsToOrder(12, items));
    expect(Boolean(error)).toBe(expectedIds.length === 0);
    expect(getState().orders).toMatchObject({
      eventsParticipantsConsents: expectedIds.map((eventId) => ({ eventId, terms })),
      eventsParticipantsConsentsLoading: false,
    });
  });

  it('are still accepted for the other events if the request for one event fails', async () => {
    const { dispatch } = createFilledStore();
    const updates = items.map((item) => ({ ...item, acceptedRegistrationTerms: null, haveParentalConsent: true }));
    // Item 21 has no answer here, so its request fails with `REFUSED`. Item 22 is still sent, but
    // the operation reports the first error.
    const requests = mockServer({ 'PUT /orders/12/items/events/22': createOrder(12) });
    const { error } = await dispatch(updateEventItemOnOrder(cart, updates));
    expect(requests).toEqual(['PUT /orders/12/items/events/21', 'PUT /orders/12/items/events/22']);
    expect(error).toMatchObject({ code: 'REFUSED' });
  });
});

// The expected case comes last, after one of another order and a signed one of the same order, so
// taking the first case of order 12 would fail.
it('finds the unsigned document of an order', async () => {
  const { dispatch, getState } = createFilledStore();
  mockServer({
    'GET /customers/42/signaturecases': [
      { order: { id: 11 }, signed: false, documentUrl: 'of another order' },
      { order: { id: 12 }, signed: true, documentUrl: 'signed' },
      { order: { id: 12 }, signed: false, documentUrl: '' },
      { order: { id: 12 }, signed: false, documentUrl: 'to sign' },
    ],
  });
  await dispatch(getSignatureCasesUrlForReceipt(42, 12));
  expect(getState().orders.signatureCaseUrlForReceipt).toBe('to sign');
});
