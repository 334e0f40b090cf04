import { expect, logIn, test } from './club';

test('a member logs in, sees the tabs, and is still logged in after a restart', async ({ app, club }) => {
  await logIn(app);
  for (const tab of ['explore', 'classes', 'info', 'profile'])
    await expect(app.getByLabel(tab, { exact: true })).toBeVisible();
  await expect(app.getByLabel(/^My Bookings with \d+ number of bookings$/)).toBeVisible();

  await app.reload();
  await expect(app.getByLabel('explore', { exact: true })).toBeVisible();
  expect(await club.requests('POST', '/auth/login')).toHaveLength(1);
});
