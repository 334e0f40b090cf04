import { deleteToken, getMessaging, getToken } from '@react-native-firebase/messaging';
import { getDevicePushTokenAsync } from 'expo-notifications';
import { hasFirebase } from './firebase';
import type { Push } from './push.types';

/** The club sends through Firebase, which knows a phone by a token of its own and not by Apple's. */
export const getPushToken: Push['getPushToken'] = async () => {
  if (!hasFirebase()) throw new Error('The build has no push service');
  await getDevicePushTokenAsync(); // registers the phone with Apple, without which there is no other token
  return getToken(getMessaging());
};

export const deletePushToken: Push['deletePushToken'] = async () => {
  if (hasFirebase()) await deleteToken(getMessaging());
};
