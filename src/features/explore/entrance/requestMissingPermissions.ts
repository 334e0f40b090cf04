import {
  getBluetoothScanPermission,
  getLocationPermission,
  requestBluetoothScanPermission,
  requestLocationPermission,
} from '@/platform/permissions';

/** Requests the permissions that Android needs to find beacons. For a permission that the member has refused for good,
 * Android shows no dialog. */
export async function requestMissingPermissions() {
  if ((await getLocationPermission()) === 'denied') await requestLocationPermission();
  if ((await getBluetoothScanPermission()) === 'denied') await requestBluetoothScanPermission();
}
