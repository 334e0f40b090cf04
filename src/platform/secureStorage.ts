import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';
import type { TextStorage } from './storage';

/** Some devices refuse texts beyond 2048 bytes: this is a place for tokens, not for records. */
export const secureStorage: TextStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, text) => setItemAsync(key, text, { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY }),
  removeItem: (key) => deleteItemAsync(key),
};
