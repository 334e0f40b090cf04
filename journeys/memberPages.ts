import type { Page } from '@playwright/test';
import { logIn } from './club';

export const press = (app: Page, name: string) => app.getByRole('button', { name, exact: true }).click();

export const openProfile = async (app: Page, firstName = 'anna') => {
  await logIn(app, firstName);
  await app.getByLabel('profile', { exact: true }).click();
};

/** From the Profile tab. */
export const openSettings = (app: Page) => app.getByRole('button', { name: 'This is the settings button' }).click();
