import { deleteToken, getMessaging, getToken } from '@react-native-firebase/messaging';
import { getDevicePushTokenAsync } from 'expo-notifications';
import { hasFirebase } from './firebase';
import type { Push } from './push.types';

/** If the network blocks Apple's push service, the registration neither succeeds nor fails. */
const REGISTRATION_TIMEOUT_MS = 5000;
const rejectAfterTimeout = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error("Apple's push service did not respond")), REGISTRATION_TIMEOUT_MS);
  });

/** Returns Firebase's token, not Apple's, because the club's push messages are sent through Firebase. */
export const getPushToken: Push['getPushToken'] = async () => {
  if (!hasFirebase()) throw new Error('The build has no push service');
  // Registers the phone with Apple. Without that, Firebase has no token either.
  await Promise.race([getDevicePushTokenAsync(), rejectAfterTimeout()]);
  return getToken(getMessaging());
};

export const deletePushToken: Push['deletePushToken'] = async () => {
  if (hasFirebase()) await deleteToken(getMessaging());
};
