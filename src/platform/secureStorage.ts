import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';
import type { TextStorage } from './storage';

/** Only for short strings such as tokens, because some phones reject more than 2048 bytes. */
export const secureStorage: TextStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, text) => setItemAsync(key, text, { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }),
  removeItem: (key) => deleteItemAsync(key),
};
