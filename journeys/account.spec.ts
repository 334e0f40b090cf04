/*
 * Follows members through the account pages: changing the login details, saving consents and
 * deleting the account. The helpers open the right page, and each test then compares what the page
 * reports with what the server did, using the request log, the stored records or a new login.
 * Faults and lost responses create the cases where the two could disagree. They are set up just
 * before the action they are meant for, so that the pages opened earlier load normally.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, loseResponse, PASSWORD, test } from './club';
import { getLoginNotice, openProfile, openSettings, press } from './memberPages';

/**
 * Without a name, the default of `openProfile` applies. The tests that rely on it expect requests
 * for member 1001.
 */
const openAccountSettings = async (app: Page, firstName?: string) => {
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'ACCOUNT AND SECURITY');
};

test('a member who changes the e-mail address and the password can log in only with the new ones', async ({
  app,
  club,
}) => {
  await openAccountSettings(app);
  await app.getByLabel('Enter new email address').fill('bo@otter.test');
  await app.getByLabel('Enter current password').fill('Rainy-Day-8');
  await app.getByLabel('Password', { exact: true }).fill('Windy-Day-9');
  // Differs from the new password in its last character. The page catches this without sending a
  // request, as the count of two further down confirms.
  await app.getByLabel('Confirm New Password').fill('Windy-Day-');
  await press(app, 'UPDATE');
  await expect(app.getByText('The passwords does not match.')).toBeVisible();

  await app.getByLabel('Confirm New Password').fill('Windy-Day-9');
  await press(app, 'UPDATE');
  // One refused request reports both mistakes: the address that is already taken and the wrong
  // current password.
  await expect(app.getByText('Invalid input parameter.').first()).toBeVisible();
  await expect(app.getByText('E-mail address already exists.')).toBeVisible();
  await expect(app.getByText('Invalid password')).toBeVisible();

  await app.getByLabel('Enter new email address').fill('annie@otter.test');
  await app.getByLabel('Enter current password').fill(PASSWORD);
  const profilePath = '/customers/1001';
  // Holds the response back for 300 ms, so that the second click of the double click lands while
  // the first save is still pending.
  await club.addFault({ method: 'PUT', path: profilePath, delay: 300 });
  await app.getByRole('button', { name: 'UPDATE' }).dblclick();
  await press(app, 'Logout');
  // UPDATE has been clicked four times by now. The mismatch sent nothing, the refused attempt sent
  // one request, and the double click must send one rather than two, which makes two in total.
  expect(await club.getRequests('PUT', profilePath), 'one refused request and one that saved the changes').toHaveLength(
    2,
  );
  await press(app, 'YES');

  // The new address with the old password must fail. Otherwise the login after it would not prove
  // that the password has changed too.
  await logIn(app, 'annie');
  await expect(getLoginNotice(app)).toContainText('Invalid credentials');
  await logIn(app, 'annie', 'Windy-Day-9');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a password change that the server has saved is reported as successful, even if the response is lost', async ({
  app,
  club,
}) => {
  await openAccountSettings(app);
  await app.getByLabel('Enter current password').fill(PASSWORD);
  await app.getByLabel('Password', { exact: true }).fill('Windy-Day-9');
  await app.getByLabel('Confirm New Password').fill('Windy-Day-9');
  // The press is passed as a function, so that it does not happen before `loseResponse` calls it.
  await loseResponse(app, club, 'PUT', '/customers/1001', () => press(app, 'UPDATE'));
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
});

