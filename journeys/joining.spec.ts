/*
 * Walks a new member through joining in the browser, from picking a facility to the payment, for
 * facilities with different rules on bank details, contracts and direct debit. The tests begin
 * with startJoining, fill the forms through the shared sign-up helpers, and answer the bank page
 * through pressOnBankPage. They then compare what the page shows with what the club holds, through
 * its control API and its log of requests. The consent and receipt checks look for one fixed
 * member id, so no other account may be created earlier in the same test.
 */
import type { Page } from '@playwright/test';
import { pressOnBankPage } from './checkout';
import { type Club, expect, test } from './club';
import { signContract } from './contracts';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import {
  acceptTerms,
  chooseFacility,
  chooseMembership,
  completePersonalPages,
  confirmMembership,
  enterCredentials,
  enterPersonalDetails,
  pressNext,
} from './signUp';

const startJoining = async (app: Page, facility: string, membership: string) => {
  await app.getByText('JOIN US').click();
  await chooseFacility(app, facility);
  await chooseMembership(app, membership);
};

/**
 * A soft expectation marks the test as failed but lets it go on, so one run reports the issues of
 * each page checked. The page name becomes the message of the failure.
 */
const expectAccessible = async (app: Page, pageName: string) =>
  expect.soft(await findAccessibilityIssues(app), pageName).toEqual([]);

/** The id that the first new member gets. */
const NEW_MEMBER_ID = 1008;
/**
 * Filters by owner, so consents of other members don't count. If the new member got a different
 * id, the result would be an empty list, not an error.
 */
const getNewMembersConsents = async (club: Club) => {
  const consents: { owner: number }[] = await club.callControlApi('GET', '/records/consents');
  return consents.filter(({ owner }) => owner === NEW_MEMBER_ID);
};

test('in Sweden a new member enters a bank account, pays, signs, and reaches Explore', async ({ app, club }) => {
  await startJoining(app, 'Apple Yard', 'Every Day');
  await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
  await pressNext(app);
  await pressNext(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);

  const nextButton = app.getByRole('button', { name: 'next', exact: true });
  await expectAccessible(app, 'the bank account');
  await app.getByLabel('Clearing number').fill('9001-1');
  await app.getByLabel('Account number', { exact: true }).fill('12345');
  // A rejected clearing number blocks the button at once. A bad account number is different: with
  // 8327 and 12345 the button can be clicked, and the error appears only after that.
  await expect(app.getByText('Invalid clearing number.')).toBeVisible();
  await expect(nextButton).toBeDisabled();
  await app.getByLabel('Clearing number').fill('8327');
  await expect(app.getByLabel('Bank', { exact: true })).toHaveValue('Piggy Bank');
  await nextButton.click();
  await expect(app.getByText('Invalid account number.')).toBeVisible();
  // Emptying the field also leaves the focus in it, which insertText needs, because it types into
  // whatever has the focus. The spaced text arrives in one piece, as from a paste, and must be
  // accepted as seven digits.
  await app.getByLabel('Account number', { exact: true }).fill('');
  await app.keyboard.insertText('1 2 3 4 5 6 7');
  await nextButton.click();
  // The click above left the bank account, so this one leaves the additions that Every Day offers.
  await pressNext(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');

  await press(app, 'View receipt');
  // Waits until the result page is gone, so that the accessibility check doesn't examine it
  // together with the receipt.
  await expect(app.getByText('Thank you for your purchase')).toHaveCount(0);
  await expectAccessible(app, 'the receipt');
  await signContract(app, () => app.getByText('Click here to continue').click());
  await expect(app.getByText('Click here to continue')).toBeHidden();
  await press(app, 'RETURN TO MENU');
  await press(app, 'maybe later');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await getNewMembersConsents(club)).toHaveLength(1);
});

test('in Norway a new member sets up direct debit after paying, and can retry if that fails', async ({ app, club }) => {
  await startJoining(app, 'Fern Fjord', 'Fjord Monthly');
  await completePersonalPages(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('This membership requires an avtalegiro payment.')).toBeVisible();
  await press(app, 'CONTINUE');
  await pressOnBankPage(app, 'Fail');
  await expect(app.getByText('Registration Error!')).toBeVisible();
  await press(app, 'TRY AGAIN');
  await pressOnBankPage(app, 'Register');
  await expect(app.getByText('REGISTRATION SUCCESSFUL !')).toBeVisible();
  await press(app, 'EXPLORE MORE');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // An array in toMatchObject must also have the same length, so this proves that the failed
  // registration left no second consent behind.
  expect(await getNewMembersConsents(club)).toMatchObject([{ status: { code: 'AT_DIRECT_DEBIT_PROVIDER' } }]);
});

