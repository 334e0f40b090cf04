import { BleErrorCode, BleManager, ScanMode } from 'react-native-ble-plx';
import type { Beacon, Beacons } from './beacons.types';
import { createSignal } from './eventEmitter';
import { readBeacon } from './parseBeacon';

const RANGING_CYCLE_MS = 1000;
/** Android allows an app five starts in 30 s. */
const CYCLES_AFTER_ERROR = 7;
/** Once the phone's location is off a running scan hears nothing more, and only a new one is told why. */
const CYCLES_OF_SILENCE = 10;

const ranged = createSignal<Beacon[]>();
const locationSwitched = createSignal<boolean>();
let cycle: ReturnType<typeof setInterval> | undefined;

export const startRanging: Beacons['startRanging'] = async ({ uuid }) => {
  await stopRanging();
  const seen = new Map<string, Beacon>();
  let isLocationOn = true;
  let cyclesToNextScan = CYCLES_OF_SILENCE;

  // A scan that the system refuses finds nothing, just as if no beacon were near.
  const scan = () => {
    isLocationOn = true;
    cyclesToNextScan = CYCLES_OF_SILENCE;
    return new BleManager().startDeviceScan(null, { scanMode: ScanMode.LowLatency }, (error, device) => {
      cyclesToNextScan = error ? CYCLES_AFTER_ERROR : CYCLES_OF_SILENCE;
      isLocationOn = error?.errorCode !== BleErrorCode.LocationServicesDisabled;
      const beacon = readBeacon(device?.manufacturerData ?? '');
      if (beacon?.uuid === uuid.toLowerCase()) seen.set(`${beacon.major}:${beacon.minor}`, beacon);
    });
  };

  cycle = setInterval(() => {
    ranged.send([...seen.values()]);
    seen.clear();
    locationSwitched.send(isLocationOn);
    cyclesToNextScan -= 1;
    if (cyclesToNextScan === 0) Promise.all([new BleManager().stopDeviceScan(), scan()]).catch(() => undefined);
  }, RANGING_CYCLE_MS);
  await scan();
};

export const stopRanging: Beacons['stopRanging'] = async () => {
  clearInterval(cycle);
  await new BleManager().stopDeviceScan();
};

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = ranged.listen;

export const onLocationSwitched: Beacons['onLocationSwitched'] = locationSwitched.listen;
