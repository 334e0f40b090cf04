import type { Page } from '@playwright/test';
import { logIn } from './club';

export const press = (app: Page, name: string) => app.getByRole('button', { name, exact: true }).click();

/** The login page's message about a failed login. Unlike a toast, it stays visible. */
export const getLoginNotice = (app: Page) => app.getByTestId('test:id/login_notice');

/** Logs in and opens the Profile tab. */
export const openProfile = async (app: Page, firstName = 'anna') => {
  await logIn(app, firstName);
  await app.getByLabel('Profile', { exact: true }).click();
};

/** Opens the settings from the Profile tab. */
export const openSettings = (app: Pick<Page, 'getByRole'>) => app.getByRole('button', { name: 'settings' }).click();

/** Puts the app in the background for `duration`, such as `01:00:00`, and brings it back. */
export const leaveAppFor = async (app: Page, duration: string) => {
  const show = (visibility: DocumentVisibilityState) =>
    app.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  await show('hidden');
  await app.clock.fastForward(duration);
  await show('visible');
};
