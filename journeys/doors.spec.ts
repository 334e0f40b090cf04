/*
 * Plays a member who finds a door by its beacon, selects it and slides a switch to unlock it. The
 * tests control the phone through `globalThis.phone` inside the page, which holds permissions,
 * beacons, Bluetooth and the settings that were opened, and they control the server through
 * `club`. The usual order is approaching the door, opening its page, selecting the door and
 * sliding, because sliding without a selection sends nothing. The recorded unlock attempts show
 * which card reader the app asked the server to open.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, logIn, loseResponse, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';

/**
 * These numbers identify the beacon, not the card reader. The id of the reader comes from the
 * server: the front door is unlocked as reader 1, the boiler room as reader 3.
 */
const FRONT_DOOR = { major: 1, minor: 1 };
const BOILER_ROOM = { major: 1, minor: 3 };

/** Logs in next to a door, on a phone that already allows the app to look for doors. */
const approachDoor = async (app: Page, firstName: string, door = FRONT_DOOR) => {
  // The function runs inside the browser page, where variables of the test don't exist, so the
  // door has to be passed as an argument.
  await app.evaluate((nearbyDoor) => {
    for (const permission of ['notifications', 'location', 'bluetoothScan'] as const)
      globalThis.phone?.permissions.set(permission, 'granted');
    // The beacon is in range before the login, so the app can find the door as soon as it starts
    // looking.
    globalThis.phone?.beacons.show(nearbyDoor);
  }, door);
  await logIn(app, firstName);
  await app.getByLabel('Explore', { exact: true }).click();
  await expect(app.getByText('1 Entrance found')).toBeVisible({ timeout: 15_000 });
};

const openDoorPage = async (app: Page) => {
  await app.getByText('1 Entrance found').click();
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
};

/**
 * Without `exact`, the name would also match the button "Selected", because names are compared as
 * substrings by default.
 */
const selectButton = (app: Page) => app.getByRole('button', { name: 'Select', exact: true });
const selectedButton = (app: Page) => app.getByRole('button', { name: 'Selected' });

/** Drags the thumb of the "Unlock Door" switch. At a distance of 1 it reaches the end and unlocks the door. */
const slideToUnlock = async (app: Page, distance = 1) => {
  // A dialog that is fading out still grabs the focus, which interrupts the drag.
  await expect(app.locator('[aria-modal]')).toHaveCount(0);
  const track = await app.getByRole('switch', { name: 'Unlock Door' }).boundingBox();
  if (!track) throw new Error('The switch for unlocking the door is not visible');
  // Treats the thumb as a circle as high as the track, so its centre starts half a height from the
  // left edge and can travel the width minus the height. With a track 300 wide and 60 high at x =
  // 20, the drag starts at 50 and ends at 290 for a distance of 1, or at 170 for 0.5.
  const startX = track.x + track.height / 2;
  const centerY = track.y + track.height / 2;
  await app.mouse.move(startX, centerY);
  await app.mouse.down();
  // Several steps produce intermediate mouse events, so the page sees a gradual drag instead of
  // one jump.
  await app.mouse.move(startX + distance * (track.width - track.height), centerY, { steps: 5 });
  await app.mouse.up();
};

/**
 * Customer 1002 is the member "bo", so this finds no attempts of other members.
 */
const getUnlockAttempts = (club: Club) => club.getRequests('POST', '/customers/1002/passagetries');

