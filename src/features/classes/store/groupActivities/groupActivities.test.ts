/*
 * Drives the thunks for the schedule, the class page and value card bookings through a real store
 * and a mocked server. `mockServer` takes a response for each request and returns the list of
 * requests that were sent, so the tests can check both the resulting state and the exact order of
 * the traffic. Requests without a response are refused. Where the order of arrival matters, a test
 * holds back one response with `createDelayedResponse`, lets other operations finish first, and
 * then releases it.
 */
import { vyrAuthDataManager } from '@/foundation/api/login';
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { LOGOUT } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { aBooking, aClass, aWaitingListBooking } from '../../aClass';
import { clearSelectedGroupActivity } from './actions';
import {
  acceptBookingTerms,
  bookGroupActivity,
  bookGroupActivityWithValueCard,
  cancelGroupActivityBooking,
  getAllGroupActivities,
  getGroupActivity,
} from './operations';

// The member has to be logged in before a thunk sends requests for customer 42.
beforeEach(async () => {
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
});
afterEach(() => jest.restoreAllMocks());

/** Creates a response for `mockServer` that only arrives once `respond` is called. */
const createDelayedResponse = (body: unknown) => {
  // Only a placeholder. The promise runs its callback immediately, so the real function is in
  // place before it is returned.
  let respond = () => {};
  const response = new Promise<Response>((resolve) => {
    respond = () => resolve(new Response(JSON.stringify(body)));
  });
  // Each call returns the same response, whose body can be read only once, so use it for a single
  // request.
  return { delayedResponse: () => response, respond };
};

