import type { Page } from '@playwright/test';
import { createCart } from './buy';
import { type Club, logIn } from './club';

export const tenClassCard = { path: 'valuecards', body: { valueCardProduct: 601 } };
export const coachingSession = {
  path: 'services',
  body: { serviceProduct: 301, start: '2027-03-04T11:00:00Z', resource: 812 },
};
export const yogaClass = { path: 'groupactivities?groupActivityItem=10303' };

/** Creates a cart for Anna and stores its id on the phone, so that the app restores the cart when she logs in. */
export const createStoredCart = async (app: Page, club: Club, ...items: Parameters<typeof createCart>[1][]) => {
  const orderId = await createCart(club, ...items);
  // Waits for `APP_DATA`, which the app stores at the end of its first start. Before that, it would delete the cart.
  await app.waitForFunction(() => localStorage.getItem('APP_DATA'));
  await app.evaluate((id) => localStorage.setItem('ORDER_DATA', JSON.stringify({ orderId: id })), orderId);
  return orderId;
};

/** Opens the checkout as Anna, with these items in the cart. Returns the order's id. */
export const openCheckout = async (app: Page, club: Club, ...items: Parameters<typeof createCart>[1][]) => {
  const orderId = await createStoredCart(app, club, ...items);
  await logIn(app);
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  return orderId;
};

export const confirmButton = (app: Page) => app.getByRole('button', { name: 'CONFIRM', exact: true });

/** The payment provider's web page, which the app shows in a frame. */
export const bankPage = (app: Page) => app.frameLocator('iframe');
export const pressOnBankPage = (app: Page, name: string) =>
  bankPage(app).getByRole('button', { name, exact: true }).click();

/** Returns from the bank's page with these query parameters, such as `invoiceid=7002&receiptid=8001`. */
export const returnFromBankPage = async (app: Page, query: string) => {
  await bankPage(app).getByLabel('Other keys').fill(query);
  await pressOnBankPage(app, 'Return');
};

export const choosePaymentMethod = async (app: Page, name: string) => {
  await app.getByTestId('test:id/select_payment_method_dropdown').click();
  await app.getByTestId('test:id/select_payment_method_bottom_drawer').getByText(name, { exact: true }).click();
};
