import type { Page } from '@playwright/test';
import { payOrder } from './buy';
import { bank, coach, confirmButton, fillCart, openCheckout, pressAtBank, tenClasses, yoga } from './checkout';
import { chooseFacilities, getCard, openTab } from './classes';
import { type Club, expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { goToScreen, openScreen } from './openScreen';

const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };
const run = { path: 'events', body: { event: 501, participants: [kim] } };

/** Logs in on a phone that was left with this in the cart. */
const openCart = async (app: Page, club: Club, ...items: Parameters<typeof fillCart>[2][]) => {
  const orderId = await fillCart(app, club, ...items);
  await logIn(app);
  await app.getByTestId('test:id/cart_button').click();
  await expect(app.getByTestId('test:id/card_title_text')).toHaveCount(items.length);
  return orderId;
};

test('a member finds the cart as it was left, however late it comes, and empties it', async ({ app, club }) => {
  const cart = app.getByTestId('test:id/cart_button');
  const emptyCart = app.getByRole('dialog', { name: 'YOUR CART' });
  await fillCart(app, club, tenClasses, coach, yoga, run);
  await club.addRule({ method: 'GET', path: '/orders/*', delay: 600_000 });
  await logIn(app);
  await cart.click();
  await expect(emptyCart).toBeVisible();
  await club.endRules();
  await expect(emptyCart).toBeHidden();
  await cart.click();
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
  await expect(cart).not.toContainText(/\d/);
  await expect(emptyCart).toBeHidden();
});

test('on a full phone things go into the cart all the same', async ({ app }) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await app.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, text) {
      if (key === 'ORDER_DATA') throw new Error('full');
      setItem.call(this, key, text);
    };
  });
  await goToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('what a guest chose waits for the login, which only services ask for', async ({ app }) => {
  const id = (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
  const bookFirstTime = async () => {
    await id('service_card').first().click();
    await id('service_details_book_button').click();
    await id('service_added_modal_checkout_button').click();
  };
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('link', { name: /Coaches and Courts/ }).click();
  await id('service_filter_selector').click();
  await id('Friendly_Start_filter_option').click();
  await id('back_button').click();
  await id('filter_results_button').click();
  await bookFirstTime();
  await expect(id('card_title_text')).toHaveText('FRIENDLY START');
  await id('close_button').click();
  await bookFirstTime();
  await expect(id('card_title_text')).toHaveCount(2);

  await id('cart_checkout_button').click();
  await id('guest_login_modal_login_button').click();
  await logIn(app);
  await expect(id('cart_button')).toContainText('2');
  await id('cart_button').click();
  await id('cart_checkout_button').click();
  await expect(id('service_confirm_item')).toHaveCount(2);
});

test('what is chosen before the cart is back goes into it', async ({ app, club }) => {
  const orderId = await fillCart(app, club, tenClasses);
  await club.addRule({ method: 'GET', path: `/orders/${orderId}`, times: 1, delay: 5000 });
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['TEN CLASSES', 'GARDEN YOGA']);
});

test('a cart that the club never gets out gives way to a new one', async ({ app, club }) => {
  const orderId = await fillCart(app, club, tenClasses);
  await club.addRule({ method: 'GET', path: `/orders/${orderId}`, times: null, delay: 600_000 });
  const readings = (count: number) => expect.poll(() => club.requests('GET', `/orders/${orderId}`)).toHaveLength(count);
  await logIn(app);
  await readings(1);
  await app.clock.runFor(51_000);
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await readings(2);
  await app.clock.runFor(51_000);
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('only what was paid is no cart any more, though the club may hear of the money late', async ({ app, club }) => {
  const orderId = await openCheckout(app, club, tenClasses);
  await confirmButton(app).click();
  await pressAtBank(app, 'Fail');
  await press(app, 'RETRY');
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toContain(String(orderId));
  await confirmButton(app).click();
  await bank(app).getByText('Pay your order').waitFor();
  const stillOpen = { status: 200, body: await club.control('GET', `/records/orders/${orderId}`) };
  await club.addRule({ method: 'GET', path: '/orders/*', times: null, answer: { status: 500 } });
  await pressAtBank(app, 'Pay');
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 100 });
  }).toPass();
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await club.endRules();
  await club.addRule({ method: 'GET', path: `/orders/${orderId}`, times: null, answer: stillOpen });
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('what is sold abroad has one price everywhere', async ({ app }) => {
  const id = (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
  await logIn(app);
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await app.getByText('North', { exact: true }).click();
  await app.getByRole('radio', { name: 'ALL' }).click();
  await chooseFacilities(app, ['Honey Cove']);
  const yoga = getCard(app, 'Garden Yoga');
  await expect(yoga).toContainText('100 EUR');
  await yoga.click();
  await expect(id('group_activity_detail_page')).toContainText('100 EUR');
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(id('card_price_text')).toHaveText('100 EUR');

  await openScreen(app, 'ValueCardFacility', { webCategoryId: 10 });
  await id('next_button').click();
  await expect(id('value_card_item').filter({ hasText: 'OPEN GIFT CARD' })).toContainText('EUR');
});

test('a cart that is paid elsewhere ends here, too', async ({ app, club }) => {
  await payOrder(club, await openCart(app, club, tenClasses));
  await app.clock.runFor(30_000);
  await expect(app.getByRole('tab').first()).toBeVisible();
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toBeNull();
});
