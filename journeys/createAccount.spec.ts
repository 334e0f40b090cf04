import { expect, test } from './club';
import { acceptTerms, chooseFacility, describePerson, introduce, pickBirthDate, pressNext } from './signUp';

test('a newcomer whom the register knows has an account in four pages, and is asked the club’s questions', async ({
  app,
  club,
}) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');

  const id = app.getByPlaceholder('YYMMDD-NNNN');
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
  await club.addRule({ method: 'POST', path: '/customers', delay: 60_000, times: 1 });
  await pressNext(app);
  await expect(app.getByTestId('LOADING')).toBeVisible();
  await app.clock.runFor(51_000);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await pressNext(app);
  await expect(app.getByText('Welcome Frida !')).toBeVisible();
  expect(await club.requests('POST', '/customers')).toHaveLength(1);
});
