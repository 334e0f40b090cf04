/*
 * Pays invoice 7002 through the bank page and checks that the app relies on the club's records,
 * not on how the member came back. The tests read the invoice from the club server and pass it
 * straight to a screen, without going through the app's own list.
 */
import { confirmButton, pressOnBankPage, returnFromBankPage } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { resetToScreen } from './openScreen';

const getInvoice = (club: Club) => club.callControlApi('GET', '/records/invoices/7002');

// Waits for the tabs, so that the login is complete before a test replaces the screen.
test.beforeEach(async ({ app }) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
});

test('an invoice counts as paid only after a successful payment', async ({ app, club }) => {
  await resetToScreen(app, 'InvoicePaymentConfirm', { invoiceDetails: await getInvoice(club) });
  await expect(confirmButton(app)).toBeEnabled();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  // A request for the invoices now gets an empty list. That invoice 7002 is missing from it must
  // not make the failed payment look successful.
  await club.addFault({ method: 'GET', path: '/customers/*/invoices', answer: { status: 200, body: [] } });
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Fail');
  await expect(app.getByText('The payment was unsuccessful')).toBeVisible();
  await press(app, 'RETRY');

  await confirmButton(app).click();
  // Comes back with the ids of an invoice and a receipt, but without pressing Pay. The address
  // alone must not count as a payment.
  await returnFromBankPage(app, 'invoiceid=7002&receiptid=8001');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  // Each try moves the app's clock on by one second and looks only briefly, so the app's own
  // waiting time passes quickly, however long it is.
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(app.getByText('The payment was unsuccessful')).toBeVisible({ timeout: 100 });
  }).toPass();
  await press(app, 'RETRY');

  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your payment')).toBeVisible();
  expect(await getInvoice(club)).toMatchObject({ state: 'STATE_DONE' });
  // Takes the first of the requests, which belongs to the attempt that failed.
  const [request] = await club.getRequests('POST', '/services/generatelink/payment');
  expect(request?.body).toMatchObject({ invoice: 7002, paymentMethod: 11, payerAlias: { countryCode: 46 } });
  await press(app, 'EXPLORE MORE');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

test('an invoice that was already paid elsewhere cannot be paid again, and is shown as paid', async ({ app, club }) => {
  // Read before the record changes, so that the app is given an outdated invoice that still looks
  // unpaid.
  const invoice = await getInvoice(club);
  await club.changeRecord('invoices', 7002, { state: 'STATE_DONE' });
  await resetToScreen(app, 'InvoicePaymentConfirm', { invoiceDetails: invoice });
  await confirmButton(app).click();
  await expect(app.getByTestId('There is nothing left to pay.')).toBeVisible();
  await expect(app.getByText('Thank you for your payment')).toBeVisible();
});

test("a member can reload an invoice's document that failed to load", async ({ app, club }) => {
  await club.addFault({ method: 'POST', path: '/services/generate/invoicereport', answer: { status: 500 } });
  // `customer` comes after the spread and so overrides the record's value: the document must load
  // without it.
  await resetToScreen(app, 'InvoiceReport', { invoiceDetails: { ...(await getInvoice(club)), customer: undefined } });
  await press(app, 'TRY AGAIN');
  await expect(app.locator('canvas')).toBeVisible();
});
