import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { press } from './memberPages';
import { goToScreen } from './openScreen';
import { pull } from './pullToRefresh';

const choose = async (app: Page, drawer: 'region' | 'facility', option: string) => {
  await app.getByTestId(`test:id/${drawer}_dropdown`).click();
  await app.getByRole('dialog').getByText(option, { exact: true }).click();
};

test('a member reads the opening hours of another facility, and comes back to the own', async ({ app, club }) => {
  await logIn(app);
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');

  await choose(app, 'region', 'ALL');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await choose(app, 'facility', 'Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await choose(app, 'region', 'North');
  await expect(app.getByTestId('test:id/facility_dropdown')).not.toContainText('Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await choose(app, 'facility', 'Button Mill');
  await expect(app.getByText('Made by otters, for otters.')).toBeVisible();
  await expect(app.getByText('Opening Hours')).toBeHidden();

  await pull(app);
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');
  const asked = await club.requests('GET', '/messages/openingHours');
  expect(asked.map(({ query }) => query.businessUnit)).toEqual(['1', '6', '2', '1']);
});

test('a facility that cannot be asked gives way to the last one', async ({ app, club }) => {
  await logIn(app);
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await club.addRule({ method: 'GET', path: '/messages/appInfo', answer: { status: 500 } });
  await choose(app, 'facility', 'Button Mill');
  await expect.poll(() => club.requests('GET', '/messages/appInfo')).toHaveLength(2);
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
});

test('a facility that cannot be asked bears no texts of another, which was read before', async ({ app, club }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Info', { exact: true }).click();
  await choose(app, 'region', 'ALL');
  await choose(app, 'facility', 'Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByTestId('test:id/guest_login_modal_login_button').click();
  await logIn(app);
  await club.addRule({ method: 'GET', path: '/messages/appInfo', answer: { status: 500 } });
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await expect(app.getByText('Weekends 7–20')).toBeHidden();
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();

  const bookingTerms = { method: 'GET', path: '/messages/bookingTerms' };
  await club.addRule({ ...bookingTerms, delay: 60_000 });
  await goToScreen(app, 'InfoDetail', { businessUnitId: 6 });
  await app.getByRole('button', { name: 'Back' }).click();
  const lateAnswer = app.waitForResponse(/bookingTerms/);
  await club.endRules();
  await lateAnswer;
  await club.addRule({ ...bookingTerms, answer: { status: 500 } });
  await goToScreen(app, 'InfoDetail', { businessUnitId: 1 });
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('Come on time')).toBeVisible();
});
