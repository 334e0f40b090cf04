import type { Page } from '@playwright/test';
import { type Club, expect, sayInstead, test } from './club';
import { openProfile, openSettings, press } from './memberPages';

const personalId = (app: Page) => app.getByTestId('swedish number input');
const firstName = (app: Page) => app.getByLabel('First Name');
const save = (app: Page) => press(app, 'SAVE');

/** For a member whose personal id and gender the club does not know yet. */
const editProfile = async (app: Page, club: Club, name: string, memberId: number) => {
  await club.change('members', memberId, { ssn: null, sex: null });
  await openProfile(app, name);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  await app.getByRole('checkbox').click();
};

const saved = async (club: Club, memberId: number) =>
  (await club.requests('PUT', `/customers/${memberId}`)).map(({ body }) => body);

test('a Swedish member is known by the last personal id, whichever answer comes last', async ({ app, club }) => {
  await editProfile(app, club, 'anna', 1001);
  await personalId(app).fill('8503024715');
  await expect(app.getByText('Your ssn is already registered')).toBeVisible();
  await save(app);

  await personalId(app).fill('8001011231');
  await expect(firstName(app)).toHaveValue('Frida');
  await expect(firstName(app)).not.toBeEditable();

  const lateId = '800101-1242';
  await club.addRule({ method: 'GET', path: '/services/personlookup', query: { ssn: lateId }, delay: 1000 });
  const lateAnswer = app.waitForResponse((response) => response.url().includes(lateId));
  await personalId(app).fill('8001011242');
  await personalId(app).fill('9202021235');
  await lateAnswer;
  await app.getByRole('radio', { name: 'Female' }).click();
  await save(app);
  await expect(personalId(app)).not.toBeEditable();
  await expect(firstName(app)).toHaveValue('Anna');
  expect(await saved(club, 1001)).toMatchObject([
    {
      ssn: '920202-1235',
      birthDate: '1992-02-02',
      firstName: 'Anna',
      sex: 'female',
      shippingAddress: { street: 'Otter Street 1', country: 'SE' },
      mobilePhone: { number: '0701740605', countryCode: 46 },
    },
  ]);
});