test('changed consents stay on the page if saving fails, and can be saved again', async ({ app, club }) => {
  // Written straight to the server's record. The last check expects it to be true still, so saving
  // the consents must not reset it.
  await club.changeRecord('members', 1001, { haveParentalConsent: true });
  await openProfile(app);
  await openSettings(app);
  await press(app, 'agreements & consents');
  const getCheckbox = (name: string) => app.getByRole('checkbox', { name });
  await expect(getCheckbox('Photos')).toBeDisabled();
  await getCheckbox('Post').click();
  // `nth` counts from zero, so this opens the third text. Disagreeing there must clear the
  // checkbox of that consent.
  await app.getByRole('link', { name: 'read more' }).nth(2).click();
  await expect(app.getByText('News from the club, once a month and never on a Monday.')).toBeVisible();
  await press(app, 'I DON’T AGREE');
  await expect(getCheckbox('E-mail')).not.toBeChecked();

  await club.addFault({ method: 'PUT', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  // Reading the member fails once too, so the page cannot rely on a fresh copy from the server
  // after the failed save.
  await club.addFault({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await press(app, 'save');
  await expect(app.getByText('Something went wrong.').first()).toBeVisible();
  await expect(getCheckbox('Post')).toBeChecked();
  await expect(getCheckbox('E-mail')).not.toBeChecked();

  await press(app, 'save');
  // Polled, because the save may still be running. `toMatchObject` compares the lengths of arrays,
  // so a third consent would fail the check.
  await expect
    .poll(() => club.callControlApi('GET', '/records/members/1001'))
    .toMatchObject({ consents: [{ id: 1 }, { id: 4 }], haveParentalConsent: true });
});

test('consents cannot be saved before they have loaded', async ({ app, club }) => {
  // The server prepares the 500 at once but sends it only after the delay, or as soon as the
  // faults are cleared. The test can therefore hold the loading state as long as it needs and then
  // turn it into an error.
  const timeout = { delay: 600_000, answer: { status: 500 } };
  await openProfile(app);
  await openSettings(app);
  await club.addFault({ method: 'GET', path: '/consenttypes', times: null, ...timeout });
  await press(app, 'agreements & consents');
  await expect(app.getByText('LOADING', { exact: true })).toBeVisible();
  await expect(app.getByRole('button', { name: 'save' })).toBeDisabled();
  await club.clearFaults(); // sends the delayed response
  // The fault is gone by now, so the second attempt gets the real consent types.
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(app.getByRole('checkbox', { name: 'Post' })).toBeVisible();
  await expect(app.getByRole('button', { name: 'save' })).toBeEnabled();
});

/**
 * Stops after the last button, so that each caller can check its own outcome: a refusal, a success
 * or a lost response.
 */
const deleteAccount = async (app: Page, firstName: string) => {
  await openAccountSettings(app, firstName);
  await app.getByRole('link', { name: 'Delete account' }).click();
  await press(app, 'DELETE MY ACCOUNT');
};

test('an account with an unpaid invoice cannot be deleted', async ({ app }) => {
  await deleteAccount(app, 'anna');
  await expect(app.getByText(/Reason: An invoice is still unpaid\./)).toBeVisible();
  await press(app, 'OKAY');
  await press(app, 'NEVER MIND, KEEP MY ACCOUNT');
  await expect(app.getByText('anna@otter.test')).toBeVisible();
});

test('an account that the server has deleted is reported as deleted, even if the response is lost', async ({
  app,
  club,
}) => {
  // The whole journey runs inside `loseResponse`, although the DELETE request is not sent until
  // its last step.
  await loseResponse(app, club, 'DELETE', '/customers/1007', () => deleteAccount(app, 'nora'));
  await expect(app.getByRole('heading', { name: 'SUCCESSFULLY DELETED YOUR ACCOUNT' })).toBeVisible();
});

test("deleting an account erases the member's personal data", async ({ app, club }) => {
  await deleteAccount(app, 'nora');
  await expect(app.getByRole('heading', { name: 'SUCCESSFULLY DELETED YOUR ACCOUNT' })).toBeVisible();
  // The record can still be read by its id after the deletion, but its personal fields are empty.
  expect(await club.callControlApi('GET', '/records/members/1007')).toMatchObject({ firstName: '', email: '' });
});
