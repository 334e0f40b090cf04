import { vyrAuthDataManager } from '@/foundation/api/login';
import { refuse, serve } from '@/foundation/api/mockServer';
import { LOGOUT } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { aBooking, aClass, aPlaceInQueue } from '../../aClass';
import { clearSelectedGroupActivity } from './actions';
import {
  acceptBookingTerms,
  bookGroupActivity,
  bookGroupActivityWithValueCard,
  cancelGroupActivityBooking,
  getAllGroupActivities,
  getGroupActivity,
} from './operations';

beforeEach(async () => {
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
});
afterEach(() => jest.restoreAllMocks());

/** An answer that takes its time until it is told to come. */
const answerLater = (body: unknown) => {
  let answer = () => {};
  const answered = new Promise<Response>((resolve) => {
    answer = () => resolve(new Response(JSON.stringify(body)));
  });
  return { slow: () => answered, answer };
};

describe('the schedule', () => {
  const local = (day: number, ...time: number[]) => new Date(2027, 2, day, ...time).toISOString();
  const request = (facility: number, start: string, end: string) =>
    `GET /businessunits/${facility}/groupactivities?period.start=${encodeURIComponent(start)}&period.end=${encodeURIComponent(end)}`;
  const endOf = (day: number) => local(day, 23, 59, 59, 999);

  it.each([
    {
      days: 'a week',
      end: local(7, 9),
      chunks: [
        [local(1, 9), endOf(4)],
        [local(5), endOf(7)],
      ],
    },
    { days: 'its first four days', end: endOf(4), chunks: [[local(1, 9), endOf(4)]] },
    {
      days: 'the first minute of a fifth',
      end: local(5),
      chunks: [
        [local(1, 9), endOf(4)],
        [local(5), endOf(5)],
      ],
    },
    { days: 'no end', end: '', chunks: [[local(1, 9), endOf(4)]] },
  ])('asks $days in $chunks.length parts', async ({ end, chunks }) => {
    const store = createReduxStore();
    const requests = chunks.map(([start = '', last = '']) => request(1, start, last));
    const asked = serve(Object.fromEntries(requests.map((name) => [name, []])));
    await store.dispatch(getAllGroupActivities([{ id: 1 }], { start: local(1, 9), end }));
    expect(asked).toEqual(requests);
    expect(store.getState().groupActivities.getAllGroupActivitiesSuccess).toBe(true);
  });

  it('fails without a start', async () => {
    const store = createReduxStore();
    serve({});
    await store.dispatch(getAllGroupActivities([{ id: 1 }], { start: '', end: local(5) }));
    expect(store.getState().groupActivities).toMatchObject({
      groupActivitiesError: 'SOMETHING_WENT_WRONG',
      groupActivityLoading: false,
    });
  });

  it('asks four facilities at a time, and lists a class once, with its last summary', async () => {
    const store = createReduxStore();
    const day = { start: local(1), end: endOf(1) };
    const requests = [1, 2, 3, 4, 5].map((facility) => request(facility, local(1), endOf(4)));
    const answers = Object.fromEntries(requests.map((name) => [name, [aClass]]));
    const asked = serve({ ...answers, [requests[3] ?? '']: () => refuse(500) });
    await store.dispatch(
      getAllGroupActivities(
        [1, 2, 3, 4, 5].map((id) => ({ id })),
        day,
      ),
    );
    expect(asked).toEqual(requests.slice(0, 4));
    expect(store.getState().groupActivities).toMatchObject({ groupActivityList: [], groupActivityLoading: false });

    const later = { ...aClass, name: 'Yin', locations: [{ name: 'Pool' }] };
    serve({ ...answers, [requests[4] ?? '']: [later, { ...aClass, id: 8 }] });
    await store.dispatch(
      getAllGroupActivities(
        [1, 2, 3, 4, 5].map((id) => ({ id })),
        day,
      ),
    );
    const { groupActivityList, groupActivities } = store.getState().groupActivities;
    expect(groupActivityList.map(({ id, name }) => [id, name])).toEqual([
      [7, 'Yoga'],
      [8, 'Yoga'],
    ]);
    expect(groupActivities).toMatchObject({ 7: { location: 'Pool', productId: 70 }, 8: {} });
  });

  it('shows what was asked last, and still knows the classes of an overtaken load', async () => {
    const store = createReduxStore();
    const { slow, answer } = answerLater([aClass]);
    serve({
      [request(1, local(1), endOf(4))]: slow,
      [request(2, local(1), endOf(4))]: [{ ...aClass, id: 8 }],
    });
    const day = { start: local(1), end: endOf(1) };
    const first = store.dispatch(getAllGroupActivities([{ id: 1 }], day));
    await store.dispatch(getAllGroupActivities([{ id: 2 }], day));
    answer();
    await first;
    const { groupActivityList, groupActivities } = store.getState().groupActivities;
    expect(groupActivityList.map(({ id }) => id)).toEqual([8]);
    expect(Object.keys(groupActivities ?? {})).toEqual(['7', '8']);
  });
});

