/*
 * Checks how the generic app gets its club, by a typed code or by a link with `providerCode`, and
 * what happens when that choice is repeated or lost. The tests use the club with the code 202020
 * and log in once it is selected.
 */
import { expect, logIn, test } from './club';

test.use({ build: 'generic' });

test('the generic app finds a club by its code', async ({ app }) => {
  const codeField = app.getByTestId('test:id/hidden_code_input');
  const proceedButton = app.getByRole('button', { name: 'PROCEED' });
  await expect(app.getByTestId('installation page')).toBeFocused();
  await expect(proceedButton).toBeDisabled();
  await codeField.focus();
  await app.keyboard.type('999999');
  await proceedButton.click();
  await expect(app.getByTestId('Incorrect Provider Code. Please Try again.')).toBeVisible();

  await codeField.focus();
  // One Backspace for each of the six digits typed before, so that the new code isn't added to the
  // wrong one.
  for (const _ of '999999') await app.keyboard.press('Backspace');
  await app.keyboard.type('202020');
  await proceedButton.click();
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('a link to the club that is already selected shows a message', async ({ app, club }) => {
  await app.goto(`${club.address}/?providerCode=202020`);
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // The same link as before, but now the club is already selected, so the app must show a message
  // and then return to Explore.
  await app.goto(`${club.address}/?providerCode=202020`);
  await expect(app.getByText('Already selected')).toBeVisible();
  await app.getByRole('button', { name: 'CLOSE', exact: true }).click();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test("a member who reinstalls the app and opens the club's link must log in again", async ({ app, club }) => {
  await app.goto(`${club.address}/?providerCode=202020`);
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // Simulates a reinstallation: the phone keeps the login in its secure storage, but deletes the app's other data.
  await app.evaluate(() => localStorage.removeItem('APP_DATA'));
  // The running app may still hold the deleted data in memory. The reload makes it start from what
  // is stored.
  await app.reload();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});
