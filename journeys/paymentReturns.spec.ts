import type { Page } from '@playwright/test';
import { bank, coach, confirmButton, openCheckout, pressAtBank, returnWith, tenClasses, yoga } from './checkout';
import { type Club, expect, test } from './club';
import { press } from './memberPages';

const receipts = async (club: Club) => (await club.control('GET', '/records/receipts')).length;
const failure = (app: Page) => app.getByText('The payment was unsuccessful');

test('only money that came counts, whatever the bank’s page says', async ({ app, club }) => {
  const before = await receipts(club);
  const order = await openCheckout(app, club, yoga);
  const openPage = () => confirmButton(app).click();
  for (const keys of [`orderid=${order}&cancelled=false`, 'error=DECLINED', `receiptid=8001&orderid=${order}`]) {
    await openPage();
    await returnWith(app, keys);
    await expect(async () => {
      await app.clock.runFor(1000);
      await expect(failure(app), keys).toBeVisible({ timeout: 100 });
    }).toPass();
    await press(app, 'RETRY');
  }

  await openPage();
  await returnWith(app, `next=${club.address}/paymentresult?receiptid=1`);
  await expect(failure(app)).toBeHidden();
  await press(app, 'Back');

  await openPage();
  await pressAtBank(app, 'Fail');
  await expect(failure(app)).toBeVisible();
  await press(app, 'RETRY');

  await openPage();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  expect(await receipts(club)).toBe(before + 1);
});

test('a page that does not come leads back to the form', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/pages/payment/*', times: null, drop: true });
  await openCheckout(app, club, yoga);
  await confirmButton(app).click();
  await press(app, 'Back');
  await club.endRules();
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test('money of which the club hears late counts, and is not asked for again', async ({ app, club }) => {
  const order = await openCheckout(app, club, yoga);
  await confirmButton(app).click();
  await bank(app).getByText('Pay your order').waitFor();
  const stillOpen = { status: 200, body: await club.control('GET', `/records/orders/${order}`) };
  await club.addRule({ method: 'GET', path: '/orders/*', times: 1, answer: stillOpen });
  await club.addRule({ method: 'GET', path: '/orders/*', times: null, delay: 1000 });
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  await expect(app.locator('iframe')).toBeHidden();
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  const isReading = async () => (await club.requests('GET', '/orders/*')).some(({ status }) => status === null);
  await expect.poll(isReading).toBe(false);
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
});

test('money that comes after the club has been asked for it leads to its receipt, and away from the error', async ({
  app,
  club,
}) => {
  const order = await openCheckout(app, club, tenClasses);
  await confirmButton(app).click();
  await bank(app).getByText('Pay your order').waitFor();
  const stillOpen = { status: 200, body: await club.control('GET', `/records/orders/${order}`) };
  await club.addRule({ method: 'GET', path: '/orders/*', times: null, answer: stillOpen });
  await pressAtBank(app, 'Pay');
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(failure(app)).toBeVisible({ timeout: 100 });
  }).toPass();
  await club.endRules();
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  await expect(failure(app)).toBeHidden();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_page_header')).toHaveText('your receipt');
});

test('a start in the middle of paying finds the cart, or that it is paid', async ({ app, club }) => {
  await club.addRule({ method: 'POST', path: '/services/generatelink/payment', times: 1, delay: 60_000 });
  const order = await openCheckout(app, club, tenClasses);
  const cart = app.getByTestId('test:id/cart_button');
  await confirmButton(app).click();
  await expect(confirmButton(app)).toBeDisabled();
  await app.reload();
  await expect(cart).toContainText('1');

  await cart.click();
  await press(app, 'Checkout');
  await confirmButton(app).click();
  await bank(app).getByText('Pay your order').waitFor();
  await club.change('orders', order, { preliminary: false, 'leftToPay.amount': 0 });
  await app.reload();
  await expect(app.getByRole('tab').first()).toBeVisible();
  await expect(cart).not.toContainText(/\d/);
});

test('a cart that is paid elsewhere leads to its result', async ({ app, club }) => {
  const order = await openCheckout(app, club, coach);
  await expect(confirmButton(app)).toBeEnabled();
  await club.change('orders', order, { preliminary: false });
  await app.clock.fastForward(30_000);
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
});

test('a cart that the club no longer knows leads home, and is gone', async ({ app, club }) => {
  await openCheckout(app, club, yoga);
  await expect(confirmButton(app)).toBeEnabled();
  const answer = { status: 404, body: { errorCode: 'ID_NOT_FOUND' } };
  await club.addRule({ method: 'GET', path: '/orders/*', times: null, answer });
  await app.clock.fastForward(30_000);
  await expect(app.getByRole('tab').first()).toBeVisible();
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toBeNull();
});