describe('the schedule', () => {
  // Without a time, this is the local midnight at which the day starts.
  const local = (day: number, ...time: number[]) => new Date(2027, 2, day, ...time).toISOString();
  // The colons in ISO dates have to be encoded, otherwise the key doesn't equal the address that
  // is requested.
  const request = (facility: number, start: string, end: string) =>
    `GET /businessunits/${facility}/groupactivities?period.start=${encodeURIComponent(start)}&period.end=${encodeURIComponent(end)}`;
  // The last millisecond of the day, which is where a requested period ends.
  const endOf = (day: number) => local(day, 23, 59, 59, 999);

  // A period is split into parts of four calendar days. The first part keeps the given start time,
  // 09:00, and later parts start at midnight. A week from 1 March gives 1 to 4 March and 5 to 7
  // March, with the end moved from 09:00 to the end of 7 March. An end at midnight on 5 March
  // already needs a second request, for the whole of that day. Without an end, only the first four
  // days are loaded.
  it.each([
    {
      period: 'a week',
      end: local(7, 9),
      chunks: [
        [local(1, 9), endOf(4)],
        [local(5), endOf(7)],
      ],
    },
    { period: 'four days', end: endOf(4), chunks: [[local(1, 9), endOf(4)]] },
    {
      period: 'four days and a minute',
      end: local(5),
      chunks: [
        [local(1, 9), endOf(4)],
        [local(5), endOf(5)],
      ],
    },
    { period: 'a period without an end', end: '', chunks: [[local(1, 9), endOf(4)]] },
  ])('loads $period with $chunks.length requests', async ({ end, chunks }) => {
    const store = createReduxStore();
    // The defaults only satisfy the type checker, since each part has a start and an end.
    const requests = chunks.map(([start = '', last = '']) => request(1, start, last));
    const sentRequests = mockServer(Object.fromEntries(requests.map((name) => [name, []])));
    await store.dispatch(getAllGroupActivities([{ id: 1 }], { start: local(1, 9), end }));
    // Compares the complete list, so an additional request or another order fails the test too.
    expect(sentRequests).toEqual(requests);
    expect(store.getState().groupActivities.getAllGroupActivitiesSuccess).toBe(true);
  });

  // Unlike a missing end, a missing start has no fallback. The loading flag must still be reset,
  // or the schedule would seem to load forever.
  it('reports an error if the period has no start', async () => {
    const store = createReduxStore();
    mockServer({});
    await store.dispatch(getAllGroupActivities([{ id: 1 }], { start: '', end: local(5) }));
    expect(store.getState().groupActivities).toMatchObject({
      groupActivitiesError: 'SOMETHING_WENT_WRONG',
      groupActivityLoading: false,
    });
  });

  // The requests end on 4 March, although the tests below ask for 1 March only, because the first
  // part covers four days even if the period is shorter.
  const fiveFacilities = [1, 2, 3, 4, 5].map((id) => ({ id }));
  const fiveRequests = fiveFacilities.map(({ id }) => request(id, local(1), endOf(4)));
  // All five facilities return the same class, so the list can only contain it more than once if
  // duplicates aren't removed.
  const fiveResponses = Object.fromEntries(fiveRequests.map((name) => [name, [aClass]]));

  it('loads four facilities at a time, and stops when one of them fails to load', async () => {
    const store = createReduxStore();
    // Index 3 is facility 4, the last one of the first group of four.
    const sentRequests = mockServer({ ...fiveResponses, [fiveRequests[3] ?? '']: () => createErrorResponse(500) });
    await store.dispatch(getAllGroupActivities(fiveFacilities, { start: local(1), end: endOf(1) }));
    // Facility 5 would be in the second group, which isn't requested any more. The classes of
    // facilities 1 to 3 aren't listed either, although they did arrive.
    expect(sentRequests).toEqual(fiveRequests.slice(0, 4));
    expect(store.getState().groupActivities).toMatchObject({ groupActivityList: [], groupActivityLoading: false });
  });

  it('can load the same classes again after a failure', async () => {
    const store = createReduxStore();
    // Both attempts use the same store and the same period. The failed one must not count as
    // loaded, or the second one would have nothing to do.
    const load = () => store.dispatch(getAllGroupActivities([{ id: 1 }], { start: local(1), end: endOf(1) }));
    mockServer({});
    await load();
    expect(store.getState().groupActivities.groupActivityList).toEqual([]);
    // Replaces the server that refuses everything.
    mockServer(fiveResponses);
    await load();
    expect(store.getState().groupActivities.groupActivityList).toMatchObject([{ id: 7 }]);
  });

  it('lists a class only once if several facilities have it', async () => {
    const store = createReduxStore();
    // The same class 7 with another name and location. Facility 5 returns it, so it arrives after
    // the copies from the first four facilities.
    const latestClass = { ...aClass, name: 'Yin', locations: [{ name: 'Pool' }] };
    mockServer({ ...fiveResponses, [fiveRequests[4] ?? '']: [latestClass, { ...aClass, id: 8 }] });
    await store.dispatch(getAllGroupActivities(fiveFacilities, { start: local(1), end: endOf(1) }));
    const { groupActivityList, groupActivities } = store.getState().groupActivities;
    // The list keeps the first copy of class 7, named Yoga, and adds class 8 behind it.
    expect(groupActivityList.map(({ id, name }) => [id, name])).toEqual([
      [7, 'Yoga'],
      [8, 'Yoga'],
    ]);
    // The summaries work the other way round: the last copy replaces the earlier ones, so the
    // location is the one from facility 5.
    expect(groupActivities).toMatchObject({ 7: { location: 'Pool', productId: 70 }, 8: {} });
  });

  it('lists only the classes of the latest request, but keeps the class details from earlier requests', async () => {
    const store = createReduxStore();
    const { delayedResponse, respond } = createDelayedResponse([aClass]);
    mockServer({
      [request(1, local(1), endOf(4))]: delayedResponse,
      [request(2, local(1), endOf(4))]: [{ ...aClass, id: 8 }],
    });
    const day = { start: local(1), end: endOf(1) };
    // Not awaited, because its response is still held back. The second load starts and finishes in
    // the meantime.
    const first = store.dispatch(getAllGroupActivities([{ id: 1 }], day));
    await store.dispatch(getAllGroupActivities([{ id: 2 }], day));
    // Has to come before the `await`, which would otherwise never end.
    respond();
    await first;
    const { groupActivityList, groupActivities } = store.getState().groupActivities;
    // The late classes of facility 1 must not replace or extend the list of the newer request.
    expect(groupActivityList.map(({ id }) => id)).toEqual([8]);
    // The summaries are merged instead. Numeric keys are returned in ascending order, so this
    // doesn't depend on which response came first.
    expect(Object.keys(groupActivities ?? {})).toEqual(['7', '8']);
  });
});

