/*
 * Checks which facility's texts Info shows when the member selects another one, refreshes, logs in
 * or meets a failed load. The facilities are told apart by their texts: "Weekends 8–20" belongs to
 * Apple Yard, and "Weekends 7–20" to Fern Fjord. Server faults and the log of requests show what
 * the app does when answers fail or come late.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';
import { press } from './memberPages';
import { navigateToScreen } from './openScreen';
import { pullToRefresh } from './pullToRefresh';

/**
 * Searches for the option inside the dialog, because the same name may also be on the page behind
 * it, such as in the dropdown itself.
 */
const selectOption = async (app: Page, drawer: 'region' | 'facility', option: string) => {
  await app.getByTestId(`test:id/${drawer}_dropdown`).click();
  await app.getByRole('dialog').getByText(option, { exact: true }).click();
};

test("Info shows the selected facility's texts until pull-to-refresh returns to the member's own facility", async ({
  app,
  club,
}) => {
  await logIn(app);
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');

  await selectOption(app, 'region', 'ALL');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await selectOption(app, 'facility', 'Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await selectOption(app, 'region', 'North');
  // Selecting a region changes what the dropdown shows, but the texts of Fern Fjord stay until
  // another facility is selected.
  await expect(app.getByTestId('test:id/facility_dropdown')).not.toContainText('Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await selectOption(app, 'facility', 'Button Mill');
  await expect(app.getByText('Made by otters, for otters.')).toBeVisible();
  await expect(app.getByText('Opening Hours')).toBeHidden();

  await pullToRefresh(app);
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');
  const requests = await club.getRequests('GET', '/messages/openingHours');
  // The requests in order: 1 when Info opens, 6 for Fern Fjord, 2 for Button Mill, and 1 again
  // after the refresh. The two changes of region add none.
  expect(requests.map(({ query }) => query.businessUnit)).toEqual(['1', '6', '2', '1']);
});

test("Info goes back to the previous facility if the selected one's texts fail to load", async ({ app, club }) => {
  await logIn(app);
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
  await club.addFault({ method: 'GET', path: '/messages/appInfo', answer: { status: 500 } });
  await selectOption(app, 'facility', 'Button Mill');
  // The first request came from opening Info, and the second is for Button Mill. Without this
  // wait, the next checks could pass before the app has even asked, because Apple Yard was shown
  // before too.
  await expect.poll(() => club.getRequests('GET', '/messages/appInfo')).toHaveLength(2);
  await expect(app.getByTestId('test:id/facility_dropdown')).toContainText('Apple Yard');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();
});

test("a facility whose texts fail to load does not show another facility's texts", async ({ app, club }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByLabel('Info', { exact: true }).click();
  await selectOption(app, 'region', 'ALL');
  await selectOption(app, 'facility', 'Fern Fjord');
  await expect(app.getByText('Weekends 7–20')).toBeVisible();
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByTestId('test:id/guest_login_modal_login_button').click();
  await logIn(app);
  // The guest has just seen the texts of Fern Fjord. When the member's own texts fail to load,
  // those must not appear in their place.
  await club.addFault({ method: 'GET', path: '/messages/appInfo', answer: { status: 500 } });
  await app.getByLabel('Info', { exact: true }).click();
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await expect(app.getByText('Weekends 7–20')).toBeHidden();
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('Weekends 8–20')).toBeVisible();

  const bookingTerms = { method: 'GET', path: '/messages/bookingTerms' };
  // Holds back the texts of facility 6 until their page has been left, so that they arrive when
  // nobody is waiting for them.
  await club.addFault({ ...bookingTerms, delay: 60_000 });
  await navigateToScreen(app, 'InfoDetail', { businessUnitId: 6 });
  await app.getByRole('button', { name: 'Back' }).click();
  // Not awaited yet: the wait must begin before the faults are cleared, or a response that comes
  // in between would be missed.
  const lateResponse = app.waitForResponse(/bookingTerms/);
  await club.clearFaults();
  await lateResponse;
  // Added only after the late response, so that it meets the request of facility 1. If the app
  // showed the late texts there, the page would have no TRY AGAIN button to press.
  await club.addFault({ ...bookingTerms, answer: { status: 500 } });
  await navigateToScreen(app, 'InfoDetail', { businessUnitId: 1 });
  await press(app, 'TRY AGAIN');
  await expect(app.getByText('Come on time')).toBeVisible();
});
