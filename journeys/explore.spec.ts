import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { openTab } from './classes';
import { expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { pull } from './pullToRefresh';

/** Presses a text, and waits for the screen to which it leads. */
const follow = async (app: Page, text: string | RegExp, screen: ScreenName) => {
  const link = app.getByRole('link').getByText(text, { exact: true });
  await link.waitFor();
  await app.evaluate(() => {
    if (globalThis.phone) globalThis.phone.analytics.isCollecting = true;
  });
  await link.click();
  await expect.poll(() => app.evaluate(() => globalThis.phone?.analytics.screens.at(-1))).toBe(screen);
};
const openAsGuest = (app: Page) => app.getByRole('link', { name: 'Explore as a guest' }).click();

test('a member finds what the club offers in its groups', async ({ app }) => {
  await logIn(app);
  await expect(app.getByTestId('test:id/explore_section_list')).toHaveText(
    /Opening Week.*Train.*All Classes.*Yoga.*Coaches and Courts.*Out and About.*Shop.*Memberships.*Offers.*About.*House Rules/,
  );
  for (const withoutScreen of ['Coming Soon', 'Otter Radio', 'Treasure Map'])
    await expect(app.getByText(withoutScreen)).toBeHidden();
  await expect(app.getByText(/not signed yet|Actions required|will expire/)).toBeHidden();
});

test('a member who comes in is counted on his first page, not on the tabs around it', async ({ app }) => {
  await app.evaluate(() => {
    if (globalThis.phone) globalThis.phone.analytics.isCollecting = true;
  });
  await logIn(app);
  await openTab(app, 'info');
  await openTab(app, 'profile');
  // The login page counts only where it shows after the counting has begun.
  const screens = () => app.evaluate(() => globalThis.phone?.analytics.screens.filter((name) => name !== 'LogIn'));
  await expect.poll(screens).toEqual(['Explore', 'Info', 'Profile']);
});

test('each kind of card leads to its screen', async ({ app }) => {
  await logIn(app);
  for (const [card, screen] of [
    ['All Classes', 'Classes'],
    ['Coaches and Courts', 'Service'],
    ['Out and About', 'EventsFacilitySelection'],
    ['Memberships', 'Subscription'],
    ['Value Cards', 'ValueCardFacility'],
    ['Opening Week', 'Information'],
  ] as const) {
    await follow(app, card, screen);
    await app.reload();
  }
});

test("nothing in the club's texts runs", async ({ app }) => {
  await logIn(app);
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expect(app.getByText('Bring a towel.', { exact: true })).toBeVisible();
  await app.getByText('Whisper in the sauna.', { exact: true }).click();
  expect(await app.evaluate(() => 'otterTrap' in globalThis)).toBe(false);
});

test('an impatient second press on the back button leaves the member on Explore', async ({ app }) => {
  await logIn(app);
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expect(app.getByText('Bring a towel.', { exact: true })).toBeVisible();
  // The second press meets the club's header, with a card behind it.
  await app.getByRole('button', { name: 'Back' }).dblclick();
  await expect(app.getByText('House Rules', { exact: true })).toBeVisible();
  await expect(app.getByRole('button', { name: 'Back' })).toBeHidden();
});

test('a pull asks the club again, and says when it does not answer', async ({ app, club }) => {
  await openAsGuest(app);
  await club.change('webCategories', 4, { name: 'Sleepy Yoga' });
  await expect(app.getByText('Yoga', { exact: true })).toBeVisible();
  await pull(app);
  await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();

  for (const answer of [{ status: 500 }, { status: 200, body: { message: 'Back soon' } }]) {
    await club.addRule({ method: 'GET', path: '/apps/20', times: null, answer });
    await pull(app);
    const toast = app.getByTestId('Something went wrong.');
    await expect(toast).toBeVisible();
    await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();
    await expect(app.getByLabel('Classes', { exact: true })).toBeVisible();
    await club.endRules();
    await app.clock.runFor(10_000);
    await expect(toast).toBeHidden();
  }
  const requests = await club.requests('GET', '/apps/20');
  expect(requests.slice(-2).map(({ headers }) => headers['cache-control'])).toEqual(['no-cache', 'no-cache']);

  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await pull(app);
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();
});

test('a contract and a consent wait for Bo, then only the consent', async ({ app, club }) => {
  await logIn(app, 'bo');
  await follow(app, /^Actions required! you have several things/, 'MySubscriptions');

  await club.change('subscriptions', 9311, { actions: [] });
  await app.reload();
  await follow(app, /^Autogiro contract is not signed yet./, 'PaymentDetails');
});

test("Eva's password is about to expire", async ({ app }) => {
  await logIn(app, 'eva');
  await follow(app, /^Your password will expire in 2 days./, 'ResetPasswords');
});

test('a guest explores without being asked for anything, and has an empty cart', async ({ app, club }) => {
  await openAsGuest(app);
  await expect(app.getByText('All Classes', { exact: true })).toBeVisible();
  await app.getByTestId('test:id/cart_button').click();
  await expect(app.getByText('There are no items in your cart')).toBeVisible();
  await app.getByRole('button', { name: 'EXPLORE', exact: true }).click();
  await expect(app.getByText('There are no items in your cart')).toBeHidden();
  expect(await club.requests('GET', '/customers/*/subscriptions')).toEqual([]);
});

test('Explore and the information pages can be used without seeing', async ({ app }) => {
  const expectNoBarriers = async (place: string | RegExp) => {
    await expect(app.getByText(place).last()).toBeVisible();
    expect.soft(await findBarriers(app), String(place)).toEqual([]);
  };
  await logIn(app, 'bo');
  await expectNoBarriers(/^Actions required!/);
  await app.getByLabel('Info', { exact: true }).click();
  await expectNoBarriers('Weekends 8–20');
  await app.getByLabel('Explore', { exact: true }).click();
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expectNoBarriers('Put the weights back.');
});

test('Explore and Info ask again for what could not be had', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await club.addRule({
    method: 'GET',
    path: '/messages/*',
    times: null,
    answer: { status: 200, body: '<h1>Closed</h1>' },
  });
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await club.endRules();
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
});
