/*
 * Tests the Android scanner against a fake Bluetooth library and fake timers. Each test starts
 * ranging, plays the part of the library by calling the callback of the latest scan, and then
 * moves the clock to see what the two listeners receive.
 */
import { BleErrorCode, BleManager, type Device } from 'react-native-ble-plx';

type Listener = Parameters<BleManager['startDeviceScan']>[2];
type ScanError = Parameters<Listener>[0];

jest.mock('react-native-ble-plx', () => {
  // One shared object, so that `new BleManager()` in this test and in the scanner give the same
  // mock functions.
  const bleManager = {
    startDeviceScan: jest.fn(async () => undefined),
    stopDeviceScan: jest.fn(async () => undefined),
  };
  return {
    BleErrorCode: { LocationServicesDisabled: 601, ScanStartFailed: 600 },
    BleManager: jest.fn(() => bleManager),
    ScanMode: {},
  };
});

const beacons = jest.requireActual<typeof import('./beacons')>('./beacons.android');
const { startDeviceScan } = jest.mocked(new BleManager());
const uuid = '6f1d2c3b-0a49-4e58-9b67-20c0ffee0020';
const doorMessage = 'TAACFW8dLDsKSU5Ym2cgwP/uACAAAQACxQ==';

const reportDevice = (manufacturerData: string | null) =>
  startDeviceScan.mock.lastCall?.[2](null, { manufacturerData } as Device);
const failScan = (errorCode: BleErrorCode) => startDeviceScan.mock.lastCall?.[2]({ errorCode } as ScanError, null);
/**
 * The async variant also lets promises settle between the timers, which restarting a scan depends
 * on.
 */
const advanceSeconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

const onRanged = jest.fn();
const onLocationStatus = jest.fn();
// Subscribed once for all tests: `clearAllMocks` forgets the calls, not the subscriptions.
beacons.onBeaconsRanged(onRanged);
beacons.watchLocationServices(onLocationStatus);

beforeEach(async () => {
  // Has to come before `startRanging`, which creates the interval that the tests advance.
  jest.useFakeTimers();
  jest.clearAllMocks();
  await beacons.startRanging({ identifier: 'club', uuid });
});
afterEach(beacons.stopRanging);

it("reports once per second which of the region's beacons were found", async () => {
  reportDevice(null);
  reportDevice(doorMessage);
  await advanceSeconds(1);
  expect(onRanged).toHaveBeenLastCalledWith([{ uuid, major: 1, minor: 2 }]);
  // The second report is empty, because the found beacons are cleared after each report.
  await advanceSeconds(1);
  expect(onRanged).toHaveBeenLastCalledWith([]);
});

// Without devices, new scans follow at 10, 20 and 30 seconds, which makes 4 with the first. Failed
// scans are retried at 7, 14, 21 and 28 seconds, which makes 5.
it.each([
  { condition: 'devices are found', simulate: () => reportDevice(null), interval: 5, scans: 1 },
  { condition: 'no device is found', simulate: () => undefined, interval: 10, scans: 4 },
  { condition: 'every scan fails', simulate: () => failScan(BleErrorCode.ScanStartFailed), interval: 7, scans: 5 },
])('starts $scans scan(s) in 30 seconds when $condition', async ({ simulate, interval, scans }) => {
  for (let elapsed = 0; elapsed < 30; elapsed += interval) {
    simulate();
    await advanceSeconds(Math.min(interval, 30 - elapsed));
  }
  expect(startDeviceScan).toHaveBeenCalledTimes(scans);
  await beacons.stopRanging();
  await advanceSeconds(30);
  expect(startDeviceScan).toHaveBeenCalledTimes(scans);
});

it('reports that the location is off until a new scan starts without an error', async () => {
  // Ten seconds without a device end the first scan, so the error goes to the second one.
  await advanceSeconds(10);
  failScan(BleErrorCode.LocationServicesDisabled);
  onLocationStatus.mockClear();
  await advanceSeconds(7);
  // The seventh report still says false, because it is sent just before the new scan resets the
  // status.
  expect(onLocationStatus.mock.calls).toEqual(Array(7).fill([false]));
  await advanceSeconds(1);
  expect(onLocationStatus).toHaveBeenLastCalledWith(true);
});
