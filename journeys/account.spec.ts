import type { Page } from '@playwright/test';
import { expect, logIn, loseAnswer, PASSWORD, test } from './club';
import { noticeOf, openProfile, openSettings, press } from './memberPages';

const openAccount = async (app: Page, firstName?: string) => {
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'ACCOUNT AND SECURITY');
};

test('a new address and a new password are what lets a member in', async ({ app, club }) => {
  await openAccount(app);
  await app.getByLabel('Enter new email address').fill('bo@otter.test');
  await app.getByLabel('Enter current password').fill('Rainy-Day-8');
  await app.getByLabel('Password', { exact: true }).fill('Windy-Day-9');
  await app.getByLabel('Confirm New Password').fill('Windy-Day-');
  await press(app, 'UPDATE');
  await expect(app.getByText('The passwords does not match.')).toBeVisible();

  await app.getByLabel('Confirm New Password').fill('Windy-Day-9');
  await press(app, 'UPDATE');
  await expect(app.getByText('Invalid input parameter.').first()).toBeVisible();
  await expect(app.getByText('E-mail address already exists.')).toBeVisible();
  await expect(app.getByText('Invalid password')).toBeVisible();

  await app.getByLabel('Enter new email address').fill('annie@otter.test');
  await app.getByLabel('Enter current password').fill(PASSWORD);
  const saved = '/customers/1001';
  await club.addRule({ method: 'PUT', path: saved, delay: 300 });
  await app.getByRole('button', { name: 'UPDATE' }).dblclick();
  await press(app, 'Logout');
  expect(await club.requests('PUT', saved), 'one refused, one saved').toHaveLength(2);
  await press(app, 'YES');

  await logIn(app, 'annie');
  await expect(noticeOf(app)).toContainText('Invalid credentials');
  await logIn(app, 'annie', 'Windy-Day-9');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a new password holds, though its answer was lost', async ({ app, club }) => {
  await openAccount(app);
  await app.getByLabel('Enter current password').fill(PASSWORD);
  await app.getByLabel('Password', { exact: true }).fill('Windy-Day-9');
  await app.getByLabel('Confirm New Password').fill('Windy-Day-9');
  await loseAnswer(app, club, 'PUT', '/customers/1001', () => press(app, 'UPDATE'));
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
});

test('consents are kept for another try when they cannot be saved, and hold once they are', async ({ app, club }) => {
  await club.change('members', 1001, { haveParentalConsent: true });
  await openProfile(app);
  await openSettings(app);
  await press(app, 'agreements & consents');
  const box = (name: string) => app.getByRole('checkbox', { name });
  await expect(box('Photos')).toBeDisabled();
  await box('Post').click();
  await app.getByRole('link', { name: 'read more' }).nth(2).click();
  await expect(app.getByText('News from the club, once a month and never on a Monday.')).toBeVisible();
  await press(app, 'I DON’T AGREE');
  await expect(box('E-mail')).not.toBeChecked();

  await club.addRule({ method: 'PUT', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await club.addRule({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await press(app, 'save');
  await expect(app.getByText('Something went wrong.').first()).toBeVisible();
  await expect(box('Post')).toBeChecked();
  await expect(box('E-mail')).not.toBeChecked();

  await press(app, 'save');
  await expect
    .poll(() => club.control('GET', '/records/members/1001'))
    .toMatchObject({ consents: [{ id: 1 }, { id: 4 }], haveParentalConsent: true });
});

test('nothing is saved before the consents are there', async ({ app, club }) => {
  const lost = { delay: 600_000, answer: { status: 500 } };
  await openProfile(app);
  await openSettings(app);
  await club.addRule({ method: 'GET', path: '/consenttypes', times: null, ...lost });
  await press(app, 'agreements & consents');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  await expect(app.getByRole('button', { name: 'save' })).toBeDisabled();
  await club.endRules(); // what was held back goes out
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(app.getByRole('checkbox', { name: 'Post' })).toBeVisible();
  await expect(app.getByRole('button', { name: 'save' })).toBeEnabled();
});

const openDeletion = async (app: Page, firstName: string) => {
  await openAccount(app, firstName);
  await app.getByRole('link', { name: 'Delete account' }).click();
  await press(app, 'DELETE MY ACCOUNT');
};

test('an account with an unpaid invoice stays', async ({ app }) => {
  await openDeletion(app, 'anna');
  await expect(app.getByText(/Reason: An invoice is still unpaid\./)).toBeVisible();
  await press(app, 'OKAY');
  await press(app, 'NEVER MIND, KEEP MY ACCOUNT');
  await expect(app.getByText('anna@otter.test')).toBeVisible();
});

test('an account is known to be deleted, though the answer was lost', async ({ app, club }) => {
  await loseAnswer(app, club, 'DELETE', '/customers/1007', () => openDeletion(app, 'nora'));
  await expect(app.getByRole('heading', { name: 'SUCCESSFULLY DELETED YOUR ACCOUNT' })).toBeVisible();
});

test('an account with nothing open is deleted', async ({ app, club }) => {
  await openDeletion(app, 'nora');
  await expect(app.getByRole('heading', { name: 'SUCCESSFULLY DELETED YOUR ACCOUNT' })).toBeVisible();
  expect(await club.control('GET', '/records/members/1007')).toMatchObject({ firstName: '', email: '' });
});
