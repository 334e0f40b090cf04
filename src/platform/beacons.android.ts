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

/** Scans for all Bluetooth devices, and reports once per second which of the region's beacons were found. Starts a new
 * scan if the current one has failed, or has found nothing for a while. */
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
      isLocationOn = error?.errorCode !== BleErrorCode.LocationServicesDisabled;
      if (error) {
        cyclesUntilNextScan = CYCLES_BEFORE_RETRY;
        return;
      }
      cyclesUntilNextScan = MAX_CYCLES_WITHOUT_DEVICES; // the scan works, so the countdown starts again
      const beacon = parseBeacon(device?.manufacturerData ?? '');
      if (beacon?.uuid === uuid.toLowerCase()) foundBeacons.set(`${beacon.major}:${beacon.minor}`, beacon);
    });
  };

  rangingTimer = setInterval(() => {
    beaconsRanged.emit([...foundBeacons.values()]);
    foundBeacons.clear();
    locationServicesStatus.emit(isLocationOn);
    cyclesUntilNextScan -= 1;
    // If the new scan fails to start, the next attempt follows after another countdown.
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
