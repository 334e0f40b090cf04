import { expect, logIn, test } from './club';

test('a login without the data of the member says so, and works the next time', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/customers/1001', answer: { status: 500 }, times: 1 });
  await logIn(app);
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByLabel('explore', { exact: true })).toBeVisible();
});

test('a member logs in, sees the tabs, and is still logged in after a restart', async ({ app, club }) => {
  await logIn(app);
  for (const tab of ['explore', 'classes', 'info', 'profile'])
    await expect(app.getByLabel(tab, { exact: true })).toBeVisible();
  await expect(app.getByLabel(/^My Bookings with \d+ number of bookings$/)).toBeVisible();

  await app.reload();
  await expect(app.getByLabel('explore', { exact: true })).toBeVisible();
  expect(await club.requests('POST', '/auth/login')).toHaveLength(1);
});
