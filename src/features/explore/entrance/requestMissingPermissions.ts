import {
  getBluetoothScanPermission,
  getLocationPermission,
  requestBluetoothScanPermission,
  requestLocationPermission,
} from '@/platform/permissions';

/** Without both, Android hears no beacon. */
export async function requestMissingPermissions() {
  if ((await getLocationPermission()) === 'denied') await requestLocationPermission();
  if ((await getBluetoothScanPermission()) === 'denied') await requestBluetoothScanPermission();
}
