/*
 * Follows orders through the API from creation to payment and checks what the club has stored
 * afterwards: bookings, cards, subscriptions, receipts and letters. Most tests create an order
 * with createOrder, ask for a link with requestPaymentLink and, where a page is involved, press
 * its button with a plain POST. The token is shared by the helpers and renewed before each test.
 * The last group covers receipts, invoices and generated documents.
 */
import { setUpTestClub } from '../testClub';

/**
 * Expected ids such as order 501, receipt 8012 and value card 40010008 are the next free ones in
 * the initial data, so they hold only if every test starts from that same data.
 */
const { request, callApi, callControlApi, logIn } = setUpTestClub();

const returnUrl = 'http://localhost:1/paymentresult';
/**
 * Has the shape that the app sends for a participant, where ssn is null and birthDate is an empty
 * string when unknown. The parser has to accept both.
 */
const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };

let token: string;
/**
 * The helpers read the token when they are called, so logging in as somebody else in the middle of
 * a test affects the calls that follow.
 */
const logInAs = async (name: string) => {
  token = await logIn(name);
};
beforeEach(() => logInAs('anna'));

type Item = { path: string; body?: unknown };
/**
 * Adds the items one after another, in the given order. The responses are not checked here, so an
 * item that is refused shows up later, for instance as an order with nothing to pay.
 */
async function createOrder(customer: number, ...items: Item[]): Promise<number> {
  const { body: order } = await callApi('POST', '/orders', { token, body: { businessUnit: 1, customer } });
  for (const { path, body } of items) await callApi('POST', `/orders/${order.id}/items/${path}`, { token, body });
  return order.id;
}
/**
 * The class id is part of the path because that route reads it from the query. No body is needed.
 */
const yoga = { path: 'groupactivities?groupActivityItem=10303' };
/**
 * Sent without a token, so guests' orders can use it too. The body is spread last and may replace
 * returnUrl.
 */
const requestPaymentLink = (body: object) =>
  callApi('POST', '/services/generatelink/payment', { body: { returnUrl, ...body } });

/** Pays an order on the payment page, as a member would, and returns the receipt. */
async function pay(order: number) {
  const { body: link } = await requestPaymentLink({ order, paymentMethod: 14 });
  const { headers } = await request('POST', link.url, { body: { press: 'Pay' } });
  // If there is no redirect, the empty string makes the URL constructor throw, and the test stops
  // here instead of asking for a receipt that does not exist.
  const receipt = new URL(headers.location ?? '').searchParams.get('receiptid');
  return (await callApi('GET', `/receipts/${receipt}`, { token })).body;
}

// Prices include VAT, so the tax is a share of the total: the class costs 10000, and 10000 × 6 /
// 106 is 566.04, rounded to 566. The value card has rate 0 and therefore no tax. The subscription
// request contains no start date, so the expected dates depend on the test club's own date.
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
])("adds a paid item to the member's $record", async ({ item, record, found, tax }) => {
  const order = await createOrder(1001, item);
  const receipt = await pay(order);
  expect(receipt).toMatchObject({ orders: [{ number: 501 }], paymentMethod: 'Credit card', vatSums: [tax] });
  // New records are added last, so at(-1) is the one that this payment created.
  expect((await callControlApi('GET', `/records/${record}`)).body.at(-1)).toMatchObject({ owner: 1001, ...found });
  const { body: paid } = await callApi('GET', `/orders/${order}`, { token });
  expect(paid).toMatchObject({ preliminary: false, leftToPay: { amount: 0 } });
  // Once paid, the order is no longer preliminary, so getCart refuses to add anything, even an
  // article that could otherwise be bought.
  const { body } = await callApi('POST', `/orders/${order}/items/articles`, { token, body: { articleProduct: 725 } });
  expect(body.errorCode).toBe('ORDER_NOT_PRELIMINARY');
});

it('emails a gift card to its recipient, even if a guest bought it', async () => {
  // Neither a token nor a customer is sent, which makes this a guest's order.
  const { body: order } = await callApi('POST', '/orders', { body: { businessUnit: 1 } });
  const receiverDetails = { name: 'Kim Kettle', target: 'kim@otter.test' };
  // The buyer chooses the amount of this card, and the same 5000 must be left on the card after
  // payment.
  const gift = { valueCardProduct: 602, amount: 5000, receiverDetails };
  await callApi('POST', `/orders/${order.id}/items/valuecards`, { body: gift });
  const link = await requestPaymentLink({ order: order.id, paymentMethod: 14, receiptEmail: ['guest@otter.test'] });
  await request('POST', link.body.url, { body: { press: 'Pay' } });
  // Matching against an array also compares its length, so exactly these two letters are sent, the
  // receipt first.
  expect((await callControlApi('GET', '/letters')).body).toMatchObject([
    { to: 'guest@otter.test', kind: 'RECEIPT' },
    { to: 'kim@otter.test', kind: 'VALUE_CARD', subject: 'Open Gift Card 40010008' },
  ]);
  // A guest's purchase has no member to belong to, so the card is stored with owner null.
  expect((await callControlApi('GET', '/records/valueCards/8')).body).toMatchObject({
    owner: null,
    amountLeft: { amount: 5000 },
  });
});

