import { openTestClub } from '../testClub';

const { request, ask, control, logIn } = openTestClub();

const returnUrl = 'http://localhost:1/paymentresult';
const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };

let token: string;
const logInAs = async (name: string) => {
  token = await logIn(name);
};
beforeEach(() => logInAs('anna'));

type Item = { path: string; body?: unknown };
async function orderOf(customer: number, ...items: Item[]): Promise<number> {
  const { body: order } = await ask('POST', '/orders', { token, body: { businessUnit: 1, customer } });
  for (const { path, body } of items) await ask('POST', `/orders/${order.id}/items/${path}`, { token, body });
  return order.id;
}
const yoga = { path: 'groupactivities?groupActivityItem=10303' };
const askForLink = (body: object) => ask('POST', '/services/generatelink/payment', { body: { returnUrl, ...body } });

/** Pays on the page, as a member would, and answers the receipt. */
async function pay(order: number) {
  const { body: link } = await askForLink({ order, paymentMethod: 14 });
  const { headers } = await request('POST', link.url, { body: { press: 'Pay' } });
  const receipt = new URL(headers.location ?? '').searchParams.get('receiptid');
  return (await ask('GET', `/receipts/${receipt}`, { token })).body;
}

it.each([
  {
    item: yoga,
    record: 'classBookings',
    found: { groupActivity: { id: 10303 }, isDebited: true, groupActivityBooking: { order: { id: 501 } } },
    tax: { rate: 6, amount: { amount: 566, currency: 'SEK' } },
  },
  {
    item: { path: 'services', body: { serviceProduct: 301, start: '2025-03-08T11:00:00Z', resource: 812 } },
    record: 'serviceBookings',
    found: { serviceProduct: { id: 301 }, isDebited: true, selectedResource: { type: 'STAFF', name: 'Milo Maple' } },
    tax: { rate: 6, amount: { amount: 2547, currency: 'SEK' } },
  },
  {
    item: { path: 'events', body: { event: 501, participants: [kim] } },
    record: 'eventBookings',
    found: { event: { id: 501, name: 'Picnic Run' }, quantity: 1, participants: [{ firstName: 'Kim' }] },
    tax: { rate: 6, amount: { amount: 849, currency: 'SEK' } },
  },
  {
    item: { path: 'valuecards', body: { valueCardProduct: 601 } },
    record: 'valueCards',
    found: { number: '40010008', type: 'UNIT', unitsLeft: 10, valueCardProduct: { name: 'Ten Classes' } },
    tax: { rate: 0, amount: { amount: 0, currency: 'SEK' } },
  },
  {
    item: { path: 'subscriptions', body: { subscriptionProduct: 703, birthDate: '' } },
    record: 'subscriptions',
    found: { subscriptionProduct: { id: 703 }, start: '2025-03-05', boundUntil: '2026-03-05', actions: [] },
    tax: { rate: 6, amount: { amount: 1862, currency: 'SEK' } },
  },
])('turns what is paid into one of $record', async ({ item, record, found, tax }) => {
  const order = await orderOf(1001, item);
  const receipt = await pay(order);
  expect(receipt).toMatchObject({ orders: [{ number: 501 }], paymentMethod: 'Credit card', vatSums: [tax] });
  expect((await control('GET', `/records/${record}`)).body.at(-1)).toMatchObject({ owner: 1001, ...found });
  const { body: paid } = await ask('GET', `/orders/${order}`, { token });
  expect(paid).toMatchObject({ preliminary: false, leftToPay: { amount: 0 } });
  const { body } = await ask('POST', `/orders/${order}/items/articles`, { token, body: { articleProduct: 725 } });
  expect(body.errorCode).toBe('ORDER_NOT_PRELIMINARY');
});

it('sends a card to whom it is given, also from a guest', async () => {
  const { body: order } = await ask('POST', '/orders', { body: { businessUnit: 1 } });
  const receiverDetails = { name: 'Kim Kettle', target: 'kim@otter.test' };
  const gift = { valueCardProduct: 602, amount: 5000, receiverDetails };
  await ask('POST', `/orders/${order.id}/items/valuecards`, { body: gift });
  const link = await askForLink({ order: order.id, paymentMethod: 14, receiptEmail: ['guest@otter.test'] });
  await request('POST', link.body.url, { body: { press: 'Pay' } });
  expect((await control('GET', '/letters')).body).toMatchObject([
    { to: 'guest@otter.test', kind: 'RECEIPT' },
    { to: 'kim@otter.test', kind: 'VALUE_CARD', subject: 'Open Gift Card 40010008' },
  ]);
  expect((await control('GET', '/records/valueCards/8')).body).toMatchObject({
    owner: null,
    amountLeft: { amount: 5000 },
  });
});

it('needs no page for what value cards pay, and takes the unit once', async () => {
  const order = await orderOf(1001, yoga);
  const reserve = { token, body: { valueCardNumber: '40010002' } };
  await ask('POST', `/orders/${order}/valuecardreservations`, reserve);
  const { body } = await askForLink({ order });
  expect(body).toEqual({ url: `${returnUrl}?receiptid=8012&orderid=501` });
  const { body: receipt } = await ask('GET', '/receipts/8012', { token });
  expect(receipt.payments).toMatchObject([{ valueCard: { id: 2 }, amount: { amount: 10000 } }]);
  expect((await ask('GET', '/customers/1001/valuecards/2', { token })).body.unitsLeft).toBe(0);
  expect((await askForLink({ order })).body.errorCode).toBe('ORDER_NOT_PRELIMINARY');
});

