import { buy, fillOrder } from './buy';
import { coach, tenClasses, yoga } from './checkout';
import { expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { openScreen } from './openScreen';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };

test.beforeEach(async ({ app }) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
});

test('a receipt names all that was bought, its VAT and how it was paid', async ({ app, club }) => {
  const paid = await buy(club, tenClasses, coach, yoga, { path: 'events', body: { event: 501, participants: [kim] } });
  await openScreen(app, 'Receipt', paid);
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_details_receiptNumber')).toHaveText(paid.receiptID);
  for (const bought of ['Ten Classes', 'Friendly Start', 'Garden Yoga', 'Picnic Run'])
    await expect(app.getByText(bought)).toBeVisible();
  await expect(app.getByTestId('test:id/receipt_total_info_amount')).toHaveText('1600 kr');
  await expect(app.getByTestId('test:id/receipt_total_info_vat_value')).toHaveText(['0 kr', '39.62 kr']);
  await expect(app.getByTestId('test:id/paid_info_payment_item_method')).toHaveText('Credit card');
  expect(await findBarriers(app)).toEqual([]);

  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

test('who has paid is told so and led home, also when the papers do not come', async ({ app, club }) => {
  const paid = await buy(club, yoga);
  await club.addRule({ method: 'GET', path: '/receipts/*', answer: { status: 500 } });
  await openScreen(app, 'Receipt', { ...paid, payLater: 'true' });
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
  await press(app, 'View receipt');
  await expect(app.getByTestId('test:id/receipt_page_header')).toHaveText('YOUR ORDER CONFIRMATION');
  await expect(app.getByTestId('test:id/order_details_orderNumber')).toHaveText(paid.orderID);
  await expect(app.getByTestId('test:id/pay_today')).toHaveText('TOTAL');

  await club.addRule({ method: 'GET', path: '/orders/*', answer: { status: 500 } });
  await openScreen(app, 'Receipt', { receiptID: '1', orderID: '2' });
  await expect(app.getByText('PAYMENT SUCCEEDED !', { exact: true })).toBeVisible();
  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab').first()).toBeVisible();
});

for (const name of ['Receipt', 'PaymentResult'] as const) {
  test(`${name} shows a receipt without waiting for its order, and leaves it as it is`, async ({ app, club }) => {
    const paid = await buy(club, tenClasses, yoga);
    await club.addRule({ method: 'GET', path: '/orders/*', times: null, delay: 600_000 });
    await openScreen(app, name, paid);
    await expect(app.getByText('Thank you for your purchase')).toBeVisible();
    await press(app, 'View receipt');
    await expect(app.getByRole('heading', { name: 'Products' })).toBeVisible();
    await expect(app.getByText('Garden Yoga')).toBeVisible();
    await club.endRules();
    await expect.poll(async () => (await club.requests('GET', '/orders/*')).every(({ status }) => status)).toBe(true);
    await expect(app.getByRole('heading', { name: 'Products' })).toBeVisible();
  });
}

test('a refused payment is said and leaves the cart as it is', async ({ app, club }) => {
  for (const { orderID, items } of [
    { orderID: (await buy(club, tenClasses)).orderID, items: /^\D*$/ },
    { orderID: String(await fillOrder(club, tenClasses)), items: /1/ },
  ]) {
    await openScreen(app, 'Receipt', { orderID, error: 'PAYMENT_FAILED' });
    await expect(app.getByText('The payment was unsuccessful')).toBeVisible();
    await press(app, 'cancel');
    await expect(app.getByTestId('test:id/cart_button')).toContainText(items);
  }
});
