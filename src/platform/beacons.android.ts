import { BleErrorCode, BleManager, ScanMode } from 'react-native-ble-plx';
import type { Beacon, Beacons } from './beacons.types';
import { createEventEmitter } from './eventEmitter';
import { parseBeacon } from './parseBeacon';

const RANGING_CYCLE_MS = 1000;
/** How long to wait after a failed scan. Android lets an app start at most five scans in 30 seconds. */
const CYCLES_BEFORE_RETRY = 7;
/** A scan that finds no devices for this long is replaced by a new one. If the phone's location was switched off, a
 * running scan finds nothing more, and only a new scan gets the error that says why. */
const MAX_CYCLES_WITHOUT_DEVICES = 10;

const beaconsRanged = createEventEmitter<Beacon[]>();
const locationServicesStatus = createEventEmitter<boolean>();
let rangingTimer: ReturnType<typeof setInterval> | undefined;

/** Scans for all Bluetooth devices, and reports once per second which of the region's beacons were found. Replaces a
 * scan that has failed or finds nothing. */
export const startRanging: Beacons['startRanging'] = async ({ uuid }) => {
  await stopRanging();
  const foundBeacons = new Map<string, Beacon>();
  let isLocationOn = true;
  let cyclesUntilNextScan = MAX_CYCLES_WITHOUT_DEVICES;

  /** Starts a scan, and the countdown to the next one. */
  const startScan = () => {
    isLocationOn = true;
    cyclesUntilNextScan = MAX_CYCLES_WITHOUT_DEVICES;
    // `new BleManager()` always returns the same instance.
    return new BleManager().startDeviceScan(null, { scanMode: ScanMode.LowLatency }, (error, device) => {
      // Runs for each device that is found, and when the scan fails. In both cases, the countdown starts again.
      cyclesUntilNextScan = error ? CYCLES_BEFORE_RETRY : MAX_CYCLES_WITHOUT_DEVICES;
      isLocationOn = error?.errorCode !== BleErrorCode.LocationServicesDisabled;
      const beacon = parseBeacon(device?.manufacturerData ?? '');
      if (beacon?.uuid === uuid.toLowerCase()) foundBeacons.set(`${beacon.major}:${beacon.minor}`, beacon);
    });
  };

  rangingTimer = setInterval(() => {
    beaconsRanged.emit([...foundBeacons.values()]);
    foundBeacons.clear();
    locationServicesStatus.emit(isLocationOn);
    cyclesUntilNextScan -= 1;
    // If the new scan fails to start, the next attempt follows after another countdown, which `startScan` has started.
    if (cyclesUntilNextScan === 0) Promise.all([new BleManager().stopDeviceScan(), startScan()]).catch(() => undefined);
  }, RANGING_CYCLE_MS);
  await startScan();
};

export const stopRanging: Beacons['stopRanging'] = async () => {
  clearInterval(rangingTimer);
  await new BleManager().stopDeviceScan();
};

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = beaconsRanged.subscribe;

export const watchLocationServices: Beacons['watchLocationServices'] = locationServicesStatus.subscribe;
