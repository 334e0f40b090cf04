/*
 * Buys items directly on the server, then opens a result page in the app with the purchase's ids
 * and checks what the member reads there. The receipt and the order are loaded by separate
 * requests, so faults on one or the other show what the page still displays without it. The login
 * before each test must have finished, because the tests then jump straight to a page.
 */
import { buyItems, createCart } from './buy';
import { coachingSession, tenClassCard, yogaClass } from './checkout';
import { expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { resetToScreen } from './openScreen';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };

test.beforeEach(async ({ app }) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
});

test('a receipt lists the purchased items, the VAT and the payment method', async ({ app, club }) => {
  const purchaseIds = await buyItems(club, tenClassCard, coachingSession, yogaClass, {
    path: 'events',
    body: { event: 501, participants: [kim] },
  });
  await resetToScreen(app, 'Receipt', purchaseIds);
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_details_receiptNumber')).toHaveText(purchaseIds.receiptID);
  for (const itemName of ['Ten Classes', 'Friendly Start', 'Garden Yoga', 'Picnic Run'])
    await expect(app.getByText(itemName)).toBeVisible();
  await expect(app.getByTestId('test:id/receipt_total_info_amount')).toHaveText('1600 kr');
  // An array must match the elements in number and order, so exactly two VAT amounts are expected.
  await expect(app.getByTestId('test:id/receipt_total_info_vat_value')).toHaveText(['0 kr', '39.62 kr']);
  await expect(app.getByTestId('test:id/paid_info_payment_item_method')).toHaveText('Credit card');
  expect(await findAccessibilityIssues(app)).toEqual([]);

  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

test('a member who has paid sees a confirmation, even if the receipt and the order fail to load', async ({
  app,
  club,
}) => {
  const purchaseIds = await buyItems(club, yogaClass);
  await club.addFault({ method: 'GET', path: '/receipts/*', answer: { status: 500 } });
  // With `payLater` the page thanks for a reservation. As the receipt request fails, the details
  // come from the order and carry its number instead of a receipt number.
  await resetToScreen(app, 'Receipt', { ...purchaseIds, payLater: 'true' });
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_page_header')).toHaveText('YOUR ORDER CONFIRMATION');
  await expect(app.getByTestId('test:id/order_details_orderNumber')).toHaveText(purchaseIds.orderID);
  await expect(app.getByTestId('test:id/pay_today')).toHaveText('TOTAL');

  await club.addFault({ method: 'GET', path: '/orders/*', answer: { status: 500 } });
  // Neither id comes from a purchase made here, and the order fails to load, so the page falls
  // back on a plain confirmation.
  await resetToScreen(app, 'Receipt', { receiptID: '1', orderID: '2' });
  await expect(app.getByText('PAYMENT SUCCEEDED !', { exact: true })).toBeVisible();
  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

for (const screen of ['Receipt', 'PaymentResult'] as const) {
  test(`the ${screen} page shows the receipt before the order has loaded, and does not change afterwards`, async ({
    app,
    club,
  }) => {
    const purchaseIds = await buyItems(club, tenClassCard, yogaClass);
    // Holds back the order requests until `clearFaults`, so the checks before that pass with the
    // receipt alone.
    await club.addFault({ method: 'GET', path: '/orders/*', times: null, delay: 600_000 });
    await resetToScreen(app, screen, purchaseIds);
    await expect(app.getByText('Thank you for your purchase')).toBeVisible();
    await press(app, 'View receipt');
    await expect(app.getByRole('heading', { name: 'Products' })).toBeVisible();
    await expect(app.getByText('Garden Yoga')).toBeVisible();
    await club.clearFaults();
    // A pending request has no status yet. Checking the page before the order responses have
    // arrived could not reveal a late change.
    await expect
      .poll(async () => (await club.getRequests('GET', '/orders/*')).every(({ status }) => status))
      .toBe(true);
    await expect(app.getByRole('heading', { name: 'Products' })).toBeVisible();
  });
}

test('an order whose payment is reported as failed stays in the cart, unless it has been paid after all', async ({
  app,
  club,
}) => {
  // The order that has been paid leaves no digit on the cart button, which `/^\D*$/` checks, while
  // the unpaid one leaves a 1. Both orders are created before the first page opens.
  for (const { orderID, cartButtonText } of [
    { orderID: (await buyItems(club, tenClassCard)).orderID, cartButtonText: /^\D*$/ },
    { orderID: String(await createCart(club, tenClassCard)), cartButtonText: /1/ },
  ]) {
    await resetToScreen(app, 'Receipt', { orderID, error: 'PAYMENT_FAILED' });
    await expect(app.getByText('The payment was unsuccessful')).toBeVisible();
    await press(app, 'cancel');
    await expect(app.getByTestId('test:id/cart_button')).toContainText(cartButtonText);
  }
});
