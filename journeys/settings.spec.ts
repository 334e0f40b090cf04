import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { openProfile, openSettings, press } from './memberPages';

const openFacilities = async (app: Page) => {
  await openSettings(app);
  await press(app, 'Preferred Facilities');
};
const saveButton = (app: Page) => app.getByRole('button', { name: 'Save' });
const preferred = (app: Page) => app.getByTestId('test:id/preferred_facility_item');
const chooseFacility = (app: Page, name: string) => press(app, name);
const chooseRegion = async (app: Page, name: string) => {
  await app.getByTestId('test:id/select_your_region_dropdown').click();
  await app.getByRole('radio', { name }).click();
};

test('preferred facilities are kept over a restart, once they are saved', async ({ app }) => {
  await openProfile(app);
  await openFacilities(app);
  await expect(saveButton(app)).toBeDisabled();
  await chooseFacility(app, 'Button Mill');
  await app.getByTestId('test:id/back_button').click();
  await press(app, 'Preferred Facilities');
  await expect(preferred(app)).toBeHidden();

  await chooseFacility(app, 'Button Mill');
  await chooseRegion(app, 'ALL');
  await chooseFacility(app, 'Daisy Lane');
  await chooseFacility(app, 'Clover Hill');
  await preferred(app).filter({ hasText: 'Clover Hill' }).click();
  await app.evaluate(() => {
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

  await app.reload();
  await app.getByLabel('Profile', { exact: true }).click();
  await openFacilities(app);
  await expect(preferred(app)).toHaveText([/^Button Mill \(North\)/, /^Daisy Lane/]);
  await expect(app.getByText('Facilities in ALL')).toBeVisible();
});

/** Everything that the browser keeps for the app, but for what scripts can use without reading it. */
const readStorage = (app: Page) =>
  app.evaluate(async () => {
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, await caches.keys()];
    for (const { name = '' } of await indexedDB.databases()) {
      const settle = <Result>(request: IDBRequest<Result>) =>
        new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
      const database = await settle(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const records = await settle(database.transaction(store).objectStore(store).getAll());
        kept.push(records.filter((record) => !(record instanceof CryptoKey && !record.extractable)));
      }
      database.close();
    }
    return JSON.stringify(kept);
  });

test('after a logout nothing of the first member is left for the next one', async ({ app, club }) => {
  await openProfile(app);
  await expect(app.getByTestId('Anna Applegate')).toBeVisible();
  expect(await readStorage(app)).toContain('secure.AUTH_DATA');
  await openSettings(app);
  await press(app, 'Logout');
  await press(app, 'NO');

  await press(app, 'Back');
  await club.addRule({ method: 'GET', path: '/customers/1001/workoutssummary', delay: 1500 });
  const lateVisits = app.waitForResponse(/workoutssummary/);
  await press(app, 'Years');
  await openSettings(app);
  await press(app, 'Logout');
  await press(app, 'YES');
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue('');
  expect(await readStorage(app)).not.toMatch(/AUTH_DATA|Anna|Applegate|anna@/);

  await logIn(app, 'bo');
  await app.getByLabel('Profile', { exact: true }).click();
  await expect(app.getByTestId('Bo Buttons')).toBeVisible();
  await lateVisits;
  await expect(app.getByText(/Anna|Applegate|50001/)).toHaveCount(0);
  await expect(app.getByText('You haven’t been to any classes this week.')).toBeVisible();
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText(/Anna|Applegate|50001/)).toHaveCount(0);
  expect(await readStorage(app)).not.toMatch(/Anna|Applegate|anna@/);
});

test("the member's own pages can be used without seeing", async ({ app }) => {
  const expectNoBarriers = async (place: string) => {
    await expect(app.getByText(place, { exact: true }).last()).toBeVisible();
    expect.soft(await findBarriers(app), place).toEqual([]);
  };
  await expectNoBarriers('Login with your credentials.');
  await openProfile(app);
  await expectNoBarriers('STATISTICS');
  await press(app, 'CONTINUE');
  await expectNoBarriers('What makes you smile?');
  await press(app, 'Back');
  await openSettings(app);
  for (const [entry, place] of [
    ['ACCOUNT AND SECURITY', 'change your password'],
    ['Preferred Facilities', 'Select your region'],
    ['agreements & consents', 'consents'],
    ['personal data', 'First Name'],
  ] as const) {
    await press(app, entry);
    await expectNoBarriers(place);
    await app.getByTestId('test:id/back_button').click();
  }
});
