/*
 * Checks listing, booking and cancelling of classes by sending requests to a club from
 * `setUpTestClub`. A test signs members in, brings records into the state it needs through the
 * control API, then acts through the app's API and compares answers or records. `signIn` ties a
 * member's token and address to the booking calls, while `getRecord` and `change` reach the
 * records directly. The tests depend on fixed ids, prices and times in the club's data, so a
 * change there can break them.
 */
import { setUpTestClub } from '../testClub';

const { callApi, callControlApi, logIn } = setUpTestClub();

/**
 * These ids become part of the booking addresses, so each must belong to the member whom `logIn`
 * knows by the same name.
 */
const ids = { anna: 1001, bo: 1002, nils: 1004, dorte: 1005, eva: 1006 };
type Name = keyof typeof ids;

/** Logs a member in, and returns functions for their class bookings. */
async function signIn(name: Name) {
  const token = await logIn(name);
  const address = `/customers/${ids[name]}/bookings/groupactivities`;
  return {
    token,
    // By default the member accepts a place on the waiting list, so a full class gives a booking
    // of another type, not an error. Tests that expect a rejection or a real place pass false.
    book: (groupActivity: number, { allowWaitingList = true } = {}) =>
      callApi('POST', address, { token, body: { groupActivity, allowWaitingList } }),
    // The query must name the type that the booking has at this moment, otherwise the route
    // answers 404. The default suits a member who has a place in the class.
    cancel: (id: number, query = 'bookingType=groupActivityBooking') =>
      callApi('DELETE', `${address}/${id}?${query}`, { token }),
    // Searches by class, because a booking can turn from a waiting list place into a real one. The
    // result is undefined if the member has no booking for the class.
    findBooking: async (classId: number) =>
      (await callApi('GET', address, { token })).body.find(
        ({ groupActivity }: { groupActivity: { id: number } }) => groupActivity.id === classId,
      ),
  };
}
const getRecord = async (path: string) => (await callControlApi('GET', `/records/${path}`)).body;
/**
 * A key with dots, such as 'slots.leftToBook', addresses a nested field of the record.
 */
const change = (path: string, set: object) => callControlApi('PATCH', `/records/${path}`, { set });

it('lists the classes that start within a period, including its first and last minute', async () => {
  const list = async (query: string) => {
    const period = 'period.start=2025-03-06T08:00:00Z&period.end=2025-03-06T18:30:00Z';
    const { body } = await callApi('GET', `/businessunits/1/groupactivities?${period}${query}`);
    return body.map(({ id }: { id: number }) => id);
  };
  // `toEqual` also compares the order, so this covers the sorting by start as well as the
  // selection.
  expect(await list('')).toEqual([10102, 10103, 10104, 10105, 10106]);
  expect(await list('&webCategory=4')).toEqual([10103]);
});

