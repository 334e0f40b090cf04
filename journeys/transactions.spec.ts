/*
 * Checks a member's transactions: paying an invoice, filtering purchases, opening a receipt, and
 * what the lists show while loading or after an error. Before each test, the hook logs the default
 * member's profile in and opens its settings, so that a test can first inject its fault and then
 * open the list with `openTransactions`. The number of table rows is the main sign of which
 * entries a filter or a payment has left.
 */
import type { Page } from '@playwright/test';
import { pressOnBankPage } from './checkout';
import { expect, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

test.beforeEach(async ({ app }) => {
  await openProfile(app);
  await openSettings(app);
});
const openTransactions = (app: Page) => app.getByTestId('test:id/transaction_option').click();
/**
 * Returns a locator, which is evaluated anew at each use, so the same call follows the list as it
 * changes.
 */
const rows = (app: Page) => app.getByTestId(/table_row_\d+/);

test('an invoice that a member pays from the list is then listed as paid', async ({ app }) => {
  await openTransactions(app);
  await expect(rows(app)).toHaveCount(3);
  await app.getByTestId('test:id/expandable_arrow').first().click();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await press(app, 'PAY NOW');
  await app.getByTestId('test:id/pay_confirm_button').click();
  await pressOnBankPage(app, 'Pay');
  await press(app, 'BACK TO TRANSACTIONS');
  // The list went from 3 rows to 2, because the paid invoice is no longer among those shown by
  // default.
  await expect(rows(app)).toHaveCount(2);
  await app.getByTestId('test:id/status_filter').click();
  // The pattern is anchored because a plain text filter ignores case and matches parts of words,
  // so "Paid" would also match an entry like "Unpaid".
  await app
    .getByTestId('test:id/drawer_item')
    .filter({ hasText: /^Paid$/ })
    .click();
  await expect(rows(app)).toHaveCount(2);
});

test('a member can filter the purchases by date, and open a receipt', async ({ app }) => {
  await openTransactions(app);
  await app.getByRole('tab', { name: 'Purchases' }).click();
  await expect(rows(app)).toHaveCount(4);
  await app.getByTestId('test:id/date_filter').click();
  await press(app, 'February 2027');
  await press(app, '10 February 2027');
  await press(app, '14 February 2027');
  await press(app, 'APPLY FILTER');
  // A click needs a single match, so this also fails if the range from 10 to 14 February leaves
  // more than one of the 4 purchases.
  await rows(app).click();
  await expect(app.getByRole('heading', { name: 'PURCHASE #8003' })).toBeVisible();
  await expect(app.getByText('Merry Otter Sweden')).toBeVisible();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await press(app, 'Go Back');
  // One row after going back means that the date filter survived the visit to the receipt.
  await expect(rows(app)).toHaveCount(1);
});

test('invoices that failed to load can be loaded again', async ({ app, club }) => {
  // The fault has to be in place before the list is opened, as it is meant for the first request;
  // the retry then gets the 3 invoices.
  await club.addFault({ method: 'GET', path: '/customers/1001/invoices', answer: { status: 500 }, times: 1 });
  await openTransactions(app);
  await press(app, 'TRY AGAIN');
  await expect(rows(app)).toHaveCount(3);
});

test('the list of purchases does not say that it is empty before it has loaded', async ({ app, club }) => {
  // The delay keeps the request open while the loading text is checked. The answer is an empty
  // list, so that the text for no results is right once it arrives, and wrong before.
  await club.addFault({
    method: 'GET',
    path: '/customers/1001/receipts',
    delay: 60_000,
    answer: { status: 200, body: [] },
  });
  await openTransactions(app);
  await app.getByRole('tab', { name: 'Purchases' }).click();
  await expect(app.getByText('LOADING...', { exact: true })).toBeVisible();
  // Ends the delay at once, so the test doesn't wait for the 60 seconds.
  await club.clearFaults();
  await expect(app.getByText('NO RESULTS FOUND', { exact: true })).toBeVisible();
});
