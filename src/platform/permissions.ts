import { getPermissionsAsync, type NotificationPermissionsStatus, requestPermissionsAsync } from 'expo-notifications';
import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { getAuthorizationStatus } from 'react-native-beacon-radar';
import type { PermissionExplanation, PermissionStatus, Permissions } from './permissions.types';

const FIRST_ANDROID_WITH_SCAN_PERMISSION = 31;

const LOCATION_STATUS_ON_IOS: Record<string, PermissionStatus> = {
  authorizedAlways: 'granted',
  authorizedWhenInUse: 'granted',
  notDetermined: 'denied',
};

const hasScanPermission = () =>
  Platform.OS === 'android' && Number(Platform.Version) >= FIRST_ANDROID_WITH_SCAN_PERMISSION;

function toStatus({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const checkOnAndroid = async (permission: Permission): Promise<PermissionStatus> =>
  (await PermissionsAndroid.check(permission)) ? 'granted' : 'denied';

async function requestOnAndroid(
  permission: Permission,
  explanation?: PermissionExplanation,
): Promise<PermissionStatus> {
  const answer = await PermissionsAndroid.request(permission, explanation);
  return answer === 'never_ask_again' ? 'blocked' : answer;
}

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  toStatus(await getPermissionsAsync());

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  toStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }));

export const getLocationPermission: Permissions['getLocationPermission'] = async () =>
  Platform.OS === 'android'
    ? checkOnAndroid(PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION)
    : (LOCATION_STATUS_ON_IOS[String(await getAuthorizationStatus())] ?? 'blocked');

export const requestLocationPermission: Permissions['requestLocationPermission'] = async (explanation) =>
  Platform.OS === 'android'
    ? requestOnAndroid(PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION, explanation)
    : getLocationPermission();

export const getBluetoothScanPermission: Permissions['getBluetoothScanPermission'] = async () =>
  hasScanPermission() ? checkOnAndroid(PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN) : 'unavailable';

export const requestBluetoothScanPermission: Permissions['requestBluetoothScanPermission'] = async () =>
  hasScanPermission() ? requestOnAndroid(PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN) : 'unavailable';

export const openSettings: Permissions['openSettings'] = () => Linking.openSettings();