it('returns only the first of several reasons why a class cannot be booked', async () => {
  const { book } = await signIn('bo');
  const classId = 10301;
  const earliestTimepoint = '2025-03-07T06:00:00.000Z';
  // From here on the class and the member break several booking rules at once. Three no-shows are
  // too many, while two are accepted after the repair below.
  await change('members/1002', { noShows: 3, acceptedBookingTerms: false });
  await callControlApi('POST', '/records/classBookings', { id: 1, owner: 1002, groupActivity: { id: classId } });
  await change(`classes/${classId}`, {
    cancelled: true,
    bookableFrom: earliestTimepoint,
    'duration.start': '2025-03-05T09:09:00.000Z',
    'slots.leftToBook': 0,
  });

  // The sequence of this list is the order in which the booking rules are checked. A pass expects
  // the first remaining reason and then repairs just that one, so the next pass must meet the next
  // reason. If two checks change places in the rules, their entries must change places here too.
  const reasons = [
    { error: { errorCode: 'TOO_MANY_NOSHOWS' }, repair: () => change('members/1002', { noShows: 2 }) },
    { error: { errorCode: 'UNPAID_INVOICES_EXIST' }, repair: () => change('invoices/7012', { state: 'STATE_DONE' }) },
    {
      error: { errorCode: 'BOOKING_TERMS_NOT_ACCEPTED' },
      repair: () => change('members/1002', { acceptedBookingTerms: true }),
    },
    {
      error: { errorCode: 'CANNOT_BOOK_CANCELLED_ACTIVITY' },
      repair: () => change(`classes/${classId}`, { cancelled: false }),
    },
    { error: { errorCode: 'ALREADY_BOOKED' }, repair: () => callControlApi('DELETE', '/records/classBookings/1') },
    {
      error: { errorCode: 'TOO_EARLY_TO_BOOK', earliestTimepoint },
      repair: () => change(`classes/${classId}`, { bookableFrom: '2025-03-05T09:00:00.000Z' }),
    },
    {
      error: { errorCode: 'TOO_LATE_TO_BOOK', minutesBefore: 10 },
      // With a limit of 10 minutes, 09:09 must be too late and 09:15 early enough. Together with
      // `bookableFrom` at 09:00, this works while the club's clock is between 09:00 and 09:05.
      repair: () => change(`classes/${classId}`, { 'duration.start': '2025-03-05T09:15:00.000Z' }),
    },
    {
      error: { errorCode: 'NO_FREE_SLOTS_AVAILABLE' },
      repair: () => change(`classes/${classId}`, { 'slots.leftToBook': 1 }),
    },
  ];
  for (const { error, repair } of reasons) {
    // The waiting list is refused here, because a full class would otherwise give a waiting list
    // booking instead of NO_FREE_SLOTS_AVAILABLE.
    expect((await book(classId, { allowWaitingList: false })).body).toEqual(error);
    await repair();
  }
  // The same request succeeds once the list is worked through, which shows that no further reason
  // was hidden behind the last one.
  const { body: booking } = await book(classId, { allowWaitingList: false });
  expect(booking).toMatchObject({ type: 'groupActivityBooking', isDebited: false });
});

it('moves members up the waiting list when somebody leaves the list or the class', async () => {
  const classId = 10301;
  // With one place left, the first booking below fills the class and the following three go to the
  // waiting list.
  await change(`classes/${classId}`, { 'slots.leftToBook': 1 });
  // The logins may run side by side, but the bookings must be awaited one by one, since their
  // order decides the waiting list positions.
  const [anna, eva, dorte, nils] = await Promise.all([signIn('anna'), signIn('eva'), signIn('dorte'), signIn('nils')]);
  const { body: booked } = await anna.book(classId);
  const { body: first } = await eva.book(classId);
  const { body: second } = await dorte.book(classId);
  const { body: third } = await nils.book(classId);
  expect([first, second, third]).toMatchObject(
    [1, 2, 3].map((waitingListPosition) => ({
      type: 'waitingListBooking',
      waitingListBooking: { waitingListPosition },
    })),
  );
  expect((await nils.book(classId)).body.errorCode).toBe('ALREADY_ON_WAITING_LIST');

  // Leaving from position 2 must not affect position 1, while the member behind moves from 3 to 2.
  await dorte.cancel(second.waitingListBooking.id, 'bookingType=waitingListBooking');
  expect((await eva.findBooking(classId)).waitingListBooking.waitingListPosition).toBe(1);
  expect((await nils.findBooking(classId)).waitingListBooking.waitingListPosition).toBe(2);

  await anna.cancel(booked.groupActivityBooking.id);
  expect((await eva.findBooking(classId)).type).toBe('groupActivityBooking');
  expect((await nils.findBooking(classId)).waitingListBooking.waitingListPosition).toBe(1);
  // The place that became free went straight to the first member in the list, so `leftToBook` is
  // still 0 and one member is waiting.
  expect((await getRecord(`classes/${classId}`)).slots).toMatchObject({ leftToBook: 0, inWaitingList: 1 });

  const asWaitingListBooking = 'bookingType=waitingListBooking';
  // The app may still show the old waiting list place when the member wants to leave it. The type
  // no longer matches, so the request fails and the new place in the class is kept.
  expect((await eva.cancel(first.waitingListBooking.id, asWaitingListBooking)).status).toBe(404);
  expect(await eva.findBooking(classId)).toBeDefined();
});

