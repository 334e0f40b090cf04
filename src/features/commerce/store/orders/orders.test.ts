import { refuse, serve } from '@/foundation/api/mockServer';
import type { Order } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { GET_CART_DETAILS, GET_ORDER } from './actions';
import {
  addEventsParticipantsToOrder,
  applyCouponOnOrder,
  getSignatureCasesUrlForReceipt,
  lookAtOrder,
  removeReservationForOrder,
  reserveValueCardForOrder,
  searchValueCard,
  updateEventItemOnOrder,
} from './operations';

const anOrder = (id: number, facts: object = {}) => ({ id, preliminary: true, ...facts }) as Order;
const cart = anOrder(12);
const signUp = anOrder(13);

const createFilledStore = () => {
  const store = createReduxStore();
  store.dispatch(GET_CART_DETAILS.succeeded(cart));
  store.dispatch(GET_ORDER.succeeded(signUp));
  return store;
};

afterEach(() => jest.restoreAllMocks());

describe.each([
  { what: 'the cart', id: 12, isSignUp: false },
  { what: 'the order of a sign-up', id: 13, isSignUp: true },
])('on $what', ({ id, isSignUp }) => {
  const changed = anOrder(id, { changed: true });
  const orders = isSignUp ? { cartDetails: cart, order: changed } : { cartDetails: changed, order: signUp };

  it('a coupon changes that order alone', async () => {
    const { dispatch, getState } = createFilledStore();
    serve({ [`POST /orders/${id}/coupons`]: changed });
    await dispatch(applyCouponOnOrder(id, 'MAY', !isSignUp));
    expect(getState().orders).toMatchObject({ ...orders, isSuccessApplyCoupon: true, isApplyCouponLoading: false });
  });

  it('a value card is reserved and given back, and that order read again', async () => {
    const { dispatch, getState } = createFilledStore();
    const list = `/orders/${id}/valuecardreservations`;
    const answers = { [`GET ${list}`]: [{ id: 7 }], [`GET /orders/${id}`]: changed };
    serve({ ...answers, [`POST ${list}`]: { id: 7 } });
    await dispatch(reserveValueCardForOrder(id, '123', isSignUp));
    expect(getState().orders).toMatchObject({
      ...orders,
      reservationsForOrder: [{ id: 7 }],
      isSuccessReserveValueCard: true,
    });

    serve({ ...answers, [`GET ${list}`]: [], [`DELETE ${list}/7`]: {} });
    await dispatch(removeReservationForOrder(id, 7, isSignUp));
    expect(getState().orders).toMatchObject({ ...orders, reservationsForOrder: [] });
  });
});

it.each([
  { meanwhile: 'nothing', leftToPay: 389 },
  { meanwhile: 'a change', leftToPay: 529 },
])(
  'shows what a late look at the order of a sign-up finds after $meanwhile: $leftToPay',
  async ({ meanwhile, leftToPay }) => {
    const store = createFilledStore();
    const costs = (amount: number) => anOrder(13, { leftToPay: { amount, currency: 'SEK' } });
    serve({
      'GET /orders/13': () => {
        if (meanwhile === 'a change') store.dispatch(GET_ORDER.succeeded(costs(529)));
        return new Response(JSON.stringify(costs(389)));
      },
    });
    expect(await store.dispatch(lookAtOrder(13))).toMatchObject({ result: costs(389) });
    expect(store.getState().orders.order).toMatchObject(costs(leftToPay));
  },
);

it('keeps what the server says about a refused coupon', async () => {
  const { dispatch, getState } = createFilledStore();
  const fieldErrors = [{ field: 'couponName', errorCode: 'ID_NOT_FOUND' }];
  serve({ 'POST /orders/12/coupons': () => refuse(400, { errorCode: 'INVALID_INPUT', fieldErrors }) });
  await dispatch(applyCouponOnOrder(12, 'MAI', true));
  expect(getState().orders).toMatchObject({
    cartDetails: cart,
    isSuccessApplyCoupon: false,
    applyCouponError: 'INVALID_INPUT',
    applyCouponFieldErrors: fieldErrors,
  });
});

it('lists the value cards found by number in the order in which they were typed', async () => {
  const { dispatch, getState } = createFilledStore();
  for (const id of [7, 8]) {
    serve({ 'POST /orders/12/valuecardreservations': { id }, 'GET /orders/12/valuecardreservations': [{ id }] });
    await dispatch(searchValueCard(12, String(id)));
  }
  expect(getState().orders).toMatchObject({
    valueCardSearchResults: [{ id: 7 }, { id: 8 }],
    reservationsForOrder: [{ id: 8 }],
  });
});

describe('the terms for the participants of events', () => {
  const terms = { needAcceptRegistrationTerms: true, needParentalConsent: false };
  const items = [21, 22].map((eventId) => ({ eventId, participants: [] }));

  it.each([
    { refused: 'no request', answers: [terms, terms], known: [21, 22] },
    { refused: 'one request', answers: [terms], known: [] },
  ])('are known for all events or none: $refused refused', async ({ answers, known }) => {
    const { dispatch, getState } = createFilledStore();
    const left = [...answers];
    serve({
      'POST /orders/12/items/events/participants': () => {
        const answer = left.shift();
        return answer ? new Response(JSON.stringify(answer)) : refuse(500);
      },
    });
    const { error } = await dispatch(addEventsParticipantsToOrder(12, items));
    expect(Boolean(error)).toBe(known.length === 0);
    expect(getState().orders).toMatchObject({
      eventsParticipantsConsents: known.map((eventId) => ({ eventId, terms })),
      eventsParticipantsConsentsLoading: false,
    });
  });

  it('are saved item by item, and a refused one is told', async () => {
    const { dispatch } = createFilledStore();
    const updates = items.map((item) => ({ ...item, acceptedRegistrationTerms: null, haveParentalConsent: true }));
    const asked = serve({ 'PUT /orders/12/items/events/22': anOrder(12) });
    const { error } = await dispatch(updateEventItemOnOrder(cart, updates));
    expect(asked).toEqual(['PUT /orders/12/items/events/21', 'PUT /orders/12/items/events/22']);
    expect(error).toMatchObject({ code: 'REFUSED' });
  });
});

it('offers the first document of the order that still has to be signed', async () => {
  const { dispatch, getState } = createFilledStore();
  serve({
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
