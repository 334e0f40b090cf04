/*
 * Keeps texts in a map that belongs to one call, so two storages never share keys. Missing keys
 * give null.
 */
import type { TextStorage } from '../storage';

export function createMemoryStorage(): TextStorage {
  const texts = new Map<string, string>();
  return {
    getItem: async (key) => texts.get(key) ?? null,
    setItem: async (key, text) => {
      texts.set(key, text);
    },
    removeItem: async (key) => {
      texts.delete(key);
    },
  };
}
