/*
 * Opens the pages behind generated links, presses their buttons as a browser would, and checks
 * both the redirect back to the app and the stored records. Before each test, anna logs in and
 * gets an order with one service, which the tests address as order 501. Requests go three ways:
 * callApi for the app's API, callControlApi to inspect or patch records, and request for the pages
 * themselves.
 */
import { setUpTestClub } from '../testClub';

/**
 * The ids below are written out, such as order 501 and receipt 8012, so the records have to start
 * from the same state in each test.
 */
const { request, callApi, callControlApi, logIn } = setUpTestClub();

/**
 * Nothing has to listen here: the tests read the location header and do not follow the redirect.
 */
const returnUrl = 'http://localhost:1/paymentresult';
let token: string;
beforeEach(async () => {
  token = await logIn('anna');
  const { body: order } = await callApi('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
  const sauna = { serviceProduct: 304, start: '2025-03-08T11:00:00Z' };
  // Without an item there would be nothing to pay, and the request for a payment link would be
  // refused.
  await callApi('POST', `/orders/${order.id}/items/services`, { token, body: sauna });
});
/**
 * The body is spread after returnUrl, so a test can replace the default return URL with its own.
 */
const linkFrom = async (service: string, body: object): Promise<string> =>
  (await callApi('POST', `/services/generatelink/${service}`, { token, body: { returnUrl, ...body } })).body.url;
const press = (url: string, button: string, keys?: string) => request('POST', url, { body: { press: button, keys } });

const order = {
  purpose: 'paying an order',
  service: 'payment',
  body: { order: 501, paymentMethod: 14 },
  record: 'orders/501',
};
const invoice = {
  purpose: 'paying an invoice',
  service: 'payment',
  body: { invoice: 7002, paymentMethod: 14 },
  record: 'invoices/7002',
};
const later = { purpose: 'paying later', service: 'confirmorder', body: { order: 501 }, record: 'orders/501' };
const card = {
  purpose: 'renewing a card',
  service: 'registercardconsent',
  body: { businessUnit: 1, customer: 1001 },
  record: 'consents/2',
};

/**
 * Leaving out change means that pressing the button must not alter the record.
 */
type Press = {
  purpose: string;
  service: string;
  body: object;
  record: string;
  button: string;
  queryParams: string;
  change?: object;
};

it.each<Press>([
  { ...order, button: 'Pay', queryParams: '?receiptid=8012&orderid=501', change: { preliminary: false } },
  { ...order, button: 'Cancel', queryParams: '?orderid=501&cancelled=true' },
  { ...order, button: 'Fail', queryParams: '?orderid=501&error=PAYMENT_FAILED' },
  { ...invoice, button: 'Pay', queryParams: '?invoiceid=7002', change: { state: 'STATE_DONE' } },
  { ...invoice, button: 'Cancel', queryParams: '?invoiceid=7002&cancelled=true' },
  { ...invoice, button: 'Fail', queryParams: '?invoiceid=7002&error=PAYMENT_FAILED' },
  { ...later, button: 'Confirm', queryParams: '?orderid=501', change: { preliminary: false } },
  { ...later, button: 'Cancel', queryParams: '?orderid=501&cancelled=true' },
  { ...later, button: 'Fail', queryParams: '?orderid=501&error=CONFIRMATION_FAILED' },
  {
    ...card,
    button: 'Renew',
    queryParams: '',
    change: { cardNumber: '**** **** **** 1002', expirationDay: '2028-10-05' },
  },
  { ...card, button: 'Fail', queryParams: '?error=REGISTRATION_FAILED' },
])(
  'returns to the app with "$queryParams" when $button is pressed on the page for $purpose',
  async ({ service, body, record, button, queryParams, change }) => {
    const url = await linkFrom(service, body);
    // Read after the link is created but before the page is opened, so the comparison below covers
    // both showing the page and pressing the button.
    const { body: before } = await callControlApi('GET', `/records/${record}`);
    expect((await request('GET', url)).body).toContain(`>${button}</button>`);
    const { status, headers } = await press(url, button);
    // Status 303 makes the browser fetch the return URL with GET instead of repeating the POST.
    expect({ status, location: headers.location }).toEqual({ status: 303, location: returnUrl + queryParams });
    const { body: after } = await callControlApi('GET', `/records/${record}`);
    // With an expected change, just the listed fields are compared. Otherwise the whole record
    // must equal its earlier state.
    if (change) expect(after).toMatchObject(change);
    else expect(after).toEqual(before);
  },
);

it('keeps the query parameters that the return URL already has', async () => {
  // The URL already contains a question mark, so orderid has to be joined with an ampersand.
  const url = await linkFrom('confirmorder', { order: 501, returnUrl: `${returnUrl}?payLater=true` });
  expect((await press(url, 'Confirm')).headers.location).toBe(`${returnUrl}?payLater=true&orderid=501`);
});

it('returns to the app with the query parameters that somebody has typed into the page', async () => {
  const url = await linkFrom('confirmorder', { order: 501, returnUrl: `${returnUrl}?payLater=true` });
  // The typed text must arrive unchanged, including a key with an empty value and a key without an
  // equals sign.
  expect((await press(url, 'Return', 'receiptid=&odd')).headers.location).toBe(
    `${returnUrl}?payLater=true&receiptid=&odd`,
  );
});

it('pays an order only once, even if the button is pressed twice', async () => {
  const url = await linkFrom('payment', order.body);
  await press(url, 'Pay');
  // The page's buttons are worked out anew for each press. Pay is no longer among them, so the
  // server shows the page with status 200 instead of redirecting.
  expect(await press(url, 'Pay')).toMatchObject({
    status: 200,
    body: expect.stringContaining('This order is settled'),
  });
  // The club starts with five receipts, so six means that one was added.
  expect((await callControlApi('GET', '/records/receipts')).body).toHaveLength(6);
});

it('escapes HTML in product names on the payment page', async () => {
  const name = `<img src=x onerror="alert('otter')">`;
  // The path reaches the name of the first service item in the order that beforeEach created.
  await callControlApi('PATCH', '/records/orders/501', { set: { 'serviceItems.0.product.name': name } });
  const { body } = await request('GET', await linkFrom('payment', order.body));
  expect(body).toContain('&lt;img src=x onerror=&quot;alert(&#39;otter&#39;)&quot;&gt;');
  expect(body).not.toContain('<img');
});
