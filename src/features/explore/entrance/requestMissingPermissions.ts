import {
  getBluetoothScanPermission,
  getLocationPermission,
  requestBluetoothScanPermission,
  requestLocationPermission,
} from '@/platform/permissions';

/** The system shows it to those who have refused before, in English to everyone. */
const EXPLANATION = {
  title: 'Bluetooth Permissions',
  message: 'We need access to bluetooth permissions',
  buttonPositive: 'OK',
};

/** Without both, Android hears no beacon. */
export async function requestMissingPermissions() {
  if ((await getLocationPermission()) === 'denied') await requestLocationPermission(EXPLANATION);
  if ((await getBluetoothScanPermission()) === 'denied') await requestBluetoothScanPermission();
}
