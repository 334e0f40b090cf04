/*
 * Visits Explore as a member or a guest, against a club server whose records and answers the tests
 * can change. Tests about links turn on analytics in the page, click, and compare the last logged
 * screen name, so they don't depend on how the opened page looks. Tests about failures put a fault
 * on the server, trigger a load, and clear the fault before they expect the app to recover. Checks
 * that something is absent follow a check that something is present, because a page that is still
 * empty would pass them too.
 */
import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { openTab } from './classes';
import { expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { pullToRefresh } from './pullToRefresh';

/** Presses a link, and waits until analytics logs the screen that it opens. */
const openLink = async (app: Page, text: string | RegExp, screen: ScreenName) => {
  const link = app.getByRole('link').getByText(text, { exact: true });
  await link.waitFor();
  // The flag lives in the page's globals, which a reload replaces, so it is set anew for each
  // link. It must be on before the click, or the opened screen might not be logged.
  await app.evaluate(() => {
    if (globalThis.phone) globalThis.phone.analytics.isCollecting = true;
  });
  await link.click();
  // Polls, because the screen may be logged some time after the click returns. Only the last entry
  // counts, so screens logged earlier do no harm.
  await expect.poll(() => app.evaluate(() => globalThis.phone?.analytics.screens.at(-1))).toBe(screen);
};
const exploreAsGuest = (app: Page) => app.getByRole('link', { name: 'Explore as a guest' }).click();

test("Explore shows the club's offers in groups, and leaves out those that the app has no screen for", async ({
  app,
}) => {
  await logIn(app);
  // The pattern also checks the order of the groups and cards, but allows other texts between
  // them.
  await expect(app.getByTestId('test:id/explore_section_list')).toHaveText(
    /Opening Week.*Train.*All Classes.*Yoga.*Coaches and Courts.*Out and About.*Shop.*Memberships.*Offers.*About.*House Rules/,
  );
  // These checks pass at once for a text that isn't on the page, so they must come after the list
  // has loaded.
  for (const hiddenOffer of ['Coming Soon', 'Otter Radio', 'Treasure Map'])
    await expect(app.getByText(hiddenOffer)).toBeHidden();
  await expect(app.getByText(/not signed yet|Actions required|will expire/)).toBeHidden();
});

test('analytics logs only the tabs that the member opens, not those preloaded in the background', async ({ app }) => {
  // Turned on before the login, so that the first Explore is logged as well.
  await app.evaluate(() => {
    if (globalThis.phone) globalThis.phone.analytics.isCollecting = true;
  });
  await logIn(app);
  await openTab(app, 'info');
  await openTab(app, 'profile');
  // The login page may have appeared before or after analytics was turned on, so it is ignored.
  const getLoggedScreens = () =>
    app.evaluate(() => globalThis.phone?.analytics.screens.filter((name) => name !== 'LogIn'));
  // Compares the whole list: a preloaded tab that was logged too would be an extra entry, and the
  // lists would differ.
  await expect.poll(getLoggedScreens).toEqual(['Explore', 'Info', 'Profile']);
});

test('each kind of card on Explore opens its screen', async ({ app }) => {
  await logIn(app);
  // Pairs the text on a card with the screen name in analytics, which can differ: "Memberships"
  // must log "Subscription". `as const` keeps the names as literal types, so that they fit
  // `ScreenName`.
  for (const [card, screen] of [
    ['All Classes', 'Classes'],
    ['Coaches and Courts', 'Service'],
    ['Out and About', 'EventsFacilitySelection'],
    ['Memberships', 'Subscription'],
    ['Value Cards', 'ValueCardFacility'],
    ['Opening Week', 'Information'],
  ] as const) {
    await openLink(app, card, screen);
    // Leaves the opened screen, because the next round looks for its card on Explore again.
    await app.reload();
  }
});

test("scripts in the club's texts are never executed", async ({ app }) => {
  await logIn(app);
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expect(app.getByText('Bring a towel.', { exact: true })).toBeVisible();
  await app.getByText('Whisper in the sauna.', { exact: true }).click();
  // A global called `otterTrap` is the sign that a script has run. It is read once, without
  // polling, so the texts must be on the page and the click done before this.
  expect(await app.evaluate(() => 'otterTrap' in globalThis)).toBe(false);
});

test('a double tap on the back button goes back to Explore without opening the card behind it', async ({ app }) => {
  await logIn(app);
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expect(app.getByText('Bring a towel.', { exact: true })).toBeVisible();
  // The second tap hits the header of Explore, and must not reach the card behind it.
  await app.getByRole('button', { name: 'Back' }).dblclick();
  await expect(app.getByText('House Rules', { exact: true })).toBeVisible();
  // The card's text alone could also be on a page that the second tap opened. Without a back
  // button, the app must be on Explore.
  await expect(app.getByRole('button', { name: 'Back' })).toBeHidden();
});

test('pull-to-refresh reloads the offers on Explore, or shows an error and keeps the previous ones', async ({
  app,
  club,
}) => {
  await exploreAsGuest(app);
  await club.changeRecord('webCategories', 4, { name: 'Sleepy Yoga' });
  // Needs the exact match, because "Sleepy Yoga" also contains "Yoga". It shows that the changed
  // name has not arrived before the refresh.
  await expect(app.getByText('Yoga', { exact: true })).toBeVisible();
  await pullToRefresh(app);
  await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();

  // The second answer has a successful status but not the expected content. It must lead to the
  // same error as the 500, and must not replace the offers.
  for (const answer of [{ status: 500 }, { status: 200, body: { message: 'Back soon' } }]) {
    await club.addFault({ method: 'GET', path: '/apps/20', times: null, answer });
    await pullToRefresh(app);
    const toast = app.getByTestId('Something went wrong.');
    await expect(toast).toBeVisible();
    await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();
    await expect(app.getByLabel('Classes', { exact: true })).toBeVisible();
    await club.clearFaults();
    // Moves the page's clock on by 10 seconds, so that the toast's time runs out without a real
    // wait. The toast must be gone before the next round, which would otherwise take the old one
    // for its own.
    await app.clock.runFor(10_000);
    await expect(toast).toBeHidden();
  }
  const requests = await club.getRequests('GET', '/apps/20');
  // Looks at the two latest requests. The header `no-cache` keeps a cache from answering without
  // asking the server, so the refresh can't just bring back a stored answer.
  expect(requests.slice(-2).map(({ headers }) => headers['cache-control'])).toEqual(['no-cache', 'no-cache']);

  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  // A refresh on Info must leave the offers on Explore in place.
  await pullToRefresh(app);
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText('Sleepy Yoga', { exact: true })).toBeVisible();
});

