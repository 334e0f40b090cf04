/*
 * Checks what the app keeps on the phone for a member: preferred facilities that last through a
 * restart once saved, and personal data that a logout removes. Two kinds of evidence are used, the
 * text on the page and the browser's storage, which readStorage turns into one string to search.
 * The last test walks through the login, the profile, the questions and the settings and checks
 * each for accessibility issues.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

const openPreferredFacilities = async (app: Page) => {
  await openSettings(app);
  await press(app, 'Preferred Facilities');
};
const saveButton = (app: Page) => app.getByRole('button', { name: 'Save' });
const preferredFacilities = (app: Page) => app.getByTestId('test:id/preferred_facility_item');
const selectFacility = (app: Page, name: string) => press(app, name);
const chooseRegion = async (app: Page, name: string) => {
  await app.getByTestId('test:id/select_your_region_dropdown').click();
  await app.getByRole('radio', { name }).click();
};

test('preferred facilities change only when the member saves them, and are kept after a restart', async ({ app }) => {
  await openProfile(app);
  await openPreferredFacilities(app);
  await expect(saveButton(app)).toBeDisabled();
  await selectFacility(app, 'Button Mill');
  // Leaves without saving. When the page is opened again the choice must be gone, so it had not
  // been stored on the first press.
  await app.getByTestId('test:id/back_button').click();
  await press(app, 'Preferred Facilities');
  await expect(preferredFacilities(app)).toBeHidden();

  await selectFacility(app, 'Button Mill');
  // Daisy Lane is chosen only after the region is widened to ALL. Clover Hill is added and then
  // removed by pressing it among the preferred ones, so Button Mill and Daisy Lane remain.
  await chooseRegion(app, 'ALL');
  await selectFacility(app, 'Daisy Lane');
  await selectFacility(app, 'Clover Hill');
  await preferredFacilities(app).filter({ hasText: 'Clover Hill' }).click();
  await app.evaluate(() => {
    // Makes one write to storage fail. The replacement puts the real method back before it throws,
    // so the first save fails, with the button still enabled for another try, and the second
    // succeeds.
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = () => {
      Storage.prototype.setItem = setItem;
      throw new Error('The device is full');
    };
  });
  await saveButton(app).click();
  await expect(saveButton(app)).toBeEnabled();
  await saveButton(app).click();
  await expect(app.getByTestId('test:id/settings_page_title')).toBeVisible();

  // After a reload the app has only its stored data to go by, so the facilities and the chosen
  // region must both come from there.
  await app.reload();
  await app.getByLabel('Profile', { exact: true }).click();
  await openPreferredFacilities(app);
  await expect(preferredFacilities(app)).toHaveText([/^Button Mill \(North\)/, /^Daisy Lane/]);
  await expect(app.getByText('Facilities in ALL')).toBeVisible();
});

/** Returns everything that the browser stores for the app, as a text. Leaves out cryptographic keys that scripts can
 * use but not read. */
const readStorage = (app: Page) =>
  app.evaluate(async () => {
    const storedData: unknown[] = [{ ...localStorage }, { ...sessionStorage }, await caches.keys()];
    for (const { name = '' } of await indexedDB.databases()) {
      const getResult = <Result>(request: IDBRequest<Result>) =>
        new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
      // Opening without a version takes the one that exists, so reading does not start an upgrade
      // of the app's database.
      const database = await getResult(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const records = await getResult(database.transaction(store).objectStore(store).getAll());
        storedData.push(records.filter((record) => !(record instanceof CryptoKey && !record.extractable)));
      }
      // An open connection would block the app from deleting or upgrading this database later.
      database.close();
    }
    return JSON.stringify(storedData);
  });

test("a logout deletes the member's data from the phone, and the next member sees nothing of it", async ({
  app,
  club,
}) => {
  await openProfile(app);
  await expect(app.getByTestId('Anna Applegate')).toBeVisible();
  // Shows that the login data is there to be found, which gives the search after the logout its
  // meaning.
  expect(await readStorage(app)).toContain('secure.AUTH_DATA');
  await openSettings(app);
  await press(app, 'Logout');
  // Answering NO must keep the member logged in: the steps that follow still use their profile.
  await press(app, 'NO');

  await press(app, 'Back');
  // Delays the answer that 'Years' asks for, so that the logout can happen while the first
  // member's request is still open.
  await club.addFault({ method: 'GET', path: '/customers/1001/workoutssummary', delay: 1500 });
  const lateResponse = app.waitForResponse(/workoutssummary/);
  await press(app, 'Years');
  await openSettings(app);
  await press(app, 'Logout');
  await press(app, 'YES');
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('');
  expect(await readStorage(app)).not.toMatch(/AUTH_DATA|Anna|Applegate|anna@/);

  await logIn(app, 'bo');
  await app.getByLabel('Profile', { exact: true }).click();
  await expect(app.getByTestId('Bo Buttons')).toBeVisible();
  // The late answer must have arrived before the page is searched, or its data could turn up after
  // the check.
  await lateResponse;
  await expect(app.getByText(/Anna|Applegate|50001/)).toHaveCount(0);
  // The choice of 'Years' must not pass to the next member either: their profile speaks of this
  // week.
  await expect(app.getByText('You haven’t been to any classes this week.')).toBeVisible();
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText(/Anna|Applegate|50001/)).toHaveCount(0);
  // AUTH_DATA is left out of this search, because the second member is logged in and has login
  // data of their own.
  expect(await readStorage(app)).not.toMatch(/Anna|Applegate|anna@/);
});

test('the login, the profile, the questions and the settings pass the accessibility checks', async ({ app }) => {
  const expectAccessiblePage = async (visibleText: string) => {
    // Waits for a text of the page before checking it, so that the issues found belong to that
    // page and not to the one before.
    await expect(app.getByText(visibleText, { exact: true }).last()).toBeVisible();
    expect.soft(await findAccessibilityIssues(app), visibleText).toEqual([]);
  };
  await expectAccessiblePage('Login with your credentials.');
  await openProfile(app);
  await expectAccessiblePage('STATISTICS');
  await press(app, 'CONTINUE');
  await expectAccessiblePage('What makes you smile?');
  await press(app, 'Back');
  await openSettings(app);
  // Each round starts on the settings page and returns to it with the back button, which the next
  // entry relies on.
  for (const [entry, visibleText] of [
    ['ACCOUNT AND SECURITY', 'change your password'],
    ['Preferred Facilities', 'Select your region'],
    ['agreements & consents', 'consents'],
    ['personal data', 'First Name'],
  ] as const) {
    await press(app, entry);
    await expectAccessiblePage(visibleText);
    await app.getByTestId('test:id/back_button').click();
  }
});
