import { openTestClub } from '../testClub';

const { ask, control, logIn } = openTestClub();

const ids = { anna: 1001, bo: 1002, nils: 1004, dorte: 1005, eva: 1006 };
type Name = keyof typeof ids;

/** What a member does with class bookings. */
async function signIn(name: Name) {
  const token = await logIn(name);
  const address = `/customers/${ids[name]}/bookings/groupactivities`;
  return {
    token,
    book: (groupActivity: number, allowWaitingList = true) =>
      ask('POST', address, { token, body: { groupActivity, allowWaitingList } }),
    cancel: (id: number, query = 'bookingType=groupActivityBooking') =>
      ask('DELETE', `${address}/${id}?${query}`, { token }),
    bookingOf: async (classId: number) =>
      (await ask('GET', address, { token })).body.find(
        ({ groupActivity }: { groupActivity: { id: number } }) => groupActivity.id === classId,
      ),
  };
}
const recordOf = async (path: string) => (await control('GET', `/records/${path}`)).body;
const change = (path: string, set: object) => control('PATCH', `/records/${path}`, { set });

it('lists the classes that start within a period, its ends included', async () => {
  const list = async (query: string) => {
    const period = 'period.start=2025-03-06T08:00:00Z&period.end=2025-03-06T18:30:00Z';
    const { body } = await ask('GET', `/businessunits/1/groupactivities?${period}${query}`);
    return body.map(({ id }: { id: number }) => id);
  };
  expect(await list('')).toEqual([10102, 10103, 10104, 10105, 10106]);
  expect(await list('&webCategory=4')).toEqual([10103]);
});

it('refuses a class for one reason after the other', async () => {
  const { book } = await signIn('bo');
  const classId = 10301;
  const earliestTimepoint = '2025-03-07T06:00:00.000Z';
  await change('members/1002', { noShows: 3, acceptedBookingTerms: false });
  await control('POST', '/records/classBookings', { id: 1, owner: 1002, groupActivity: { id: classId } });
  await change(`classes/${classId}`, {
    cancelled: true,
    bookableFrom: earliestTimepoint,
    'duration.start': '2025-03-05T09:09:00.000Z',
    'slots.leftToBook': 0,
  });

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
    { error: { errorCode: 'ALREADY_BOOKED' }, repair: () => control('DELETE', '/records/classBookings/1') },
    {
      error: { errorCode: 'TOO_EARLY_TO_BOOK', earliestTimepoint },
      repair: () => change(`classes/${classId}`, { bookableFrom: '2025-03-05T09:00:00.000Z' }),
    },
    {
      error: { errorCode: 'TOO_LATE_TO_BOOK', minutesBefore: 10 },
      repair: () => change(`classes/${classId}`, { 'duration.start': '2025-03-05T09:15:00.000Z' }),
    },
    {
      error: { errorCode: 'NO_FREE_SLOTS_AVAILABLE' },
      repair: () => change(`classes/${classId}`, { 'slots.leftToBook': 1 }),
    },
  ];
  for (const { error, repair } of reasons) {
    expect((await book(classId, false)).body).toEqual(error);
    await repair();
  }
  expect((await book(classId, false)).body).toMatchObject({ type: 'groupActivityBooking', isDebited: false });
});

it('moves the waiting list up when somebody leaves it, and when a place comes free', async () => {
  const classId = 10301;
  await change(`classes/${classId}`, { 'slots.leftToBook': 1 });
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

  await dorte.cancel(second.waitingListBooking.id, 'bookingType=waitingListBooking');
  expect((await eva.bookingOf(classId)).waitingListBooking.waitingListPosition).toBe(1);
  expect((await nils.bookingOf(classId)).waitingListBooking.waitingListPosition).toBe(2);

  await anna.cancel(booked.groupActivityBooking.id);
  expect((await eva.bookingOf(classId)).type).toBe('groupActivityBooking');
  expect((await nils.bookingOf(classId)).waitingListBooking.waitingListPosition).toBe(1);
  expect((await recordOf(`classes/${classId}`)).slots).toMatchObject({ leftToBook: 0, inWaitingList: 1 });

  const stillThinksItIsWaiting = 'bookingType=waitingListBooking';
  expect((await eva.cancel(first.waitingListBooking.id, stillThinksItIsWaiting)).status).toBe(404);
  expect(await eva.bookingOf(classId)).toBeDefined();
});

describe('cancelling', () => {
  let anna: Awaited<ReturnType<typeof signIn>>;
  beforeEach(async () => {
    anna = await signIn('anna');
  });

  /** Garden Yoga on day 3, with a card that holds one unit. */
  const bookWithCard = async () => {
    const { body } = await anna.book(10303, false);
    const { id, order } = body.groupActivityBooking;
    const reservation = { token: anna.token, body: { valueCardNumber: '40010002' } };
    await ask('POST', `/orders/${order.id}/valuecardreservations`, reservation);
    return { id, order: order.id };
  };
  const refunding = 'bookingType=groupActivityBooking&tryToRefund=true';

  it('takes a class out of its unpaid order', async () => {
    const { id, order } = await bookWithCard();
    expect((await recordOf('classes/10303')).slots.leftToBook).toBe(7);
    await anna.cancel(id);
    expect(await anna.bookingOf(10303)).toBeUndefined();
    expect(await recordOf(`orders/${order}`)).toMatchObject({ groupActivityItems: [], reservations: [] });
    expect((await recordOf('classes/10303')).slots.leftToBook).toBe(8);
  });

  it.each([
    { query: refunding, unitsLeft: 1 },
    { query: 'bookingType=groupActivityBooking', unitsLeft: 0 },
  ])('leaves $unitsLeft units on the card that paid, asked with $query', async ({ query, unitsLeft }) => {
    const { id, order } = await bookWithCard();
    await ask('POST', '/services/generatelink/payment', { body: { order, returnUrl: 'http://localhost:1/' } });
    expect(await anna.bookingOf(10303)).toMatchObject({ isDebited: true, groupActivityBooking: { id } });
    expect((await recordOf('valueCards/2')).unitsLeft).toBe(0);
    expect((await anna.cancel(id, query)).body).toEqual({});
    expect((await recordOf('valueCards/2')).unitsLeft).toBe(unitsLeft);
    expect((await recordOf('classes/10303')).slots.leftToBook).toBe(8);
  });

  it('ends the booking even where the refund fails', async () => {
    expect((await anna.cancel(9003, refunding)).body.errorCode).toBe('CANCEL_BOOKING_SUCCESS_REFUND_FAILED');
    expect(await anna.bookingOf(10603)).toBeUndefined();
  });

  it("is refused in the last hour, and for another member's booking", async () => {
    await control('PUT', '/clock', { now: '2025-03-06T16:01:00.000Z' });
    expect((await anna.cancel(9001)).body).toEqual({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60 });
    const bo = await signIn('bo');
    expect((await bo.cancel(9001)).body.errorCode).toBe('CANNOT_CANCEL_OTHERS');
    expect(await anna.bookingOf(10105)).toBeDefined();
  });
});
