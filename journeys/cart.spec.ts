/*
 * Follows a cart from the stored order through login, changes and payment until it is emptied or
 * replaced. The cart exists as an order on the club's server, as `ORDER_DATA` in the phone's local
 * storage and as cards on the screen, and the tests push these apart with slow, failing or
 * outdated answers. Orders and faults are set up before the step that makes the app ask for them,
 * because a later fault would miss the request. The card titles at the end tell which order the
 * app settled on.
 */
import type { Page } from '@playwright/test';
import { payOrder } from './buy';
import {
  bankPage,
  coachingSession,
  confirmButton,
  createStoredCart,
  openCheckout,
  pressOnBankPage,
  tenClassCard,
  yogaClass,
} from './checkout';
import { chooseFacilities, getCard, openTab } from './classes';
import { type Club, expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { navigateToScreen, resetToScreen } from './openScreen';

/**
 * An empty birth date and no `ssn` are enough for the event in this cart.
 */
const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '', isSelected: false };
/**
 * Has the same shape as the items of `createCart`: `path` ends the URL that the item is posted to,
 * and `body` is its JSON.
 */
const picnicRun = { path: 'events', body: { event: 501, participants: [kim] } };

/** Logs in on a phone with a stored cart, and opens the cart. Returns the order's id. */
const openCart = async (app: Page, club: Club, ...items: Parameters<typeof createStoredCart>[2][]) => {
  // The order must exist before the login, since that is when the app loads the stored cart.
  const orderId = await createStoredCart(app, club, ...items);
  await logIn(app);
  await app.getByTestId('test:id/cart_button').click();
  // Waits for a card per item, so callers never act on a half-loaded cart.
  await expect(app.getByTestId('test:id/card_title_text')).toHaveCount(items.length);
  return orderId;
};

test('a stored cart is restored after the login, even if it loads slowly', async ({ app, club }) => {
  const cartButton = app.getByTestId('test:id/cart_button');
  const emptyCartDialog = app.getByRole('dialog', { name: 'YOUR CART' });
  await createStoredCart(app, club, tenClassCard, coachingSession, yogaClass, picnicRun);
  // Ten minutes is longer than the test needs, so the order stays pending until the faults are
  // cleared.
  await club.addFault({ method: 'GET', path: '/orders/*', delay: 600_000 });
  await logIn(app);
  await cartButton.click();
  await expect(emptyCartDialog).toBeVisible();
  // Clearing the faults releases the held response. The dialog about the empty cart must then
  // close by itself, but the cart opens only when the button is pressed again.
  await club.clearFaults();
  await expect(emptyCartDialog).toBeHidden();
  await cartButton.click();
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText([
    'TEN CLASSES',
    'FRIENDLY START',
    'GARDEN YOGA',
    'PICNIC RUN',
  ]);
  expect(await findAccessibilityIssues(app)).toEqual([]);
});

test('a member can remove all items from the cart, and try again after an error', async ({ app, club }) => {
  await openCart(app, club, tenClassCard, coachingSession, yogaClass, picnicRun);
  const itemTitles = app.getByTestId('test:id/card_title_text');
  const removeFirstItem = () => app.getByTestId('test:id/card_remove_button').first().click();
  await removeFirstItem();
  await press(app, 'NO');
  await expect(itemTitles).toHaveCount(4);

  // Matches the value card, which is the first item in the cart. With `times: 1` only this attempt
  // fails, so the same removal succeeds when it is repeated below.
  await club.addFault({ method: 'DELETE', path: '/orders/*/items/valuecards/*', times: 1, answer: { status: 500 } });
  await removeFirstItem();
  await press(app, 'YES');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(itemTitles).toHaveCount(4);

  // Stops at one remaining item, because removing the last one closes the cart and leads back to
  // the tabs, where there are no cards to count.
  for (const remaining of [3, 2, 1]) {
    await removeFirstItem();
    await press(app, 'YES');
    await expect(itemTitles).toHaveCount(remaining);
  }
  await removeFirstItem();
  await press(app, 'YES');
  await expect(app.getByRole('tab').first()).toBeVisible();
  // The button shows the number of items as a digit, so no digit means that the count is gone too.
  await expect(app.getByTestId('test:id/cart_button')).not.toContainText(/\d/);
  await expect(app.getByRole('dialog', { name: 'YOUR CART' })).toBeHidden();
});

