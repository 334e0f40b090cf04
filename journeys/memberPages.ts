import type { Page } from '@playwright/test';
import { logIn } from './club';

export const openProfile = async (app: Page, firstName = 'anna') => {
  await app.evaluate(() => globalThis.phone?.permissions.set('notifications', 'granted'));
  await logIn(app, firstName);
  await app.getByLabel('profile', { exact: true }).click();
};

/** From the Profile tab. */
export const openSettings = (app: Page) => app.getByRole('button', { name: 'This is the settings button' }).click();
