/*
 * Runs the app in a browser to check what it gives people who use a screen reader, a keyboard or
 * reduced motion. The tests log in or go in as a guest, then look at accessible names, key presses
 * and the places of elements. Two small helpers find the Yoga card and measure where it stands, so
 * that one test can compare its place before and after a late answer.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, test } from './club';

const yoga = (app: Page) => app.getByRole('link', { name: 'Yoga' });
/**
 * Whole pixels keep fractions of layout out of the exact comparison below. Without a box the
 * result is NaN, and toBe takes two NaNs as equal, so the card must be visible before it is first
 * measured.
 */
const topOf = async (app: Page) => Math.round((await yoga(app).boundingBox())?.y ?? Number.NaN);

test('what is heard is what is seen: names first, and what they do after them', async ({ app }) => {
  await expect(app.getByLabel('E-mail or member number')).toHaveAccessibleName('E-mail or member number');
  await logIn(app);
  await expect(yoga(app)).toHaveAccessibleName(/^Yoga Stretch, breathe/);
  await expect(yoga(app)).toHaveAccessibleDescription(/redirect to the Yoga/);
  await expect(app.getByRole('heading', { name: 'Train' })).toBeVisible();
  // The club's name and slogan come before its offers.
  const order = await app.evaluate(() => {
    const [slogan, list] = ['app_slogan', 'explore_section_list'].map((id) =>
      document.querySelector(`[data-testid="test:id/${id}"]`),
    );
    return slogan && list && slogan.compareDocumentPosition(list);
  });
  // An exact 4 also rules out nesting: a list inside the slogan would give 20. If either element
  // is absent, the value is null and the test fails.
  expect(order).toBe(4); // the list follows

  await app.getByRole('tab', { name: 'My Bookings 7' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  await expect(app.getByRole('dialog', { name: 'Choose region' })).toBeVisible();
  await expect(app.getByRole('radio', { name: 'North', exact: true })).toBeChecked();
});

test('the space bar presses what Enter presses', async ({ app }) => {
  // Browsers follow a focused link on Enter but not on the space bar, so the app has to handle
  // this key itself.
  await app.getByRole('link', { name: 'Explore as a guest' }).press(' ');
  await app.getByRole('tab', { name: 'Info' }).press(' ');
  await app.getByRole('button', { name: 'Choose your region North' }).press(' ');
  await app.getByRole('radio', { name: 'South', exact: true }).press(' ');
  await expect(app.getByRole('button', { name: 'Choose your region South' })).toBeVisible();
});

test('notices that come late leave the cards where they are, and the tab leads back to the top', async ({
  app,
  club,
}) => {
  // Must be set before the login, so that the cards are on screen while the subscriptions are
  // still held back.
  await club.addRule({ method: 'GET', path: '/customers/*/subscriptions', times: null, delay: 60_000 });
  await logIn(app, 'bo');
  await expect(yoga(app)).toBeVisible();
  const before = await topOf(app);
  await club.endRules(); // what was held back goes out
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
  // The place is measured from the top of the viewport, so it stays equal only if the notice
  // pushes nothing down in view.
  expect(await topOf(app)).toBe(before);

  await app.getByRole('tab', { name: 'Explore' }).click();
  // At the top of the page the notice takes up room above the cards, so the card now stands lower
  // than before.
  await expect.poll(() => topOf(app)).toBeGreaterThan(before);
  // Scrolls the notice out of view first, so that the second press of the tab has something to
  // undo.
  await app.getByText('House Rules', { exact: true }).scrollIntoViewIfNeeded();
  await expect(app.getByText(/^Actions required!/)).not.toBeInViewport();
  await app.getByRole('tab', { name: 'Explore' }).click();
  await expect(app.getByText(/^Actions required!/)).toBeInViewport();
});

test('who wants less movement sees sheets appear and icons stand still', async ({ app }) => {
  await app.emulateMedia({ reducedMotion: 'reduce' });
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('tab', { name: 'Info' }).click();
  await app.getByRole('button', { name: 'Choose your region North' }).click();
  const sheet = app.getByRole('dialog').getByRole('heading', { name: 'Choose region' });
  const place = await sheet.boundingBox();
  // A sheet that slid in would have moved during this second of the page's clock.
  await app.clock.runFor(1000);
  expect(await sheet.boundingBox()).toEqual(place);
  // The blurred page behind the sheet has a transition of one frame, by which its browser sees that it fades.
  await expect.poll(() => app.evaluate(() => document.getAnimations().length)).toBe(0);
});
