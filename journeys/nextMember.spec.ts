import type { Page } from '@playwright/test';
import { openTab } from './classes';
import { expect, logIn, test } from './club';
import { press } from './memberPages';
import { goToScreen } from './openScreen';

const anna = { name: 'anna', id: 1001, shows: 'Anna Applegate' };
const bo = { name: 'bo', id: 1002, shows: 'Bo Buttons' };

type Member = typeof anna;
type Work = { what: string; member: Member; next: Member; path: string; ask: (app: Page) => Promise<void> };
const works: Work[] = [
  {
    what: 'a place taken',
    member: anna,
    next: bo,
    path: '/customers/1001/bookings/groupactivities',
    ask: async (app) => {
      await goToScreen(app, 'GroupActivityDetails', { groupActivityId: 10201, businessUnitId: 1 });
      await press(app, 'JOIN CLASS');
    },
  },
  {
    what: 'a door opened',
    member: bo, // who has had this phone for long enough
    next: anna,
    path: '/customers/1002/passagetries',
    ask: async (app) => {
      await app.evaluate(() => {
        for (const permission of ['location', 'bluetoothScan'] as const)
          globalThis.phone?.permissions.set(permission, 'granted');
        globalThis.phone?.beacons.show({ major: 1, minor: 1 });
      });
      await goToScreen(app, 'BtConnect');
      await press(app, 'Select');
      await app.getByRole('switch', { name: 'Unlock Door', disabled: false }).press('Enter');
    },
  },
];

for (const { what, member, next, path, ask } of works) {
  test(`the next member hears nothing of ${what}, and asks nothing for the last one`, async ({ app, club }) => {
    await logIn(app, member.name);
    await app.getByRole('tab').first().waitFor();
    await club.addRule({ method: 'POST', path, delay: 600_000 });
    await ask(app);
    await expect.poll(() => club.requests('POST', path)).toHaveLength(1);
    await goToScreen(app, 'Settings');
    await press(app, 'Logout');
    await press(app, 'YES');
    await logIn(app, next.name);
    await app.getByRole('tab').first().waitFor();

    const asked: string[] = [];
    app.on('request', (request) => asked.push(request.url()));
    const lateAnswer = app.waitForResponse((response) => response.url().endsWith(path));
    await club.endRules();
    await lateAnswer;
    await openTab(app, 'profile');
    await expect(app.getByTestId(next.shows)).toBeVisible();
    expect(await app.getByTestId('test:id/close_toast_msg').count()).toBe(0); // at once, as it would go by itself
    expect(asked.filter((address) => address.includes(`/customers/${member.id}`))).toEqual([]);
  });
}
