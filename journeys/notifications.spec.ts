import type { Page } from '@playwright/test';
import type { PermissionStatus } from '../src/platform/permissions.types';
import { expect, logIn, test } from './club';

test.use({ notifications: 'denied' });

const missOut = (app: Page) => app.getByRole('button', { name: 'MISS OUT' });
const exploreTab = (app: Page) => app.getByLabel('Explore', { exact: true });

const willAnswer = (app: Page, answer: PermissionStatus) =>
  app.evaluate((status) => globalThis.phone?.permissions.willAnswer('notifications', status), answer);

const sayYes = async (app: Page) => {
  await expect(app.getByText('Allow "Merry Otter Club" to send you push notifications')).toBeVisible();
  await app.getByRole('button', { name: 'Yes' }).click();
};

test('a newcomer allows notifications', async ({ app }) => {
  await logIn(app, 'nora');
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  await app.getByRole('button', { name: 'No', exact: true }).click();
  await expect(exploreTab(app)).toBeHidden();
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  await sayYes(app);
  await expect(exploreTab(app)).toBeVisible();
  await expect(missOut(app)).toBeHidden();
});

test('who has refused in the system is led to its settings', async ({ app }) => {
  await willAnswer(app, 'blocked');
  await logIn(app, 'nora');
  await app.getByRole('button', { name: 'NOTIFY ME' }).click();
  await sayYes(app);
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual([]);
  await sayYes(app);
  await expect(exploreTab(app)).toBeVisible();
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual(['app']);
});

test('who would rather miss out is not asked again', async ({ app }) => {
  await logIn(app, 'nora');
  await missOut(app).click();
  await expect(exploreTab(app)).toBeVisible();
  expect(await app.evaluate(() => globalThis.phone?.permissions.get('notifications'))).toBe('denied');
  await app.reload();
  await expect(exploreTab(app)).toBeVisible();
  await app.waitForLoadState('networkidle');
  await expect(missOut(app)).toBeHidden();
});
