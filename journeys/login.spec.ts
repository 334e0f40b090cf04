import type { Page } from '@playwright/test';
import { fillCart, tenClasses } from './checkout';
import { type Club, expect, logIn, test } from './club';
import { noticeOf } from './memberPages';
import { chooseFacility, chooseMembership } from './signUp';

test('a login without the data of the member says so, and works the next time', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await logIn(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('nobody leaves a login that is on its way to be somebody else', async ({ app, club }) => {
  await club.addRule({ method: 'POST', path: '/auth/login', delay: 600_000 });
  await logIn(app);
  await expect(app.getByRole('button', { name: 'Join us' })).toBeDisabled();
  await expect(app.getByRole('link', { name: 'Create account' })).toBeDisabled();
  await expect(app.getByRole('link', { name: 'Explore as a guest' })).toBeDisabled();
  await club.endRules();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a member logs in, sees the tabs, and is still logged in after a restart', async ({ app, club }) => {
  await logIn(app);
  for (const tab of ['Explore', 'Classes', 'Info', 'Profile'])
    await expect(app.getByLabel(tab, { exact: true })).toBeVisible();
  await expect(app.getByLabel(/^My Bookings \d+$/)).toBeVisible();

  await app.reload();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await club.requests('POST', '/auth/login')).toHaveLength(1);
});

test('a login is refused with the attempts left, then locked', async ({ app }) => {
  await logIn(app, 'anna', 'wrong');
  await expect(noticeOf(app)).toContainText('You are left with 4 more attempts');
  for (const left of ['3 more attempts.', '2 more attempts.', '1 more attempt.']) {
    await app.getByRole('button', { name: 'LOGIN' }).click();
    await expect(noticeOf(app)).toContainText(`You are left with ${left}`);
  }
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(noticeOf(app)).toContainText('temporarily locked due to 5 failed attempts');
  await expect(noticeOf(app)).toContainText('Reset now');
});

test('a club that allows more wrong logins than the app knows of names no attempts', async ({ app, club }) => {
  await club.change('members', 1001, { wrongLogins: 6 });
  await club.control('PATCH', '/settings', { set: { customerMaxWrongLoginAttempts: 10 } });
  await logIn(app, 'anna', 'wrong');
  await expect(noticeOf(app)).toHaveText('Login unsuccessful! Invalid user credentials.');
});

test('an expired password and missing credentials are explained', async ({ app, club }) => {
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByTestId('Please enter your credentials to login.')).toBeVisible();
  await club.change('members', 1001, { lastPasswordChangedTime: '2026-01-01T08:00:00.000Z' });
  await logIn(app);
  await expect(noticeOf(app)).toContainText('Your password expires every 90 days');
});

test('a stored login outlives a start at which the club does not answer', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto('about:blank');
  await club.addRule({ method: 'POST', path: '/vyronline/oauth/access_token', drop: true, times: null });
  await app.clock.fastForward('02:00:00'); // its token has run out, too
  await app.goto(club.address);
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await club.endRules();
  await app.clock.runFor(15_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

/** Starts the app with Anna's login while the club has no data for her. */
const startInVain = async (app: Page, club: Club) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await club.addRule({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: null });
  await app.reload();
  await app.getByLabel('Password', { exact: true }).fill('half a pass');
};

test('a stored login that waits is nobody yet, and comes in from the login page alone', async ({ app, club }) => {
  await startInVain(app, club);
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('half a pass');

  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.clock.runFor(20_000);
  await app.getByRole('button', { name: 'LOGIN' }).click();

  await app.getByRole('button', { name: 'Join us' }).click();
  await chooseFacility(app, 'Apple Yard');
  await club.endRules();
  await app.clock.runFor(20_000);
  await chooseMembership(app, 'Every Day');
  await expect(app.getByPlaceholder('YYMMDD-NNNN')).toBeEmpty();

  for (const _ of ['person', 'membership', 'facility']) await app.getByRole('button', { name: 'Back' }).click();
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

/** Gives what shows that the last answers about Anna have come. */
const beginSlowTry = async (app: Page, club: Club) => {
  await startInVain(app, club);
  await club.endRules();
  const bookings = '/customers/1001/bookings/services';
  await club.addRule({ method: 'GET', path: bookings, delay: 3000 });
  const answered = app.waitForResponse((answer) => answer.url().endsWith(bookings));
  await app.clock.runFor(15_000);
  return { answered };
};

test('whoever joins while a stored login is tried remains a visitor', async ({ app, club }) => {
  const { answered } = await beginSlowTry(app, club);
  await app.getByRole('button', { name: 'Join us' }).click();
  await answered;
  await app.clock.runFor(1000);
  await app.getByRole('button', { name: 'Back' }).click();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('whoever logs in while a stored login is tried remains in', async ({ app, club }) => {
  const { answered } = await beginSlowTry(app, club);
  await logIn(app, 'bo');
  await answered;
  await app.clock.runFor(1000);
  await expect(app.getByLabel('My Bookings 1', { exact: true })).toBeVisible();
});

test('a stored login that is refused while it waits leaves the login page as it is', async ({ app, club }) => {
  await startInVain(app, club);
  await club.endRules();
  await club.control('DELETE', '/tokens');
  await app.clock.fastForward(20_000);
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('half a pass');
});

test('an answer that names no member is no login', async ({ app, club }) => {
  await club.addRule({ method: 'POST', path: '/auth/login', answer: { status: 200, body: '<h1>Closed</h1>' } });
  await logIn(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a login that has run out, and is not renewed, ends with the next request', async ({ app, club }) => {
  await fillCart(app, club, tenClasses); // the app looks after it by itself
  await logIn(app);
  await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
  await club.addRule({ method: 'POST', path: '/vyronline/oauth/access_token', answer: { status: 400 } });
  await app.clock.fastForward('02:00:00');
  await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

for (const { login, away } of [
  { login: 'that the club has ended', away: '00:01' },
  { login: 'that has run out, and is not renewed,', away: '02:00:00' },
]) {
  test(`a login ${login} leads from the start to the login page, which says so`, async ({ app, club }) => {
    await logIn(app);
    await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
    await app.goto('about:blank');
    await club.control('DELETE', '/tokens');
    await app.clock.fastForward(away);
    await app.goto(club.address);
    await expect(app.getByTestId('You have been logged out. Please log in again.')).toBeVisible();
    await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  });
}