test('nothing is saved before the register knows the personal id, and a pasted number brings its country', async ({
  app,
  club,
}) => {
  await editProfile(app, club, 'anna', 1001);
  await club.addRule({ method: 'GET', path: '/services/personlookup', query: { ssn: '850302-4715' }, delay: 1500 });
  await personalId(app).fill('8503024715');
  await save(app);
  await expect(app.getByText('Your ssn is already registered')).toBeVisible();
  expect(await saved(club, 1001)).toEqual([]);

  await app.getByRole('checkbox').click();
  await app.getByLabel('Mobile phone', { exact: true }).fill('+45 20 12 34 56');
  await save(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  expect(await saved(club, 1001)).toMatchObject([{ mobilePhone: { number: '20123456', countryCode: 45 } }]);
});

test('a member whose gender is stored as an empty string can choose one', async ({ app, club }) => {
  await sayInstead(app, '/customers/1001', '"sex":"female"', '"sex":""');
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  await app.getByRole('radio', { name: 'Female' }).click();
  await expect(app.getByRole('radio', { name: 'Female' })).toBeChecked();
  await save(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  expect(await saved(club, 1001)).toMatchObject([{ sex: 'female' }]);
});

test('a Danish member corrects a CPR number, and hears why the club refuses the rest', async ({ app, club }) => {
  await editProfile(app, club, 'dorte', 1005);
  const lateId = '999999-2346';
  await club.addRule({ method: 'GET', path: '/services/validate/ssn', query: { ssn: lateId }, delay: 1000 });
  const lateAnswer = app.waitForResponse((response) => response.url().includes(lateId));
  await personalId(app).fill('9999992346');
  await personalId(app).fill('2304872346');
  await expect(app.getByText('04/23/1987')).toBeVisible();
  await lateAnswer;
  await app.getByLabel('Address').fill('Quay 7');
  await app.getByLabel('Mobile phone', { exact: true }).fill('20123');
  await save(app);
  await expect(app.getByText('You have entered too few characters.')).toBeVisible();
  await expect(app.getByText('Invalid CPR number.')).toBeHidden();

  await app.getByLabel('Mobile phone', { exact: true }).fill('20123456');
  await app.getByRole('button', { name: 'Mobile phone +' }).click();
  await app.getByTestId('test:id/country_picker_modal_search_input').fill('Denmark');
  await app.getByRole('menuitem').click();
  const refusal = { errorCode: 'INVALID_INPUT', fieldErrors: [{ field: 'ssn', errorCode: 'SSN_ALREADY_EXISTS' }] };
  await club.addRule({ method: 'PUT', path: '/customers/1005', answer: { status: 400, body: refusal } });
  await save(app);
  await expect(app.getByTestId('Invalid input parameter.')).toBeVisible();
  await expect(app.getByText('The personal identity number is already in use by another customer.')).toBeVisible();

  await app.getByTestId('test:id/close_toast_msg').click(); // it rises over the button
  await save(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  await expect(app.getByRole('checkbox')).toBeHidden();
  expect((await saved(club, 1005)).at(-1)).toMatchObject({
    ssn: '2304872346',
    birthDate: '1987-04-23',
    shippingAddress: { street: 'Quay 7', country: 'DK' },
    mobilePhone: { number: '20123456', countryCode: 45 },
  });
});

test('a saved change stays, though the club speaks late of the one before', async ({ app, club }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  const street = app.getByLabel('Address');
  const move = async (address: string) => {
    await press(app, 'Edit');
    await street.fill(address);
    await save(app);
    await expect(street).not.toBeEditable();
    await expect(street).toHaveValue(address);
  };
  let speak = () => {};
  const silence = new Promise<void>((resolve) => {
    speak = resolve;
  });
  // Not by a rule of the club: a browser holds a change back until it has read what it asked for at the same address.
  await app.route('**/customers/1001', async (route) => {
    if (route.request().method() !== 'GET') return route.fallback();
    const response = await route.fetch();
    await silence;
    await route.fulfill({ response });
  });
  await move('Quay 7');
  await move('Quay 8');
  const lateAnswer = app.waitForResponse('**/customers/1001');
  speak();
  await lateAnswer;
  await press(app, 'Edit');
  await app.getByLabel('City').fill('Harbour Town');
  await save(app);
  await expect(street).not.toBeEditable();
  const addresses = [{ street: 'Quay 7' }, { street: 'Quay 8' }, { street: 'Quay 8', city: 'Harbour Town' }];
  expect(await saved(club, 1001)).toMatchObject(addresses.map((shippingAddress) => ({ shippingAddress })));
});

test('visits show by week, month and year, and are missed when they cannot be had', async ({ app, club }) => {
  await openProfile(app);
  await expect(app.getByRole('button', { name: 'your cart' }), 'on the tab behind').toBeHidden();
  const counts = app.getByTestId('information box in profile page');
  await expect(counts).toHaveText(['This Week00', 'Total12']);
  await app.getByRole('button', { name: '8: 02 Visits' }).click();
  await expect(app.getByText('02 Visits', { exact: true })).toBeVisible();
  await press(app, 'Months');
  await expect(counts).toHaveText(['This Month00', 'Total12']);
  await expect(app.getByText('FEB', { exact: true })).toBeVisible();
  await press(app, 'Years');
  await expect(counts).toHaveText(['This Year12', 'Total219']);
  await expect(app.getByText('2026', { exact: true })).toBeVisible();
  await app.getByRole('tab', { name: 'Info' }).click();
  await club.addRule({ method: 'GET', path: '/customers/1001', answer: { status: 500 } });
  await app.getByLabel('Profile', { exact: true }).click();
  await expect
    .poll(() => club.requests('GET', '/customers/1001'))
    .toContainEqual(expect.objectContaining({ status: 500 }));
  await expect(counts).toHaveText(['This Year12', 'Total219']);

  await club.addRule({ method: 'GET', path: '/customers/1001/workoutssummary', answer: { status: 500 } });
  await press(app, 'Months');
  await press(app, 'TRY AGAIN');
  await expect(counts).toHaveText(['This Month00', 'Total12']);
});

test('a guest sees an example of a profile, and leaves it for the login', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('link', { name: 'explore' }).click();
  await expect(app.getByText('ACCESS ALL YOUR PERSONAL STATISTICS AND MORE')).toBeHidden();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByTestId('test:id/guest_login_modal_login_button').click();
  await expect(app.getByLabel('Password', { exact: true })).toBeVisible();
});
