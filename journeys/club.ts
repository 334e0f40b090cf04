import { test as base, expect, type Page } from '@playwright/test';
import type { FaultRule } from '../club-server/core/faults';
import type { LogEntry } from '../club-server/core/requestLog';
import { startClubServer } from '../club-server/startClubServer';
import type { PermissionStatus } from '../src/platform/permissions.types';

/** A Monday morning at the club; both sides start their clocks here. */
export const NOW = '2027-03-01T09:00:00.000Z';

/** This club leaves out what is empty, as some do. The one of `npm start` sends every field. */
const openClub = async (build: string) => {
  const { address, stop } = await startClubServer({ port: 0, app: `dist/${build}`, now: NOW, leavesOutEmpty: true });
  const control = async (method: string, path: string, body?: unknown) => {
    const answer = await fetch(`${address}/club-control${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`The club's control answered ${answer.status} to ${method} ${path}`);
    return answer.json();
  };
  return {
    address,
    stop,
    control,
    /** Makes matching requests misbehave. */
    addRule: (rule: FaultRule) => control('POST', '/rules', rule),
    endRules: () => control('DELETE', '/rules'),
    change: (collection: string, id: number, set: object, remove: string[] = []) =>
      control('PATCH', `/records/${collection}/${id}`, { set, remove }),
    requests: (method: string, path: string): Promise<LogEntry[]> =>
      control('GET', `/requests?method=${method}&path=${encodeURIComponent(path)}`),
  };
};
export type Club = Awaited<ReturnType<typeof openClub>>;

/** What the browser itself says of an answer that a journey asked for. */
const isExpected = (text: string) => text.startsWith('Failed to load resource');

/** The clock above the app and the phone's own keys below it. */
export const BARS = { top: 59, bottom: 34 };
const layBars = async (app: Page) => {
  const browser = await app.context().newCDPSession(app);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: BARS });
};

/** Opens the app on this phone. */
export const enter = async (app: Page, club: Club, notifications: PermissionStatus = 'granted') => {
  await app.goto(club.address);
  await app.evaluate((status) => globalThis.phone?.permissions.set('notifications', status), notifications);
};

/** On a phone that knows nothing of the club. */
export const startAnew = async (app: Page) => {
  await app.evaluate(() => localStorage.clear());
  await app.reload();
};

type OwnFixtures = { app: Page; errors: string[]; notifications: PermissionStatus };

/** Every journey has the app to itself, with a club fresh from its seed, and fails on any error in the page. */
export const test = base.extend<OwnFixtures, { build: string; club: Club }>({
  /** Which of the app's builds the club serves. */
  build: ['e2e', { option: true, scope: 'worker' }],
  club: [
    async ({ build }, use) => {
      const club = await openClub(build);
      await use(club);
      await club.stop();
    },
    { scope: 'worker' },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the parameters
  errors: async ({}, use) => {
    const errors: string[] = [];
    await use(errors);
    expect(errors, 'errors in the page').toEqual([]);
  },
  /** The phone's permission. Who has not granted it is asked for it on the way to the tabs. */
  notifications: ['granted', { option: true }],
  app: async ({ page, club, errors, notifications }, use) => {
    await club.control('POST', '/reset', { now: NOW });
    await page.clock.install({ time: new Date(NOW) });
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !isExpected(message.text())) errors.push(message.text());
    });
    await layBars(page);
    await enter(page, club, notifications);
    await use(page);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // a page may still ask for more than the journey waits for
  },
});
export { expect };

export const PASSWORD = 'Sunny-Day-7';

export const logIn = async (app: Pick<Page, 'getByLabel' | 'getByRole'>, firstName = 'anna', password = PASSWORD) => {
  await app.getByLabel('E-mail or member number').fill(`${firstName}@otter.test`);
  await app.getByLabel('Password', { exact: true }).fill(password);
  await app.getByRole('button', { name: 'LOGIN' }).click();
};

/** The club makes this change, and says nothing of it. */
export const answerWithNothing = (app: Page, path: string) =>
  app.route(`**${path}`, async (route) => {
    if (route.request().method() === 'GET') await route.fallback();
    else await route.fulfill({ response: await route.fetch(), body: '' });
  });

/** From now on, the club says one thing in place of another. */
export const sayInstead = (app: Page, path: string, before: string, now: string) =>
  app.route(`**/api/ver3${path}`, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll(before, now) });
  });

/** The club does what it is asked for, and its answer never comes. */
export const loseAnswer = async (app: Page, club: Club, method: string, path: string, ask: () => Promise<void>) => {
  await club.addRule({ method, path, delay: 600_000 });
  await ask();
  await expect.poll(() => club.requests(method, path)).toHaveLength(1);
  await app.clock.runFor(51_000);
};
