import type { Page } from '@playwright/test';
import { logIn } from './club';

export const press = (app: Page, name: string) => app.getByRole('button', { name, exact: true }).click();

/** What the login page says of a refusal, for as long as it holds. */
export const noticeOf = (app: Page) => app.getByTestId('test:id/login_notice');

export const openProfile = async (app: Page, firstName = 'anna') => {
  await logIn(app, firstName);
  await app.getByLabel('Profile', { exact: true }).click();
};

/** From the Profile tab. */
export const openSettings = (app: Pick<Page, 'getByRole'>) => app.getByRole('button', { name: 'settings' }).click();
