/*
 * Checks the ways to a new password from the login page: after a wrong password, with a member
 * number, and for a locked account. The tests prepare the member's record through `club`, and
 * those that log in afterwards use the default password of `logIn`, which works again once the
 * reset is done. Timers in the page move when a test advances `app.clock`.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { getLoginNotice, press } from './memberPages';

const RESET_PATH = '/auth/resetpassword';

const requestNewPassword = async (app: Page, email: string) => {
  await app.getByLabel('Enter email').fill(email);
  await press(app, 'CONTINUE');
};
const expectLoggedIn = (app: Page) => expect(app.getByLabel('Explore', { exact: true })).toBeVisible();

test('a member who forgot the password can request a new one, and log in with it', async ({ app, club }) => {
  // The stored password now differs from the one `logIn` types by default, so the next login
  // fails.
  await club.changeRecord('members', 1001, { password: 'Long-Forgotten-1' });
  await logIn(app);
  await expect(getLoginNotice(app)).toContainText('left with 4 more attempts');
  await app.getByRole('link', { name: 'Forgot Password' }).press('Enter');

  await press(app, 'CONTINUE');
  const errorMessage = app.getByTestId('Error message text');
  await expect(errorMessage).toHaveText('Please enter registered email address.');
  await app.clock.runFor(2500);
  await expect(errorMessage).toBeHidden();
  // The empty field is refused in the app, without asking the server.
  expect(await club.getRequests('POST', RESET_PATH)).toEqual([]);

  await club.addFault({ method: 'POST', path: RESET_PATH, answer: { status: 500 }, times: 1 });
  await requestNewPassword(app, 'anna@otter.test');
  await expect(errorMessage).toHaveText('Something went wrong.');
  // The fault covered one request, and the address is still in the field.
  await press(app, 'CONTINUE');
  await expect(app.getByText('******@otter.test')).toBeVisible();

  await press(app, 'BACK TO LOGIN');
  await logIn(app);
  await expectLoggedIn(app);
});

test('a new password can be requested with the member number instead of the e-mail address', async ({ app, club }) => {
  await app.getByRole('link', { name: 'Forgot Password' }).click();
  const emailField = app.getByLabel('Enter email');
  await emailField.fill('5000');
  // After 300 ms the page moves the focus to its heading for screen readers, but not while the member is typing.
  await app.clock.runFor(300);
  // Types into whatever has the focus, unlike `fill`, which would focus the field itself. Reading
  // '50001' therefore shows that the focus stayed.
  await app.keyboard.type('1');
  await expect(emailField).toHaveValue('50001');
  await press(app, 'CONTINUE');
  await expect(app.getByText('******', { exact: true })).toBeVisible();
  expect(await club.callControlApi('GET', '/letters')).toMatchObject([
    { to: 'anna@otter.test', kind: 'PASSWORD_RESET' },
  ]);
});

test('a member whose account is locked can log in again after resetting the password', async ({ app, club }) => {
  // A fifth wrong login locks the account: four are stored, and 'Rainy-Day-8' adds one.
  await club.changeRecord('members', 1001, { wrongLogins: 4 });
  await logIn(app, 'anna', 'Rainy-Day-8');
  await getLoginNotice(app).click();
  await expect(app.getByText('Reset your password', { exact: true })).toBeVisible();
  await app.getByRole('button', { name: 'Back' }).click();
  // Even the right password brings up the notice now.
  await logIn(app);
  await getLoginNotice(app).click();

  await requestNewPassword(app, 'anna@otter.test');
  await expect(app.getByText(/resetting your password to anna@otter.test/)).toBeVisible();
  await press(app, 'Done');
  await logIn(app);
  await expectLoggedIn(app);
});
