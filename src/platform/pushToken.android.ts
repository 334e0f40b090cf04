/*
 * Uses `expo-notifications` alone, because the device token on Android already is Firebase's
 * token.
 */
import { getDevicePushTokenAsync, unregisterForNotificationsAsync } from 'expo-notifications';
import type { Push } from './push.types';

export const getPushToken: Push['getPushToken'] = async () => (await getDevicePushTokenAsync()).data;

export const deletePushToken: Push['deletePushToken'] = () => unregisterForNotificationsAsync();
