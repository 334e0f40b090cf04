import { test as base, expect, type Page } from '@playwright/test';
import type { FaultRule } from '../club-server/core/faults';
import type { LogEntry } from '../club-server/core/requestLog';
import { startClubServer } from '../club-server/startClubServer';
import type { PermissionStatus } from '../src/platform/permissions.types';

/** A Monday morning. Each test starts at this time, in the app and on the server. */
export const NOW = '2027-03-01T09:00:00.000Z';

/** Starts a demo club that leaves empty fields out of its responses, as some clubs' servers do. The demo club of
 * `npm start` sends them. */
const startClub = async (build: string) => {
  const { address, stop } = await startClubServer({ webAppFolder: `dist/${build}`, now: NOW, omitEmptyFields: true });
  /** Sends a request to the demo club's control API, which changes and reads its data directly. */
  const callControlApi = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${address}/club-control${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`Status ${response.status} in response to the control request ${method} ${path}`);
    return response.json();
  };
  return {
    address,
    stop,
    callControlApi,
    /** Makes matching requests fail, or delays their responses. */
    addFault: (rule: FaultRule) => callControlApi('POST', '/rules', rule),
    /** Removes all faults, and sends the responses that they have delayed. */
    clearFaults: () => callControlApi('DELETE', '/rules'),
    /** Sets and removes fields of a record, such as `slots.leftToBook`. */
    changeRecord: (collection: string, id: number, set: object, remove: string[] = []) =>
      callControlApi('PATCH', `/records/${collection}/${id}`, { set, remove }),
    /** Returns the requests that the server has received since the test began, or since the test cleared the log. In
     * `path`, a `*` stands for any id or name, as in `/orders/*`. */
    getRequests: (method: string, path: string): Promise<LogEntry[]> =>
      callControlApi('GET', `/requests?method=${method}&path=${encodeURIComponent(path)}`),
  };
};
export type Club = Awaited<ReturnType<typeof startClub>>;

/** Recognises the browser's message about a failed request. It doesn't fail the test, because many tests make requests
 * fail on purpose. */
const isFailedRequestMessage = (text: string) => text.startsWith('Failed to load resource');

/** The heights of the phone's status bar and navigation bar, which cover the top and the bottom of the app. */
export const SAFE_AREA_INSETS = { top: 59, bottom: 34 };
const setSafeAreaInsets = async (app: Page) => {
  const devTools = await app.context().newCDPSession(app);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: SAFE_AREA_INSETS });
};

export const openApp = async (app: Page, club: Club, notifications: PermissionStatus = 'granted') => {
  await app.goto(club.address);
  await app.evaluate((status) => globalThis.phone?.permissions.set('notifications', status), notifications);
};

/** Restarts the app as if it had just been installed. */
export const clearStorageAndRestart = async (app: Page) => {
  await app.evaluate(() => localStorage.clear());
  await app.reload();
};

type JourneyFixtures = {
  app: Page;
  /** Errors in the page. Those that are still in the list at the end fail the test. */
  errors: string[];
  notifications: PermissionStatus;
};

/** Gives each test the app, just opened, and a demo club with its initial data. An error in the page fails the test. */
export const test = base.extend<JourneyFixtures, { build: string; club: Club }>({
  /** The name of the app's build, a folder in `dist`. */
  build: ['e2e', { option: true, scope: 'worker' }],
  club: [
    async ({ build }, use) => {
      const club = await startClub(build);
      await use(club);
      await club.stop();
    },
    { scope: 'worker' },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's dependencies from this pattern
  errors: async ({}, use) => {
    const errors: string[] = [];
    await use(errors);
    expect(errors, 'errors in the page').toEqual([]);
  },
  /** The phone's permission for notifications. Without it, the app asks members for it after they log in. */
  notifications: ['granted', { option: true }],
  app: async ({ page, club, errors, notifications }, use) => {
    await club.callControlApi('POST', '/reset', { now: NOW });
    await page.clock.install({ time: new Date(NOW) });
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !isFailedRequestMessage(message.text())) errors.push(message.text());
    });
    await setSafeAreaInsets(page);
    await openApp(page, club, notifications);
    await use(page);
    await page.unrouteAll({ behavior: 'ignoreErrors' }); // the page may still be sending requests
  },
});
export { expect };

export const PASSWORD = 'Sunny-Day-7';

export const logIn = async (app: Pick<Page, 'getByLabel' | 'getByRole'>, firstName = 'anna', password = PASSWORD) => {
  await app.getByLabel('E-mail or member number').fill(`${firstName}@otter.test`);
  await app.getByLabel('Password', { exact: true }).fill(password);
  await app.getByRole('button', { name: 'LOGIN' }).click();
};

/** Lets the server save changes sent to this path, but removes the body of its responses. */
export const respondWithEmptyBody = (app: Page, path: string) =>
  app.route(`**${path}`, async (route) => {
    if (route.request().method() === 'GET') await route.fallback();
    else await route.fulfill({ response: await route.fetch(), body: '' });
  });

/** Replaces a string in all later responses from this path. */
export const replaceInResponses = (app: Page, path: string, text: string, replacement: string) =>
  app.route(`**/api/ver3${path}`, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll(text, replacement) });
  });

/** Makes the app send a request, by calling `sendRequest`. The server processes the request, but the app gets no
 * response and times out. */
export const loseResponse = async (
  app: Page,
  club: Club,
  method: string,
  path: string,
  sendRequest: () => Promise<void>,
) => {
  await club.addFault({ method, path, delay: 600_000 });
  await sendRequest();
  await expect.poll(() => club.getRequests(method, path)).toHaveLength(1);
  await app.clock.runFor(51_000);
};
