import { AsyncStorageKeys } from '../config/constants';
import type { AppData } from '../models/AppData';
import { AsyncStore } from './StoredText';

/** An entry that cannot be read counts as none. */
export const parseStored = (text: string | null | undefined): unknown => {
  try {
    return text && JSON.parse(text);
  } catch {
    return null;
  }
};

const appData = new AsyncStore(AsyncStorageKeys.APP_DATA);
export const vyrAppDataManager = {
  setAppData: (data: AppData) => appData.setItem(JSON.stringify(data)),
  getAppData: async () => parseStored(await appData.getItem()) as AppData | null,
  clear: () => appData.removeItem(),
};

const providerCode = new AsyncStore(AsyncStorageKeys.CACHED_PROVIDER_CODE);
export const cachedProviderCodeManager = {
  setProviderCode: (code: string) => providerCode.setItem(code),
  getProviderCode: async () => (await providerCode.getItem()) ?? '',
  clear: () => providerCode.removeItem(),
};

const order = new AsyncStore(AsyncStorageKeys.ORDER_DATA);
/** The id of the cart, which outlives restarts and logouts. */
export const vyrOrderDataManager = {
  setOrderId: (orderId?: number | null) => order.setItem(JSON.stringify({ orderId: orderId || null })),
  getOrderId: async () => {
    const stored = parseStored(await order.getItem()) as { orderId?: unknown } | null;
    return Number(stored?.orderId) || null;
  },
  clear: () => order.removeItem(),
};