describe('one class', () => {
  const details = {
    'GET /businessunits/1/groupactivities/7': aClass,
    'GET /products/groupactivities/70': { id: 70 },
    'GET /customers/42/bookings/groupactivities': [{ ...aBooking, groupActivity: { id: 8 } }, aPlaceInQueue],
  };
  const book = 'POST /customers/42/bookings/groupactivities';

  it('comes with its product and the own booking, and fails without a product', async () => {
    const store = createReduxStore();
    serve(details);
    await store.dispatch(getGroupActivity(42, 1, 7));
    const open = {
      selectedGroupActivity: aClass,
      selectedGroupActivityProduct: { id: 70 },
      currentBooking: aPlaceInQueue,
    };
    expect(store.getState().groupActivities).toMatchObject(open);

    serve({ ...details, 'GET /businessunits/1/groupactivities/7': { id: 7 } });
    await store.dispatch(getGroupActivity(42, 1, 7));
    expect(store.getState().groupActivities).toMatchObject({
      ...open,
      selectedGroupActivityError: 'SOMETHING_WENT_WRONG',
    });
  });

  it.each([
    {
      booking: aBooking,
      refund: true,
      query: 'bookingType=groupActivityBooking&tryToRefund=true',
      status: 'cancelling',
    },
    { booking: aPlaceInQueue, refund: false, query: 'bookingType=waitingListBooking', status: 'dropping' },
  ])('is booked and given back: $status', async ({ booking, refund, query, status }) => {
    const store = createReduxStore();
    const id = booking.groupActivityBooking?.id ?? booking.waitingListBooking?.id;
    const giveBack = `DELETE /customers/42/bookings/groupactivities/${id}?${query}`;
    serve({ ...details, [book]: booking, [giveBack]: {} });
    await store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 7));
    expect(store.getState().groupActivities).toMatchObject({ currentBooking: booking, bookingStatus: 'success' });
    await store.dispatch(cancelGroupActivityBooking(42, booking, refund));
    expect(store.getState().groupActivities).toMatchObject({
      currentBooking: null,
      cancellingStatus: `${status}_success`,
      refundedOnCancellation: refund,
    });
  });

  it('keeps the late answer about a closed class out of the one that is open', async () => {
    const store = createReduxStore();
    const { slow, answer } = answerLater(aBooking);
    serve({ ...details, [book]: slow, 'GET /businessunits/1/groupactivities/9': { ...aClass, id: 9 } });
    await store.dispatch(getGroupActivity(42, 1, 7));
    const booked = store.dispatch(bookGroupActivity(42, 7));
    store.dispatch(clearSelectedGroupActivity());
    await store.dispatch(getGroupActivity(42, 1, 9));
    answer();
    await booked;
    expect(store.getState().groupActivities).toMatchObject({ currentBooking: null, bookingStatus: null });
  });

  it('keeps its booking when another class is booked late', async () => {
    const store = createReduxStore();
    serve({ ...details, [book]: aBooking });
    await store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 9));
    expect(store.getState().groupActivities).toMatchObject({
      currentBooking: aPlaceInQueue,
      isBookingInProgress: false,
    });
  });

  it('shows the place that the club gives while the answer from its waiting list is still on its way', async () => {
    const store = createReduxStore();
    const { slow, answer } = answerLater({ id: 70 });
    serve({
      ...details,
      'GET /products/groupactivities/70': slow,
      'GET /customers/42/bookings/groupactivities': [aBooking],
      [book]: aPlaceInQueue,
    });
    const read = store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 7));
    answer();
    await read;
    expect(store.getState().groupActivities.currentBooking).toEqual(aBooking);
  });

  it('keeps the accepted terms in the profile', async () => {
    const store = createReduxStore();
    serve({ 'PUT /customers/42': { id: 42, acceptedBookingTerms: true } });
    await store.dispatch(acceptBookingTerms(42));
    expect(store.getState().customer.customerProfile?.acceptedBookingTerms).toBe(true);
  });
});

