/*
 * Covers the page that asks a member to allow notifications after login, with a simulated phone
 * whose permission starts as denied. A test can change the permission itself with
 * `permissions.set`, or decide with `setPermissionAnswer` what the phone replies when the app asks
 * for it. The Explore tab becoming visible is the sign that the member has got past the page.
 */
import type { Page } from '@playwright/test';
import type { PermissionStatus } from '../src/platform/permissions.types';
import { expect, logIn, test } from './club';

test.use({ notifications: 'denied' });

const missOutButton = (app: Page) => app.getByRole('button', { name: 'MISS OUT' });
const exploreTab = (app: Page) => app.getByLabel('Explore', { exact: true });

const setPermissionAnswer = (app: Page, answer: PermissionStatus) =>
  app.evaluate((status) => globalThis.phone?.permissions.willAnswer('notifications', status), answer);

const acceptNotifications = async (app: Page) => {
  await expect(app.getByText('Allow "Merry Otter Club" to send you push notifications')).toBeVisible();
  await app.getByRole('button', { name: 'Yes' }).click();
};

test('a new member who first says no to notifications can still allow them', async ({ app }) => {
  await logIn(app, 'nora');
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  // Needs `exact`, because a name is otherwise matched as a substring regardless of case, and 'No'
  // is also found in 'NOTIFY ME'.
  await app.getByRole('button', { name: 'No', exact: true }).click();
  await expect(exploreTab(app)).toBeHidden();
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  await acceptNotifications(app);
  await expect(exploreTab(app)).toBeVisible();
  await expect(missOutButton(app)).toBeHidden();
});

test("allowing notifications opens the phone's settings if the phone no longer asks for permission", async ({
  app,
}) => {
  await setPermissionAnswer(app, 'blocked');
  await logIn(app, 'nora');
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  await acceptNotifications(app);
  // The first Yes gets the answer 'blocked' and opens no settings yet. The second one does.
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual([]);
  await acceptNotifications(app);
  await expect(exploreTab(app)).toBeVisible();
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual(['app']);
});

test('a member who has allowed notifications in the settings meanwhile can leave the page', async ({ app }) => {
  await logIn(app, 'nora');
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  // Changes the permission while the app's question is already open, so what the app knew before
  // is outdated.
  await app.evaluate(() => globalThis.phone?.permissions.set('notifications', 'granted'));
  await acceptNotifications(app);
  await expect(exploreTab(app)).toBeVisible();
});

test('a member who declines notifications is not asked again after a restart', async ({ app }) => {
  await logIn(app, 'nora');
  await missOutButton(app).click();
  await expect(exploreTab(app)).toBeVisible();
  expect(await app.evaluate(() => globalThis.phone?.permissions.get('notifications'))).toBe('denied');
  await app.reload();
  await expect(exploreTab(app)).toBeVisible();
  // `toBeHidden` passes at once if the button has not appeared yet, so the page first gets time to
  // finish loading.
  await app.waitForLoadState('networkidle');
  await expect(missOutButton(app)).toBeHidden();
});
