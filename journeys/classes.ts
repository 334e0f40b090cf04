import type { Locator, Page } from '@playwright/test';
import { expect, logIn } from './club';
import { press } from './memberPages';

export const openTab = (app: Page, name: string) => app.getByRole('tab', { name: new RegExp(name, 'i') }).click();

/** Toasts and hints repeat their text for screen readers. */
export const see = (app: Page, text: string | RegExp) => expect(app.getByText(text).first()).toBeVisible();

/** A card of the schedule or of the own bookings; of several, the first. */
export const getCard = (app: Page, name: string) =>
  app
    .getByTestId(`test:id/card_item_${name.toLowerCase().replaceAll(' ', '_')}`)
    .filter({ visible: true })
    .first();

/** The lists draw only what is near. */
export const scrollTo = async (app: Page, target: Locator) => {
  await app.mouse.move(200, 500);
  await expect(async () => {
    if (!(await target.isVisible())) await app.mouse.wheel(0, 400);
    await expect(target).toBeVisible({ timeout: 100 });
  }).toPass();
};

export const chooseFacilities = async (app: Page, facilities: string[]) => {
  for (const name of facilities) await app.getByText(name, { exact: true }).click();
  await press(app, 'Save');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
};

export const openSchedule = async (app: Page, facilities = ['Apple Yard']) => {
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await chooseFacilities(app, facilities);
};

/** Next week begins with a Monday on which the member has nothing yet. */
export const showNextWeek = async (app: Page) => {
  await app.getByTestId('test:id/week_right_arrow').click();
  await expect(app.getByText('Mon. 08, March')).toBeVisible();
};

export const openClass = async (app: Page, name: string, member = 'anna') => {
  await logIn(app, member);
  await openSchedule(app);
  await showNextWeek(app);
  await getCard(app, name).click();
  await expect(app.getByTestId('test:id/group_activity_detail_page')).toBeVisible();
};
