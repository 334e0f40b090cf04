/*
 * Checks what the app does when a payment ends in an unusual way: misleading return addresses, a
 * bank page that doesn't load, late confirmations, restarts and orders that change on the server
 * meanwhile. Each test creates an order with `openCheckout` and then controls what the app learns
 * about it, for example with faults on the order requests or by changing the order's record. The
 * outcome is read from the result page, the receipts and the cart button. The page's clock is
 * advanced by hand where the app waits for a timer.
 */
import type { Page } from '@playwright/test';
import {
  bankPage,
  coachingSession,
  confirmButton,
  openCheckout,
  pressOnBankPage,
  returnFromBankPage,
  tenClassCard,
  yogaClass,
} from './checkout';
import { type Club, expect, test } from './club';
import { press } from './memberPages';

/**
 * Counts what the server has stored, so a test should compare the number with an earlier one.
 */
const countReceipts = async (club: Club) => (await club.callControlApi('GET', '/records/receipts')).length;
const failureMessage = (app: Page) => app.getByText('The payment was unsuccessful');

test("a payment succeeds only if the server confirms it, whatever the bank's page reports", async ({ app, club }) => {
  const receiptCountBefore = await countReceipts(club);
  const orderId = await openCheckout(app, club, yogaClass);
  const openBankPage = () => confirmButton(app).click();
  // None of these three has paid the order: one denies a cancellation, one reports an error, and
  // one names a receipt.
  for (const query of [`orderid=${orderId}&cancelled=false`, 'error=DECLINED', `receiptid=8001&orderid=${orderId}`]) {
    await openBankPage();
    await returnFromBankPage(app, query);
    // Each try moves the page's clock by a second and then looks for 100 ms, until the message
    // shows.
    await expect(async () => {
      await app.clock.runFor(1000);
      await expect(failureMessage(app), query).toBeVisible({ timeout: 100 });
    }).toPass();
    await press(app, 'RETRY');
  }

  // A receipt id inside another parameter says nothing about the payment.
  await openBankPage();
  await returnFromBankPage(app, `next=${club.address}/paymentresult?receiptid=1`);
  await expect(failureMessage(app)).toBeHidden();
  await press(app, 'Back');

  await openBankPage();
  await pressOnBankPage(app, 'Fail');
  await expect(failureMessage(app)).toBeVisible();
  await press(app, 'RETRY');

  await openBankPage();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  // The bank's page was opened six times, and one payment went through, so there is one more
  // receipt.
  expect(await countReceipts(club)).toBe(receiptCountBefore + 1);
});

test("a member can go back from a bank's page that does not load, and then pay", async ({ app, club }) => {
  // `times: null` keeps the fault until `clearFaults`, so the page can't load on a second try
  // either.
  await club.addFault({ method: 'GET', path: '/pages/payment/*', times: null, drop: true });
  await openCheckout(app, club, yogaClass);
  await confirmButton(app).click();
  await press(app, 'Back');
  await club.clearFaults();
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test('the receipt opens and the cart is emptied even if the server does not confirm the payment at once', async ({
  app,
  club,
}) => {
  const orderId = await openCheckout(app, club, yogaClass);
  await confirmButton(app).click();
  await bankPage(app).getByText('Pay your order').waitFor();
  // Keeps a copy of the order from before the payment, which the fault can serve as a stale
  // answer.
  const unpaidOrder = { status: 200, body: await club.callControlApi('GET', `/records/orders/${orderId}`) };
  await club.addFault({ method: 'GET', path: '/orders/*', times: 1, answer: unpaidOrder });
  // After that stale answer, further order requests take a second longer, which leaves the app
  // time to show LOADING.
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, delay: 1000 });
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  await expect(app.locator('iframe')).toBeHidden();
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  const isOrderRequestPending = async () =>
    (await club.getRequests('GET', '/orders/*')).some(({ status }) => status === null);
  // Waits for the order request to end, since its answer could still change the cart.
  await expect.poll(isOrderRequestPending).toBe(false);
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
});

test('the receipt replaces the failure dialog if the server confirms the payment after all', async ({ app, club }) => {
  const orderId = await openCheckout(app, club, tenClassCard);
  await confirmButton(app).click();
  await bankPage(app).getByText('Pay your order').waitFor();
  const unpaidOrder = { status: 200, body: await club.callControlApi('GET', `/records/orders/${orderId}`) };
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, answer: unpaidOrder });
  await pressOnBankPage(app, 'Pay');
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(failureMessage(app)).toBeVisible({ timeout: 100 });
  }).toPass();
  // The app still asks for the order while the dialog shows, so the true state gets through now.
  await club.clearFaults();
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  await expect(failureMessage(app)).toBeHidden();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_page_header')).toHaveText('your receipt');
});

test('restarting the app during a payment restores the cart, unless it has been paid meanwhile', async ({
  app,
  club,
}) => {
  // Holds back the payment link for a minute, so the reload comes before the bank's page has
  // opened.
  await club.addFault({ method: 'POST', path: '/services/generatelink/payment', times: 1, delay: 60_000 });
  const orderId = await openCheckout(app, club, tenClassCard);
  const cartButton = app.getByTestId('test:id/cart_button');
  await confirmButton(app).click();
  await expect(confirmButton(app)).toBeDisabled();
  await app.reload();
  await expect(cartButton).toContainText('1');

  await cartButton.click();
  await press(app, 'Checkout');
  await confirmButton(app).click();
  await bankPage(app).getByText('Pay your order').waitFor();
  // Marks the order as paid on the server alone. The dotted key reaches into the nested
  // `leftToPay`.
  await club.changeRecord('orders', orderId, { preliminary: false, 'leftToPay.amount': 0 });
  await app.reload();
  await expect(app.getByRole('tab').first()).toBeVisible();
  await expect(cartButton).not.toContainText(/\d/);
});

test('the checkout opens the result page when the order is confirmed on another phone', async ({ app, club }) => {
  const orderId = await openCheckout(app, club, coachingSession);
  await expect(confirmButton(app)).toBeEnabled();
  await club.changeRecord('orders', orderId, { preliminary: false });
  // Fires the timer with which the checkout asks for the order again.
  await app.clock.fastForward(30_000);
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
});

test('the checkout closes and the cart is emptied when the order no longer exists on the server', async ({
  app,
  club,
}) => {
  await openCheckout(app, club, yogaClass);
  await expect(confirmButton(app)).toBeEnabled();
  const notFoundResponse = { status: 404, body: { errorCode: 'ID_NOT_FOUND' } };
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, answer: notFoundResponse });
  await app.clock.fastForward(30_000);
  await expect(app.getByRole('tab').first()).toBeVisible();
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
  // A stored order left behind could bring the cart back after a restart.
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toBeNull();
});
