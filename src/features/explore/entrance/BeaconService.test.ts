import * as beacons from '@/platform/beacons';
import { getPlatformName } from '@/platform/deviceInfo';
import { simulatedPhone as phone } from '@/platform/simulatedPhone.web';
import { BeaconService } from './BeaconService';

const north = { identifier: 'club', uuid: 'north' };
const south = { identifier: 'club', uuid: 'south' };
const door = { major: 1, minor: 1 };
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

const start = async (region = north, listener = jest.fn(), checksAdapter?: boolean) => {
  const registration = BeaconService.startRanging(region, listener, checksAdapter);
  await seconds(2);
  return registration;
};

beforeEach(() => {
  jest.useFakeTimers();
  phone.permissions.set('location', 'granted');
  phone.permissions.set('bluetoothScan', 'unavailable');
  phone.bluetooth.setState('PoweredOn');
  phone.beacons.show(door);
});
afterEach(async () => {
  jest.restoreAllMocks();
  await BeaconService.stopRanging();
});

it.each([
  { when: 'all is granted', ranges: true },
  { when: 'the adapter is off', set: () => phone.bluetooth.setState('PoweredOff'), ranges: false },
  { when: 'nobody asks the adapter', set: () => phone.bluetooth.setState('PoweredOff'), checks: false, ranges: true },
  { when: 'the location is refused', set: () => phone.permissions.set('location', 'blocked'), ranges: false },
  { when: 'scanning is refused', set: () => phone.permissions.set('bluetoothScan', 'denied'), ranges: false },
  {
    when: 'iOS has yet to ask for the location',
    set: () => {
      phone.permissions.set('location', 'denied');
      jest.mocked(getPlatformName).mockReturnValueOnce('ios');
    },
    ranges: true,
  },
])('ranges when $when: $ranges', async ({ set, checks, ranges }) => {
  set?.();
  expect((await start(north, jest.fn(), checks)) !== null).toBe(ranges);
});

it('tells everyone who listens to a region, until another one is ranged', async () => {
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  await start(north, first);
  const id = await start(north, second);
  first.mockClear();
  await seconds(1);
  expect(first.mock.calls).toEqual([[[{ uuid: 'north', ...door }]]]);
  expect(second.mock.lastCall).toEqual(first.mock.lastCall);

  BeaconService.unregisterCallback(id ?? '');
  await start(south, third);
  first.mockClear();
  second.mockClear();
  await seconds(1);
  expect(third.mock.lastCall).toEqual([[{ uuid: 'south', ...door }]]);
  expect([first, second].flatMap(({ mock }) => mock.calls)).toEqual([]);
});

it('starts nothing for a page that was left before the start', async () => {
  const startRanging = jest.spyOn(beacons, 'startRanging');
  const registration = BeaconService.startRanging(north, jest.fn());
  await seconds(1);
  void BeaconService.stopRanging();
  await seconds(5);
  expect(await registration).toBeNull();
  expect(startRanging).not.toHaveBeenCalled();
});

it('ranges again after a start that failed and a stop that hangs', async () => {
  const listener = jest.fn();
  jest.spyOn(console, 'warn').mockReturnValueOnce();
  jest.spyOn(beacons, 'startRanging').mockRejectedValueOnce(new Error('no radio'));
  expect(await start()).toBeNull();
  expect(await start()).not.toBeNull();

  jest.spyOn(beacons, 'stopRanging').mockReturnValueOnce(new Promise(() => undefined));
  void BeaconService.stopRanging();
  const registration = BeaconService.startRanging(north, listener);
  await seconds(8);
  expect(await registration).not.toBeNull();
  expect(listener).toHaveBeenCalled();
});
