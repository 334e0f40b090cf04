/*
 * Tests editing and viewing the profile, also against slow, failing or outdated responses. The
 * edit tests reach the form through the settings and save it, and then `getProfileUpdates` reads
 * from the server which PUT bodies arrived, so they check what was sent as well as what is shown.
 * Tests for late responses follow one order: set up the delay, start listening for the response,
 * cause it, and look at the page after it has arrived. The last two tests cover the visit counts
 * and a guest's way back.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, replaceInResponses, test } from './club';
import { openProfile, openSettings, press } from './memberPages';

const personalNumberField = (app: Page) => app.getByTestId('swedish number input');
const firstNameField = (app: Page) => app.getByLabel('First Name');
const pressSave = (app: Page) => press(app, 'SAVE');

/** Removes the member's personal number and gender on the server, and opens the profile for editing. Then unticks the
 * checkbox for members without a personal number, so that a test can enter a new one. */
const editProfileWithoutPersonalNumber = async (app: Page, club: Club, firstName: string, memberId: number) => {
  await club.changeRecord('members', memberId, { ssn: null, sex: null });
  await openProfile(app, firstName);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  await app.getByRole('checkbox').click();
};

/**
 * Returns the bodies in the order of arrival, including those of refused requests. `toMatchObject`
 * on this array also fails if its length differs, so one expected entry means one PUT.
 */
const getProfileUpdates = async (club: Club, memberId: number) =>
  (await club.getRequests('PUT', `/customers/${memberId}`)).map(({ body }) => body);

