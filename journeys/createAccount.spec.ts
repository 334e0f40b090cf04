/*
 * Walks through creating an account, and checks both what the page shows and which requests and
 * member records the club's server holds afterwards. Most tests lose an answer on purpose: either
 * the creation request times out, or the new account is created but cannot be loaded. The same
 * running app then tries again, for the same person or for another one. The number of POST
 * requests to `/customers` tells whether the app has created a further account, and the member
 * records tell whose data was stored. Faults are added just before the step they affect.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, test } from './club';
import {
  acceptTerms,
  chooseFacility,
  completePersonalPages,
  enterCredentials,
  enterPersonalDetails,
  pickBirthDate,
  pressNext,
} from './signUp';

/** Submits the last page. The server creates the account, but the app's request times out. */
const submitAndLoseResponse = async (app: Page, club: Club) => {
  // The delay is longer than the 51 seconds that the clock advances below, so the answer is still
  // outstanding when the app gives up. `times: 1` spends the fault on this request, so a later
  // submission is answered normally.
  await club.addFault({ method: 'POST', path: '/customers', delay: 60_000, times: 1 });
  await pressNext(app);
  // Makes sure that the request is under way before the clock moves. Otherwise the 51 seconds
  // could pass before the app has started to wait for the answer.
  await expect(app.getByTestId('LOADING')).toBeVisible();
  await app.clock.runFor(51_000);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
};

/** Goes back to the choice of a facility, and from there to the login page. */
const leaveSignUp = async (app: Page) => {
  // The first press leads to the choice of a facility, the second to the login page.
  for (let page = 0; page < 2; page++) await app.getByRole('button', { name: 'Back' }).click();
};

test('a new member creates an account with name and address from the population register', async ({ app, club }) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');

  const personalNumberField = app.getByPlaceholder('YYMMDD-NNNN');
  // Read as YYMMDD, 901314 has month 13, so the number is rejected as invalid. The next number has
  // a possible date, 14 May, but is refused for a different reason: it is already registered.
  await personalNumberField.fill('901314-2387');
  await expect(app.getByText('Invalid Swedish personal identity number.')).toBeVisible();
  await personalNumberField.fill('900514-2387');
  await expect(app.getByText('Your ssn is already registered in our system')).toBeVisible();
  await expect(app.getByRole('button', { name: 'next', exact: true })).toBeDisabled();
  await personalNumberField.fill('900101-2383');
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('Frida');
  // With a personal number, the name comes from the register and is locked. That is why the next
  // step is a plain press on the button, without entering any details.
  await expect(app.getByLabel('First Name')).not.toBeEditable();
  await pressNext(app);

  await enterCredentials(app, 'anna@otter.test');
  await pressNext(app);
  // The missing consent is reported first. The address, which is already taken, is only reported
  // after the terms are accepted. `toBeInViewport` also requires that the message is scrolled into
  // view, not merely present on the page.
  await expect(app.getByText('Please accept terms and conditions')).toBeInViewport();
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('E-mail address already exists.')).toBeInViewport();
  await enterCredentials(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  // The two rejected submissions above must not have sent a creation request, so just the last one
  // counts.
  expect(await club.getRequests('POST', '/customers')).toHaveLength(1);
});

test('a minor needs parental consent to create an account', async ({ app }) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await pickBirthDate(app, '2012-03-01');
  await pressNext(app);
  // Presses the button on the page for personal details without filling it in, to provoke the
  // message about the gender.
  await pressNext(app);
  await expect(app.getByText('Please choose a gender')).toBeInViewport();
  await enterPersonalDetails(app);

  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Parental consent is required')).toBeInViewport();
  await app.getByRole('checkbox', { name: /guardian|parent/i }).click();
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
});

test('submitting the sign-up again after a lost response does not create a second account', async ({ app, club }) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await pickBirthDate(app, '1990-01-01');
  await pressNext(app);
  await enterPersonalDetails(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await submitAndLoseResponse(app, club);
  // Submits the unchanged form again. The server already has the account, so the app must get to
  // the welcome page without a second POST. The lost request is included in the count below.
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.getRequests('POST', '/customers')).toHaveLength(1);
});

