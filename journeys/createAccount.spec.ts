import type { Page } from '@playwright/test';
import { type Club, expect, test } from './club';
import {
  acceptTerms,
  chooseFacility,
  describePerson,
  fillInPerson,
  introduce,
  pickBirthDate,
  pressNext,
} from './signUp';

/** The club makes the account, and nobody hears of it. */
const loseAnswer = async (app: Page, club: Club) => {
  await club.addRule({ method: 'POST', path: '/customers', delay: 60_000, times: 1 });
  await pressNext(app);
  await expect(app.getByTestId('LOADING')).toBeVisible();
  await app.clock.runFor(51_000);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
};

/** The way back leads over who joins, and where. */
const leaveSignUp = async (app: Page) => {
  for (let page = 0; page < 2; page++) await app.getByRole('button', { name: 'Back' }).click();
};

test('a newcomer whom the register knows has an account in four pages, and is asked the club’s questions', async ({
  app,
  club,
}) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');

  const id = app.getByPlaceholder('YYMMDD-NNNN');
  await id.fill('901314-2387');
  await expect(app.getByText('Invalid Swedish personal identity number.')).toBeVisible();
  await id.fill('900514-2387');
  await expect(app.getByText('Your ssn is already registered in our system')).toBeVisible();
  await expect(app.getByRole('button', { name: 'next', exact: true })).toBeDisabled();
  await id.fill('900101-2383');
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('Frida');
  await expect(app.getByLabel('First Name')).not.toBeEditable();
  await pressNext(app);

  await introduce(app, 'anna@otter.test');
  await pressNext(app);
  await expect(app.getByText('Please accept terms and conditions')).toBeInViewport();
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('E-mail address already exists.')).toBeInViewport();
  await introduce(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
});

test('a youth without a personal number needs a guardian, and has one account after a lost answer', async ({
  app,
  club,
}) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await pickBirthDate(app, '2012-03-01');
  await pressNext(app);
  await pressNext(app);
  await expect(app.getByText('Please choose a gender')).toBeInViewport();
  await describePerson(app);

  await introduce(app);
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Parental consent is required')).toBeInViewport();
  await app.getByRole('checkbox', { name: /guardian|parent/i }).click();
  await loseAnswer(app, club);
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
});

test('who comes next on this phone finds nothing of a newcomer who got no answer, and has an account of her own', async ({
  app,
  club,
}) => {
  const start = async () => {
    await app.getByText('Create account').click();
    await chooseFacility(app, 'Apple Yard');
    await app.getByRole('checkbox', { name: 'Register without' }).click();
  };
  await start();
  await pickBirthDate(app, '1990-01-01');
  await pressNext(app);
  await describePerson(app);
  await introduce(app);
  await acceptTerms(app);
  await loseAnswer(app, club);
  await leaveSignUp(app);

  await start();
  await pickBirthDate(app, '2000-02-02');
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('');
  await describePerson(app, 'Male', { 'First Name': 'Fred' });
  await expect(app.getByLabel('Enter email')).toHaveValue('');
  await introduce(app);
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('E-mail address already exists.')).toBeInViewport();
  await introduce(app, 'fred@otter.test');
  await pressNext(app);
  await expect(app.getByText('Welcome Fred !')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(2);
});

test('who leaves after a lost answer finds the account again by the same number, with the password typed last', async ({
  app,
  club,
}) => {
  const signUp = async () => {
    await app.getByText('Create account').click();
    await chooseFacility(app, 'Apple Yard');
    await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
    await pressNext(app);
  };
  await signUp();
  await pressNext(app);
  await introduce(app);
  await acceptTerms(app);
  await loseAnswer(app, club);
  await leaveSignUp(app);

  await signUp();
  await describePerson(app);
  await introduce(app, 'fern@otter.test', 'Rainy-Day-8');
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
  const members: object[] = await club.control('GET', '/records/members');
  expect(members.at(-1)).toMatchObject({ email: 'fern@otter.test', password: 'Rainy-Day-8' });
  expect((await club.requests('PUT', '/customers/*')).at(-1)?.body).toMatchObject({ consents: [{ 1: false }] });
});

/** Frida's account is made, but the club has no data for her yet. */
const signUpInVain = async (app: Page, club: Club) => {
  await club.addRule({ method: 'GET', path: '/customers/1008', answer: { status: 500 }, times: null });
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await fillInPerson(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(app.getByLabel('Password', { exact: true }).filter({ visible: true })).not.toBeEditable();
};

test('who comes after a newcomer whose first data failed has an account of his own', async ({ app, club }) => {
  await app.getByText('Create account').click();
  await signUpInVain(app, club);
  await app.getByRole('button', { name: 'Back' }).click();
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await pickBirthDate(app, '2000-02-02');
  await pressNext(app);
  await describePerson(app, 'Male', { 'First Name': 'Fred' });
  await introduce(app, 'fred@otter.test');
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Fred !')).toBeVisible();
  const members: object[] = await club.control('GET', '/records/members');
  expect(members.slice(-2)).toMatchObject([{ firstName: 'Frida' }, { firstName: 'Fred' }]);
});

test('a guest whose first data failed goes back to the login page, and comes in from there', async ({ app, club }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('link', { name: 'Create account' }).click();
  await signUpInVain(app, club);
  await app.goBack();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await club.endRules();
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});
