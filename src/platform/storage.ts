import AsyncStorage from '@react-native-async-storage/async-storage';

/** Stores strings by key. `getItem` resolves to null for a key that doesn't exist. */
export type TextStorage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

export const plainStorage: TextStorage = AsyncStorage;