it('pays an order with a value card without opening a payment page, and charges the card only once', async () => {
  const order = await createOrder(1001, yoga);
  const reserve = { token, body: { valueCardNumber: '40010002' } };
  await callApi('POST', `/orders/${order}/valuecardreservations`, reserve);
  // No payment method is given, because the reservation covers the whole price. The returned URL
  // is the return URL itself, already carrying the receipt, instead of a page to open.
  const { body } = await requestPaymentLink({ order });
  expect(body).toEqual({ url: `${returnUrl}?receiptid=8012&orderid=501` });
  const { body: receipt } = await callApi('GET', '/receipts/8012', { token });
  expect(receipt.payments).toMatchObject([{ valueCard: { id: 2 }, amount: { amount: 10000 } }]);
  // The card had one unit left, and the class used it.
  expect((await callApi('GET', '/customers/1001/valuecards/2', { token })).body.unitsLeft).toBe(0);
  // Asking for a second link must fail without charging again, since the first request has already
  // completed the order.
  expect((await requestPaymentLink({ order })).body.errorCode).toBe('ORDER_NOT_PRELIMINARY');
});

it('lets a suspended member book again after they have paid the no-show fee', async () => {
  await logInAs('carla');
  // The fee is an ordinary article, and it can be added while bookings are still blocked.
  const feeOrder = await createOrder(1003, { path: 'articles', body: { articleProduct: 791 } });
  // Creates a new order on each call, so the second attempt does not depend on the order whose
  // booking was refused.
  const book = async () => callApi('POST', `/orders/${await createOrder(1003)}/items/${yoga.path}`, { token });
  expect((await book()).body.errorCode).toBe('TOO_MANY_NOSHOWS');
  // Paying is what resets the count of no-shows. Adding the fee to an order was not enough, as the
  // refused booking shows.
  await pay(feeOrder);
  expect((await callControlApi('GET', '/records/members/1003')).body.noShows).toBe(0);
  expect((await book()).status).toBe(200);
});

describe('paying later', () => {
  // Uses the confirmorder service, which takes no payment method because no money changes hands
  // yet.
  const confirm = (order: number) =>
    callApi('POST', '/services/generatelink/confirmorder', { token, body: { order, returnUrl } });
  const sauna = { path: 'services', body: { serviceProduct: 304, start: '2025-03-08T11:00:00Z' } };

  it('books a service without creating a receipt', async () => {
    const order = await createOrder(1001, sauna);
    await request('POST', (await confirm(order)).body.url, { body: { press: 'Confirm' } });
    const { body } = await callApi('GET', `/orders/${order}`, { token });
    // Confirming ends the preliminary state just as paying does, but the full price of 8000 is
    // still owed.
    expect(body).toMatchObject({ preliminary: false, leftToPay: { amount: 8000 } });
    const { body: bookings } = await callApi('GET', '/customers/1001/bookings/services', { token });
    // The member already has one service booking in the initial data, so the new one is at index
    // 1. It is not debited until it is paid.
    expect(bookings[1]).toMatchObject({ serviceProduct: { id: 304 }, isDebited: false });
    // Five is the initial number of receipts, so none was added.
    expect((await callControlApi('GET', '/records/receipts')).body).toHaveLength(5);
  });

  it.each([
    { itemName: 'a class', item: yoga },
    { itemName: 'an event', item: { path: 'events', body: { event: 501, participants: [kim] } } },
  ])('is not possible if the order contains $itemName', async ({ item }) => {
    // The order also contains the sauna, which could be confirmed on its own. One unsuitable item
    // is enough to block the whole order.
    expect((await confirm(await createOrder(1001, sauna, item))).body.errorCode).toBe('FUNCTIONALITY_DISABLED');
  });
});

