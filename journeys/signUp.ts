import { expect, type Page, test } from '@playwright/test';
import { PASSWORD } from './club';

export const pressNext = (app: Page) => app.getByRole('button', { name: 'next', exact: true }).click();

export const chooseFacility = async (app: Page, name: string) => {
  await app.getByTestId('test:id/facility_dropdown').click();
  await app.getByTestId('test:id/drawer_option_name').filter({ hasText: name }).click();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText(name);
  await pressNext(app);
};

export const pickBirthDate = async (app: Page, birthDate: string) => {
  await app.getByText('MM/DD/YYYY').click();
  await app.locator('input[type=date]').fill(birthDate);
  await app.getByRole('button', { name: 'OK' }).click();
};

const defaultDetails = {
  'First Name': 'Frida',
  'Last Name': 'Fernleaf',
  Address: 'Otter Street 12',
  'Post code': '10001',
  City: 'Otterby',
  'Mobile phone': '701740620',
};

/** Fills in the personal details of somebody who isn't in the population register, and presses "next". */
export const enterPersonalDetails = async (app: Page, sex = 'Female', changes: Partial<typeof defaultDetails> = {}) => {
  await app.getByRole('radio', { name: sex, exact: true }).click();
  for (const [label, text] of Object.entries({ ...defaultDetails, ...changes }))
    await app.getByLabel(label, { exact: true }).fill(text);
  await pressNext(app);
};

export const enterCredentials = async (app: Page, email = 'frida@otter.test', password = PASSWORD) => {
  await app.getByLabel('Enter email').fill(email);
  await app.getByLabel('Password', { exact: true }).filter({ visible: true }).fill(password);
};

export const acceptTerms = (app: Page) => app.getByRole('checkbox', { name: 'Registration terms' }).click();

export const chooseMembership = async (app: Page, name: string) => {
  const card = app.getByTestId('test:id/subscription_card').filter({ hasText: name });
  await card.getByTestId('test:id/select_button').click();
  await pressNext(app);
};

/** Accepts the terms of the purchase and confirms it, which opens the bank's page. */
export const confirmMembership = async (app: Page) => {
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();
  await app.getByRole('button', { name: 'CONFIRM', exact: true }).click();
};

/** Completes the sign-up pages from the birth date to the registration terms, for a person who isn't in the population
 * register. */
export const completePersonalPages = async (app: Page) => {
  await pickBirthDate(app, '1990-01-01');
  await pressNext(app);
  await enterPersonalDetails(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);
};

/** Orders a membership as a member who is on Explore, and stops on the bank's page, before the payment. At the chosen
 * facility, members don't have to fill in anything. */
export const goToMembershipPayment = async (app: Page) => {
  await app.getByRole('link', { name: 'Memberships' }).click();
  await chooseFacility(app, 'Honey Cove');
  await chooseMembership(app, 'Card Monthly');
  for (const form of ['identity', 'personal data', 'terms']) await test.step(form, () => pressNext(app));
  await confirmMembership(app);
};