it('lets a member book again who has paid the no-show fee', async () => {
  await logInAs('carla');
  const order = await orderOf(1003, { path: 'articles', body: { articleProduct: 791 } });
  const book = () => ask('POST', `/orders/${order}/items/${yoga.path}`, { token });
  expect((await book()).body.errorCode).toBe('TOO_MANY_NOSHOWS');
  await pay(order);
  expect((await control('GET', '/records/members/1003')).body.noShows).toBe(0);
});

describe('paying later', () => {
  const confirm = (order: number) =>
    ask('POST', '/services/generatelink/confirmorder', { token, body: { order, returnUrl } });
  const sauna = { path: 'services', body: { serviceProduct: 304, start: '2025-03-08T11:00:00Z' } };

  it('books without a receipt', async () => {
    const order = await orderOf(1001, sauna);
    await request('POST', (await confirm(order)).body.url, { body: { press: 'Confirm' } });
    const { body } = await ask('GET', `/orders/${order}`, { token });
    expect(body).toMatchObject({ preliminary: false, leftToPay: { amount: 8000 } });
    const { body: bookings } = await ask('GET', '/customers/1001/bookings/services', { token });
    expect(bookings[1]).toMatchObject({ serviceProduct: { id: 304 }, isDebited: false });
    expect((await control('GET', '/records/receipts')).body).toHaveLength(5);
  });

  it.each([
    { what: 'a class', item: yoga },
    { what: 'an event', item: { path: 'events', body: { event: 501, participants: [kim] } } },
  ])('is not for $what', async ({ item }) => {
    expect((await confirm(await orderOf(1001, sauna, item))).body.errorCode).toBe('FUNCTIONALITY_DISABLED');
  });
});

describe('payment links', () => {
  const mandatory = {
    errorCode: 'INVALID_INPUT',
    fieldErrors: [{ field: 'payerAlias', errorCode: 'FIELD_MANDATORY' }],
  };
  const foreign = {
    errorCode: 'INVALID_INPUT',
    fieldErrors: [{ field: 'returnUrl', errorCode: 'FIELD_INVALID_TYPE' }],
  };

  it.each([
    { why: 'an empty order', wish: {}, items: [], error: { errorCode: 'NOTHING_LEFT_TO_PAY' } },
    { why: 'Swish without a number', wish: { paymentMethod: 11 }, items: [yoga], error: mandatory },
    { why: 'a foreign return address', wish: { returnUrl: 'https://foreign.test/' }, items: [yoga], error: foreign },
    { why: 'a script as return address', wish: { returnUrl: 'javascript:alert(1)' }, items: [yoga], error: foreign },
    { why: 'a paid invoice', wish: { invoice: 7004 }, items: [], error: { errorCode: 'NOTHING_LEFT_TO_PAY' } },
  ])('are refused for $why', async ({ wish, items, error }) => {
    expect((await askForLink({ order: await orderOf(1001, ...items), ...wish })).body).toEqual(error);
  });

  it('may lead back to wherever the request came from', async () => {
    const order = await orderOf(1001, yoga);
    const body = { order, returnUrl: 'http://10.0.2.2:8080/paymentresult' };
    const fromEmulator = { body, headers: { host: '10.0.2.2:8080' } };
    const { body: link } = await ask('POST', '/services/generatelink/payment', fromEmulator);
    expect(link.url).toBe('http://10.0.2.2:8080/pages/payment/1');
  });

  it('offer the customer account only for the order of a member', async () => {
    const methods = async (query: string) =>
      (await ask('GET', `/businessunits/1/paymentmethods${query}`)).body.map(({ id }: { id: number }) => id);
    expect(await methods('')).toEqual([11, 12, 13, 14]);
    expect(await methods(`?order=${await orderOf(1001)}`)).toEqual([11, 12, 13, 14, 15]);
  });
});

describe('papers', () => {
  it('come newest first, within the days asked for', async () => {
    const idsOf = async (path: string) =>
      (await ask('GET', `/customers/1001/${path}`, { token })).body.map(({ id }: { id: number }) => id);
    expect(await idsOf('receipts?period.start=2025-01-01&period.end=2025-03-02')).toEqual([8001, 8002, 8003]);
    const instants = 'period.start=2025-02-16T00:00:00Z&period.end=2025-03-05T00:00:00Z';
    expect(await idsOf(`invoices?${instants}`)).toEqual([7001, 7002, 7003]);
  });

  it('print an invoice as a whole document, whatever the name of the member', async () => {
    await control('PATCH', '/records/members/1001', { set: { lastName: 'Čapek (junior)' } });
    const address = '/services/generate/invoicereport?customer=1001&invoice=7002';
    const asked = { token, headers: { 'content-type': 'application/pdf' } };
    const { headers, body } = await ask('POST', address, asked);
    expect(headers['content-type']).toBe('application/pdf');
    expect(body).toContain('(Anna ?apek \\(junior\\))');
    expect(body.slice(Number(/startxref\n(\d+)/.exec(body)?.[1]))).toMatch(/^xref/);
    expect((await ask('POST', address.replace('7002', '7011'), asked)).status).toBe(403);
  });

  it('send a certificate for a period that makes sense', async () => {
    const certify = (period: object) =>
      ask('POST', '/services/generate/paymentcertificate', {
        token,
        body: { customer: 1001, subscription: 9301, period },
      });
    const { body } = await certify({ start: '2025-02-01', end: '2025-01-31' });
    expect(body.fieldErrors).toEqual([{ field: 'period', errorCode: 'DATERANGE_INVALID' }]);
    await certify({ start: '2025-01-01', end: '2025-01-31' });
    expect((await control('GET', '/letters')).body).toMatchObject([
      { to: 'anna@otter.test', kind: 'PAYMENT_CERTIFICATE' },
    ]);
  });
});
