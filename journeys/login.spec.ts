/*
 * Exercises logging in by hand and with a stored login, including failures, lockout, retries and
 * expiry. Faults make chosen requests fail, hang or arrive late, the control API edits records and
 * deletes tokens, and the app's clock is moved so that retries and expiries need no real waiting.
 * The tests of automatic logins build on restartWithoutMemberData, which leaves a stored login, a
 * half-typed password and a lasting fault; startSlowLoginRetry goes on from there into a running
 * retry. A fault must be set before the request it is meant for, and clearing the faults is what
 * lets the next attempt succeed.
 */
import type { Page } from '@playwright/test';
import { createStoredCart, tenClassCard } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { getLoginNotice } from './memberPages';
import { chooseFacility, chooseMembership } from './signUp';

test("a login shows an error if the member's data fails to load, and works on the next attempt", async ({
  app,
  club,
}) => {
  // Only the first load fails. The second press of the button sends the same credentials, which
  // must still be in the form, and succeeds.
  await club.addFault({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await logIn(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('the links to join, create an account or explore as a guest are disabled while a login is pending', async ({
  app,
  club,
}) => {
  await club.addFault({ method: 'POST', path: '/auth/login', delay: 600_000 });
  await logIn(app);
  await expect(app.getByRole('button', { name: 'Join us' })).toBeDisabled();
  await expect(app.getByRole('link', { name: 'Create account' })).toBeDisabled();
  await expect(app.getByRole('link', { name: 'Explore as a guest' })).toBeDisabled();
  // Ends the delay, so the pending login completes without another press. Until then the three
  // controls have to stay disabled.
  await club.clearFaults();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a member logs in, sees the tabs, and is still logged in after a restart', async ({ app, club }) => {
  await logIn(app);
  for (const tab of ['Explore', 'Classes', 'Info', 'Profile'])
    await expect(app.getByLabel(tab, { exact: true })).toBeVisible();
  // The label ends in the number of bookings, so a pattern is used instead of an exact name.
  await expect(app.getByLabel(/^My Bookings \d+$/)).toBeVisible();

  await app.reload();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // Still one request after the reload, so the restart used the stored login and didn't send the
  // credentials again.
  expect(await club.getRequests('POST', '/auth/login')).toHaveLength(1);
});

test('a failed login shows how many attempts are left, and the last one locks the account', async ({ app }) => {
  await logIn(app, 'anna', 'wrong');
  await expect(getLoginNotice(app)).toContainText('You are left with 4 more attempts');
  // The first failure left 4 attempts, these three leave 3, 2 and 1, and the press after the loop
  // is the fifth failure, which locks the account. The full stops in the texts also tell
  // "attempt." from "attempts.".
  for (const attemptsLeft of ['3 more attempts.', '2 more attempts.', '1 more attempt.']) {
    await app.getByRole('button', { name: 'LOGIN' }).click();
    await expect(getLoginNotice(app)).toContainText(`You are left with ${attemptsLeft}`);
  }
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(getLoginNotice(app)).toContainText('temporarily locked due to 5 failed attempts');
  await expect(getLoginNotice(app)).toContainText('Reset now');
});

test('a failed login does not show the attempts left if the club raised the limit after the app started', async ({
  app,
  club,
}) => {
  // This login is the seventh failure: allowed under the new limit of 10, but beyond a limit of 5,
  // which would give 5 - 7 = -2 attempts left. The exact text below rules out any such addition.
  await club.changeRecord('members', 1001, { wrongLogins: 6 });
  await club.callControlApi('PATCH', '/settings', { set: { customerMaxWrongLoginAttempts: 10 } });
  await logIn(app, 'anna', 'wrong');
  await expect(getLoginNotice(app)).toHaveText('Login unsuccessful! Invalid user credentials.');
});

test('the login page explains missing credentials and an expired password', async ({ app, club }) => {
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByTestId('Please enter your credentials to login.')).toBeVisible();
  await club.changeRecord('members', 1001, { lastPasswordChangedTime: '2026-01-01T08:00:00.000Z' });
  await logIn(app);
  await expect(getLoginNotice(app)).toContainText('Your password expires every 90 days');
});

test('a stored login is used once the server responds, even if it did not respond when the app started', async ({
  app,
  club,
}) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // Leaving the page stops the running app but keeps its stored login, so the fault and the lost
  // hours affect only the next start.
  await app.goto('about:blank');
  await club.addFault({ method: 'POST', path: '/vyronline/oauth/access_token', drop: true, times: null });
  await app.clock.fastForward('02:00:00'); // the access token has expired, too
  await app.goto(club.address);
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await club.clearFaults();
  // Runs the timers due within these 15 seconds, including the retry of the stored login, which
  // can now reach the server.
  await app.clock.runFor(15_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

/** Restarts the app with Anna's stored login while the server can't return her data, so that the login page stays open.
 * Types half a password there. */
const restartWithoutMemberData = async (app: Page, club: Club) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // The fault comes after the first login, which has to succeed for a login to be stored. It lasts
  // until the faults are cleared, so retries fail, too.
  await club.addFault({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: null });
  await app.reload();
  await app.getByLabel('Password', { exact: true }).fill('half a pass');
};

test('a stored login that failed when the app started is retried only while the login page is visible', async ({
  app,
  club,
}) => {
  await restartWithoutMemberData(app, club);
  // Long enough for a retry, which fails and must not reset the form.
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('half a pass');

  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.clock.runFor(20_000);
  await app.getByRole('button', { name: 'LOGIN' }).click();

  await app.getByRole('button', { name: 'Join us' }).click();
  await chooseFacility(app, 'Apple Yard');
  // From here a retry would succeed, so the empty field below shows that none took place while the
  // sign-up was open: a logged-in member would find the number filled in.
  await club.clearFaults();
  await app.clock.runFor(20_000);
  await chooseMembership(app, 'Every Day');
  await expect(app.getByPlaceholder('YYMMDD-NNNN')).toBeEmpty();

  // Three steps back lead to the login page, where the retry resumes and now logs the member in.
  for (const _ of ['person', 'membership', 'facility']) await app.getByRole('button', { name: 'Back' }).click();
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

/** Restarts the app, and returns while it is retrying Anna's stored login. The promise of the retry's last response is
 * in an object, because `await` would otherwise wait for the response, too. */
const startSlowLoginRetry = async (app: Page, club: Club) => {
  await restartWithoutMemberData(app, club);
  // Replaces the lasting error by a delay of the bookings alone, so the retry gets past the
  // member's data and then hangs on its last request. The wait for that response must begin before
  // the clock runs, as the clock triggers the retry.
  await club.clearFaults();
  const bookings = '/customers/1001/bookings/services';
  await club.addFault({ method: 'GET', path: bookings, delay: 3000 });
  const memberDataLoaded = app.waitForResponse((response) => response.url().endsWith(bookings));
  await app.clock.runFor(15_000);
  return { memberDataLoaded };
};

test('pressing "Join us" cancels an automatic login that is still in progress', async ({ app, club }) => {
  const { memberDataLoaded } = await startSlowLoginRetry(app, club);
  await app.getByRole('button', { name: 'Join us' }).click();
  await memberDataLoaded;
  // Gives the app time to act on the late response. Without it, the check could pass before a
  // wrongly continued login had any effect.
  await app.clock.runFor(1000);
  await app.getByRole('button', { name: 'Back' }).click();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test("a member who logs in during another member's automatic login stays logged in", async ({ app, club }) => {
  const { memberDataLoaded } = await startSlowLoginRetry(app, club);
  await logIn(app, 'bo');
  await memberDataLoaded;
  await app.clock.runFor(1000);
  // Explore would be visible for either member, so the check relies on the number of bookings,
  // which must differ between them.
  await expect(app.getByLabel('My Bookings 1', { exact: true })).toBeVisible();
});

test('the login page keeps what was typed when an automatic login is refused', async ({ app, club }) => {
  await restartWithoutMemberData(app, club);
  await club.clearFaults();
  // With its tokens deleted, the stored login is refused for good, unlike a server error, after
  // which the app keeps trying.
  await club.callControlApi('DELETE', '/tokens');
  await app.clock.fastForward(20_000);
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('half a pass');
});

test('a login shows an error if the response contains no member', async ({ app, club }) => {
  // The status reports success, so only the content reveals the failure. The fault applies once,
  // which lets the second login through.
  await club.addFault({ method: 'POST', path: '/auth/login', answer: { status: 200, body: '<h1>Closed</h1>' } });
  await logIn(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a member is logged out at the next request if an expired login cannot be renewed', async ({ app, club }) => {
  await createStoredCart(app, club, tenClassCard); // makes the app send requests regularly, to check the cart
  await logIn(app);
  await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
  await club.addFault({ method: 'POST', path: '/vyronline/oauth/access_token', answer: { status: 400 } });
  // Jumps past the expiry and fires each due timer at most once, so the regular cart check doesn't
  // run for every interval in two hours.
  await app.clock.fastForward('02:00:00');
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

// After one second the access token is still current and the server itself rejects it. After two
// hours it has expired, so the app must try to renew it, which fails because the tokens are
// deleted.
for (const { problem, timeAway } of [
  { problem: 'was ended by the server', timeAway: '00:01' },
  { problem: 'has expired and cannot be renewed', timeAway: '02:00:00' },
]) {
  test(`starting the app with a stored login that ${problem} opens the login page with a message`, async ({
    app,
    club,
  }) => {
    await logIn(app);
    await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
    await app.goto('about:blank');
    await club.callControlApi('DELETE', '/tokens');
    await app.clock.fastForward(timeAway);
    await app.goto(club.address);
    await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
    await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  });
}
