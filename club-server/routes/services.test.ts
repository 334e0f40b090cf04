/*
 * Tests the booking of services through the API of a test club: which times are offered, how
 * unpaid orders reduce the free places, and what happens to money when a booking is cancelled.
 * Requests to the control API move the clock, and read or change records directly, where the
 * public API offers no way to do so. Several tests cancel the same booking, so they depend on
 * starting from the same records each time.
 */
import { setUpTestClub } from '../testClub';

const { request, callApi, callControlApi, logIn } = setUpTestClub();

let token: string;
// Logs in anew before each test, so no test depends on a session from an earlier one.
beforeEach(async () => {
  token = await logIn('anna');
});

/**
 * `facility` can be left out, in which case `getFreeTimes` uses facility 1.
 */
type TimesQuery = { service: number; facility?: number; from: string; to: string };
/**
 * Sends no token, because the times are also available without login. The bounds go into the query
 * as they are, in UTC.
 */
const getFreeTimes = async ({ service, facility = 1, from, to }: TimesQuery) => {
  const query = `businessUnit=${facility}&period.start=${from}&period.end=${to}&renderPrice=true`;
  return (await callApi('GET', `/products/services/${service}/suggestions?${query}`)).body;
};
/**
 * Keeps the date and the hour, which are the first 13 characters: a start at 2025-03-06T07:00:00Z
 * becomes '2025-03-06T07'. In the clubs' time zone, that is 8:00.
 */
const startsIn = (slots: { duration: { start: string } }[]) => slots.map(({ duration }) => duration.start.slice(0, 13));

// The tests start on a Wednesday at 10:00 in the clubs' time zone, which is an hour ahead of UTC.
it.each([
  {
    freeTimes: 'the remaining hours of today, then tomorrow from 8:00',
    timesQuery: { service: 304, from: '2025-03-05T16:30:00Z', to: '2025-03-06T08:00:00Z' },
    starts: ['2025-03-05T17', '2025-03-05T18', '2025-03-06T07', '2025-03-06T08'],
  },
  {
    freeTimes: 'only future times',
    timesQuery: { service: 304, from: '2025-03-05T07:00:00Z', to: '2025-03-05T10:59:00Z' },
    starts: ['2025-03-05T10'],
  },
  {
    freeTimes: 'only times that nobody has booked',
    timesQuery: { service: 302, from: '2025-03-08T13:00:00Z', to: '2025-03-08T15:00:00Z' },
    starts: ['2025-03-08T13', '2025-03-08T15'],
  },
  {
    freeTimes: 'only times from the first day on which the service is available',
    timesQuery: { service: 305, from: '2025-03-14T12:00:00Z', to: '2025-03-15T07:30:00Z' },
    starts: ['2025-03-15T07'],
  },
  {
    freeTimes: 'no times if the service is not available on any day',
    timesQuery: { service: 306, from: '2025-03-05T00:00:00Z', to: '2025-04-30T00:00:00Z' },
    starts: [],
  },
  {
    freeTimes: 'no times if the facility does not sell the service',
    timesQuery: { service: 302, facility: 2, from: '2025-03-06T00:00:00Z', to: '2025-03-07T00:00:00Z' },
    starts: [],
  },
])('a member who books a service is offered $freeTimes', async ({ timesQuery, starts }) => {
  // Compares the whole list, so an extra time fails the test as well as a missing one. The cases
  // also show that the end of the period is included: a period that ends at 15:00 contains the
  // time that starts at 15:00.
  expect(startsIn(await getFreeTimes(timesQuery))).toEqual(starts);
});

