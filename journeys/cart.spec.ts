import type { Page } from '@playwright/test';
import { fillOrder } from './buy';
import { type Club, expect, logIn, test } from './club';
import { findBarriers } from './findBarriers';
import { press } from './memberPages';

const tenClasses = { path: 'valuecards', body: { valueCardProduct: 601 } };
const coach = { path: 'services', body: { serviceProduct: 301, start: '2027-03-04T11:00:00Z', resource: 812 } };
const yoga = { path: 'groupactivities?groupActivityItem=10303' };
const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };
const run = { path: 'events', body: { event: 501, participants: [kim] } };

/** Logs in on a phone that was left with this in the cart. */
const openCart = async (app: Page, club: Club, ...items: Parameters<typeof fillOrder>[1][]) => {
  const orderId = await fillOrder(club, ...items);
  await app.evaluate((id) => localStorage.setItem('ORDER_DATA', JSON.stringify({ orderId: id })), orderId);
  await logIn(app);
  await app.getByTestId('test:id/cart_button').click();
  await expect(app.getByTestId('test:id/card_title_text')).toHaveCount(items.length);
  return orderId;
};

test('a member finds the cart as it was left, and empties it', async ({ app, club }) => {
  await openCart(app, club, tenClasses, coach, yoga, run);
  const titles = app.getByTestId('test:id/card_title_text');
  const removeFirst = () => app.getByTestId('test:id/card_remove_button').first().click();
  await expect(titles).toHaveText(['TEN CLASSES', 'FRIENDLY START', 'GARDEN YOGA', 'PICNIC RUN']);
  expect(await findBarriers(app)).toEqual([]);

  await removeFirst();
  await press(app, 'NO');
  await expect(titles).toHaveCount(4);

  await club.addRule({ method: 'DELETE', path: '/orders/*/items/valuecards/*', times: 1, answer: { status: 500 } });
  await removeFirst();
  await press(app, 'YES');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(titles).toHaveCount(4);

  for (const left of [3, 2, 1]) {
    await removeFirst();
    await press(app, 'YES');
    await expect(titles).toHaveCount(left);
  }
  await removeFirst();
  await press(app, 'YES');
  await expect(app.getByRole('tab').first()).toBeVisible();
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
});
