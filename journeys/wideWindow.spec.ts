import { expect, logIn, test } from './club';
import { openSettings } from './memberPages';

test.use({ viewport: { width: 1440, height: 900 }, isMobile: false });

test('in a wide window the app stands in a phone, whose back key is the button of the browser', async ({ app }) => {
  const phone = app.frameLocator('iframe');
  const size = await app.locator('iframe').evaluate((frame) => [frame.clientWidth, frame.clientHeight]);
  expect(size).toEqual([390, 844]);

  await logIn(phone);
  const explore = phone.getByRole('tab', { name: 'explore' });
  await phone.getByRole('tab', { name: 'profile' }).click();
  await openSettings(phone);
  await expect(explore).toBeHidden();

  const pressBack = () => app.evaluate(() => history.back());
  await pressBack();
  await expect(explore).toBeVisible();
  await expect(explore).toHaveAttribute('aria-selected', 'false');
  await pressBack();
  await expect(explore).toHaveAttribute('aria-selected', 'true');
});