test('in Denmark a new member who cancelled the payment can try again without entering their data again', async ({
  app,
  club,
}) => {
  await startJoining(app, 'Elder Quay', 'Quay Monthly');
  await app.getByTestId('swedish number input').fill('010190-2346');
  await pressNext(app);
  await enterPersonalDetails(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);
  // This second press happens on the empty bank form, to bring up its message about the required
  // field.
  await pressNext(app);
  await expect(app.getByText('Bank registration number is required.')).toBeVisible();
  await app.getByLabel('Bank registration number').fill('1234');
  // Enter has to move the focus to the account number, since the next text goes to the focused
  // field. The second Enter submits the form.
  await app.keyboard.press('Enter');
  await app.keyboard.insertText('1234-567890');
  await app.keyboard.press('Enter');
  await confirmMembership(app);
  await pressOnBankPage(app, 'Cancel');
  await expect(app.getByRole('heading', { name: 'PAYMENT ERROR' })).toBeVisible();
  await app.getByTestId('test:id/payment_error_modal_close_button').click();

  await app.getByRole('link', { name: 'Memberships' }).click();
  await chooseFacility(app, 'Elder Quay');
  await chooseMembership(app, 'Quay Monthly');
  // Nothing is typed between these presses. A form that had lost its data would keep the test from
  // reaching the confirmation.
  await pressNext(app);
  await pressNext(app);
  await pressNext(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  // The count covers both attempts, so the second one must have used the account created by the
  // first.
  expect(await club.getRequests('POST', '/customers')).toHaveLength(1);
  expect(await getNewMembersConsents(club)).toHaveLength(1);
});

test('a membership that requires a signed contract cannot be paid before signing', async ({ app, context }) => {
  await startJoining(app, 'Clover Hill', 'Ten Weeks');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await completePersonalPages(app);
  await expect(app.getByText('Click here to continue')).toBeVisible();
  // The account already exists, so going back shows the pages for members.
  await app.getByRole('button', { name: 'Back' }).click();
  for (const form of ['identity', 'personal data', 'terms']) await test.step(form, () => pressNext(app));
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();
  const confirmButton = app.getByRole('button', { name: 'CONFIRM', exact: true });
  await expect(confirmButton).toBeDisabled();
  // The wait starts before the click, because a page that opened earlier than the wait would be
  // missed.
  const contractPage = context.waitForEvent('page');
  await app.getByText('Click here to continue').click();
  await (await contractPage).close();
  // The click waits until the button is enabled, so opening the contract is enough for that, even
  // if it is closed unsigned. What follows is a request to sign, not the bank page.
  await confirmButton.click();

  await signContract(app, () => press(app, 'CONTINUE'));
  await expect(app.getByText('Click here to continue')).toBeHidden();
  await confirmButton.click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test('a new member gets one account and pays once, even if several requests fail', async ({ app, club }) => {
  await startJoining(app, 'Honey Cove', 'Card Monthly');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await completePersonalPages(app);
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();

  const confirmButton = app.getByRole('button', { name: 'CONFIRM', exact: true });
  // The delay of 60_000 exceeds the 51_000 by which the app's clock moves below, so the app gives
  // up without learning whether the account was created. The lookup of the customer fails as well.
  await club.addFault({ method: 'POST', path: '/customers', delay: 60_000 });
  await club.addFault({ method: 'GET', path: '/customers/*', answer: { status: 500 } });
  await confirmButton.click();
  // The clock may move only once the request is under way, or the app would have nothing to give
  // up on.
  await expect.poll(() => club.getRequests('POST', '/customers')).toHaveLength(1);
  await app.clock.fastForward(51_000);
  for (const [method, path] of [
    ['POST', '/auth/login'],
    ['PUT', '/orders/*'],
    ['POST', '/services/generatelink/payment'],
  ] as const) {
    // Each round breaks a later request: first the login, then the order update, then the payment
    // link. The fault must be in place before the press that triggers it, and the button must
    // recover after the previous failure.
    await club.addFault({ method, path, answer: { status: 500 } });
    await expect(confirmButton).toBeEnabled();
    await confirmButton.click();
    // Without this wait, the next round could find the button still enabled from before and press
    // it too early.
    await expect.poll(() => club.getRequests(method, path)).toHaveLength(1);
  }
  await expect(confirmButton).toBeEnabled();
  await confirmButton.click();
  await pressOnBankPage(app, 'Pay');
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await press(app, 'maybe later');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await club.getRequests('POST', '/customers')).toHaveLength(1);
  const receipts: { owner: number }[] = await club.callControlApi('GET', '/records/receipts');
  expect(receipts.filter(({ owner }) => owner === NEW_MEMBER_ID)).toHaveLength(1);
});
