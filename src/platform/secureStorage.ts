import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStorage } from './storage';

/** Some devices refuse texts beyond 2048 bytes: this is a place for tokens, not for records. */
export const secureStorage: TextStorage = {
  getItem: (key) => getItemAsync(key),
  setItem: (key, text) => setItemAsync(key, text),
  removeItem: (key) => deleteItemAsync(key),
};