describe('a class page', () => {
  // Class 7 refers to product 70, which is loaded separately. The first booking belongs to class
  // 8, so the page has to look for the booking of its own class instead of taking the first one.
  const details = {
    'GET /businessunits/1/groupactivities/7': aClass,
    'GET /products/groupactivities/70': { id: 70 },
    'GET /customers/42/bookings/groupactivities': [{ ...aBooking, groupActivity: { id: 8 } }, aWaitingListBooking],
  };
  const book = 'POST /customers/42/bookings/groupactivities';

  it("loads the class with its product and the member's booking, and reports a missing product", async () => {
    const store = createReduxStore();
    mockServer(details);
    await store.dispatch(getGroupActivity(42, 1, 7));
    const open = {
      selectedGroupActivity: aClass,
      selectedGroupActivityProduct: { id: 70 },
      currentBooking: aWaitingListBooking,
    };
    expect(store.getState().groupActivities).toMatchObject(open);

    // This class has no product. The load fails, but the class, product and booking from before
    // stay on the page.
    mockServer({ ...details, 'GET /businessunits/1/groupactivities/7': { id: 7 } });
    await store.dispatch(getGroupActivity(42, 1, 7));
    expect(store.getState().groupActivities).toMatchObject({
      ...open,
      selectedGroupActivityError: 'SOMETHING_WENT_WRONG',
    });
  });

  // Leaving a waiting list involves no refund, so its query has no `tryToRefund`. It also has its
  // own status, which starts with "dropping" instead of "cancelling".
  it.each([
    {
      place: 'a place in the class',
      booking: aBooking,
      refund: true,
      query: 'bookingType=groupActivityBooking&tryToRefund=true',
      status: 'cancelling',
    },
    {
      place: 'a place on the waiting list',
      booking: aWaitingListBooking,
      refund: false,
      query: 'bookingType=waitingListBooking',
      status: 'dropping',
    },
  ])('books and cancels $place', async ({ booking, refund, query, status }) => {
    const store = createReduxStore();
    // A booking has one of the two ids, depending on whether it is a place in the class or on the
    // waiting list.
    const id = booking.groupActivityBooking?.id ?? booking.waitingListBooking?.id;
    const cancelBooking = `DELETE /customers/42/bookings/groupactivities/${id}?${query}`;
    mockServer({ ...details, [book]: booking, [cancelBooking]: {} });
    // The class has to be open before it is booked, because a booking is only shown for the class
    // that is open.
    await store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 7));
    expect(store.getState().groupActivities).toMatchObject({ currentBooking: booking, bookingStatus: 'success' });
    await store.dispatch(cancelGroupActivityBooking(42, booking, refund));
    // `refundedOnCancellation` follows the requested refund: true for the class, false for the
    // waiting list.
    expect(store.getState().groupActivities).toMatchObject({
      currentBooking: null,
      cancellingStatus: `${status}_success`,
      refundedOnCancellation: refund,
    });
  });

  it('ignores a late booking response for a class whose page has been closed', async () => {
    const store = createReduxStore();
    const { delayedResponse, respond } = createDelayedResponse(aBooking);
    // None of the member's bookings is for class 9, so its page starts without one. Any booking
    // there could only come from the late response.
    mockServer({ ...details, [book]: delayedResponse, 'GET /businessunits/1/groupactivities/9': { ...aClass, id: 9 } });
    await store.dispatch(getGroupActivity(42, 1, 7));
    // Not awaited, so that the page can be closed and another one opened while the booking is
    // still on its way.
    const booked = store.dispatch(bookGroupActivity(42, 7));
    store.dispatch(clearSelectedGroupActivity());
    await store.dispatch(getGroupActivity(42, 1, 9));
    respond();
    await booked;
    // The status is null as well: the page of class 9 must not report a success that belongs to
    // class 7.
    expect(store.getState().groupActivities).toMatchObject({ currentBooking: null, bookingStatus: null });
  });

  it('keeps the booking of the open class when another class is booked', async () => {
    const store = createReduxStore();
    // The server answers with a booking of class 7, although class 9 is requested below. The id
    // given to `bookGroupActivity` therefore decides whether the open page changes, not the
    // content of the response.
    mockServer({ ...details, [book]: aBooking });
    await store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 9));
    // The progress flag has to be reset even though the booking itself is ignored.
    expect(store.getState().groupActivities).toMatchObject({
      currentBooking: aWaitingListBooking,
      isBookingInProgress: false,
    });
  });

  it('shows the class as booked if the member moves up from the waiting list while the page loads', async () => {
    const store = createReduxStore();
    // Holding back the product keeps the page loading until the booking request has finished.
    const { delayedResponse, respond } = createDelayedResponse({ id: 70 });
    mockServer({
      ...details,
      'GET /products/groupactivities/70': delayedResponse,
      'GET /customers/42/bookings/groupactivities': [aBooking],
      [book]: aWaitingListBooking,
    });
    const read = store.dispatch(getGroupActivity(42, 1, 7));
    await store.dispatch(bookGroupActivity(42, 7));
    respond();
    await read;
    // The booking request answered with a waiting list place, but the page finishes last and its
    // list of bookings has a place in the class. That one must win.
    expect(store.getState().groupActivities.currentBooking).toEqual(aBooking);
  });

  it("stores the accepted booking terms in the member's profile", async () => {
    const store = createReduxStore();
    mockServer({ 'PUT /customers/42': { id: 42, acceptedBookingTerms: true } });
    await store.dispatch(acceptBookingTerms(42));
    // The profile belongs to the `customer` state, not to the state of the classes, so the reducer
    // there has to handle this operation.
    expect(store.getState().customer.customerProfile?.acceptedBookingTerms).toBe(true);
  });
});

