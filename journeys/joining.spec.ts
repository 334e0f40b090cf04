import type { Page } from '@playwright/test';
import { type Club, expect, test } from './club';
import { signContract } from './contracts';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import {
  acceptTerms,
  bankPage,
  chooseFacility,
  chooseMembership,
  confirmMembership,
  describePerson,
  fillInPerson,
  introduce,
  pressNext,
} from './signUp';

const choose = async (app: Page, facility: string, membership: string) => {
  await app.getByText('JOIN US').click();
  await chooseFacility(app, facility);
  await chooseMembership(app, membership);
};

const expectNoBarriers = async (app: Page, place: string) => expect.soft(await findBarriers(app), place).toEqual([]);

const pressOnBankPage = (app: Page, button: string) => bankPage(app).getByRole('button', { name: button }).click();

/** The seed's members have the numbers before. */
const NEWCOMER = 1008;
const consentsOfNewcomer = async (club: Club) => {
  const consents: { owner: number }[] = await club.control('GET', '/records/consents');
  return consents.filter(({ owner }) => owner === NEWCOMER);
};

test('in Sweden a newcomer names an account, pays, signs, and stands before the door', async ({ app, club }) => {
  await choose(app, 'Apple Yard', 'Every Day');
  await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
  await pressNext(app);
  await pressNext(app);
  await introduce(app);
  await acceptTerms(app);
  await pressNext(app);

  const next = app.getByRole('button', { name: 'next', exact: true });
  await expectNoBarriers(app, 'the bank account');
  await app.getByLabel('Clearing number').fill('9001-1');
  await app.getByLabel('Account number', { exact: true }).fill('12345');
  await expect(app.getByText('Invalid clearing number.')).toBeVisible();
  await expect(next).toBeDisabled();
  await app.getByLabel('Clearing number').fill('8327');
  await expect(app.getByLabel('Bank', { exact: true })).toHaveValue('Piggy Bank');
  await next.click();
  await expect(app.getByText('Invalid account number.')).toBeVisible();
  await app.getByLabel('Account number', { exact: true }).fill('');
  await app.keyboard.insertText('1 2 3 4 5 6 7');
  await next.click();
  await pressNext(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');

  await press(app, 'View receipt');
  await expect(app.getByText('Thank you for your purchase')).toHaveCount(0);
  await expectNoBarriers(app, 'the receipt');
  await signContract(app, () => app.getByText('Click here to continue').click());
  await expect(app.getByText('Click here to continue')).toBeHidden();
  await press(app, 'RETURN TO MENU');
  await press(app, 'maybe later');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await consentsOfNewcomer(club)).toHaveLength(1);
});

test('in Norway the account is named at the bank after paying, as often as it takes', async ({ app, club }) => {
  await choose(app, 'Fern Fjord', 'Fjord Monthly');
  await fillInPerson(app);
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
  expect(await consentsOfNewcomer(club)).toMatchObject([{ status: { code: 'AT_DIRECT_DEBIT_PROVIDER' } }]);
});

test('in Denmark who cancelled the payment joins anew as a member whose account is known', async ({ app, club }) => {
  await choose(app, 'Elder Quay', 'Quay Monthly');
  await app.getByTestId('swedish number input').fill('010190-2346');
  await pressNext(app);
  await describePerson(app);
  await introduce(app);
  await acceptTerms(app);
  await pressNext(app);
  await pressNext(app);
  await expect(app.getByText('Bank registration number is required.')).toBeVisible();
  await app.getByLabel('Bank registration number').fill('1234');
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
  await pressNext(app);
  await pressNext(app);
  await pressNext(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
  expect(await consentsOfNewcomer(club)).toHaveLength(1);
});

test('where contracts are signed first, nobody pays before', async ({ app, context }) => {
  await choose(app, 'Clover Hill', 'Ten Weeks');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await fillInPerson(app);
  await expect(app.getByText('Click here to continue')).toBeVisible();
  // The account is there by now: who looks back is a member.
  await app.getByRole('button', { name: 'Back' }).click();
  for (const page of ['who', 'where', 'terms']) await test.step(page, () => pressNext(app));
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();
  const confirm = app.getByRole('button', { name: 'CONFIRM', exact: true });
  await expect(confirm).toBeDisabled();
  const read = context.waitForEvent('page');
  await app.getByText('Click here to continue').click();
  await (await read).close();
  await confirm.click();

  await signContract(app, () => press(app, 'CONTINUE'));
  await expect(app.getByText('Click here to continue')).toBeHidden();
  await confirm.click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test('whatever answer gets lost on the way, there is one account and one payment', async ({ app, club }) => {
  await choose(app, 'Honey Cove', 'Card Monthly');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await fillInPerson(app);
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();

  const confirm = app.getByRole('button', { name: 'CONFIRM', exact: true });
  await club.addRule({ method: 'POST', path: '/customers', delay: 60_000 });
  await club.addRule({ method: 'GET', path: '/customers/*', answer: { status: 500 } });
  await confirm.click();
  await expect.poll(() => club.requests('POST', '/customers')).toHaveLength(1);
  await app.clock.fastForward(51_000);
  for (const [method, path] of [
    ['POST', '/auth/login'],
    ['PUT', '/orders/*'],
    ['POST', '/services/generatelink/payment'],
  ] as const) {
    await club.addRule({ method, path, answer: { status: 500 } });
    await expect(confirm).toBeEnabled();
    await confirm.click();
    await expect.poll(() => club.requests(method, path)).toHaveLength(1);
  }
  await expect(confirm).toBeEnabled();
  await confirm.click();
  await pressOnBankPage(app, 'Pay');
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await press(app, 'maybe later');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
  const receipts: { owner: number }[] = await club.control('GET', '/records/receipts');
  expect(receipts.filter(({ owner }) => owner === NEWCOMER)).toHaveLength(1);
});
