/*
 * Checks the wide layout: the app runs in a 390 × 844 `iframe` inside a 1440 × 900 page, so the
 * test finds elements through `phone` but goes back in the outer page's history.
 */
import { expect, logIn, test } from './club';
import { openSettings } from './memberPages';

test.use({ viewport: { width: 1440, height: 900 }, isMobile: false });

test("a wide window shows the app in a phone-sized frame, where the browser's back button works", async ({ app }) => {
  const phone = app.frameLocator('iframe');
  const size = await app.locator('iframe').evaluate((frame) => [frame.clientWidth, frame.clientHeight]);
  expect(size).toEqual([390, 844]);

  await logIn(phone);
  const exploreTab = phone.getByRole('tab', { name: 'explore' });
  await phone.getByRole('tab', { name: 'profile' }).click();
  await openSettings(phone);
  await expect(exploreTab).toBeHidden();

  const pressBack = () => app.evaluate(() => history.back());
  await pressBack();
  await expect(exploreTab).toBeVisible();
  // The first step back closes only the settings, so the profile tab is still selected.
  await expect(exploreTab).toHaveAttribute('aria-selected', 'false');
  await pressBack();
  await expect(exploreTab).toHaveAttribute('aria-selected', 'true');
});