// Booking takes several dependent requests: book the class, read its order, reserve the amount on
// the card if something is left to pay, then ask for the payment link. A failure on the way has to
// end with a cancelled booking, or with a booking that the member is told about.
describe('booking a class with a value card', () => {
  const book = 'POST /customers/42/bookings/groupactivities';
  const order = 'GET /orders/5';
  const reserve = 'POST /orders/5/valuecardreservations';
  const link = 'POST /services/generatelink/payment';
  const cancelBooking = 'DELETE /customers/42/bookings/groupactivities/700?bookingType=groupActivityBooking';
  // The order id 5 leads from the booking to the requests for `/orders/5`, and the booking id 700
  // to the cancellation.
  const booked = { ...aBooking, groupActivityBooking: { id: 700, order: { id: 5 } } };
  const page = { url: 'https://pay.test' };
  const bookings = 'GET /customers/42/bookings/groupactivities';
  const toPay = (amount: number) => ({ id: 5, leftToPay: { amount } });
  // A lost response differs from a refusal: the server may have carried out the request, so the
  // outcome has to be looked up before anything is undone.
  const loseResponse = () => Promise.reject(new Error('Lost'));

  // `nextRequests` lists what follows the booking request. With 99 left to pay the card is
  // reserved first, with 0 that step is skipped. After a lost payment response the order is read
  // again: if it is still preliminary the booking is cancelled, otherwise it counts as paid and
  // there is no link. After a lost booking response the member's bookings are searched, and the
  // payment continues if the new one is found. Without a booking id or an order, neither payment
  // nor cancellation is possible, so the booking is reported as possibly remaining.
  it.each([
    {
      situation: 'the order has to be paid',
      responses: { [order]: toPay(99), [reserve]: {}, [link]: page },
      nextRequests: [order, reserve, link],
    },
    {
      situation: 'nothing is left to pay',
      responses: { [order]: toPay(0), [link]: page },
      nextRequests: [order, link],
    },
    {
      situation: 'the payment is refused',
      responses: { [order]: toPay(0), [cancelBooking]: {} },
      nextRequests: [order, link, cancelBooking],
      error: 'REFUSED',
    },
    {
      situation: 'the payment is refused, and so is the cancellation of the booking',
      responses: { [order]: toPay(0) },
      nextRequests: [order, link, cancelBooking],
      error: 'REFUSED',
      remainingBooking: booked,
    },
    {
      situation: 'the payment gets no response, and the order is still unpaid',
      responses: { [order]: { ...toPay(0), preliminary: true }, [link]: loseResponse, [cancelBooking]: {} },
      nextRequests: [order, link, order, cancelBooking],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      situation: 'the payment gets no response, but the order is paid',
      responses: { [order]: toPay(0), [link]: loseResponse },
      nextRequests: [order, link, order],
      expectedLink: null,
    },
    {
      situation: 'an earlier request has already paid the order',
      responses: { [order]: toPay(0), [link]: () => createErrorResponse(409, { errorCode: 'ORDER_NOT_PRELIMINARY' }) },
      nextRequests: [order, link, order],
      expectedLink: null,
    },
    {
      situation: 'the order fails to load',
      responses: { [order]: loseResponse, [cancelBooking]: {} },
      nextRequests: [order, cancelBooking],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      situation: 'reserving the card gets no response',
      responses: { [order]: toPay(99), [reserve]: loseResponse, [cancelBooking]: {} },
      nextRequests: [order, reserve, cancelBooking],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      situation: 'the booking gets no response, and its order fails to load',
      responses: { [book]: loseResponse, [bookings]: [booked], [order]: loseResponse },
      nextRequests: [bookings, order, order],
      error: 'CUSTOM_CLASS_MAY_BE_BOOKED',
      remainingBooking: booked,
    },
    {
      situation: 'the booking gets no response, but exists',
      responses: { [book]: loseResponse, [bookings]: [booked], [order]: toPay(0), [link]: page },
      nextRequests: [bookings, order, link],
    },
    {
      situation: 'the booking gets no response, and only an older booking exists',
      responses: { [book]: loseResponse, [bookings]: [aBooking] },
      nextRequests: [bookings],
      error: 'SOMETHING_WENT_WRONG',
    },
    {
      situation: 'the booking has no id and no order',
      booking: { ...aBooking, groupActivityBooking: undefined },
      responses: {},
      nextRequests: [],
      error: 'CUSTOM_CLASS_MAY_BE_BOOKED',
      remainingBooking: { ...aBooking, groupActivityBooking: undefined },
    },
  ])(
    'continues with the requests $nextRequests if $situation',
    async ({ booking = booked, responses, nextRequests, error, remainingBooking = null, expectedLink = page }) => {
      const store = createReduxStore();
      // The responses of the case come last, so they can replace the successful booking with a
      // lost response.
      const requests = mockServer({ [book]: booking, ...responses });
      await store.dispatch(bookGroupActivityWithValueCard(7, 42, 'VC-1', 'https://club.test/paymentresult'));
      expect(requests).toEqual([book, ...nextRequests]);
      const { bookGroupActivityWithValueCardError, paymentLink, bookingForDetailPage } =
        store.getState().groupActivities;
      // In cases without an `error`, the code has to be undefined, which means that no error is
      // stored.
      expect(bookGroupActivityWithValueCardError?.code).toBe(error);
      expect(paymentLink).toEqual(error ? null : expectedLink);
      // After a success the new booking is stored, and after a failure only a booking that may
      // still exist. The conversion gives the expected value the form of a server response, in
      // which properties that are undefined are missing.
      expect(bookingForDetailPage).toEqual(JSON.parse(JSON.stringify(error ? remainingBooking : booked)));
    },
  );

  it('sends no more requests once the member has logged out', async () => {
    const store = createReduxStore();
    // Logs the member out while the booking request is being answered, so the thunk continues in a
    // store without a member.
    const logOutFirst = () => {
      store.dispatch(LOGOUT());
      return new Response(JSON.stringify(booked));
    };
    // The order and the payment link would both succeed. If they aren't requested, it is because
    // the thunk stopped, not because of a failure.
    const requests = mockServer({ [book]: logOutFirst, [order]: toPay(0), [link]: page });
    await store.dispatch(bookGroupActivityWithValueCard(7, 42, 'VC-1', 'https://club.test/paymentresult'));
    expect(requests).toEqual([book]);
  });
});