test('the profile shows the data for the latest personal number, even if an earlier lookup finishes later', async ({
  app,
  club,
}) => {
  await editProfileWithoutPersonalNumber(app, club, 'anna', 1001);
  await personalNumberField(app).fill('8503024715');
  await expect(app.getByText('Your ssn is already registered')).toBeVisible();
  // This press must send nothing. The test expects a single PUT at its end, which the second SAVE
  // sends.
  await pressSave(app);

  await personalNumberField(app).fill('8001011231');
  await expect(firstNameField(app)).toHaveValue('Frida');
  await expect(firstNameField(app)).not.toBeEditable();

  // The app sends the number with a hyphen: 8001011242 is typed, and 800101-1242 is looked up. The
  // fault and the listener have to use that form.
  const numberWithLateResponse = '800101-1242';
  await club.addFault({
    method: 'GET',
    path: '/services/personlookup',
    query: { ssn: numberWithLateResponse },
    delay: 1000,
  });
  const lateResponse = app.waitForResponse((response) => response.url().includes(numberWithLateResponse));
  await personalNumberField(app).fill('8001011242');
  // Entered while the lookup of the previous number is held back for a second, so its own lookup
  // can finish first.
  await personalNumberField(app).fill('9202021235');
  // The earlier lookup must have finished, or the check below could pass before it has had a
  // chance to overwrite 'Anna'.
  await lateResponse;
  await app.getByRole('radio', { name: 'Female' }).click();
  await pressSave(app);
  await expect(personalNumberField(app)).not.toBeEditable();
  await expect(firstNameField(app)).toHaveValue('Anna');
  expect(await getProfileUpdates(club, 1001)).toMatchObject([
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

test('a member whose personal number is refused can save the profile only without one', async ({ app, club }) => {
  await editProfileWithoutPersonalNumber(app, club, 'anna', 1001);
  // Slows the check of the number down, so that SAVE is pressed before the result is known.
  await club.addFault({ method: 'GET', path: '/services/personlookup', query: { ssn: '850302-4715' }, delay: 1500 });
  await personalNumberField(app).fill('8503024715');
  await pressSave(app);
  await expect(app.getByText('Your ssn is already registered')).toBeVisible();
  expect(await getProfileUpdates(club, 1001), 'before the number has been checked').toEqual([]);

  // Ticks the checkbox that the helper has unticked, which declares that there is no personal
  // number.
  await app.getByRole('checkbox').click();
  await pressSave(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  expect(await getProfileUpdates(club, 1001)).toHaveLength(1);
});

test('a pasted phone number sets the country code', async ({ app, club }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  // The app has to split off +45 as the country code and drop the spaces, which leaves 20123456.
  await app.getByLabel('Mobile phone', { exact: true }).fill('+45 20 12 34 56');
  await pressSave(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  expect(await getProfileUpdates(club, 1001)).toMatchObject([{ mobilePhone: { number: '20123456', countryCode: 45 } }]);
});

test('a member whose gender is stored as an empty string can choose one', async ({ app, club }) => {
  // Changes the responses and not the record, so the server keeps 'female' while the app reads an
  // empty string.
  await replaceInResponses(app, '/customers/1001', '"sex":"female"', '"sex":""');
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  await app.getByRole('radio', { name: 'Female' }).click();
  await expect(app.getByRole('radio', { name: 'Female' })).toBeChecked();
  await pressSave(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  expect(await getProfileUpdates(club, 1001)).toMatchObject([{ sex: 'female' }]);
});

test('a Danish member can correct a CPR number, and sees which field the server refuses', async ({ app, club }) => {
  await editProfileWithoutPersonalNumber(app, club, 'dorte', 1005);
  const numberWithLateResponse = '999999-2346';
  await club.addFault({
    method: 'GET',
    path: '/services/validate/ssn',
    query: { ssn: numberWithLateResponse },
    delay: 1000,
  });
  const lateResponse = app.waitForResponse((response) => response.url().includes(numberWithLateResponse));
  await personalNumberField(app).fill('9999992346');
  // The first six digits are day, month and year: 230487 is 23 April 1987, shown below as
  // 04/23/1987.
  await personalNumberField(app).fill('2304872346');
  await expect(app.getByText('04/23/1987')).toBeVisible();
  await lateResponse;
  await app.getByLabel('Address').fill('Quay 7');
  await app.getByLabel('Mobile phone', { exact: true }).fill('20123');
  await pressSave(app);
  await expect(app.getByText('You have entered too few characters.')).toBeVisible();
  // Checked after the late response for 9999992346, whose verdict must not be shown for the number
  // that replaced it.
  await expect(app.getByText('Invalid CPR number.')).toBeHidden();

  await app.getByLabel('Mobile phone', { exact: true }).fill('20123456');
  // The phone number was entered without a country code, so Denmark is picked to get 45.
  await app.getByRole('button', { name: 'Mobile phone +' }).click();
  await app.getByTestId('test:id/country_picker_modal_search_input').fill('Denmark');
  await app.getByRole('menuitem').click();
  const takenNumberError = {
    errorCode: 'INVALID_INPUT',
    fieldErrors: [{ field: 'ssn', errorCode: 'SSN_ALREADY_EXISTS' }],
  };
  await club.addFault({ method: 'PUT', path: '/customers/1005', answer: { status: 400, body: takenNumberError } });
  await pressSave(app);
  await expect(app.getByTestId('Invalid input parameter.')).toBeVisible();
  await expect(app.getByText('The personal identity number is already in use by another customer.')).toBeVisible();

  await app.getByTestId('test:id/close_toast_msg').click(); // the toast covers the button
  await pressSave(app);
  await expect(app.getByTestId('Successfully updated the details!')).toBeVisible();
  await expect(app.getByRole('checkbox')).toBeHidden();
  // Looks at the last PUT, because the refused one is recorded too.
  expect((await getProfileUpdates(club, 1005)).at(-1)).toMatchObject({
    ssn: '2304872346',
    birthDate: '1987-04-23',
    shippingAddress: { street: 'Quay 7', country: 'DK' },
    mobilePhone: { number: '20123456', countryCode: 45 },
  });
});

test('a profile change is not undone by a late response to an earlier request', async ({ app, club }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  const addressField = app.getByLabel('Address');
  const saveAddress = async (address: string) => {
    await press(app, 'Edit');
    await addressField.fill(address);
    await pressSave(app);
    await expect(addressField).not.toBeEditable();
    await expect(addressField).toHaveValue(address);
    await app.getByTestId('test:id/close_toast_msg').click(); // the toast covers the button
  };
  // An empty function that the promise below replaces at once, because a promise runs its callback
  // immediately. Calling it later releases all GET responses held back.
  let sendDelayedResponses = () => {};
  const delay = new Promise<void>((resolve) => {
    sendDelayedResponses = resolve;
  });
  // Delays the responses here and not on the server (`addFault`), because the browser would hold back the PUT until the
  // server has responded to the GET of the same URL.
  await app.route('**/customers/1001', async (route) => {
    if (route.request().method() !== 'GET') return route.fallback();
    // Fetches before waiting, so each held response contains the profile as it was at the time of
    // the request. Fetching after the wait would return the newest address and test nothing.
    const response = await route.fetch();
    await delay;
    await route.fulfill({ response });
  });
  await saveAddress('Quay 7');
  await saveAddress('Quay 8');
  const lateResponse = app.waitForResponse('**/customers/1001');
  sendDelayedResponses();
  await lateResponse;
  await press(app, 'Edit');
  // Changes the city alone, so the street in the third PUT shows which address the app still
  // holds. An outdated response would bring back an older one than Quay 8.
  await app.getByLabel('City').fill('Harbour Town');
  await pressSave(app);
  await expect(addressField).not.toBeEditable();
  const addresses = [{ street: 'Quay 7' }, { street: 'Quay 8' }, { street: 'Quay 8', city: 'Harbour Town' }];
  expect(await getProfileUpdates(club, 1001)).toMatchObject(addresses.map((shippingAddress) => ({ shippingAddress })));
});

test('the profile shows visits by week, month and year, and can reload them after an error', async ({ app, club }) => {
  await openProfile(app);
  await expect(
    app.getByRole('button', { name: 'your cart' }),
    'the cart button of the Explore tab, which is hidden now',
  ).toBeHidden();
  const visitCounts = app.getByTestId('information box in profile page');
  // Label and number of a box run together in its text: 'This Week00' is 'This Week' and '00'.
  await expect(visitCounts).toHaveText(['This Week00', 'Total12']);
  await app.getByRole('button', { name: '8: 02 Visits' }).click();
  await expect(app.getByText('02 Visits', { exact: true })).toBeVisible();
  await press(app, 'Months');
  await expect(visitCounts).toHaveText(['This Month00', 'Total12']);
  await expect(app.getByText('FEB', { exact: true })).toBeVisible();
  await press(app, 'Years');
  await expect(visitCounts).toHaveText(['This Year12', 'Total219']);
  await expect(app.getByText('2026', { exact: true })).toBeVisible();
  await app.getByRole('tab', { name: 'Info' }).click();
  await club.addFault({ method: 'GET', path: '/customers/1001', answer: { status: 500 } });
  await app.getByLabel('Profile', { exact: true }).click();
  // Waits until the failed reload is on record. Otherwise the counts could be checked before the
  // error.
  await expect
    .poll(() => club.getRequests('GET', '/customers/1001'))
    .toContainEqual(expect.objectContaining({ status: 500 }));
  // A failed reload of the member must leave the counts loaded earlier in place.
  await expect(visitCounts).toHaveText(['This Year12', 'Total219']);

  // Here the counts themselves fail to load, once, when the period changes.
  await club.addFault({ method: 'GET', path: '/customers/1001/workoutssummary', answer: { status: 500 } });
  await press(app, 'Months');
  await press(app, 'TRY AGAIN');
  await expect(visitCounts).toHaveText(['This Month00', 'Total12']);
});

test('a guest who opens the profile can return to Explore or log in', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('link', { name: 'explore' }).click();
  await expect(app.getByText('ACCESS ALL YOUR PERSONAL STATISTICS AND MORE')).toBeHidden();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByTestId('test:id/guest_login_modal_login_button').click();
  await expect(app.getByLabel('Password', { exact: true })).toBeVisible();
});
