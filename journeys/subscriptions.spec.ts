/*
 * Checks the page where members manage their subscriptions: its grouping by status, certificates,
 * contracts, agreements with the bank, and recovery from failed loading. The tests reach it
 * through the profile and its settings, and then work with the menu of one subscription. Which
 * member is logged in decides which subscriptions and menu entries are there, so the first name
 * passed to `openSubscriptions` is part of each scenario.
 */
import type { Page } from '@playwright/test';
import { pressOnBankPage } from './checkout';
import { expectText } from './classes';
import { expect, test } from './club';
import { signContract } from './contracts';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

const openSubscriptions = async (app: Page, firstName?: string) => {
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'MY SUBSCRIPTIONS');
};
/**
 * Each subscription has a button with the same name, so `index` selects one by its position on the
 * page, counted from 0.
 */
const openMenu = (app: Page, index = 0) => app.getByRole('button', { name: 'MANAGE SUBSCRIPTION' }).nth(index).click();
const menuEntry = (app: Page, name: string) => app.getByTestId('test:id/drawer_item').filter({ hasText: name });

test('subscriptions are grouped by status', async ({ app }) => {
  await openSubscriptions(app);
  // An array makes `toHaveText` compare the complete list in order, so an extra, missing or
  // misplaced heading fails the test.
  await expect(app.getByRole('heading')).toHaveText([
    'MY SUBSCRIPTIONS',
    'ACTIVE SUBSCRIPTIONS',
    'FROZEN SUBSCRIPTIONS',
    'CANCEL SUBSCRIPTIONS',
  ]);
  await expect(app.getByText('329 kr/month')).toBeVisible();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await app.getByRole('link', { name: 'Read more' }).first().click();
  await expect(app.getByText('Train on every day of the week, even on the one after the cake.')).toBeVisible();
  await press(app, 'Back');
  await expect(app.getByRole('heading', { name: 'MY SUBSCRIPTIONS' })).toBeVisible();
});

test('a member can request a payment certificate for a subscription', async ({ app, club }) => {
  await openSubscriptions(app);
  await openMenu(app);
  await menuEntry(app, 'Create payment certificate').click();
  await press(app, 'February 2027');
  // Only one day is pressed before the request, so the period has to start and end on that day:
  // 2027-02-15 for both.
  await press(app, '15 February 2027');
  await press(app, 'request certificate');
  await expect(app.getByText('Your payment certificate has been sent to anna@otter.test')).toBeVisible();
  const [request] = await club.getRequests('POST', '/services/generate/paymentcertificate');
  expect(request?.body).toMatchObject({ subscription: 9301, period: { start: '2027-02-15', end: '2027-02-15' } });
  await press(app, 'Close');
  await expect(app.getByRole('heading', { name: 'MY SUBSCRIPTIONS' })).toBeVisible();
});

test('a member can sign the contract of a subscription in the browser', async ({ app }) => {
  await openSubscriptions(app, 'bo');
  await openMenu(app);
  // The click is passed as a function, so that `signContract` decides when the signing starts.
  await signContract(app, () => menuEntry(app, 'Sign contract').click());
  await expect(app.getByRole('heading', { name: 'ACTIVE SUBSCRIPTIONS' })).toBeVisible();
});

test("a member can set up an Avtalegiro agreement on the bank's page, and retry after an error", async ({
  app,
  club,
}) => {
  await openSubscriptions(app, 'nils');
  // Each attempt has to open the menu again, as the test goes through the same steps once with the
  // fault and once without.
  const setUp = async () => {
    await openMenu(app);
    await menuEntry(app, 'Setup Avtalegiro agreement').click();
  };
  // `times: 1` lets only the first attempt fail; the second one gets the real answer and reaches
  // the bank's page.
  await club.addFault({ method: 'GET', path: '/companies', answer: { status: 500 }, times: 1 });
  await setUp();
  await expectText(app, 'Setup Avtalegiro agreement failed');
  await setUp();
  await pressOnBankPage(app, 'Register');
  await expectText(app, 'Successfully setup Avtalegiro agreement!');
  await expect(app.getByRole('heading')).toHaveText(['MY SUBSCRIPTIONS', 'ACTION REQUIRED', 'ACTIVE SUBSCRIPTIONS']);
});

test('subscriptions that failed to load can be loaded again', async ({ app, club }) => {
  // The fault lasts until it is cleared, so any repeated request that the app makes by itself also
  // fails and the button is sure to be needed.
  await club.addFault({ method: 'GET', path: '/customers/1006/subscriptions', times: null, answer: { status: 500 } });
  await openSubscriptions(app, 'eva');
  // The error has to be on the page before the fault is cleared, or else a slow first request
  // could succeed and the button would never appear.
  await app.getByRole('button', { name: 'TRY AGAIN' }).waitFor();
  await club.clearFaults();
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('NO SUBSCRIPTIONS AVAILABLE', { exact: true })).toBeVisible();
});
