/*
 * Checks that a request left unfinished by one member has no visible effect on the next member who
 * logs in on the same page. One test body runs for each entry of a table: it holds back the
 * response to the entry's POST, logs out, logs in the other member and then lets the response
 * through. From then on no toast may show, and no request may contain the first member's id.
 */
import type { Page } from '@playwright/test';
import { openTab } from './classes';
import { expect, logIn, test } from './club';
import { press } from './memberPages';
import { navigateToScreen } from './openScreen';

const anna = { firstName: 'anna', id: 1001, fullName: 'Anna Applegate' };
const bo = { firstName: 'bo', id: 1002, fullName: 'Bo Buttons' };

type Member = typeof anna;
/** An action of `member` whose response arrives only after `nextMember` has logged in. */
type UnfinishedAction = {
  action: string;
  member: Member;
  nextMember: Member;
  /** The path of the POST request that `sendRequest` makes the app send. */
  path: string;
  sendRequest: (app: Page) => Promise<void>;
};
const unfinishedActions: UnfinishedAction[] = [
  {
    action: 'booking a class',
    member: anna,
    nextMember: bo,
    path: '/customers/1001/bookings/groupactivities',
    sendRequest: async (app) => {
      await navigateToScreen(app, 'GroupActivityDetails', { groupActivityId: 10201, businessUnitId: 1 });
      await press(app, 'JOIN CLASS');
    },
  },
  {
    action: 'unlocking a door',
    member: bo, // has no older phone, so this one can unlock doors without a waiting period
    nextMember: anna,
    path: '/customers/1002/passagetries',
    sendRequest: async (app) => {
      await app.evaluate(() => {
        for (const permission of ['location', 'bluetoothScan'] as const)
          globalThis.phone?.permissions.set(permission, 'granted');
        globalThis.phone?.beacons.show({ major: 1, minor: 1 });
      });
      await navigateToScreen(app, 'BtConnect');
      await press(app, 'Select');
      await app.getByRole('switch', { name: 'Unlock Door', disabled: false }).press('Enter');
    },
  },
];

for (const { action, member, nextMember, path, sendRequest } of unfinishedActions) {
  test(`after a member's logout, a late response to ${action} shows no message, and loads none of their data`, async ({
    app,
    club,
  }) => {
    await logIn(app, member.firstName);
    await app.getByRole('tab').first().waitFor();
    // Must be in place before `sendRequest` runs. The delay is ten minutes, so the response stays
    // out until `clearFaults` ends the wait.
    await club.addFault({ method: 'POST', path, delay: 600_000 });
    await sendRequest(app);
    // Logging out before the request has reached the server would leave no late response to test.
    await expect.poll(() => club.getRequests('POST', path)).toHaveLength(1);
    await navigateToScreen(app, 'Settings');
    await press(app, 'Logout');
    await press(app, 'YES');
    await logIn(app, nextMember.firstName);
    await app.getByRole('tab').first().waitFor();

    const requestUrls: string[] = [];
    // Starts recording after the next member's login, so the first member's own requests don't
    // count.
    app.on('request', (request) => requestUrls.push(request.url()));
    // Listens before the faults are cleared, since the response could otherwise arrive unnoticed.
    const lateResponse = app.waitForResponse((response) => response.url().endsWith(path));
    await club.clearFaults();
    await lateResponse;
    await openTab(app, 'profile');
    await expect(app.getByTestId(nextMember.fullName)).toBeVisible();
    // Checked without waiting, because a toast would disappear by itself.
    expect(await app.getByTestId('test:id/close_toast_msg').count()).toBe(0);
    expect(requestUrls.filter((url) => url.includes(`/customers/${member.id}`))).toEqual([]);
  });
}
