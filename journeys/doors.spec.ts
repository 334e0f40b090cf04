import type { Page } from '@playwright/test';
import { type Club, expect, logIn, loseAnswer, test } from './club';
import { findBarriers } from './findAccessibilityIssues';

const FRONT_DOOR = { major: 1, minor: 1 };
const BOILER_ROOM = { major: 1, minor: 3 };

/** The member has used doors before, so the phone may look for them. */
const walkUp = async (app: Page, firstName: string, door = FRONT_DOOR) => {
  await app.evaluate((near) => {
    for (const permission of ['notifications', 'location', 'bluetoothScan'] as const)
      globalThis.phone?.permissions.set(permission, 'granted');
    globalThis.phone?.beacons.show(near);
  }, door);
  await logIn(app, firstName);
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText('1 Entrance found')).toBeVisible({ timeout: 15_000 });
};

const openEntrance = async (app: Page) => {
  await app.getByText('1 Entrance found').click();
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
};

const selectButton = (app: Page) => app.getByRole('button', { name: 'Select', exact: true });
const selectedButton = (app: Page) => app.getByRole('button', { name: 'Selected' });

/** Moves the thumb over this share of its way. */
const slide = async (app: Page, share = 1) => {
  // While it fades, a dialog still takes back the focus, and the thumb slips.
  await expect(app.locator('[aria-modal]')).toHaveCount(0);
  const track = await app.getByRole('switch', { name: 'Unlock Door' }).boundingBox();
  if (!track) throw new Error('The switch is not in sight');
  const start = track.x + track.height / 2;
  const middle = track.y + track.height / 2;
  await app.mouse.move(start, middle);
  await app.mouse.down();
  await app.mouse.move(start + share * (track.width - track.height), middle, { steps: 5 });
  await app.mouse.up();
};

const passageTries = (club: Club) => club.requests('POST', '/customers/1002/passagetries');

test('a member walks up to a door, opens it and walks away', async ({ app, club }) => {
  await walkUp(app, 'bo');
  await openEntrance(app);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await expect(app.getByRole('switch', { disabled: true })).toBeVisible();
  await slide(app);
  await selectButton(app).click();
  expect(await findBarriers(app)).toEqual([]);
  await slide(app, 0.5);
  expect(await passageTries(club)).toEqual([]);

  await slide(app);
  await expect(app.getByTestId('Front Door unlocked!')).toBeVisible();
  expect(await passageTries(club)).toMatchObject([{ body: { cardReader: 1, printTicket: true }, status: 200 }]);
  await expect(selectedButton(app)).toBeHidden();

  await app.evaluate((door) => globalThis.phone?.beacons.hide(door), FRONT_DOOR);
  await app.clock.runFor(18_000);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await app.clock.runFor(5000);
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
  expect(await club.requests('GET', '/passagereaders')).toHaveLength(1);
});

test('a door that the club could not name at first is found, and refuses', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/passagereaders', drop: true });
  await walkUp(app, 'bo', BOILER_ROOM);
  await openEntrance(app);
  await selectButton(app).click();
  await slide(app);
  await expect(app.getByText('PASSAGE FAILED')).toBeVisible();
  await app.getByRole('button', { name: 'close', exact: true }).click();
  await expect(selectButton(app)).toBeVisible();
  expect(await passageTries(club)).toMatchObject([{ body: { cardReader: 3 }, status: 409 }]);
});

test('a door that has been given another reader opens at the second try', async ({ app, club }) => {
  await club.addRule({
    method: 'GET',
    path: '/passagereaders',
    answer: { status: 200, body: { id: 7, name: 'Old Door' } },
  });
  await walkUp(app, 'bo');
  await openEntrance(app);
  await selectButton(app).click();
  await slide(app);
  await expect(app.getByText('PASSAGE FAILED')).toBeVisible();
  await app.getByRole('button', { name: 'close', exact: true }).click();
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await selectButton(app).click();
  await slide(app);
  await expect(app.getByTestId('Front Door unlocked!')).toBeVisible();
  const tries = await passageTries(club);
  expect(tries.map(({ body }) => body)).toMatchObject([{ cardReader: 7 }, { cardReader: 1 }]);
});