describe('cancelling a class', () => {
  let anna: Awaited<ReturnType<typeof signIn>>;
  beforeEach(async () => {
    anna = await signIn('anna');
  });

  /** Books a class that has a price, and reserves a value card with one unit for it. */
  const bookWithCard = async () => {
    const { body } = await anna.book(10303, { allowWaitingList: false });
    const { id, order } = body.groupActivityBooking;
    const reservation = { token: anna.token, body: { valueCardNumber: '40010002' } };
    // The reservation needs the id of the order, which exists only after the class has been
    // booked. Nothing is paid yet at this point.
    await callApi('POST', `/orders/${order.id}/valuecardreservations`, reservation);
    return { id, order: order.id };
  };
  const queryWithRefund = 'bookingType=groupActivityBooking&tryToRefund=true';

  it('removes the class from its unpaid order', async () => {
    const { id, order } = await bookWithCard();
    // An unpaid booking already takes a place: 8 become 7, and cancelling gives 8 again.
    expect((await getRecord('classes/10303')).slots.leftToBook).toBe(7);
    await anna.cancel(id);
    expect(await anna.findBooking(10303)).toBeUndefined();
    // The reservation must go together with the item, or the card's unit would stay tied to an
    // empty order.
    expect(await getRecord(`orders/${order}`)).toMatchObject({ groupActivityItems: [], reservations: [] });
    expect((await getRecord('classes/10303')).slots.leftToBook).toBe(8);
  });

  it.each([
    { returnedUnits: 'one unit', situation: 'a refund is requested', query: queryWithRefund, unitsLeft: 1 },
    {
      returnedUnits: 'no units',
      situation: 'no refund is requested',
      query: 'bookingType=groupActivityBooking',
      unitsLeft: 0,
    },
  ])('returns $returnedUnits to the value card that paid for the class if $situation', async ({ query, unitsLeft }) => {
    const { id, order } = await bookWithCard();
    // The reserved unit covers the whole price, so asking for the payment link completes the
    // purchase and no payment page has to be submitted. The expectations below confirm it: the
    // booking is debited and the card is down from 1 unit to 0.
    await callApi('POST', '/services/generatelink/payment', { body: { order, returnUrl: 'http://localhost:1/' } });
    expect(await anna.findBooking(10303)).toMatchObject({ isDebited: true, groupActivityBooking: { id } });
    expect((await getRecord('valueCards/2')).unitsLeft).toBe(0);
    expect((await anna.cancel(id, query)).body).toEqual({});
    expect((await getRecord('valueCards/2')).unitsLeft).toBe(unitsLeft);
    // The place in the class is given back in both cases, whether or not the unit is.
    expect((await getRecord('classes/10303')).slots.leftToBook).toBe(8);
  });

  it('deletes the booking even if the refund fails', async () => {
    // The answer carries an error code although the booking is gone, so a client must not take
    // this code to mean that the member is still booked.
    expect((await anna.cancel(9003, queryWithRefund)).body.errorCode).toBe('CANCEL_BOOKING_SUCCESS_REFUND_FAILED');
    expect(await anna.findBooking(10603)).toBeUndefined();
  });

  it('is rejected less than an hour before the start', async () => {
    await callControlApi('PUT', '/clock', { now: '2025-03-06T16:01:00.000Z' });
    // The limit is 60 minutes. At 16:01 this rejects cancelling for a class that starts before
    // 17:01.
    expect((await anna.cancel(9001)).body).toEqual({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60 });
    expect(await anna.findBooking(10105)).toBeDefined();
  });

  it('is rejected if the booking belongs to another member', async () => {
    const bo = await signIn('bo');
    // The booking id is sent under the other member's own address, so it's the owner of the
    // booking that must lead to the rejection, not the address.
    expect((await bo.cancel(9001)).body.errorCode).toBe('CANNOT_CANCEL_OTHERS');
    expect(await anna.findBooking(10105)).toBeDefined();
  });
});
