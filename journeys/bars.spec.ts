import type { Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { BARS, expect, logIn, test } from './club';
import { openProfile, openSettings, press } from './memberPages';
import { goToScreen } from './openScreen';

/** Shorter than what the pages hold. */
const SMALL = { width: 390, height: 480 };

const ends: { what: string; screen: ScreenName; params?: object; last: (app: Page) => ReturnType<Page['locator']> }[] =
  [
    {
      what: 'the last of the invoices',
      screen: 'Transactions',
      last: (app) => app.getByTestId(/table_row_\d+/).last(),
    },
    {
      what: 'what leads back from a group of offers',
      screen: 'WebCategoryDetails',
      params: { webCategoryId: 4 },
      last: (app) => app.getByRole('button', { name: 'OKAY' }),
    },
    {
      what: "the end of a value card's page",
      screen: 'ValueCardDetailScreen',
      params: { businessUnitId: 1, valueCard: { id: 601, name: 'Ten Classes', description: 'Valid for a year.' } },
      last: (app) => app.getByTestId('test:id/valueCard_detail_page_description'),
    },
  ];
for (const { what, screen, params, last } of ends) {
  test(`${what} comes out from under the phone's keys`, async ({ app }) => {
    await app.setViewportSize(SMALL);
    await logIn(app);
    await app.getByRole('tab').first().waitFor();
    await goToScreen(app, screen, params);
    await expect(last(app)).toBeAttached();
    await app.mouse.move(200, 400);
    await app.mouse.wheel(0, 5000);
    const getEnd = async () => {
      const { y = Number.NaN, height = 0 } = (await last(app).boundingBox()) ?? {};
      return y + height;
    };
    await expect.poll(getEnd).toBeLessThanOrEqual(SMALL.height - BARS.bottom);
  });
}

test('the way back from the personal data stands beside "Edit", below the clock', async ({ app }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  const middleOf = async (name: string) => {
    const { y = Number.NaN, height = 0 } = (await app.getByRole('button', { name, exact: true }).boundingBox()) ?? {};
    return y + height / 2;
  };
  await expect(app.getByRole('button', { name: 'Edit' })).toBeVisible();
  expect(Math.abs((await middleOf('Back')) - (await middleOf('Edit')))).toBeLessThan(10);
  expect(await middleOf('Back')).toBeGreaterThan(BARS.top);
});