it('counts places in unpaid orders as taken, and stops offering a time that is full', async () => {
  // The period starts and ends at the same moment, so it can contain only the slot that starts
  // then. 11:00 in UTC is noon in the clubs' time zone.
  const noon = { service: 303, from: '2025-03-08T11:00:00Z', to: '2025-03-08T11:00:00Z' };
  // This order is never paid in the test, so any places that disappear below are taken by its
  // items alone.
  const { body: order } = await callApi('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
  const addToOrder = (resource: number, quantity: number) => {
    const body = { serviceProduct: 303, start: noon.from, resource, quantity };
    return callApi('POST', `/orders/${order.id}/items/services`, { token, body });
  };
  const courts = [
    { resourceId: 822, availableCapacity: 3 },
    { resourceId: 823, availableCapacity: 2 },
  ];
  // The slot adds up the places of both courts: 3 + 2 = 5.
  expect(await getFreeTimes(noon)).toMatchObject([
    { availableSlots: 5, price: { amount: 12000 }, capacity: courts, selectableResources: [{ id: 822 }, { id: 823 }] },
  ]);
  await addToOrder(822, 2);
  // Court 822 has 3 - 2 = 1 place left and court 823 still has 2, which makes 3 in total.
  expect(await getFreeTimes(noon)).toMatchObject([
    { availableSlots: 3, capacity: [{ availableCapacity: 1 }, { availableCapacity: 2 }] },
  ]);
  await addToOrder(822, 1);
  // Court 822 is now full and can no longer be selected, but the slot remains because court 823
  // has 2 places.
  expect(await getFreeTimes(noon)).toMatchObject([{ availableSlots: 2, selectableResources: [{ name: 'Court Two' }] }]);
  await addToOrder(823, 2);
  // With no places left on either court, the slot disappears from the list instead of being
  // returned with 0 places.
  expect(await getFreeTimes(noon)).toEqual([]);
});

describe('cancelling a service', () => {
  // `query` includes its question mark, so an empty string sends a request that says nothing about
  // a refund.
  const cancel = (id: number, query = '') =>
    callApi('DELETE', `/customers/1001/bookings/services/${id}${query}`, { token });

  it.each([
    {
      refund: 'the refund',
      situation: 'one is requested',
      booking: 9102,
      query: '?tryToRefund=true',
      response: { refundResult: { amount: 60000, currency: 'SEK' } },
    },
    {
      refund: 'no refund',
      situation: 'the request rules it out',
      booking: 9102,
      query: '?tryToRefund=false',
      response: {},
    },
    {
      refund: 'no refund',
      situation: 'the request does not mention one',
      booking: 9102,
      query: '',
      response: {},
    },
    {
      refund: 'no refund',
      situation: 'the refund fails',
      booking: 9103,
      query: '?tryToRefund=true',
      response: {},
    },
    {
      refund: 'no refund',
      situation: 'the booking was not paid',
      booking: 9101,
      query: '?tryToRefund=true',
      response: {},
    },
  ])('deletes the booking, and returns $refund if $situation', async ({ booking, query, response }) => {
    // `toEqual` requires the exact body, so the cases without a refund also check that no
    // `refundResult` is returned.
    expect((await cancel(booking, query)).body).toEqual(response);
    const { body } = await callApi('GET', '/customers/1001/bookings/services', { token });
    // The two other bookings have to remain, which shows that the right booking was deleted even
    // when the refund failed.
    expect(body.map(({ id }: { id: number }) => id)).toEqual([9101, 9102, 9103].filter((id) => id !== booking));
  });

  it('is rejected less than an hour before the start', async () => {
    // Moves the clock of the club instead of the booking, to a moment within the limit of 60
    // minutes that the error reports.
    await callControlApi('PUT', '/clock', { now: '2025-03-07T13:01:00.000Z' });
    expect((await cancel(9101)).body).toEqual({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60 });
  });

  it('refunds the value card only for the cancelled court, not for another court in the same order', async () => {
    // Sets the balance to less than the price of the order. Two courts at 12000 cost 24000, so the
    // card covers 20000 and the other 4000 are paid with the payment method.
    await callControlApi('PATCH', '/records/valueCards/3', { set: { 'amountLeft.amount': 20000 } });
    const { body: order } = await callApi('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
    // The order in which the courts are added matters: the expected refunds correspond to 12000
    // from the card for the first court and the remaining 8000 for the second.
    for (const resource of [822, 823]) {
      const court = { serviceProduct: 303, start: '2025-03-08T11:00:00Z', resource };
      await callApi('POST', `/orders/${order.id}/items/services`, { token, body: court });
    }
    // Reserves the card only after both courts are in the order, so the reservation applies to the
    // full price.
    await callApi('POST', `/orders/${order.id}/valuecardreservations`, {
      token,
      body: { valueCardNumber: '40010003' },
    });
    const payment = { order: order.id, returnUrl: 'http://localhost:1/', paymentMethod: 14 };
    const { body: link } = await callApi('POST', '/services/generatelink/payment', { body: payment });
    // Presses the button on the payment page, which completes the payment. The bookings that are
    // cancelled below exist only after this.
    await request('POST', link.url, { body: { press: 'Pay' } });

    // A function instead of a value, because the balance has to be read again after each
    // cancellation.
    const amountLeft = async () => (await callControlApi('GET', '/records/valueCards/3')).body.amountLeft.amount;
    // New bookings are at the end of the records, so reversing the list puts the court that was
    // added last first. Hence `second` comes before `first`.
    const [second, first] = (await callControlApi('GET', '/records/serviceBookings')).body.reverse();
    await cancel(second.id, '?tryToRefund=true');
    // Only the part that the card paid for the second court comes back, not its full price of
    // 12000 and not the 20000 of the whole order.
    expect(await amountLeft()).toBe(8000);
    await cancel(first.id, '?tryToRefund=true');
    // The first court returns its 12000, and 8000 + 12000 restores the balance from before the
    // payment.
    expect(await amountLeft()).toBe(20000);
  });
});
