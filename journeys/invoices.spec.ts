import { confirmButton, pressAtBank, returnWith } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { openScreen } from './openScreen';

const invoiceOf = (club: Club) => club.control('GET', '/records/invoices/7002');

test.beforeEach(async ({ app }) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
});

test('an invoice is paid once', async ({ app, club }) => {
  await openScreen(app, 'InvoicePaymentConfirm', { invoiceDetails: await invoiceOf(club) });
  await expect(confirmButton(app)).toBeEnabled();
  expect(await findBarriers(app)).toEqual([]);
  await club.addRule({ method: 'GET', path: '/customers/*/invoices', answer: { status: 200, body: [] } });
  await confirmButton(app).click();
  await pressAtBank(app, 'Fail');
  await expect(app.getByText('The payment was unsuccessful')).toBeVisible();
  await press(app, 'RETRY');

  await confirmButton(app).click();
  await returnWith(app, 'invoiceid=7002&receiptid=8001');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(app.getByText('The payment was unsuccessful')).toBeVisible({ timeout: 100 });
  }).toPass();
  await press(app, 'RETRY');

  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your payment')).toBeVisible();
  expect(await invoiceOf(club)).toMatchObject({ state: 'STATE_DONE' });
  const [asked] = await club.requests('POST', '/services/generatelink/payment');
  expect(asked?.body).toMatchObject({ invoice: 7002, paymentMethod: 11, payerAlias: { countryCode: 46 } });
  await press(app, 'EXPLORE MORE');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

test('an invoice that is paid already is refused, and shown as paid', async ({ app, club }) => {
  const invoice = await invoiceOf(club);
  await club.change('invoices', 7002, { state: 'STATE_DONE' });
  await openScreen(app, 'InvoicePaymentConfirm', { invoiceDetails: invoice });
  await confirmButton(app).click();
  await expect(app.getByTestId('There is nothing left to pay.')).toBeVisible();
  await expect(app.getByText('Thank you for your payment')).toBeVisible();
});

test('an invoice can be read as the club wrote it', async ({ app, club }) => {
  await club.addRule({ method: 'POST', path: '/services/generate/invoicereport', answer: { status: 500 } });
  await openScreen(app, 'InvoiceReport', { invoiceDetails: { ...(await invoiceOf(club)), customer: undefined } });
  await press(app, 'TRY AGAIN');
  await expect(app.locator('canvas')).toBeVisible();
});
