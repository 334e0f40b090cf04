import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { noticeOf, press } from './memberPages';

const RESET = '/auth/resetpassword';

const askFor = async (app: Page, email: string) => {
  await app.getByLabel('Enter email').fill(email);
  await press(app, 'CONTINUE');
};
const expectToBeIn = (app: Page) => expect(app.getByLabel('Explore', { exact: true })).toBeVisible();

test('a member who forgot the password gets in with the new one from the letter', async ({ app, club }) => {
  await club.change('members', 1001, { password: 'Long-Forgotten-1' });
  await logIn(app);
  await expect(noticeOf(app)).toContainText('left with 4 more attempts');
  await app.getByRole('link', { name: 'Forgot Password' }).press('Enter');

  await press(app, 'CONTINUE');
  const error = app.getByTestId('Error message text');
  await expect(error).toHaveText('Please enter registered email address.');
  await app.clock.runFor(2500);
  await expect(error).toBeHidden();
  expect(await club.requests('POST', RESET)).toEqual([]);

  await club.addRule({ method: 'POST', path: RESET, answer: { status: 500 }, times: 1 });
  await askFor(app, 'anna@otter.test');
  await expect(error).toHaveText('Something went wrong.');
  await press(app, 'CONTINUE');
  await expect(app.getByText('******@otter.test')).toBeVisible();

  await press(app, 'BACK TO LOGIN');
  await logIn(app);
  await expectToBeIn(app);
});

test('a member number will do in place of the address', async ({ app, club }) => {
  await app.getByRole('link', { name: 'Forgot Password' }).click();
  const field = app.getByLabel('Enter email');
  await field.fill('5000');
  await app.clock.runFor(300); // a screen reader begins with the heading by then
  await app.keyboard.type('1');
  await expect(field).toHaveValue('50001');
  await press(app, 'CONTINUE');
  await expect(app.getByText('******', { exact: true })).toBeVisible();
  expect(await club.control('GET', '/letters')).toMatchObject([{ to: 'anna@otter.test', kind: 'PASSWORD_RESET' }]);
});

test('a locked account opens again with a new password', async ({ app, club }) => {
  await club.change('members', 1001, { wrongLogins: 4 });
  await logIn(app, 'anna', 'Rainy-Day-8');
  await noticeOf(app).click();
  await expect(app.getByText('Reset your password', { exact: true })).toBeVisible();
  await app.getByRole('button', { name: 'Back' }).click();
  await logIn(app);
  await noticeOf(app).click();

  await askFor(app, 'anna@otter.test');
  await expect(app.getByText(/resetting your password to anna@otter.test/)).toBeVisible();
  await press(app, 'Done');
  await logIn(app);
  await expectToBeIn(app);
});
