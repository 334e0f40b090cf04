/*
 * Walks through the payment details page: signing the direct debit contract, changing the account
 * in the app or, in Norway, on the bank's page, reloading after an error and renewing a card
 * consent. Each test opens the page with `openPaymentDetails`, and the account actions go through
 * the menu behind 'Manage account'. Steps on the bank's page are taken with `pressOnBankPage`,
 * after which the app must show the outcome.
 */
import type { Page } from '@playwright/test';
import { pressOnBankPage } from './checkout';
import { expectText } from './classes';
import { expect, test } from './club';
import { signContract } from './contracts';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

const openPaymentDetails = async (app: Page, firstName: string) => {
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'payment details');
};

const chooseAction = async (app: Page, action: string) => {
  // Takes the first match, since the page can show this text more than once.
  await app.getByText('Manage account', { exact: true }).first().click();
  await app.getByText(action, { exact: true }).click();
};

test('a member can sign the direct debit contract, and change the bank account', async ({ app, club }) => {
  await openPaymentDetails(app, 'bo');
  await expect(app.getByText('CONTRACT NOT SIGNED')).toBeVisible();
  await signContract(app, () => chooseAction(app, 'Sign contract'));
  await expect(app.getByText('CONTRACT NOT SIGNED')).toBeHidden();

  await chooseAction(app, 'Change account details');
  expect(await findAccessibilityIssues(app)).toEqual([]);
  const saveButton = app.getByRole('button', { name: 'SAVE' });
  await expect(saveButton).toBeDisabled();
  await app.getByLabel('Clearing number').fill('9001');
  await expect(app.getByText('Invalid clearing number.')).toBeVisible();
  // The clearing number 9001 is still invalid, so an account number alone must not enable SAVE.
  await app.getByLabel('Account number').fill('12');
  await expect(saveButton).toBeDisabled();
  await app.getByLabel('Clearing number').fill('5001');
  // With 5001 the form can be sent, but 12 is refused by the server, which is the first of the two
  // PUT requests counted below.
  await press(app, 'SAVE');
  await expect(app.getByText('Invalid account number.')).toBeVisible();
  await app.getByLabel('Account number').fill('7654322');
  // A double click must save once. A second PUT from it would raise the count below to three.
  await saveButton.dblclick();
  await expectText(app, 'Successfully updated the details!');
  await expect(app.getByText('5001-7654322')).toBeVisible();
  expect(
    await club.getRequests('PUT', '/customers/1002/consents/sedirectdebits/3'),
    'one refused request and one that saved the account',
  ).toHaveLength(2);
});

test("in Norway a member changes the direct debit account on the bank's page, and can retry after a failure", async ({
  app,
}) => {
  await openPaymentDetails(app, 'nils');
  await chooseAction(app, 'Change account details');
  await pressOnBankPage(app, 'Fail');
  await expectText(app, 'Updating details failed');
  await chooseAction(app, 'Change account details');
  await pressOnBankPage(app, 'Register');
  await expect(app.getByText('WAITING FOR AN APPROVAL FROM NETS')).toBeVisible();
});

test('a member can reload payment details that failed to load', async ({ app, club }) => {
  // Fails one request, so TRY AGAIN succeeds.
  await club.addFault({ method: 'GET', path: '/customers/1001/consents/cards', answer: { status: 500 } });
  await openPaymentDetails(app, 'anna');
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('Update card consents', { exact: true })).toBeVisible();
});

test('a member can renew the consent for a payment card', async ({ app }) => {
  await openPaymentDetails(app, 'anna');
  await app.getByText('Update card consents', { exact: true }).click();
  await pressOnBankPage(app, 'Renew');
  await expectText(app, 'Successfully updated the details!');
});
