/*
 * Tests `BeaconService` on a simulated phone with fake timers, so that its delays take no real
 * time. The service is one shared object, so ranging is stopped after each test; a leftover region
 * or callback would affect the next one. The tests cover the conditions for a start, which
 * callbacks receive beacons, and what happens when a start or stop is cancelled, fails or hangs.
 */
import * as beacons from '@/platform/beacons';
import { getPlatformName } from '@/platform/deviceInfo';
import { simulatedPhone as phone } from '@/platform/simulatedPhone.web';
import { BeaconService } from './BeaconService';

const north = { identifier: 'club', uuid: 'north' };
/**
 * Differs from `north` only in `uuid`, which is enough for the service to treat it as another
 * region.
 */
const south = { identifier: 'club', uuid: 'south' };
const door = { major: 1, minor: 1 };
const waitSeconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** Starts ranging, and waits until the delay before each start is over. */
const startRangingAfterDelay = async (region = north, listener = jest.fn(), shouldCheckBluetooth?: boolean) => {
  const registration = BeaconService.startRanging(region, listener, shouldCheckBluetooth);
  // Must cover the service's start delay of 2000 ms, or the registration would still be pending.
  await waitSeconds(2);
  return registration;
};

beforeEach(() => {
  jest.useFakeTimers();
  phone.permissions.set('location', 'granted');
  // Counts as not needed, so it doesn't prevent a start.
  phone.permissions.set('bluetoothScan', 'unavailable');
  phone.bluetooth.setState('PoweredOn');
  phone.beacons.show(door);
});
afterEach(async () => {
  jest.restoreAllMocks();
  await BeaconService.stopRanging();
});

it.each([
  { situation: 'Bluetooth is on and all permissions are granted', startedOrNot: 'started' },
  { situation: 'Bluetooth is off', setUp: () => phone.bluetooth.setState('PoweredOff'), startedOrNot: 'not started' },
  {
    situation: 'Bluetooth is off, but not checked',
    setUp: () => phone.bluetooth.setState('PoweredOff'),
    shouldCheckBluetooth: false,
    startedOrNot: 'started',
  },
  {
    situation: 'the location permission is refused',
    setUp: () => phone.permissions.set('location', 'blocked'),
    startedOrNot: 'not started',
  },
  {
    situation: 'the Bluetooth scan permission is missing',
    setUp: () => phone.permissions.set('bluetoothScan', 'denied'),
    startedOrNot: 'not started',
  },
  {
    situation: 'iOS has not requested the location permission yet',
    // A denied location permission would prevent the start elsewhere, but on iOS the service
    // returns before it checks permissions.
    setUp: () => {
      phone.permissions.set('location', 'denied');
      jest.mocked(getPlatformName).mockReturnValueOnce('ios');
    },
    startedOrNot: 'started',
  },
])('ranging is $startedOrNot if $situation', async ({ setUp, shouldCheckBluetooth, startedOrNot }) => {
  setUp?.();
  const registration = await startRangingAfterDelay(north, jest.fn(), shouldCheckBluetooth);
  expect(registration === null ? 'not started' : 'started').toBe(startedOrNot);
});

it('passes nearby beacons to all callbacks of the current region, and to none of the previous region', async () => {
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  await startRangingAfterDelay(north, first);
  const id = await startRangingAfterDelay(north, second);
  // Drops the beacons passed while `second` was being registered, so that exactly one call is left
  // for the next second.
  first.mockClear();
  await waitSeconds(1);
  expect(first.mock.calls).toEqual([[[{ uuid: 'north', ...door }]]]);
  expect(second.mock.lastCall).toEqual(first.mock.lastCall);

  // `second` is removed by its id, while `first` stays registered until the change to `south`
  // removes it.
  BeaconService.unregisterCallback(id ?? '');
  await startRangingAfterDelay(south, third);
  first.mockClear();
  second.mockClear();
  await waitSeconds(1);
  expect(third.mock.lastCall).toEqual([[{ uuid: 'south', ...door }]]);
  expect([first, second].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

it('does not start ranging if it is stopped during the delay before the start', async () => {
  const startRanging = jest.spyOn(beacons, 'startRanging');
  const registration = BeaconService.startRanging(north, jest.fn());
  // Half of the 2-second delay, so the stop below arrives before the start is queued. The start
  // then sees a changed stop count and returns null.
  await waitSeconds(1);
  void BeaconService.stopRanging();
  await waitSeconds(5);
  expect(await registration).toBeNull();
  expect(startRanging).not.toHaveBeenCalled();
});

it('can start ranging again after a failed start', async () => {
  jest.spyOn(console, 'warn').mockReturnValueOnce();
  // After this failure the service must forget the region. Otherwise the second call would take it
  // for the running one and skip the start.
  jest.spyOn(beacons, 'startRanging').mockRejectedValueOnce(new Error('no radio'));
  expect(await startRangingAfterDelay()).toBeNull();
  expect(await startRangingAfterDelay()).not.toBeNull();
});

it('can start ranging again even if stopping hangs', async () => {
  const listener = jest.fn();
  await startRangingAfterDelay();
  jest.spyOn(beacons, 'stopRanging').mockReturnValueOnce(new Promise(() => undefined));
  void BeaconService.stopRanging();
  const registration = BeaconService.startRanging(north, listener);
  // The start takes 2 seconds of delay plus 5 seconds of waiting for the hanging stop. The eighth
  // second leaves time for beacons to arrive.
  await waitSeconds(8);
  expect(await registration).not.toBeNull();
  expect(listener).toHaveBeenCalled();
});