test('a notice on Explore about unsigned documents opens the page where the member can sign them', async ({
  app,
  club,
}) => {
  await logIn(app, 'bo');
  await openLink(app, /^Actions required! you have several things/, 'MySubscriptions');

  // With no actions left on this subscription, the notice after the reload is about the contract,
  // and leads to `PaymentDetails` instead of `MySubscriptions`.
  await club.changeRecord('subscriptions', 9311, { actions: [] });
  await app.reload();
  await openLink(app, /^Autogiro contract is not signed yet./, 'PaymentDetails');
});

test('a notice about a password that will soon expire opens the page for changing it', async ({ app }) => {
  await logIn(app, 'eva');
  await openLink(app, /^Your password will expire in 2 days./, 'ResetPasswords');
});

test('a guest sees the offers on Explore and an empty cart', async ({ app, club }) => {
  await exploreAsGuest(app);
  await expect(app.getByText('All Classes', { exact: true })).toBeVisible();
  await app.getByTestId('test:id/cart_button').click();
  await expect(app.getByText('There are no items in your cart')).toBeVisible();
  await app.getByRole('button', { name: 'EXPLORE', exact: true }).click();
  await expect(app.getByText('There are no items in your cart')).toBeHidden();
  // Checked last, so that it covers all that the guest did before: none of it may request a
  // customer's subscriptions.
  expect(await club.getRequests('GET', '/customers/*/subscriptions')).toEqual([]);
});

test('Explore, Info and an information page pass the accessibility checks', async ({ app }) => {
  // Waits for a text of the loaded page first, because a check of a half-empty page would prove
  // little. `last()` allows the text to occur more than once. The soft check lets the test go on
  // to the remaining pages, and the text in its message tells which page failed.
  const expectAccessible = async (visibleText: string | RegExp) => {
    await expect(app.getByText(visibleText).last()).toBeVisible();
    expect.soft(await findAccessibilityIssues(app), String(visibleText)).toEqual([]);
  };
  await logIn(app, 'bo');
  await expectAccessible(/^Actions required!/);
  await app.getByLabel('Info', { exact: true }).click();
  await expectAccessible('Weekends 8–20');
  await app.getByLabel('Explore', { exact: true }).click();
  await app.getByRole('link').getByText('House Rules', { exact: true }).click();
  await expectAccessible('Put the weights back.');
});

test('pressing the Info tab reloads texts that failed to load', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // The status is 200, but the body is a web page instead of texts. The app must treat that as a
  // failure too.
  await club.addFault({
    method: 'GET',
    path: '/messages/*',
    times: null,
    answer: { status: 200, body: '<h1>Closed</h1>' },
  });
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await club.clearFaults();
  // Presses the tab that is already open, not TRY AGAIN. The fault must be cleared by then, or
  // this load would fail as well.
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
});
