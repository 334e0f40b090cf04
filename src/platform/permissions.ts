import { getPermissionsAsync, type NotificationPermissionsStatus, requestPermissionsAsync } from 'expo-notifications';
import { Linking, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { getBeaconRanging } from './beaconRanging';
import type { PermissionStatus, Permissions } from './permissions.types';

const FIRST_ANDROID_WITH_SCAN_PERMISSION = 31;
const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } =
  PermissionsAndroid.PERMISSIONS;
/** A scan asks each device for its name: without the first of these, the first device that it hears ends it. */
const SCANNING = [BLUETOOTH_CONNECT, BLUETOOTH_SCAN] as const;

const hasScanPermission = () =>
  Platform.OS === 'android' && Number(Platform.Version) >= FIRST_ANDROID_WITH_SCAN_PERMISSION;

function toStatus({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const toAnswer = (isAllowed: boolean): PermissionStatus => (isAllowed ? 'granted' : 'denied');

async function checkOnAndroid(...permissions: Permission[]) {
  const answers = await Promise.all(permissions.map((permission) => PermissionsAndroid.check(permission)));
  return toAnswer(answers.every(Boolean));
}

/** Answers for the first of them. */
async function requestOnAndroid(...permissions: [Permission, ...Permission[]]): Promise<PermissionStatus> {
  const answer = (await PermissionsAndroid.requestMultiple(permissions))[permissions[0]];
  return answer === 'never_ask_again' ? 'blocked' : answer;
}

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  toStatus(await getPermissionsAsync());

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  toStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }));

export const getLocationPermission: Permissions['getLocationPermission'] = async () =>
  Platform.OS === 'android' ? checkOnAndroid(ACCESS_FINE_LOCATION) : toAnswer(await getBeaconRanging().isAllowed());

/** Some phones ask nothing when an app wants only the exact place. */
export const requestLocationPermission: Permissions['requestLocationPermission'] = async () =>
  Platform.OS === 'android' ? requestOnAndroid(ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION) : getLocationPermission();

export const getBluetoothScanPermission: Permissions['getBluetoothScanPermission'] = async () =>
  hasScanPermission() ? checkOnAndroid(...SCANNING) : 'unavailable';

export const requestBluetoothScanPermission: Permissions['requestBluetoothScanPermission'] = async () =>
  hasScanPermission() ? requestOnAndroid(...SCANNING) : 'unavailable';

export const openSettings: Permissions['openSettings'] = () => Linking.openSettings();
