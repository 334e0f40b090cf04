import type { Page } from '@playwright/test';
import { expect, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

test.beforeEach(async ({ app }) => {
  await openProfile(app);
  await openSettings(app);
});
const openTransactions = (app: Page) => app.getByTestId('test:id/transaction_option').click();
const rows = (app: Page) => app.getByTestId(/table_row_\d+/);

test('an unpaid invoice is paid from the list, and found among the paid ones', async ({ app }) => {
  await openTransactions(app);
  await expect(rows(app)).toHaveCount(3);
  await app.getByTestId('test:id/expandable_arrow').first().click();
  expect(await findBarriers(app)).toEqual([]);
  await press(app, 'PAY NOW');
  await app.getByTestId('test:id/pay_confirm_button').click();
  await app.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click();
  await press(app, 'BACK TO TRANSACTIONS');
  await expect(rows(app)).toHaveCount(2);
  await app.getByTestId('test:id/status_filter').click();
  await app
    .getByTestId('test:id/drawer_item')
    .filter({ hasText: /^Paid$/ })
    .click();
  await expect(rows(app)).toHaveCount(2);
});

test('a receipt of the past is found by its period', async ({ app }) => {
  await openTransactions(app);
  await app.getByRole('tab', { name: 'Purchases' }).click();
  await expect(rows(app)).toHaveCount(4);
  await app.getByTestId('test:id/date_filter').click();
  await press(app, 'February 2027');
  await press(app, '10 February 2027');
  await press(app, '14 February 2027');
  await press(app, 'APPLY FILTER');
  await rows(app).click();
  await expect(app.getByRole('heading', { name: 'PURCHASE #8003' })).toBeVisible();
  await expect(app.getByText('Merry Otter Sweden')).toBeVisible();
  expect(await findBarriers(app)).toEqual([]);
  await press(app, 'Go Back');
  await expect(rows(app)).toHaveCount(1);
});

test('papers that do not come can be asked for again', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/customers/1001/invoices', answer: { status: 500 }, times: 1 });
  await club.addRule({
    method: 'GET',
    path: '/customers/1001/receipts',
    delay: 60_000,
    answer: { status: 200, body: [] },
  });
  await openTransactions(app);
  await press(app, 'TRY AGAIN');
  await expect(rows(app)).toHaveCount(3);
  await app.getByRole('tab', { name: 'Purchases' }).click();
  await expect(app.getByText('LOADING...', { exact: true })).toBeVisible();
  await club.endRules();
  await expect(app.getByText('NO RESULTS FOUND', { exact: true })).toBeVisible();
});
