import type { Locator, Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { BARS, expect, logIn, test } from './club';
import { openProfile, openSettings, press } from './memberPages';
import { goToScreen } from './openScreen';

/** Shorter than what the pages hold. */
const SMALL = { width: 390, height: 480 };
const KEYS_TOP = SMALL.height - BARS.bottom;

const getPlace = async (target: Locator) => {
  const { y = Number.NaN, height = 0 } = (await target.boundingBox()) ?? {};
  return { middle: y + height / 2, end: y + height };
};

type End = { what: string; screen: ScreenName; params?: object; find: (app: Page) => Locator };
const tenClasses = { id: 601, name: 'Ten Classes', description: 'Valid for a year.' };
const ends: End[] = [
  {
    what: 'the last invoice',
    screen: 'Transactions',
    find: (app) => app.getByTestId(/table_row_\d+/).last(),
  },
  {
    what: 'the button below a group of offers',
    screen: 'WebCategoryDetails',
    params: { webCategoryId: 4 },
    find: (app) => app.getByRole('button', { name: 'OKAY' }),
  },
  {
    what: "the end of a value card's page",
    screen: 'ValueCardDetailScreen',
    params: { businessUnitId: 1, valueCard: tenClasses },
    find: (app) => app.getByText(tenClasses.description),
  },
];
for (const { what, screen, params, find } of ends) {
  test(`${what} comes out from under the phone's keys`, async ({ app }) => {
    await app.setViewportSize(SMALL);
    await logIn(app);
    await app.getByRole('tab').first().waitFor();
    await goToScreen(app, screen, params);
    await find(app).waitFor({ state: 'attached' });
    await app.mouse.move(200, 400);
    await app.mouse.wheel(0, 5000);
    await expect.poll(async () => (await getPlace(find(app))).end).toBeLessThanOrEqual(KEYS_TOP);
  });
}

test('the way back from the personal data stands beside "Edit", below the clock', async ({ app }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  const edit = await getPlace(app.getByRole('button', { name: 'Edit', exact: true }));
  const back = await getPlace(app.getByRole('button', { name: 'Back', exact: true }));
  expect(back.middle).toBeGreaterThan(BARS.top);
  expect(Math.abs(back.middle - edit.middle)).toBeLessThan(10);
});
