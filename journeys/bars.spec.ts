/*
 * Checks that a phone's system bars don't cover what a member needs at the edges of a page. One
 * test per table entry opens a screen in a small window, scrolls down, and waits until the last
 * element ends above the navigation bar. A separate test compares the back button's position with
 * the status bar and with "Edit".
 */
import type { Locator, Page } from '@playwright/test';
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { expect, logIn, SAFE_AREA_INSETS, test } from './club';
import { openProfile, openSettings, press } from './memberPages';
import { navigateToScreen } from './openScreen';

/** Too small for the pages' content, so that they scroll. */
const SMALL_SCREEN = { width: 390, height: 480 };
const NAVIGATION_BAR_TOP = SMALL_SCREEN.height - SAFE_AREA_INSETS.bottom;

/**
 * Both positions are `NaN` if the element has no box, so that the comparisons below fail instead
 * of passing by accident. A box at y 380 with height 40 has its middle at 400 and its bottom at
 * 420.
 */
const getVerticalPosition = async (target: Locator) => {
  const { y = Number.NaN, height = 0 } = (await target.boundingBox()) ?? {};
  return { middle: y + height / 2, bottom: y + height };
};

type LastElement = { element: string; screen: ScreenName; params?: object; getElement: (app: Page) => Locator };
const tenClasses = { id: 601, name: 'Ten Classes', description: 'Valid for a year.' };
const lastElements: LastElement[] = [
  {
    element: 'the last invoice in the list',
    screen: 'Transactions',
    getElement: (app) => app.getByTestId(/table_row_\d+/).last(),
  },
  {
    element: 'the button below a group of offers',
    screen: 'WebCategoryDetails',
    params: { webCategoryId: 4 },
    getElement: (app) => app.getByRole('button', { name: 'OKAY' }),
  },
  {
    element: "the description at the end of a value card's page",
    screen: 'ValueCardDetailScreen',
    params: { businessUnitId: 1, valueCard: tenClasses },
    getElement: (app) => app.getByText(tenClasses.description),
  },
];
for (const { element, screen, params, getElement } of lastElements) {
  test(`${element} can be scrolled above the phone's navigation bar`, async ({ app }) => {
    await app.setViewportSize(SMALL_SCREEN);
    await logIn(app);
    await app.getByRole('tab').first().waitFor();
    await navigateToScreen(app, screen, params);
    await getElement(app).waitFor({ state: 'attached' });
    // The wheel scrolls what is under the pointer, so the pointer must be inside the page first.
    await app.mouse.move(200, 400);
    await app.mouse.wheel(0, 5000);
    // `wheel` doesn't wait for the scrolling to end, so the position is polled.
    await expect
      .poll(async () => (await getVerticalPosition(getElement(app))).bottom)
      .toBeLessThanOrEqual(NAVIGATION_BAR_TOP);
  });
}

test('the back button of the personal data page is level with "Edit", and below the status bar', async ({ app }) => {
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  const editPosition = await getVerticalPosition(app.getByRole('button', { name: 'Edit', exact: true }));
  const backPosition = await getVerticalPosition(app.getByRole('button', { name: 'Back', exact: true }));
  expect(backPosition.middle).toBeGreaterThan(SAFE_AREA_INSETS.top);
  expect(Math.abs(backPosition.middle - editPosition.middle)).toBeLessThan(10);
});
