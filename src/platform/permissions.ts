import { getPermissionsAsync, type NotificationPermissionsStatus, requestPermissionsAsync } from 'expo-notifications';
import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { getBeaconRanging } from './beaconRanging';
import type { PermissionStatus, Permissions } from './permissions.types';

const API_LEVEL_WITH_SCAN_PERMISSION = 31;
const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } =
  PermissionsAndroid.PERMISSIONS;
/** A scan also needs `BLUETOOTH_CONNECT`. It reads the name of each device that it finds, and without this permission
 * it would fail at the first device. */
const SCAN_PERMISSIONS = [BLUETOOTH_CONNECT, BLUETOOTH_SCAN] as const;

const isScanPermissionRequired = () =>
  Platform.OS === 'android' && Number(Platform.Version) >= API_LEVEL_WITH_SCAN_PERMISSION;

function toStatus({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** For checks that only say whether a permission is granted. A blocked permission then counts as `denied`, too. */
const toGrantedOrDenied = (isAllowed: boolean): PermissionStatus => (isAllowed ? 'granted' : 'denied');

async function checkAndroidPermissions(...permissions: Permission[]) {
  const results = await Promise.all(permissions.map((permission) => PermissionsAndroid.check(permission)));
  return toGrantedOrDenied(results.every(Boolean));
}

/** Requests all permissions in one dialog, but returns only the status of the first. */
async function requestAndroidPermissions(...permissions: [Permission, ...Permission[]]): Promise<PermissionStatus> {
  const result = (await PermissionsAndroid.requestMultiple(permissions))[permissions[0]];
  return result === 'never_ask_again' ? 'blocked' : result;
}

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  toStatus(await getPermissionsAsync());

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  toStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }));

export const getLocationPermission: Permissions['getLocationPermission'] = async () =>
  Platform.OS === 'android'
    ? checkAndroidPermissions(ACCESS_FINE_LOCATION)
    : toGrantedOrDenied(await getBeaconRanging().hasLocationPermission());

/** Also requests the approximate location, because some phones show no dialog for the exact location alone. */
export const requestLocationPermission: Permissions['requestLocationPermission'] = async () =>
  Platform.OS === 'android'
    ? requestAndroidPermissions(ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION)
    : getLocationPermission();

export const getBluetoothScanPermission: Permissions['getBluetoothScanPermission'] = async () =>
  isScanPermissionRequired() ? checkAndroidPermissions(...SCAN_PERMISSIONS) : 'unavailable';

export const requestBluetoothScanPermission: Permissions['requestBluetoothScanPermission'] = async () =>
  isScanPermissionRequired() ? requestAndroidPermissions(...SCAN_PERMISSIONS) : 'unavailable';

export const openSettings: Permissions['openSettings'] = () => Linking.openSettings();
