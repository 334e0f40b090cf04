import { plainStorage } from '@/platform/storage';
import { logProblem } from '../util/log';

/** Reads a string from the phone's storage. Like the functions below, it never throws: a failure is only logged. */
export const getItem = async (key: string) => {
  try {
    return (await plainStorage.getItem(key)) || undefined;
  } catch (error) {
    logProblem(`Reading ${key} failed:`, error);
    return undefined;
  }
};

export const setItem = (key: string, text: string) =>
  plainStorage.setItem(key, text).catch((error: unknown) => logProblem(`Writing ${key} failed:`, error));

export const removeItem = (key: string) =>
  plainStorage.removeItem(key).catch((error: unknown) => logProblem(`Removing ${key} failed:`, error));