describe('a payment', () => {
  const missingPayer = {
    errorCode: 'INVALID_INPUT',
    fieldErrors: [{ field: 'payerAlias', errorCode: 'FIELD_MANDATORY' }],
  };
  const invalidReturnUrl = {
    errorCode: 'INVALID_INPUT',
    fieldErrors: [{ field: 'returnUrl', errorCode: 'FIELD_INVALID_TYPE' }],
  };

  // The cases about return URLs include a class, so that the order has something to pay and the
  // URL is the reason for the error.
  it.each([
    { problem: 'an empty order', linkOptions: {}, items: [], error: { errorCode: 'NOTHING_LEFT_TO_PAY' } },
    { problem: 'Swish without a phone number', linkOptions: { paymentMethod: 11 }, items: [yoga], error: missingPayer },
    {
      problem: 'a return URL on another host',
      linkOptions: { returnUrl: 'https://foreign.test/' },
      items: [yoga],
      error: invalidReturnUrl,
    },
    {
      problem: 'a script as the return URL',
      linkOptions: { returnUrl: 'javascript:alert(1)' },
      items: [yoga],
      error: invalidReturnUrl,
    },
    {
      problem: 'a paid invoice',
      linkOptions: { invoice: 7004 },
      items: [],
      error: { errorCode: 'NOTHING_LEFT_TO_PAY' },
    },
  ])('is rejected because of $problem', async ({ linkOptions, items, error }) => {
    // linkOptions is spread last and can override the return URL or add fields. The body is
    // compared with toEqual, so an error with additional fields would fail the test.
    expect((await requestPaymentLink({ order: await createOrder(1001, ...items), ...linkOptions })).body).toEqual(
      error,
    );
  });

  // The Android emulator reaches the computer it runs on through a special address, so the app
  // sees the server under another host name than localhost. The return URL is accepted because it
  // matches the Host header, and the link is built on that host as well.
  it('can have a return URL on the host that received the request', async () => {
    const order = await createOrder(1001, yoga);
    const body = { order, returnUrl: 'http://10.0.2.2:8080/paymentresult' };
    const fromEmulator = { body, headers: { host: '10.0.2.2:8080' } };
    const { body: link } = await callApi('POST', '/services/generatelink/payment', fromEmulator);
    expect(link.url).toBe('http://10.0.2.2:8080/pages/payment/1');
  });

  it('can be charged to the customer account only if the order belongs to a member', async () => {
    // Returns just the ids, in the order in which the server lists them.
    const methods = async (query: string) =>
      (await callApi('GET', `/businessunits/1/paymentmethods${query}`)).body.map(({ id }: { id: number }) => id);
    expect(await methods('')).toEqual([11, 12, 13, 14]);
    // Method 15 is the customer account, which appears once the query names an order that has a
    // customer.
    expect(await methods(`?order=${await createOrder(1001)}`)).toEqual([11, 12, 13, 14, 15]);
  });
});

describe('the server', () => {
  it('lists receipts and invoices within the requested period, from newest to oldest', async () => {
    const idsOf = async (path: string) =>
      (await callApi('GET', `/customers/1001/${path}`, { token })).body.map(({ id }: { id: number }) => id);
    // In the initial data a lower id means a newer record, so ascending ids here are the order
    // from newest to oldest.
    expect(await idsOf('receipts?period.start=2025-01-01&period.end=2025-03-02')).toEqual([8001, 8002, 8003]);
    // The period may be given as instants as well as plain dates.
    const instants = 'period.start=2025-02-16T00:00:00Z&period.end=2025-03-05T00:00:00Z';
    expect(await idsOf(`invoices?${instants}`)).toEqual([7001, 7002, 7003]);
  });

  it("creates a valid PDF of an invoice, even if the member's name contains special characters", async () => {
    // The name combines a letter outside Latin-1 with parentheses, which delimit strings in a PDF.
    await callControlApi('PATCH', '/records/members/1001', { set: { lastName: 'Čapek (junior)' } });
    const path = '/services/generate/invoicereport?customer=1001&invoice=7002';
    const options = { token, headers: { 'content-type': 'application/pdf' } };
    const { headers, body } = await callApi('POST', path, options);
    expect(headers['content-type']).toBe('application/pdf');
    // The unsupported letter becomes a question mark, and the parentheses are preceded by
    // backslashes so that they do not end the string early.
    expect(body).toContain('(Anna ?apek \\(junior\\))');
    // The number after startxref is the offset of the cross-reference table, so the text from
    // there on must begin with xref. If the number is missing, slice gets NaN and starts at 0,
    // where the check fails.
    expect(body.slice(Number(/startxref\n(\d+)/.exec(body)?.[1]))).toMatch(/^xref/);
    // The same member asks for another invoice, 7011, and is refused with 403.
    expect((await callApi('POST', path.replace('7002', '7011'), options)).status).toBe(403);
  });

  it('emails a payment certificate, unless the period is invalid', async () => {
    const certify = (period: object) =>
      callApi('POST', '/services/generate/paymentcertificate', {
        token,
        body: { customer: 1001, subscription: 9301, period },
      });
    // The period ends one day before it starts.
    const { body } = await certify({ start: '2025-02-01', end: '2025-01-31' });
    expect(body.fieldErrors).toEqual([{ field: 'period', errorCode: 'DATERANGE_INVALID' }]);
    await certify({ start: '2025-01-01', end: '2025-01-31' });
    // The list holds a single letter although two requests were made, which shows that the
    // rejected one sent nothing.
    expect((await callControlApi('GET', '/letters')).body).toMatchObject([
      { to: 'anna@otter.test', kind: 'PAYMENT_CERTIFICATE' },
    ]);
  });
});