test('a class can be added to the cart even if the phone has no storage left', async ({ app }) => {
  await logIn(app);
  // Lets the login finish first, so that only the steps after it meet the full storage.
  await app.getByRole('tab').first().waitFor();
  await app.evaluate(() => {
    const { setItem } = Storage.prototype;
    // Needs a `function` rather than an arrow, because `this` must be the storage object passed on
    // to the original `setItem`. Other keys are still saved, so only the cart is affected.
    Storage.prototype.setItem = function (key, text) {
      if (key === 'ORDER_DATA') throw new Error('full');
      setItem.call(this, key, text);
    };
  });
  await navigateToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('a guest with services in the cart must log in to check out, and keeps the cart', async ({ app }) => {
  // Matches visible elements only, so the same test id on a covered screen is neither counted nor
  // clicked.
  const byId = (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
  const bookFirstAvailableTime = async () => {
    await byId('service_card').first().click();
    await byId('service_details_book_button').click();
    await byId('service_added_modal_checkout_button').click();
  };
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('link', { name: /Coaches and Courts/ }).click();
  await byId('service_filter_selector').click();
  await byId('Friendly_Start_filter_option').click();
  await byId('back_button').click();
  await byId('filter_results_button').click();
  await bookFirstAvailableTime();
  await expect(byId('card_title_text')).toHaveText('FRIENDLY START');
  // Closing the cart returns to the filtered results, where the helper can start again from the
  // first card.
  await byId('close_button').click();
  await bookFirstAvailableTime();
  await expect(byId('card_title_text')).toHaveCount(2);

  await byId('cart_checkout_button').click();
  await byId('guest_login_modal_login_button').click();
  await logIn(app);
  // The guest's two services must survive the change to a logged-in member.
  await expect(byId('cart_button')).toContainText('2');
  await byId('cart_button').click();
  await byId('cart_checkout_button').click();
  await expect(byId('service_confirm_item')).toHaveCount(2);
});

test('an item added while the stored cart is still loading goes into that cart', async ({ app, club }) => {
  const orderId = await createStoredCart(app, club, tenClassCard);
  // Delays only the first load, so the item is added while that request is still open.
  await club.addFault({ method: 'GET', path: `/orders/${orderId}`, times: 1, delay: 5000 });
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  // Both titles prove that the class joined the stored order; a new cart would hold the class
  // alone.
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['TEN CLASSES', 'GARDEN YOGA']);
});

test('an item goes into a new cart when loading the stored cart has timed out twice', async ({ app, club }) => {
  const orderId = await createStoredCart(app, club, tenClassCard);
  // `times: null` keeps the fault in place for repeated requests, so the second attempt hangs as
  // well.
  await club.addFault({ method: 'GET', path: `/orders/${orderId}`, times: null, delay: 600_000 });
  const expectCartRequests = (count: number) =>
    expect.poll(() => club.getRequests('GET', `/orders/${orderId}`)).toHaveLength(count);
  await logIn(app);
  // The request must be on its way before the clock moves, or its timeout would not have started
  // and the 51 seconds would pass without effect.
  await expectCartRequests(1);
  await app.clock.runFor(51_000);
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  // Adding an item makes the app try the stored cart once more. Only when that attempt has timed
  // out too does it start a new cart.
  await expectCartRequests(2);
  await app.clock.runFor(51_000);
  await press(app, 'VIEW CART');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('a failed payment keeps the cart', async ({ app, club }) => {
  const orderId = await openCheckout(app, club, tenClassCard);
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Fail');
  await press(app, 'RETRY');
  // The order's id must still be in storage, so that the cart outlives the failed payment.
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toContain(String(orderId));
});

test('a new item does not go into a paid cart, even if the server still reports that cart as unpaid', async ({
  app,
  club,
}) => {
  const orderId = await openCheckout(app, club, tenClassCard);
  await confirmButton(app).click();
  await bankPage(app).getByText('Pay your order').waitFor();
  // Copies the order before it is paid. The copy is served further down as the server's outdated
  // answer.
  const unpaidOrder = { status: 200, body: await club.callControlApi('GET', `/records/orders/${orderId}`) };
  // Must be in place before the payment, so the app cannot learn from the order itself that it has
  // been paid.
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, answer: { status: 500 } });
  await pressOnBankPage(app, 'Pay');
  // Moves the page's clock one second per attempt and looks briefly for the message, so the test
  // need not know how long the app waits while its requests for the order fail.
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(app.getByText('Thank you for your purchase')).toBeVisible({ timeout: 100 });
  }).toPass();
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  // The general fault also matches this order, so it is removed before the outdated copy takes its
  // place.
  await club.clearFaults();
  await club.addFault({ method: 'GET', path: `/orders/${orderId}`, times: null, answer: unpaidOrder });
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  // Had the app believed the unpaid copy, TEN CLASSES would be listed here too.
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(['GARDEN YOGA']);
});

test('a facility abroad shows its own currency in the schedule, in the cart and for value cards', async ({ app }) => {
  const byId = (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
  await logIn(app);
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await app.getByText('North', { exact: true }).click();
  await app.getByRole('radio', { name: 'ALL' }).click();
  await chooseFacilities(app, ['Honey Cove']);
  const yogaCard = getCard(app, 'Garden Yoga');
  await expect(yogaCard).toContainText('100 EUR');
  await yogaCard.click();
  await expect(byId('group_activity_detail_page')).toContainText('100 EUR');
  await press(app, 'ADD TO CART');
  await press(app, 'VIEW CART');
  await expect(byId('card_price_text')).toHaveText('100 EUR');

  // No facility is picked in this step, so the euros show that the earlier choice carries over to
  // value cards.
  await resetToScreen(app, 'ValueCardFacility', { webCategoryId: 10 });
  await byId('next_button').click();
  await expect(byId('value_card_item').filter({ hasText: 'OPEN GIFT CARD' })).toContainText('EUR');
});

test('a cart that was paid on another phone disappears', async ({ app, club }) => {
  // The arguments are evaluated first, so the cart is already open in the app when the order is
  // paid outside it.
  await payOrder(club, await openCart(app, club, tenClassCard));
  // Nothing is pressed after the payment. Only time passes, so the app has to find out by itself.
  await app.clock.runFor(30_000);
  await expect(app.getByRole('tab').first()).toBeVisible();
  // Reads the storage once without retrying, which is why the tabs must be visible first.
  expect(await app.evaluate(() => localStorage.getItem('ORDER_DATA'))).toBeNull();
});
