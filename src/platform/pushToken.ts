import { deleteToken, getMessaging, getToken } from '@react-native-firebase/messaging';
import { getDevicePushTokenAsync } from 'expo-notifications';
import { hasFirebase } from './firebase';
import type { Push } from './push.types';

/** A network may keep Apple's service away, which then says neither yes nor no. */
const LONGEST_WAIT_MS = 5000;
const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('Apple did not answer')), LONGEST_WAIT_MS);
  });

/** The club sends through Firebase, which knows a phone by a token of its own and not by Apple's. */
export const getPushToken: Push['getPushToken'] = async () => {
  if (!hasFirebase()) throw new Error('The build has no push service');
  // Registers the phone with Apple, without which there is no other token.
  await Promise.race([getDevicePushTokenAsync(), giveUp()]);
  return getToken(getMessaging());
};

export const deletePushToken: Push['deletePushToken'] = async () => {
  if (hasFirebase()) await deleteToken(getMessaging());
};
