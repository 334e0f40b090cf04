/*
 * Plays through starts of the app under difficult conditions: a silent server, an expiring token,
 * stored data that is outdated or unreadable, a lost connection, and several browser languages.
 * The `app` fixture is the page under test, and `club` stands for the server: it injects faults
 * and reports the requests that it received. Tests that need another start reload the page, or
 * leave it and come back, so that whatever the app has stored is read again. Waiting is done by
 * moving the page's clock, so timers of many seconds or minutes don't slow the run down.
 */
import { createStoredCart, tenClassCard } from './checkout';
import { getCard, openSchedule, openTab } from './classes';
import { clearStorageAndRestart, expect, logIn, PASSWORD, test } from './club';

test('the app keeps requesting its data if the server does not respond at the first start', async ({ app, club }) => {
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // With `times: null` the fault isn't used up by the first request. Retries have to fail as well,
  // until `clearFaults` ends it.
  await club.addFault({ method: 'GET', path: '/apps/20', drop: true, times: null });
  await clearStorageAndRestart(app);
  await expect(app.getByTestId('loading screen')).toBeVisible();
  await expect.poll(async () => (await club.getRequests('GET', '/apps/20')).length).toBeGreaterThan(1);
  await expect(app.getByTestId('loading screen')).toBeVisible();

  await club.clearFaults();
  await app.reload();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('a login token that is about to expire is renewed only once when the app starts', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // Unloads the app, so that it can't renew the token while the clock moves. The next `goto` is
  // then a fresh start that finds the old token in storage.
  await app.goto('about:blank');
  await app.clock.fastForward('56:00');
  await app.goto(club.address);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // The recorded requests aren't cleared after the login, so the one renewal is the only request
  // to this path in the whole test.
  expect(await club.getRequests('POST', '/vyronline/oauth/access_token')).toHaveLength(1);
});

test('a member with a stored login sees the login page after a single timeout if the server does not respond', async ({
  app,
  club,
}) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto('about:blank');
  await app.clock.fastForward('56:00'); // the token must now be renewed, too, which could add a second timeout
  for (const [method, path] of [
    ['POST', '/vyronline/oauth/access_token'],
    ['GET', '/customers/1001'],
  ] as const)
    await club.addFault({ method, path, delay: 60_000, times: null });
  // Both answers are held for 60 seconds, but the clock moves by only 50, so the login page has to
  // come from the app's own timeout. `fastForward` fires a due timer at most once, and a second
  // timeout that started only after the first would still be pending.
  await app.goto(club.address);
  await expect(app.getByTestId('loading screen')).toBeVisible();
  await app.clock.fastForward(50_000);
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('a phone that has stored an outdated server URL uses the new one, and sends nothing to the old one', async ({
  app,
  club,
}) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto(`${club.address}/club-control/clock`); // closes the app, but keeps access to its stored data
  await app.evaluate(() => {
    const storedData = JSON.parse(localStorage.getItem('APP_DATA') ?? '');
    // Spreading the stored data keeps the login and replaces nothing but the URL.
    localStorage.setItem(
      'APP_DATA',
      JSON.stringify({ ...storedData, api3Url: 'https://moved.test/vyronline/api/ver3' }),
    );
  });
  // The listener is added while the app is closed, so that it sees the requests of the next start
  // from the first one on.
  const requestedHosts: string[] = [];
  app.on('request', (request) => requestedHosts.push(new URL(request.url()).hostname));
  // Without this, the poll below could be satisfied by an image request from before the restart.
  await club.callControlApi('DELETE', '/requests');
  await app.goto(club.address);
  await app.getByLabel('Profile', { exact: true }).click();
  await expect.poll(() => club.getRequests('GET', '/customers/1001/profileimages/*')).not.toEqual([]);
  expect(requestedHosts).not.toContain('moved.test');
});

test('the login, preferred facilities and cart are kept even if the app once fails to read its stored data', async ({
  app,
  club,
}) => {
  await createStoredCart(app, club, tenClassCard);
  await logIn(app);
  await openSchedule(app);
  // An init script runs before the page's own scripts on every load, so it also runs at the second
  // reload, where the window's name makes it return early.
  await app.addInitScript(() => {
    const { getItem } = Storage.prototype;
    // The window keeps its name after a reload, so reading fails only at the first start.
    if (window.name === 'read once') return;
    window.name = 'read once';
    Storage.prototype.getItem = function (key) {
      if (key === 'APP_DATA') throw new Error('unreadable');
      return getItem.call(this, key);
    };
  });
  await app.reload();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // The first start ended on the login page. If the app had then overwritten the data it couldn't
  // read, this second start would have nothing to restore.
  await app.reload();
  await openTab(app, 'classes');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
  await openTab(app, 'explore');
  await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
});

test('a notice appears after five seconds without internet, and closes when the connection is back', async ({
  app,
  context,
}) => {
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await app.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await context.setOffline(true);
  await app.clock.runFor(4000);
  await expect(app.getByText('No internet connection')).toBeHidden();
  // 4000 + 1500 = 5500 ms, just past the limit of five seconds; at 4000 ms the notice still had to
  // be hidden.
  await app.clock.runFor(1500);
  const notice = app.getByRole('dialog', { name: 'No internet connection' });
  await expect(notice.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await context.setOffline(false);
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeHidden();
  // The password typed before the interruption would be gone if the app had reloaded the page to
  // recover.
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue(PASSWORD);
});

test('a tab that was opened offline loads once the connection is back', async ({ app, context }) => {
  await logIn(app);
  await expect(app.getByTestId('Opening Week').first()).toBeVisible();
  await context.setOffline(true);
  await app.getByLabel('Info', { exact: true }).click();
  // One second is short of the five after which the notice about the missing connection would
  // appear.
  await app.clock.runFor(1000);
  await context.setOffline(false);
  await expect(app.getByLabel('Opening Hours')).toBeVisible();
});

// The cases cover a language that is used as it is, a regional variant that is mapped to a broader
// one (es-MX to es-419), and a language that falls back to English.
for (const [locale, loginText, language] of [
  ['sv-SE', 'LOGGA IN', 'sv-SE'],
  ['es-MX', 'INICIAR SESIÓN', 'es-419'],
  ['fr-FR', 'LOGIN', 'en-US'],
] as const) {
  test.describe(locale, () => {
    // The locale belongs to the browser context, so it has to be set for a group and can't be
    // changed inside a test.
    test.use({ locale });
    test(`the app uses ${language} in a browser set to ${locale}`, async ({ app, club }) => {
      await expect(app.getByRole('button', { name: loginText })).toBeVisible();
      const [request] = await club.getRequests('GET', '/apps/20');
      expect(request?.headers['accept-language']).toBe(language);
    });
  });
}
