import type { Page } from '@playwright/test';
import { fillOrder } from './buy';
import { type Club, logIn } from './club';

export const tenClasses = { path: 'valuecards', body: { valueCardProduct: 601 } };
export const coach = { path: 'services', body: { serviceProduct: 301, start: '2027-03-04T11:00:00Z', resource: 812 } };
export const yoga = { path: 'groupactivities?groupActivityItem=10303' };

/** Leaves this in the cart on Anna's phone. */
export const fillCart = async (app: Page, club: Club, ...items: Parameters<typeof fillOrder>[1][]) => {
  const orderId = await fillOrder(club, ...items);
  // Until it knows its club, the app leaves nothing of another one on the phone.
  await app.waitForFunction(() => localStorage.getItem('APP_DATA'));
  await app.evaluate((id) => localStorage.setItem('ORDER_DATA', JSON.stringify({ orderId: id })), orderId);
  return orderId;
};

export const openCheckout = async (app: Page, club: Club, ...items: Parameters<typeof fillOrder>[1][]) => {
  const orderId = await fillCart(app, club, ...items);
  await logIn(app);
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  return orderId;
};

export const confirmButton = (app: Page) => app.getByRole('button', { name: 'CONFIRM', exact: true });

/** The bank's page. */
export const bank = (app: Page) => app.frameLocator('iframe');
export const pressAtBank = (app: Page, name: string) => bank(app).getByRole('button', { name, exact: true }).click();

/** Lets the bank's page end with any keys at all. */
export const returnWith = async (app: Page, keys: string) => {
  await bank(app).getByLabel('Other keys').fill(keys);
  await pressAtBank(app, 'Return');
};

export const choosePaymentMethod = async (app: Page, name: string) => {
  await app.getByTestId('test:id/select_payment_method_dropdown').click();
  await app.getByTestId('test:id/select_payment_method_bottom_drawer').getByText(name, { exact: true }).click();
};
