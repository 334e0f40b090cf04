import { expect, type Page, test } from '@playwright/test';
import { PASSWORD } from './club';

export const pressNext = (app: Page) => app.getByRole('button', { name: 'next', exact: true }).click();

export const chooseFacility = async (app: Page, name: string) => {
  await app.getByTestId('test:id/facility_dropdown').click();
  await app.getByTestId('test:id/drawer_option_name').filter({ hasText: name }).click();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText(name);
  await pressNext(app);
};

/** Opens the phone's own dialog for dates. */
export const pickBirthDate = async (app: Page, day: string) => {
  await app.getByText('MM/DD/YYYY').click();
  await app.locator('input[type=date]').fill(day);
  await app.getByRole('button', { name: 'OK' }).click();
};

const details = {
  'First Name': 'Frida',
  'Last Name': 'Fernleaf',
  Address: 'Otter Street 12',
  'Post code': '10001',
  City: 'Otterby',
  'Mobile phone': '701740620',
};

/** For somebody whom no register knows. */
export const describePerson = async (app: Page, sex = 'Female', changes: Partial<typeof details> = {}) => {
  await app.getByRole('radio', { name: sex, exact: true }).click();
  for (const [label, text] of Object.entries({ ...details, ...changes }))
    await app.getByLabel(label, { exact: true }).fill(text);
  await pressNext(app);
};

/** With an e-mail address and a password. */
export const introduce = async (app: Page, email = 'frida@otter.test', password = PASSWORD) => {
  await app.getByLabel('Enter email').fill(email);
  await app.getByLabel('Password', { exact: true }).filter({ visible: true }).fill(password);
};

export const acceptTerms = (app: Page) => app.getByRole('checkbox', { name: 'Registration terms' }).click();

export const chooseMembership = async (app: Page, name: string) => {
  const card = app.getByTestId('test:id/subscription_card').filter({ hasText: name });
  await card.getByTestId('test:id/select_button').click();
  await pressNext(app);
};

/** Ends on the bank's page. */
export const confirmMembership = async (app: Page) => {
  await app.getByRole('checkbox', { name: 'Read and accept terms' }).click();
  await app.getByRole('button', { name: 'CONFIRM', exact: true }).click();
};

export const bankPage = (app: Page) => app.frameLocator('iframe');

/** The pages about a person whom no register knows, from the birth date on. */
export const fillInPerson = async (app: Page) => {
  await pickBirthDate(app, '1990-01-01');
  await pressNext(app);
  await describePerson(app);
  await introduce(app);
  await acceptTerms(app);
  await pressNext(app);
};

/** For a member: from Explore to the bank's page, at a club that asks for no more than it knows. */
export const goAndPayForMembership = async (app: Page) => {
  await app.getByRole('link', { name: 'Memberships' }).click();
  await chooseFacility(app, 'Honey Cove');
  await chooseMembership(app, 'Card Monthly');
  for (const page of ['who', 'where', 'terms']) await test.step(page, () => pressNext(app));
  await confirmMembership(app);
};