describe('a class paid with a value card', () => {
  const book = 'POST /customers/42/bookings/groupactivities';
  const order = 'GET /orders/5';
  const reserve = 'POST /orders/5/valuecardreservations';
  const link = 'POST /services/generatelink/payment';
  const undo = 'DELETE /customers/42/bookings/groupactivities/700?bookingType=groupActivityBooking';
  const booked = { ...aBooking, groupActivityBooking: { id: 700, order: { id: 5 } } };
  const page = { url: 'https://pay.test' };
  const bookings = 'GET /customers/42/bookings/groupactivities';
  const toPay = (amount: number) => ({ id: 5, leftToPay: { amount } });
  const lose = () => Promise.reject(new Error('Lost'));

  it.each([
    {
      case: 'reserves the card',
      answers: { [order]: toPay(99), [reserve]: {}, [link]: page },
      asked: [order, reserve, link],
    },
    { case: 'needs no card for nothing', answers: { [order]: toPay(0), [link]: page }, asked: [order, link] },
    {
      case: 'gives the place back',
      answers: { [order]: toPay(0), [undo]: {} },
      asked: [order, link, undo],
      error: 'REFUSED',
    },
    {
      case: 'says when the place could not be given back',
      answers: { [order]: toPay(0) },
      asked: [order, link, undo],
      error: 'REFUSED',
      left: booked,
    },
    {
      case: 'gives the place back whose payment was lost on the way',
      answers: { [order]: { ...toPay(0), preliminary: true }, [link]: lose, [undo]: {} },
      asked: [order, link, order, undo],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      case: 'keeps the place that was paid, though the answer was lost',
      answers: { [order]: toPay(0), [link]: lose },
      asked: [order, link, order],
      paidBy: null,
    },
    {
      case: 'keeps the place that was paid by an earlier request',
      answers: { [order]: toPay(0), [link]: () => refuse(409, { errorCode: 'ORDER_NOT_PRELIMINARY' }) },
      asked: [order, link, order],
      paidBy: null,
    },
    {
      case: 'gives the place back whose order cannot be read',
      answers: { [order]: lose, [undo]: {} },
      asked: [order, undo],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      case: 'gives the place back for which the card could not be reserved',
      answers: { [order]: toPay(99), [reserve]: lose, [undo]: {} },
      asked: [order, reserve, undo],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      case: 'keeps a place that an earlier request may have paid',
      answers: { [book]: lose, [bookings]: [booked], [order]: lose },
      asked: [bookings, order, order],
      error: 'CUSTOM_CLASS_MAY_BE_BOOKED',
      left: booked,
    },
    {
      case: 'finds the place whose booking got no answer',
      answers: { [book]: lose, [bookings]: [booked], [order]: toPay(0), [link]: page },
      asked: [bookings, order, link],
    },
    {
      case: 'leaves a place alone that was there before',
      answers: { [book]: lose, [bookings]: [aBooking] },
      asked: [bookings],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      case: 'cannot undo a booking without an id',
      booking: { ...aBooking, groupActivityBooking: undefined },
      answers: {},
      asked: [],
      error: 'CUSTOM_CLASS_MAY_BE_BOOKED',
      left: { ...aBooking, groupActivityBooking: undefined },
    },
  ])('$case', async ({ booking = booked, answers, asked, error, left = null, paidBy = page }) => {
    const store = createReduxStore();
    const requests = serve({ [book]: booking, ...answers });
    await store.dispatch(bookGroupActivityWithValueCard(7, 42, 'VC-1', 'https://club.test/paymentresult'));
    expect(requests).toEqual([book, ...asked]);
    const { bookGroupActivityWithValueCardError, paymentLink, bookingForDetailPage } = store.getState().groupActivities;
    expect(bookGroupActivityWithValueCardError?.code).toBe(error);
    expect(paymentLink).toEqual(error ? null : paidBy);
    expect(bookingForDetailPage).toEqual(JSON.parse(JSON.stringify(error ? left : booked)));
  });

  it('asks nothing more once its member has left', async () => {
    const store = createReduxStore();
    const logOutFirst = () => {
      store.dispatch(LOGOUT());
      return new Response(JSON.stringify(booked));
    };
    const requests = serve({ [book]: logOutFirst, [order]: toPay(0), [link]: page });
    await store.dispatch(bookGroupActivityWithValueCard(7, 42, 'VC-1', 'https://club.test/paymentresult'));
    expect(requests).toEqual([book]);
  });
});
