import { AsyncStorageKeys } from '../config/constants';
import type { AppData } from '../models/AppData';
import { AsyncStore } from './StoredText';

/** Parses JSON from the phone's storage. Returns null if it is unreadable. */
export const parseStoredJson = (text: string | null | undefined): unknown => {
  try {
    return text && JSON.parse(text);
  } catch {
    return null;
  }
};

const appDataStore = new AsyncStore(AsyncStorageKeys.APP_DATA);
export const vyrAppDataManager = {
  setAppData: (data: AppData) => appDataStore.setItem(JSON.stringify(data)),
  getAppData: async () => parseStoredJson(await appDataStore.getItem()) as AppData | null,
  clear: () => appDataStore.removeItem(),
};

const providerCodeStore = new AsyncStore(AsyncStorageKeys.CACHED_PROVIDER_CODE);
export const cachedProviderCodeManager = {
  setProviderCode: (code: string) => providerCodeStore.setItem(code),
  getProviderCode: async () => (await providerCodeStore.getItem()) ?? '',
  clear: () => providerCodeStore.removeItem(),
};

const orderStore = new AsyncStore(AsyncStorageKeys.ORDER_DATA);
/** Stores the cart's id, so that the app finds the cart again after a restart or a logout. */
export const vyrOrderDataManager = {
  setOrderId: (orderId?: number | null) => orderStore.setItem(JSON.stringify({ orderId: orderId || null })),
  getOrderId: async () => {
    const stored = parseStoredJson(await orderStore.getItem()) as { orderId?: unknown } | null;
    return Number(stored?.orderId) || null;
  },
  clear: () => orderStore.removeItem(),
};
