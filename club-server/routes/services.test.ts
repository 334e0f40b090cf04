import { openTestClub } from '../testClub';

const { request, ask, control, logIn } = openTestClub();

let token: string;
beforeEach(async () => {
  token = await logIn('anna');
});

type Asked = { service: number; facility?: number; from: string; to: string };
const freeTimes = async ({ service, facility = 1, from, to }: Asked) => {
  const query = `businessUnit=${facility}&period.start=${from}&period.end=${to}&renderPrice=true`;
  return (await ask('GET', `/products/services/${service}/suggestions?${query}`)).body;
};
const startsIn = (slots: { duration: { start: string } }[]) => slots.map(({ duration }) => duration.start.slice(0, 13));

/** It is ten o'clock in the club, on a Wednesday. */
it.each([
  {
    times: 'the rest of today, then tomorrow from eight',
    asked: { service: 304, from: '2025-03-05T16:30:00Z', to: '2025-03-06T08:00:00Z' },
    starts: ['2025-03-05T17', '2025-03-05T18', '2025-03-06T07', '2025-03-06T08'],
  },
  {
    times: 'no time that has passed',
    asked: { service: 304, from: '2025-03-05T07:00:00Z', to: '2025-03-05T10:59:00Z' },
    starts: ['2025-03-05T10'],
  },
  {
    times: 'no time that somebody has booked',
    asked: { service: 302, from: '2025-03-08T13:00:00Z', to: '2025-03-08T15:00:00Z' },
    starts: ['2025-03-08T13', '2025-03-08T15'],
  },
  {
    times: 'the first boat trip',
    asked: { service: 305, from: '2025-03-14T12:00:00Z', to: '2025-03-15T07:30:00Z' },
    starts: ['2025-03-15T07'],
  },
  {
    times: 'no winter swim',
    asked: { service: 306, from: '2025-03-05T00:00:00Z', to: '2025-04-30T00:00:00Z' },
    starts: [],
  },
  {
    times: 'nothing where a service is not sold',
    asked: { service: 302, facility: 2, from: '2025-03-06T00:00:00Z', to: '2025-03-07T00:00:00Z' },
    starts: [],
  },
])('offers $times', async ({ asked, starts }) => {
  expect(startsIn(await freeTimes(asked))).toEqual(starts);
});

it('shrinks a time by what lies in orders, until it is gone', async () => {
  const noon = { service: 303, from: '2025-03-08T11:00:00Z', to: '2025-03-08T11:00:00Z' };
  const { body: order } = await ask('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
  const take = (resource: number, quantity: number) => {
    const body = { serviceProduct: 303, start: noon.from, resource, quantity };
    return ask('POST', `/orders/${order.id}/items/services`, { token, body });
  };
  const courts = [
    { resourceId: 822, availableCapacity: 3 },
    { resourceId: 823, availableCapacity: 2 },
  ];
  expect(await freeTimes(noon)).toMatchObject([
    { availableSlots: 5, price: { amount: 12000 }, capacity: courts, selectableResources: [{ id: 822 }, { id: 823 }] },
  ]);
  await take(822, 2);
  expect(await freeTimes(noon)).toMatchObject([
    { availableSlots: 3, capacity: [{ availableCapacity: 1 }, { availableCapacity: 2 }] },
  ]);
  await take(822, 1);
  expect(await freeTimes(noon)).toMatchObject([{ availableSlots: 2, selectableResources: [{ name: 'Court Two' }] }]);
  await take(823, 2);
  expect(await freeTimes(noon)).toEqual([]);
});

describe('cancelling', () => {
  const cancel = (id: number, query = '') =>
    ask('DELETE', `/customers/1001/bookings/services/${id}${query}`, { token });

  it.each([
    { booking: 9102, query: '?tryToRefund=true', answer: { refundResult: { amount: 60000, currency: 'SEK' } } },
    { booking: 9102, query: '?tryToRefund=false', answer: {} },
    { booking: 9103, query: '?tryToRefund=true', answer: {} },
    { booking: 9101, query: '', answer: {} },
  ])('ends booking $booking with "$query"', async ({ booking, query, answer }) => {
    expect((await cancel(booking, query)).body).toEqual(answer);
    const { body } = await ask('GET', '/customers/1001/bookings/services', { token });
    expect(body.map(({ id }: { id: number }) => id)).toEqual([9101, 9102, 9103].filter((id) => id !== booking));
  });

  it('is refused in the last hour', async () => {
    await control('PUT', '/clock', { now: '2025-03-07T13:01:00.000Z' });
    expect((await cancel(9101)).body).toEqual({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60 });
  });

  it('gives a card back what it paid for this court, not for the one beside it', async () => {
    await control('PATCH', '/records/valueCards/3', { set: { 'amountLeft.amount': 20000 } });
    const { body: order } = await ask('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
    for (const resource of [822, 823]) {
      const court = { serviceProduct: 303, start: '2025-03-08T11:00:00Z', resource };
      await ask('POST', `/orders/${order.id}/items/services`, { token, body: court });
    }
    await ask('POST', `/orders/${order.id}/valuecardreservations`, { token, body: { valueCardNumber: '40010003' } });
    const payment = { order: order.id, returnUrl: 'http://localhost:1/', paymentMethod: 14 };
    const { body: link } = await ask('POST', '/services/generatelink/payment', { body: payment });
    await request('POST', link.url, { body: { press: 'Pay' } });

    const amountLeft = async () => (await control('GET', '/records/valueCards/3')).body.amountLeft.amount;
    const [second, first] = (await control('GET', '/records/serviceBookings')).body.reverse();
    await cancel(second.id, '?tryToRefund=true');
    expect(await amountLeft()).toBe(8000);
    await cancel(first.id, '?tryToRefund=true');
    expect(await amountLeft()).toBe(20000);
  });
});
