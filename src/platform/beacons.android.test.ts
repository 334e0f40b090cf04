import { BleErrorCode, BleManager, type Device } from 'react-native-ble-plx';

type Listener = Parameters<BleManager['startDeviceScan']>[2];
type ScanError = Parameters<Listener>[0];

jest.mock('react-native-ble-plx', () => {
  const radio = { startDeviceScan: jest.fn(async () => undefined), stopDeviceScan: jest.fn(async () => undefined) };
  return {
    BleErrorCode: { LocationServicesDisabled: 601, ScanStartFailed: 600 },
    BleManager: jest.fn(() => radio),
    ScanMode: {},
  };
});

const beacons = jest.requireActual<typeof import('./beacons')>('./beacons.android');
const { startDeviceScan } = jest.mocked(new BleManager());
const uuid = '6f1d2c3b-0a49-4e58-9b67-20c0ffee0020';
const door = 'TAACFW8dLDsKSU5Ym2cgwP/uACAAAQACxQ==';

const hear = (manufacturerData: string | null) =>
  startDeviceScan.mock.lastCall?.[2](null, { manufacturerData } as Device);
const fail = (errorCode: BleErrorCode) => startDeviceScan.mock.lastCall?.[2]({ errorCode } as ScanError, null);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

const onRanged = jest.fn();
const onLocationSwitched = jest.fn();
beacons.onBeaconsRanged(onRanged);
beacons.onLocationSwitched(onLocationSwitched);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await beacons.startRanging({ identifier: 'club', uuid });
});
afterEach(beacons.stopRanging);

it('hears the doors of the club among all devices', async () => {
  hear(null);
  hear(door);
  await seconds(1);
  expect(onRanged).toHaveBeenLastCalledWith([{ uuid, major: 1, minor: 2 }]);
  await seconds(1);
  expect(onRanged).toHaveBeenLastCalledWith([]);
});

it.each([
  { when: 'devices are heard', happens: () => hear(null), each: 5, starts: 1 },
  { when: 'nothing is heard', happens: () => undefined, each: 10, starts: 4 },
  { when: 'each scan fails', happens: () => fail(BleErrorCode.ScanStartFailed), each: 7, starts: 5 },
])('starts $starts scan(s) in half a minute when $when', async ({ happens, each, starts }) => {
  for (let passed = 0; passed < 30; passed += each) {
    happens();
    await seconds(Math.min(each, 30 - passed));
  }
  expect(startDeviceScan).toHaveBeenCalledTimes(starts);
  await beacons.stopRanging();
  await seconds(30);
  expect(startDeviceScan).toHaveBeenCalledTimes(starts);
});

it('says that the location is off until a scan can start', async () => {
  await seconds(10);
  fail(BleErrorCode.LocationServicesDisabled);
  onLocationSwitched.mockClear();
  await seconds(7);
  expect(onLocationSwitched.mock.calls).toEqual(Array(7).fill([false]));
  await seconds(1);
  expect(onLocationSwitched).toHaveBeenLastCalledWith(true);
});
