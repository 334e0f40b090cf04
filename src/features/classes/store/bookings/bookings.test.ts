import { cancelServiceBooking } from '@/features/commerce/store/services/operations';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { refuse, serve } from '@/foundation/api/mockServer';
import { createReduxStore } from '@/foundation/store/store';
import type { AppThunk } from '@/foundation/store/types';
import { aBooking, aPlaceInQueue } from '../../aClass';
import { cancelGroupActivityBooking } from '../groupActivities/operations';
import { getBookingResources, getBookings } from './operations';

const NOW = new Date(2027, 2, 1, 9);
const at = (day: number, hour: number, minute = 0) => ({
  start: new Date(2027, 2, day, hour, minute).toISOString(),
  end: '',
});
const requests = {
  classes: 'GET /customers/42/bookings/groupactivities',
  services: 'GET /customers/42/bookings/services',
  events: 'GET /customers/42/bookings/events',
  event: 'GET /businessunits/1/events/30',
};
const answers = {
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

const load = async (served: Record<string, unknown>, store = createReduxStore()) => {
  await vyrAuthDataManager.setAuthData({ username: '42', accessToken: 'mine', refreshToken: '', expiresAt: 0 });
  jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime());
  const asked = serve(served);
  await store.dispatch(getBookings(42));
  const days = store
    .getState()
    .bookings.bookings.map(({ title, data }) => [
      new Date(Number(title)).getDate(),
      data.map((entry) => ('name' in entry ? entry.name : 'id' in entry && entry.id)),
    ]);
  return { store, asked, days };
};
afterEach(() => jest.restoreAllMocks());

it('lists classes, services and the coming times of events by local day', async () => {
  const { days } = await load(answers);
  expect(days).toEqual([
    [1, [3, 'late yoga']],
    [2, ['midnight sauna', 'yoga', 'massage']],
    [3, [3]],
  ]);
});

it('does without the events when they fail, and fails without the classes', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const withoutEvent = await load({ ...answers, [requests.event]: undefined });
  expect(withoutEvent.days.flat(2)).toEqual([1, 'late yoga', 2, 'midnight sauna', 'yoga', 'massage']);

  const { [requests.classes]: _, ...withoutClasses } = answers;
  const failed = await load(withoutClasses);
  expect(failed.days).toEqual([]);
  expect(failed.store.getState().bookings).toMatchObject({ isBookingsLoading: false, bookingsError: 'REFUSED' });
});

it('keeps the events that it knows when they fail, and counts what it reads', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { store, days } = await load(answers);
  const again = await load({ ...answers, [requests.event]: undefined, [requests.services]: [] }, store);
  expect(again.days.flat(2).filter((entry) => entry === 3)).toEqual(days.flat(2).filter((entry) => entry === 3));
  expect(store.getState().bookings).toMatchObject({ groupActivities: answers[requests.classes], services: [] });
});

describe('what is given back', () => {
  const duration = at(2, 7);
  const yoga = { ...aBooking, duration };
  const sauna = { id: 7, serviceProduct: { id: 1, name: 'sauna' }, duration };
  const queue = { ...aPlaceInQueue, groupActivity: { id: 8, name: 'box' }, duration: at(3, 7) };
  const bookings = '/customers/42/bookings';

  it.each<{ what: string; giveBack: AppThunk<Promise<unknown>>; left: object[][] }>([
    { what: 'a class', giveBack: cancelGroupActivityBooking(42, aBooking), left: [[sauna], [queue]] },
    {
      what: 'a class whose refund failed',
      giveBack: cancelGroupActivityBooking(42, aBooking, true),
      left: [[sauna], [queue]],
    },
    {
      what: 'a place on a waiting list',
      giveBack: cancelGroupActivityBooking(42, queue),
      left: [[yoga, sauna]],
    },
    { what: 'a service', giveBack: cancelServiceBooking(42, 7, false), left: [[yoga], [queue]] },
    {
      what: 'a service whose refund failed',
      giveBack: cancelServiceBooking(42, 7, true),
      left: [[yoga], [queue]],
    },
    {
      what: 'nothing, as the club refuses',
      giveBack: cancelServiceBooking(42, 8, false),
      left: [[yoga, sauna], [queue]],
    },
    {
      what: 'nothing, as the class is booked anew',
      giveBack: cancelGroupActivityBooking(42, { ...yoga, groupActivityBooking: { id: 699 } }),
      left: [[yoga, sauna], [queue]],
    },
  ])('is gone before the list is read again: $what', async ({ giveBack, left }) => {
    const refund = () => refuse(409, { errorCode: 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED' });
    const { store } = await load({
      [requests.classes]: [yoga, queue],
      [requests.services]: [sauna],
      [requests.events]: [],
      [`DELETE ${bookings}/groupactivities/699?bookingType=groupActivityBooking`]: {},
      [`DELETE ${bookings}/groupactivities/700?bookingType=groupActivityBooking`]: {},
      [`DELETE ${bookings}/groupactivities/700?bookingType=groupActivityBooking&tryToRefund=true`]: refund,
      [`DELETE ${bookings}/groupactivities/701?bookingType=waitingListBooking`]: {},
      [`DELETE ${bookings}/services/7?tryToRefund=false`]: {},
      [`DELETE ${bookings}/services/7?tryToRefund=true`]: refund,
    });
    await store.dispatch(giveBack);
    const { bookings: days, groupActivities, services } = store.getState().bookings;
    expect(days.map(({ data }) => data)).toEqual(left);
    expect([...groupActivities, ...services]).toHaveLength(left.flat().length);
  });
});

it('says nothing of the own bookings while the staff and rooms load', async () => {
  const store = createReduxStore();
  serve({ 'GET /apps/20/resources': [{ id: 1 }] });
  await store.dispatch(getBookingResources('https://club.test', 20));
  expect(store.getState().bookings).toMatchObject({ isBookingsLoading: null, resources: [{ id: 1 }] });
});
