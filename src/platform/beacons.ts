import { DeviceEventEmitter } from 'react-native';
import { startScanning, stopScanning } from 'react-native-beacon-radar';
import type { Beacons } from './beacons.types';

/** iOS shows beacons to its location service only, never to a Bluetooth scan. */
export const startRanging: Beacons['startRanging'] = async ({ uuid }) => {
  await startScanning(uuid, {});
};

export const stopRanging: Beacons['stopRanging'] = async () => {
  await stopScanning();
};

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = (listener) => {
  const subscription = DeviceEventEmitter.addListener('onBeaconsDetected', listener);
  return () => subscription.remove();
};