test('a member can unlock a nearby door, which disappears after they walk away', async ({ app, club }) => {
  await approachDoor(app, 'bo');
  await openDoorPage(app);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await expect(app.getByRole('switch', { disabled: true })).toBeVisible();
  // Slides while no door is selected and the switch is disabled. The empty list of attempts below
  // covers this drag as well as the later one that stops halfway.
  await slideToUnlock(app);
  await selectButton(app).click();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await slideToUnlock(app, 0.5);
  expect(await getUnlockAttempts(club)).toEqual([]);

  await slideToUnlock(app);
  await expect(app.getByTestId('Front Door unlocked!')).toBeVisible();
  expect(await getUnlockAttempts(club)).toMatchObject([{ body: { cardReader: 1, printTicket: true }, status: 200 }]);
  // Unlocking ends the selection, so the door must be selected again before it can be unlocked
  // once more.
  await expect(selectedButton(app)).toBeHidden();

  await app.evaluate((door) => globalThis.phone?.beacons.hide(door), FRONT_DOOR);
  // A door stays listed for a while after its beacon falls silent, here for 18 seconds, but is
  // gone after 23. A short gap in the signal therefore doesn't remove it.
  await app.clock.runFor(18_000);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await app.clock.runFor(5000);
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
  // The details of the door were loaded once for the whole visit, not again each time its beacon
  // was noticed.
  expect(await club.getRequests('GET', '/passagereaders')).toHaveLength(1);
});

test('a door is found even if its name fails to load at first', async ({ app, club }) => {
  // Must be in place before the beacon is shown, because the app may ask for the door's name at
  // any time from then on.
  await club.addFault({ method: 'GET', path: '/passagereaders', drop: true });
  await approachDoor(app, 'bo');
  await openDoorPage(app);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
});

test('a member sees an error if the server refuses to unlock a door', async ({ app, club }) => {
  await approachDoor(app, 'bo', BOILER_ROOM);
  await openDoorPage(app);
  await selectButton(app).click();
  await slideToUnlock(app);
  await expect(app.getByText('PASSAGE FAILED')).toBeVisible();
  await app.getByRole('button', { name: 'close', exact: true }).click();
  await expect(selectButton(app)).toBeVisible();
  expect(await getUnlockAttempts(club)).toMatchObject([{ body: { cardReader: 3 }, status: 409 }]);
});

test('a door whose card reader was replaced opens at the second attempt', async ({ app, club }) => {
  // The first answer names a reader that is no longer in use. The fault is then used up, so when
  // the app asks again after the failed attempt, it gets the current reader.
  await club.addFault({
    method: 'GET',
    path: '/passagereaders',
    answer: { status: 200, body: { id: 7, name: 'Old Door' } },
  });
  await approachDoor(app, 'bo');
  await openDoorPage(app);
  await selectButton(app).click();
  await slideToUnlock(app);
  await expect(app.getByText('PASSAGE FAILED')).toBeVisible();
  await app.getByRole('button', { name: 'close', exact: true }).click();
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  await selectButton(app).click();
  await slideToUnlock(app);
  await expect(app.getByTestId('Front Door unlocked!')).toBeVisible();
  const attempts = await getUnlockAttempts(club);
  // The first attempt used the outdated id 7, the second the id 1 that was loaded after the
  // failure.
  expect(attempts.map(({ body }) => body)).toMatchObject([{ cardReader: 7 }, { cardReader: 1 }]);
});

test('no door is found while Bluetooth is off, and the member can decline to turn it on', async ({ app }) => {
  await approachDoor(app, 'bo');
  await openDoorPage(app);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
  const setBluetooth = (state: 'PoweredOff' | 'PoweredOn') =>
    app.evaluate((newState) => globalThis.phone?.bluetooth.setState(newState), state);

  await setBluetooth('PoweredOff');
  await app.getByRole('button', { name: 'Yes' }).click();
  // Agreeing only opens the phone's Bluetooth settings. Bluetooth itself stays off until the test
  // turns it on, so the door disappears in the meantime.
  expect(await app.evaluate(() => globalThis.phone?.openedSettings)).toEqual(['bluetooth']);
  await expect(app.getByText('Front Door', { exact: true })).toBeHidden();
  await setBluetooth('PoweredOn');
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();

  await setBluetooth('PoweredOff');
  await app.getByRole('button', { name: 'No' }).click();
  // Declining takes the member to a page with the text "settings". It may occur more than once,
  // and `last()` picks a single match.
  await expect(app.getByText(/^settings$/i).last()).toBeVisible();
});

