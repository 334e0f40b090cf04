import { fillCart, tenClasses } from './checkout';
import { getCard, openSchedule, openTab } from './classes';
import { expect, logIn, PASSWORD, startAnew, test } from './club';

test('the first start without a server waits, and the next one finds the club', async ({ app, club }) => {
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await club.addRule({ method: 'GET', path: '/apps/20', drop: true, times: null });
  await startAnew(app);
  await expect(app.getByTestId('loading screen')).toBeVisible();
  await expect.poll(async () => (await club.requests('GET', '/apps/20')).length).toBeGreaterThan(1);
  await expect(app.getByTestId('loading screen')).toBeVisible();

  await club.endRules();
  await app.reload();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('a token about to run out is renewed once for all first loads', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto('about:blank');
  await app.clock.fastForward('56:00');
  await app.goto(club.address);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  expect(await club.requests('POST', '/vyronline/oauth/access_token')).toHaveLength(1);
});

test('a club that keeps silent leaves a stored login on the login page after one wait', async ({ app, club }) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto('about:blank');
  await app.clock.fastForward('56:00'); // its token is due for renewal, too
  for (const [method, path] of [
    ['POST', '/vyronline/oauth/access_token'],
    ['GET', '/customers/1001'],
  ] as const)
    await club.addRule({ method, path, delay: 60_000, times: null });
  await app.goto(club.address);
  await expect(app.getByTestId('loading screen')).toBeVisible();
  await app.clock.fastForward(50_000);
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('a phone that holds an old address of the club asks the new one, and tells the old one nothing', async ({
  app,
  club,
}) => {
  await logIn(app);
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  await app.goto(`${club.address}/club-control/clock`); // or the app would read what is changed below it
  await app.evaluate(() => {
    const known = JSON.parse(localStorage.getItem('APP_DATA') ?? '');
    localStorage.setItem('APP_DATA', JSON.stringify({ ...known, api3Url: 'https://moved.test/vyronline/api/ver3' }));
  });
  const asked: string[] = [];
  app.on('request', (request) => asked.push(new URL(request.url()).hostname));
  await club.control('DELETE', '/requests');
  await app.goto(club.address);
  await app.getByLabel('Profile', { exact: true }).click();
  await expect.poll(() => club.requests('GET', '/customers/1001/profileimages/*')).not.toEqual([]);
  expect(asked).not.toContain('moved.test');
});

test('a start that cannot read what the phone knows of the club costs the member nothing at the next one', async ({
  app,
  club,
}) => {
  await fillCart(app, club, tenClasses);
  await logIn(app);
  await openSchedule(app);
  await app.addInitScript(() => {
    const { getItem } = Storage.prototype;
    if (window.name === 'read once') return;
    window.name = 'read once';
    Storage.prototype.getItem = function (key) {
      if (key === 'APP_DATA') throw new Error('unreadable');
      return getItem.call(this, key);
    };
  });
  await app.reload();
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await app.reload();
  await openTab(app, 'classes');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
  await openTab(app, 'explore');
  await expect(app.getByTestId('test:id/cart_button')).toContainText('1');
});

test('the network goes for more than five seconds and comes back', async ({ app, context }) => {
  await expect(app.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await app.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await context.setOffline(true);
  await app.clock.runFor(4000);
  await expect(app.getByText('No internet connection')).toBeHidden();
  await app.clock.runFor(1500);
  const notice = app.getByRole('dialog', { name: 'No internet connection' });
  await expect(notice.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await context.setOffline(false);
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeHidden();
  await expect(app.getByLabel('Password', { exact: true })).toHaveValue(PASSWORD);
});

test('a tab opened without the network shows once that is back', async ({ app, context }) => {
  await logIn(app);
  await expect(app.getByTestId('Opening Week').first()).toBeVisible();
  await context.setOffline(true);
  await app.getByLabel('Info', { exact: true }).click();
  await app.clock.runFor(1000);
  await context.setOffline(false);
  await expect(app.getByLabel('Opening Hours')).toBeVisible();
});

for (const [locale, login, language] of [
  ['sv-SE', 'LOGGA IN', 'sv-SE'],
  ['es-MX', 'INICIAR SESIÓN', 'es-419'],
  ['fr-FR', 'LOGIN', 'en-US'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale });
    test(`a browser in ${locale} gets ${language}`, async ({ app, club }) => {
      await expect(app.getByRole('button', { name: login })).toBeVisible();
      const [request] = await club.requests('GET', '/apps/20');
      expect(request?.headers['accept-language']).toBe(language);
    });
  });
}
