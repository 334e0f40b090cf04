/*
 * Runs the booking operations against a mocked server and a real Redux store, and checks the day
 * sections that come out. `loadBookings` logs in, fixes the current time, installs the responses
 * and dispatches `getBookings`. It then reduces each section to its day of the month and the names
 * or ids in it. The cancellation cases start from such a loaded store and dispatch one more thunk,
 * so they depend on the lists that the first load left behind.
 */
import { cancelServiceBooking } from '@/features/commerce/store/services/operations';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { createReduxStore } from '@/foundation/store/store';
import type { AppThunk } from '@/foundation/store/types';
import { aBooking, aWaitingListBooking } from '../../aClass';
import { cancelGroupActivityBooking } from '../groupActivities/operations';
import { getBookingResources, getBookings } from './operations';

/**
 * 1 March 2027, 09:00 in local time. The month is zero-based, so 2 means March.
 */
const NOW = new Date(2027, 2, 1, 9);
/**
 * Builds the start from local time, because the bookings are grouped by local day: `at(2, 0, 30)`
 * belongs to 2 March even where its ISO string in UTC still says 1 March.
 */
const at = (day: number, hour: number, minute = 0) => ({
  start: new Date(2027, 2, day, hour, minute).toISOString(),
  end: '',
});
/**
 * Keys for `mockServer`, made of the method and the path. The event has its own request because an
 * event booking doesn't contain the times.
 */
const requests = {
  classes: 'GET /customers/42/bookings/groupactivities',
  services: 'GET /customers/42/bookings/services',
  events: 'GET /customers/42/bookings/events',
  event: 'GET /businessunits/1/events/30',
};
/**
 * Booking 4 has no event id, so no details are requested for it. Of the three times of event 30,
 * 08:00 is before `NOW` and is dropped, 09:00 equals `NOW` and is kept, and so is the one on 3
 * March.
 */
const defaultResponses = {
  [requests.classes]: [
    { name: 'late yoga', duration: at(1, 23, 30) },
    { name: 'yoga', duration: at(2, 7) },
  ],
  [requests.services]: [
    { name: 'massage', duration: at(2, 7) },
    { name: 'midnight sauna', duration: at(2, 0, 30) },
  ],
  [requests.events]: [
    { id: 3, event: { id: 30 }, businessUnit: { id: 1 } },
    { id: 4, event: {}, businessUnit: { id: 1 } },
  ],
  [requests.event]: { id: 30, occasions: { times: [at(1, 8), at(1, 9), at(3, 9)] } },
};

/**
 * Creates a new store for each call unless one is passed in. Pass the store of an earlier call to
 * test a reload.
 */
const loadBookings = async (responses: Record<string, unknown>, store = createReduxStore()) => {
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  // Replaces only `Date.now`, which decides which event times are upcoming. `new Date(...)` with
  // arguments still works as usual.
  jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime());
  const sentRequests = mockServer(responses);
  await store.dispatch(getBookings(42));
  // A section's title is a timestamp in a string. Classes and services are shown by name here, and
  // event bookings, which have no name, by id.
  const days = store
    .getState()
    .bookings.bookings.map(({ title, data }) => [
      new Date(Number(title)).getDate(),
      data.map((entry) => ('name' in entry ? entry.name : 'id' in entry && entry.id)),
    ]);
  return { store, sentRequests, days };
};
// Gives `Date.now` and `console.warn` their real behaviour back, so that the fixed time doesn't
// leak into the next test.
afterEach(() => jest.restoreAllMocks());

it('lists classes, services and upcoming event times by local day', async () => {
  const { days } = await loadBookings(defaultResponses);
  // Booking 3 is listed twice, once for each upcoming time. On 2 March, yoga and massage both
  // start at 07:00 and keep the order in which `getBookings` joins the lists: classes before
  // services.
  expect(days).toEqual([
    [1, [3, 'late yoga']],
    [2, ['midnight sauna', 'yoga', 'massage']],
    [3, [3]],
  ]);
});

it('lists the other bookings if events fail to load, but no bookings if classes fail to load', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const withoutEvent = await loadBookings({ ...defaultResponses, [requests.event]: undefined });
  // 3 March is gone completely, because the event was its only entry.
  expect(withoutEvent.days.flat(2)).toEqual([1, 'late yoga', 2, 'midnight sauna', 'yoga', 'massage']);

  // Takes the request out of the responses, so the server refuses it. Classes have no fallback
  // like events do, so the whole operation fails.
  const { [requests.classes]: _, ...withoutClasses } = defaultResponses;
  const failed = await loadBookings(withoutClasses);
  expect(failed.days).toEqual([]);
  expect(failed.store.getState().bookings).toMatchObject({ isBookingsLoading: false, bookingsError: 'REFUSED' });
});

