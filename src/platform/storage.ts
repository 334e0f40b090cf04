import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts under keys; a key that holds nothing answers null. */
export type TextStorage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

export const plainStorage: TextStorage = AsyncStorage;