test('the next applicant on the same phone sees no data of the previous one, and gets a separate account', async ({
  app,
  club,
}) => {
  // Runs twice without a reload in between, so anything the app still remembers of the first
  // applicant would show up in the fields checked below.
  const startSignUp = async () => {
    await app.getByText('Create account').click();
    await chooseFacility(app, 'Apple Yard');
    await app.getByRole('checkbox', { name: 'Register without' }).click();
  };
  await startSignUp();
  await pickBirthDate(app, '1990-01-01');
  await pressNext(app);
  await enterPersonalDetails(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await submitAndLoseResponse(app, club);
  await leaveSignUp(app);

  await startSignUp();
  await pickBirthDate(app, '2000-02-02');
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('');
  await enterPersonalDetails(app, 'Male', { 'First Name': 'Fred' });
  await expect(app.getByLabel('Enter email')).toHaveValue('');
  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);
  // The default address now belongs to the first applicant's account. This also shows that the
  // server created that account, although the app never got the answer.
  await expect(app.getByText('E-mail address already exists.')).toBeInViewport();
  await enterCredentials(app, 'fred@otter.test');
  await pressNext(app);
  await expect(app.getByText('Welcome Fred !')).toBeVisible();
  // One request is the first applicant's lost one, the other is Fred's. A count of 1 would mean
  // that Fred's sign-up was taken for a repetition of the first.
  expect(await club.getRequests('POST', '/customers')).toHaveLength(2);
});

test('signing up again with the same personal number after a lost response updates the account', async ({
  app,
  club,
}) => {
  const startSignUp = async () => {
    await app.getByText('Create account').click();
    await chooseFacility(app, 'Apple Yard');
    await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
    await pressNext(app);
  };
  await startSignUp();
  await pressNext(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await submitAndLoseResponse(app, club);
  await leaveSignUp(app);

  await startSignUp();
  // The first attempt passes this page with a single press, but now the details are typed in,
  // although the personal number is the same.
  await enterPersonalDetails(app);
  // Address and password differ from the first attempt, so the stored record reveals which
  // attempt's values the account ended up with.
  await enterCredentials(app, 'fern@otter.test', 'Rainy-Day-8');
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.getRequests('POST', '/customers')).toHaveLength(1);
  const members: object[] = await club.callControlApi('GET', '/records/members');
  // Expects the new member at the end of the list. The account holds the values of the second
  // attempt, which arrived by PUT, as the count of one POST shows.
  expect(members.at(-1)).toMatchObject({ email: 'fern@otter.test', password: 'Rainy-Day-8' });
  // Looks at the last update only. `toMatchObject` requires arrays of equal length, so the body
  // must contain exactly one entry of consents.
  expect((await club.getRequests('PUT', '/customers/*')).at(-1)?.body).toMatchObject({ consents: [{ 1: false }] });
});

/** Creates Frida's account while the server can't return her data, so that she isn't logged in. */
const createAccountWithoutData = async (app: Page, club: Club) => {
  // With `times: null` the fault lasts until it is cleared. It is bound to id 1008, which Frida's
  // new account gets, so an account created after hers still loads while the fault is active.
  await club.addFault({ method: 'GET', path: '/customers/1008', answer: { status: 500 }, times: null });
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await completePersonalPages(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  // The account exists by now, so the form is locked. The filter leaves out password fields that
  // are in the page but not visible.
  await expect(app.getByLabel('Password', { exact: true }).filter({ visible: true })).not.toBeEditable();
};

test("the next applicant gets a separate account after the previous applicant's new account failed to load", async ({
  app,
  club,
}) => {
  await app.getByText('Create account').click();
  await createAccountWithoutData(app, club);
  await app.getByRole('button', { name: 'Back' }).click();
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await pickBirthDate(app, '2000-02-02');
  await pressNext(app);
  await enterPersonalDetails(app, 'Male', { 'First Name': 'Fred' });
  await enterCredentials(app, 'fred@otter.test');
  await acceptTerms(app);
  await pressNext(app);
  await expect(app.getByText('Welcome Fred !')).toBeVisible();
  const members: object[] = await club.callControlApi('GET', '/records/members');
  // Both records must exist, in the order of creation. If Fred's sign-up had updated Frida's
  // account, her name would be missing here.
  expect(members.slice(-2)).toMatchObject([{ firstName: 'Frida' }, { firstName: 'Fred' }]);
});

test('a guest whose new account fails to load is logged in automatically once they return to the login page', async ({
  app,
  club,
}) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('link', { name: 'Create account' }).click();
  await createAccountWithoutData(app, club);
  await app.goBack();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // Her data becomes available only after the login page is open. No credentials are entered from
  // here on, so the app has to log her in by itself within the 20 seconds that follow.
  await club.clearFaults();
  await app.clock.runFor(20_000);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});