it('keeps the previous events if they fail to reload, and still updates the classes and services', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { store, days } = await loadBookings(defaultResponses);
  // Uses the same store again, because the fallback for events reads the sections of the previous
  // load.
  const again = await loadBookings(
    { ...defaultResponses, [requests.event]: undefined, [requests.services]: [] },
    store,
  );
  // Both sides contain three times the number 3: the event booking on 1 March, the day number of 3
  // March and the event booking on that day.
  expect(again.days.flat(2).filter((entry) => entry === 3)).toEqual(days.flat(2).filter((entry) => entry === 3));
  expect(store.getState().bookings).toMatchObject({
    groupActivities: defaultResponses[requests.classes],
    services: [],
  });
});

// Yoga and sauna share 2 March, while the place on the waiting list is alone on 3 March.
// Cancelling one of the first two therefore shortens a section, and cancelling the last one
// removes a section.
describe('cancelling a booking', () => {
  const duration = at(2, 7);
  const yoga = { ...aBooking, duration };
  const sauna = { id: 7, serviceProduct: { id: 1, name: 'sauna' }, duration };
  const waitingListBooking = { ...aWaitingListBooking, groupActivity: { id: 8, name: 'box' }, duration: at(3, 7) };
  const bookings = '/customers/42/bookings';

  // `remaining` has one inner array per day that is still listed. The thunks are only created
  // here; they send nothing until the test dispatches them.
  it.each<{ cancelledBooking: string; cancel: AppThunk<Promise<unknown>>; remaining: object[][] }>([
    {
      cancelledBooking: 'a class',
      cancel: cancelGroupActivityBooking(42, aBooking),
      remaining: [[sauna], [waitingListBooking]],
    },
    {
      cancelledBooking: 'a class, but the refund fails',
      cancel: cancelGroupActivityBooking(42, aBooking, true),
      remaining: [[sauna], [waitingListBooking]],
    },
    {
      cancelledBooking: 'a place on a waiting list',
      cancel: cancelGroupActivityBooking(42, waitingListBooking),
      remaining: [[yoga, sauna]],
    },
    {
      cancelledBooking: 'a service',
      cancel: cancelServiceBooking(42, 7, false),
      remaining: [[yoga], [waitingListBooking]],
    },
    {
      cancelledBooking: 'a service, but the refund fails',
      cancel: cancelServiceBooking(42, 7, true),
      remaining: [[yoga], [waitingListBooking]],
    },
    {
      cancelledBooking: 'a service, but the server refuses',
      cancel: cancelServiceBooking(42, 8, false),
      remaining: [[yoga, sauna], [waitingListBooking]],
    },
    {
      cancelledBooking: 'an old booking of a class that they have booked again',
      cancel: cancelGroupActivityBooking(42, { ...yoga, groupActivityBooking: { id: 699 } }),
      remaining: [[yoga, sauna], [waitingListBooking]],
    },
  ])(
    'lists exactly the remaining bookings, without a reload, if the member cancels $cancelledBooking',
    async ({ cancel, remaining }) => {
      // A new response for each request, with the error code that the reducer treats as a
      // completed cancellation.
      const refund = () => createErrorResponse(409, { errorCode: 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED' });
      // The lists on the server still contain the cancelled booking, so it would come back if they
      // were loaded again. Service 8 has no response here, which makes the server refuse its
      // cancellation.
      const { store } = await loadBookings({
        [requests.classes]: [yoga, waitingListBooking],
        [requests.services]: [sauna],
        [requests.events]: [],
        [`DELETE ${bookings}/groupactivities/699?bookingType=groupActivityBooking`]: {},
        [`DELETE ${bookings}/groupactivities/700?bookingType=groupActivityBooking`]: {},
        [`DELETE ${bookings}/groupactivities/700?bookingType=groupActivityBooking&tryToRefund=true`]: refund,
        [`DELETE ${bookings}/groupactivities/701?bookingType=waitingListBooking`]: {},
        [`DELETE ${bookings}/services/7?tryToRefund=false`]: {},
        [`DELETE ${bookings}/services/7?tryToRefund=true`]: refund,
      });
      await store.dispatch(cancel);
      const { bookings: days, groupActivities, services } = store.getState().bookings;
      expect(days.map(({ data }) => data)).toEqual(remaining);
      // The separate lists must shrink together with the sections. The numbers are comparable
      // because no events are booked: after cancelling the class, the sauna and the waiting list
      // place remain, so both sides are 2.
      expect([...groupActivities, ...services]).toHaveLength(remaining.flat().length);
    },
  );
});

// Starts from an untouched store, where `isBookingsLoading` is still null. A load of the bookings
// would have changed it already.
it('loads staff and rooms without changing the loading state of the bookings', async () => {
  const store = createReduxStore();
  mockServer({ 'GET /apps/20/resources': [{ id: 1 }] });
  await store.dispatch(getBookingResources('https://club.test', 20));
  expect(store.getState().bookings).toMatchObject({ isBookingsLoading: null, resources: [{ id: 1 }] });
});
