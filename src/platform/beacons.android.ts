import { BleManager, ScanMode } from 'react-native-ble-plx';
import type { Beacon, Beacons } from './beacons.types';
import { readBeacon } from './readBeacon';
import { createSignal } from './signal';

const RANGING_CYCLE_MS = 1000;

const ranged = createSignal<Beacon[]>();
let cycle: ReturnType<typeof setInterval> | undefined;

export const startRanging: Beacons['startRanging'] = async ({ uuid }) => {
  await stopRanging();
  const seen = new Map<string, Beacon>();
  cycle = setInterval(() => {
    ranged.send([...seen.values()]);
    seen.clear();
  }, RANGING_CYCLE_MS);
  // A scan that the system refuses finds nothing, just as if no beacon were near.
  await new BleManager().startDeviceScan(null, { scanMode: ScanMode.LowLatency }, (_error, device) => {
    const beacon = readBeacon(device?.manufacturerData ?? '');
    if (beacon?.uuid === uuid.toLowerCase()) seen.set(`${beacon.major}:${beacon.minor}`, beacon);
  });
};

export const stopRanging: Beacons['stopRanging'] = async () => {
  clearInterval(cycle);
  await new BleManager().stopDeviceScan();
};

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = ranged.listen;
