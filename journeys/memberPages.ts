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

/** The member looks at something else on the phone for so long, and comes back to the app. */
export const lookElsewhere = async (app: Page, duration: string) => {
  const show = (visibility: DocumentVisibilityState) =>
    app.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  await show('hidden');
  await app.clock.fastForward(duration);
  await show('visible');
};