test('with Bluetooth off no door is near, and the member may leave it off', async ({ app }) => {
  await walkUp(app, 'bo');
  await openEntrance(app);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  const setBluetooth = (state: 'PoweredOff' | 'PoweredOn') =>
    app.evaluate((next) => globalThis.phone?.bluetooth.setState(next), state);

  await setBluetooth('PoweredOff');
  await app.getByRole('button', { name: 'Yes' }).click();
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual(['bluetooth']);
  await expect(app.getByText('Front Door', { exact: true })).toBeHidden();
  await setBluetooth('PoweredOn');
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();

  await setBluetooth('PoweredOff');
  await app.getByRole('button', { name: 'No' }).click();
  await expect(app.getByText(/^settings$/i).last()).toBeVisible();
});

test('a member whose phone has its location off reads why no door is near', async ({ app }) => {
  await walkUp(app, 'bo');
  const switchLocation = (isOn: boolean) =>
    app.evaluate((next) => globalThis.phone?.beacons.switchLocation(next), isOn);
  await switchLocation(false);
  await openEntrance(app);
  await expect(app.getByText("Turn on your phone's location")).toBeVisible();
  await switchLocation(true);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
});

test('a member who refuses the location finds no door', async ({ app }) => {
  await walkUp(app, 'bo');
  await app.evaluate(() => {
    globalThis.phone?.permissions.set('location', 'denied');
    globalThis.phone?.permissions.willAnswer('location', 'blocked');
  });
  await openEntrance(app);
  await app.clock.runFor(10_000);
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
  expect(await app.evaluate(() => globalThis.phone?.permissions.get('location'))).toBe('blocked');
});

test('a second phone opens doors once the waiting period is over and the member has chosen it', async ({
  app,
  club,
}) => {
  await walkUp(app, 'anna');
  await openEntrance(app);
  await selectButton(app).click();
  await expect(app.getByText('DEVICE NOT VALID FOR PASSAGE')).toBeVisible();
  await expect(app.getByText('change your primary device on 03/06/2027')).toBeVisible();
  await app.getByRole('button', { name: 'CLOSE', exact: true }).click();

  await club.change('devices', 1, { lastBecamePrimary: '2027-02-20T09:00:00.000Z' });
  await app.getByTestId('test:id/back_button').click();
  await openEntrance(app);
  await selectButton(app).click();
  await expect(app.getByText('only change your primary device once every 7 days')).toBeVisible();
  await loseAnswer(app, club, 'POST', '/customers/1001/devices/*/primary', () =>
    app.getByRole('button', { name: 'CHANGE', exact: true }).click(),
  );
  await app.getByRole('button', { name: 'OKAY' }).click();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});

test("a failed list of the member's phones is said, and asked for again", async ({ app, club }) => {
  await walkUp(app, 'bo');
  await club.addRule({ method: 'GET', path: '/customers/1002/devices', answer: { status: 500 } });
  await openEntrance(app);
  await selectButton(app).click();
  await expect(app.getByTestId('Error! try again')).toBeVisible();
  await expect(selectedButton(app)).toBeHidden();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});

test('a press while the phones are listed again counts once', async ({ app, club }) => {
  await walkUp(app, 'bo');
  await club.addRule({ method: 'GET', path: '/customers/1002/devices', delay: 1500 });
  await openEntrance(app);
  await selectButton(app).dblclick();
  await expect(selectedButton(app)).toBeVisible();
});

test('a phone that could not be registered is told so, and opens doors once it is', async ({ app, club }) => {
  await club.addRule({ method: 'POST', path: '/customers/1002/devices', answer: { status: 500 }, times: null });
  await walkUp(app, 'bo');
  await openEntrance(app);
  await selectButton(app).click();
  await expect(app.getByTestId(/This phone could not be registered/)).toBeVisible();
  await expect(selectedButton(app)).toBeHidden();
  await club.endRules();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});