test('a member whose phone has location turned off is told why no door is found', async ({ app }) => {
  await approachDoor(app, 'bo');
  const switchLocation = (isOn: boolean) =>
    app.evaluate((isLocationOn) => globalThis.phone?.beacons.switchLocation(isLocationOn), isOn);
  await switchLocation(false);
  await openDoorPage(app);
  await expect(app.getByText("Turn on your phone's location")).toBeVisible();
  // The door must appear on the page that is already open, without going back.
  await switchLocation(true);
  await expect(app.getByText('Front Door', { exact: true })).toBeVisible();
});

test('no door is found when the member denies the location permission', async ({ app }) => {
  await approachDoor(app, 'bo');
  // Withdraws the permission that `approachDoor` has granted. The app may ask again, and the
  // answer will then be "blocked".
  await app.evaluate(() => {
    globalThis.phone?.permissions.set('location', 'denied');
    globalThis.phone?.permissions.willAnswer('location', 'blocked');
  });
  await openDoorPage(app);
  await app.clock.runFor(10_000);
  await expect(app.getByText('Stand close to door to unlock')).toBeVisible();
  // The state was "denied" before, so "blocked" proves that the app has really asked for the
  // permission.
  expect(await app.evaluate(() => globalThis.phone?.permissions.get('location'))).toBe('blocked');
});

test('a member can switch to another phone for opening doors, but only once a week', async ({ app, club }) => {
  await approachDoor(app, 'anna');
  await openDoorPage(app);
  await selectButton(app).click();
  await expect(app.getByText('DEVICE NOT VALID FOR PASSAGE')).toBeVisible();
  await expect(app.getByText('change your primary device on 03/06/2027')).toBeVisible();
  await app.getByRole('button', { name: 'CLOSE', exact: true }).click();

  // Seven days after 20 February is 27 February, so the waiting period is over, and the dialog now
  // offers the change instead of naming a date.
  await club.changeRecord('devices', 1, { lastBecamePrimary: '2027-02-20T09:00:00.000Z' });
  await app.getByTestId('test:id/back_button').click();
  await openDoorPage(app);
  await selectButton(app).click();
  await expect(app.getByText('only change your primary device once every 7 days')).toBeVisible();
  // The answer to the change gets lost, yet the member must be able to select the door afterwards.
  await loseResponse(app, club, 'POST', '/customers/1001/devices/*/primary', () =>
    app.getByRole('button', { name: 'CHANGE', exact: true }).click(),
  );
  await app.getByRole('button', { name: 'OKAY' }).click();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});

test("a door can be selected at the second attempt if the member's registered phones failed to load", async ({
  app,
  club,
}) => {
  await approachDoor(app, 'bo');
  // Fails one request. The first tap therefore ends in an error without selecting the door, and
  // the second tap loads the phones successfully.
  await club.addFault({ method: 'GET', path: '/customers/1002/devices', answer: { status: 500 } });
  await openDoorPage(app);
  await selectButton(app).click();
  await expect(app.getByTestId('Error! try again')).toBeVisible();
  await expect(selectedButton(app)).toBeHidden();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});

test("a double tap on a door leaves it selected, even if the member's registered phones are still loading", async ({
  app,
  club,
}) => {
  await approachDoor(app, 'bo');
  // Keeps the list of phones loading while both taps arrive. The second tap must not undo the
  // selection that the first one has started.
  await club.addFault({ method: 'GET', path: '/customers/1002/devices', delay: 1500 });
  await openDoorPage(app);
  await selectButton(app).dblclick();
  await expect(selectedButton(app)).toBeVisible();
});

test('a member whose phone could not be registered for doors sees an error, and can try again', async ({
  app,
  club,
}) => {
  // Added before the login, so that no earlier registration can succeed. It fails every attempt
  // until the faults are cleared, which makes the later tap the first one that can work.
  await club.addFault({ method: 'POST', path: '/customers/1002/devices', answer: { status: 500 }, times: null });
  await approachDoor(app, 'bo');
  await openDoorPage(app);
  await selectButton(app).click();
  await expect(app.getByTestId(/This phone could not be registered/)).toBeVisible();
  await expect(selectedButton(app)).toBeHidden();
  await club.clearFaults();
  await selectButton(app).click();
  await expect(selectedButton(app)).toBeVisible();
});
