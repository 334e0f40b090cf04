import { openTestClub } from '../testClub';

const { request, ask, control, logIn } = openTestClub();

const returnUrl = 'http://localhost:1/paymentresult';
let token: string;
beforeEach(async () => {
  token = await logIn('anna');
  const { body: order } = await ask('POST', '/orders', { token, body: { businessUnit: 1, customer: 1001 } });
  const sauna = { serviceProduct: 304, start: '2025-03-08T11:00:00Z' };
  await ask('POST', `/orders/${order.id}/items/services`, { token, body: sauna });
});
const linkFrom = async (service: string, body: object): Promise<string> =>
  (await ask('POST', `/services/generatelink/${service}`, { token, body: { returnUrl, ...body } })).body.url;
const press = (url: string, button: string, keys?: string) => request('POST', url, { body: { press: button, keys } });

const order = { service: 'payment', body: { order: 501, paymentMethod: 14 }, record: 'orders/501' };
const invoice = { service: 'payment', body: { invoice: 7002, paymentMethod: 14 }, record: 'invoices/7002' };
const later = { service: 'confirmorder', body: { order: 501 }, record: 'orders/501' };
const card = { service: 'registercardconsent', body: { businessUnit: 1, customer: 1001 }, record: 'consents/2' };

type Press = { service: string; body: object; record: string; button: string; keys: string; change?: object };

it.each<Press>([
  { ...order, button: 'Pay', keys: '?receiptid=8012&orderid=501', change: { preliminary: false } },
  { ...order, button: 'Cancel', keys: '?orderid=501&cancelled=true' },
  { ...order, button: 'Fail', keys: '?orderid=501&error=PAYMENT_FAILED' },
  { ...invoice, button: 'Pay', keys: '?invoiceid=7002', change: { state: 'STATE_DONE' } },
  { ...invoice, button: 'Cancel', keys: '?invoiceid=7002&cancelled=true' },
  { ...invoice, button: 'Fail', keys: '?invoiceid=7002&error=PAYMENT_FAILED' },
  { ...later, button: 'Confirm', keys: '?orderid=501', change: { preliminary: false } },
  { ...later, button: 'Cancel', keys: '?orderid=501&cancelled=true' },
  { ...later, button: 'Fail', keys: '?orderid=501&error=CONFIRMATION_FAILED' },
  {
    ...card,
    button: 'Renew',
    keys: '',
    change: { cardNumber: '**** **** **** 1002', expirationDay: '2028-10-05' },
  },
  { ...card, button: 'Fail', keys: '?error=REGISTRATION_FAILED' },
])(
  'sends the member of $service back after $button with "$keys"',
  async ({ service, body, record, button, keys, change }) => {
    const url = await linkFrom(service, body);
    const { body: before } = await control('GET', `/records/${record}`);
    expect((await request('GET', url)).body).toContain(`>${button}</button>`);
    const { status, headers } = await press(url, button);
    expect({ status, location: headers.location }).toEqual({ status: 303, location: returnUrl + keys });
    const { body: after } = await control('GET', `/records/${record}`);
    if (change) expect(after).toMatchObject(change);
    else expect(after).toEqual(before);
  },
);

it('puts keys behind those of the return address, and any that somebody types', async () => {
  const url = await linkFrom('confirmorder', { order: 501, returnUrl: `${returnUrl}?payLater=true` });
  expect((await press(url, 'Return', 'receiptid=&odd')).headers.location).toBe(
    `${returnUrl}?payLater=true&receiptid=&odd`,
  );
  expect((await press(url, 'Confirm')).headers.location).toBe(`${returnUrl}?payLater=true&orderid=501`);
});

it('settles an order once, however often the button is pressed', async () => {
  const url = await linkFrom('payment', order.body);
  await press(url, 'Pay');
  expect(await press(url, 'Pay')).toMatchObject({
    status: 200,
    body: expect.stringContaining('This order is settled'),
  });
  expect((await control('GET', '/records/receipts')).body).toHaveLength(6);
});

it('prints names as text, never as markup', async () => {
  const name = `<img src=x onerror="alert('otter')">`;
  await control('PATCH', '/records/orders/501', { set: { 'serviceItems.0.product.name': name } });
  const { body } = await request('GET', await linkFrom('payment', order.body));
  expect(body).toContain('&lt;img src=x onerror=&quot;alert(&#39;otter&#39;)&quot;&gt;');
  expect(body).not.toContain('<img');
});
