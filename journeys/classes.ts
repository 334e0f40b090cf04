import type { Locator, Page } from '@playwright/test';
import { expect, logIn } from './club';
import { press } from './memberPages';

export const openTab = (app: Page, name: string) => app.getByRole('tab', { name: new RegExp(name, 'i') }).click();

/** Checks only the first match, because toasts and hints repeat their text for screen readers. */
export const expectText = (app: Page, text: string | RegExp) => expect(app.getByText(text).first()).toBeVisible();

/** Finds the first visible card of a class or service, in the schedule or among the member's bookings. */
export const getCard = (app: Page, name: string) =>
  app
    .getByTestId(`test:id/card_item_${name.toLowerCase().replaceAll(' ', '_')}`)
    .filter({ visible: true })
    .first();

/** Scrolls down until the target is visible. Before that it may not exist, because lists render only nearby entries. */
export const scrollUntilVisible = async (app: Page, target: Locator) => {
  await app.mouse.move(200, 500);
  await expect(async () => {
    if (!(await target.isVisible())) await app.mouse.wheel(0, 400);
    await expect(target).toBeVisible({ timeout: 100 });
  }).toPass();
};

/** Selects the member's preferred facilities. The schedule asks for them when it is opened for the first time. */
export const chooseFacilities = async (app: Page, facilities: string[]) => {
  for (const name of facilities) await app.getByText(name, { exact: true }).click();
  await press(app, 'Save');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
};

/** Opens the schedule for the first time, and answers its question about preferred facilities. */
export const openSchedule = async (app: Page, facilities = ['Apple Yard']) => {
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await chooseFacilities(app, facilities);
};

/** Shows the week from Monday, 8 March. On that day Anna has no bookings yet. */
export const showNextWeek = async (app: Page) => {
  await app.getByTestId('test:id/week_right_arrow').click();
  await expect(app.getByText('Mon. 08, March')).toBeVisible();
};

/** Logs in and opens the page of a class on Monday, 8 March. */
export const openClass = async (app: Page, name: string, firstName = 'anna') => {
  await logIn(app, firstName);
  await openSchedule(app);
  await showNextWeek(app);
  await getCard(app, name).click();
  await expect(app.getByTestId('test:id/group_activity_detail_page')).toBeVisible();
};
