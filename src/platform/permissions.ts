import { getPermissionsAsync, type NotificationPermissionsStatus, requestPermissionsAsync } from 'expo-notifications';
import { Linking } from 'react-native';
import type { PermissionStatus, Permissions } from './permissions.types';

function toStatus({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  toStatus(await getPermissionsAsync());

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  toStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } }));

export const openSettings: Permissions['openSettings'] = () => Linking.openSettings();
