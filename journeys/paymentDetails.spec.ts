import type { Page } from '@playwright/test';
import { expect, test } from './club';
import { signContract } from './contracts';
import { findBarriers } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

const openPaymentDetails = async (app: Page, firstName: string) => {
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'payment details');
};

const choose = async (app: Page, action: string) => {
  await app.getByText('Manage account', { exact: true }).first().click();
  await app.getByText(action, { exact: true }).click();
};

/** It is seen, and heard. */
const expectToast = (app: Page, text: string) => expect(app.getByText(text).first()).toBeVisible();

/** The bank's and the club's own pages show inside the app. */
const pageIn = (app: Page) => app.frameLocator('iframe');

test('a member signs the contract of an account, and has another one drawn from', async ({ app, club }) => {
  await openPaymentDetails(app, 'bo');
  await expect(app.getByText('CONTRACT NOT SIGNED')).toBeVisible();
  await signContract(app, () => choose(app, 'Sign contract'));
  await expect(app.getByText('CONTRACT NOT SIGNED')).toBeHidden();

  await choose(app, 'Change account details');
  expect(await findBarriers(app)).toEqual([]);
  const save = app.getByRole('button', { name: 'SAVE' });
  await expect(save).toBeDisabled();
  await app.getByLabel('Clearing number').fill('9001');
  await expect(app.getByText('Invalid clearing number.')).toBeVisible();
  await app.getByLabel('Account number').fill('12');
  await expect(save).toBeDisabled();
  await app.getByLabel('Clearing number').fill('5001');
  await press(app, 'SAVE');
  await expect(app.getByText('Invalid account number.')).toBeVisible();
  await app.getByLabel('Account number').fill('7654322');
  await save.dblclick();
  await expectToast(app, 'Successfully updated the details!');
  await expect(app.getByText('5001-7654322')).toBeVisible();
  expect(
    await club.requests('PUT', '/customers/1002/consents/sedirectdebits/3'),
    'one refused, one saved',
  ).toHaveLength(2);
});

test('consents are registered on the pages of others, and a page that fails says so', async ({ app }) => {
  await openPaymentDetails(app, 'nils');
  await choose(app, 'Change account details');
  await pageIn(app).getByRole('button', { name: 'Fail' }).click();
  await expectToast(app, 'Updating details failed');
  await choose(app, 'Change account details');
  await pageIn(app).getByRole('button', { name: 'Register' }).click();
  await expect(app.getByText('WAITING FOR AN APPROVAL FROM NETS')).toBeVisible();
});

test('payment details that could not be loaded are not called missing', async ({ app, club }) => {
  const cards = { method: 'GET', path: '/customers/1001/consents/cards' };
  await club.addRule({ ...cards, answer: { status: 500 } });
  await openPaymentDetails(app, 'anna');
  await press(app, 'TRY AGAIN');
  await app.getByText('Update card consents', { exact: true }).click();
  await pageIn(app).getByRole('button', { name: 'Renew' }).click();
  await expectToast(app, 'Successfully updated the details!');
});
