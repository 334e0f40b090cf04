import type { TextStorage } from './storage';

const DATABASE = 'secureStorage';
const KEYS = 'keys';
const KEY_ID = 'device';
const ALGORITHM = 'AES-GCM';
const NONCE_LENGTH = 12;

const settle = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openKeys(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(KEYS);
  return settle(request);
}

/** The script may use the key but never read it, so a copy of the page's storage gives no token away. */
async function loadKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, ['encrypt', 'decrypt']);
  const database = await openKeys();
  // One transaction reads and writes, so that two tabs opened together agree on one key.
  const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
  const known: CryptoKey | undefined = await settle(keys.get(KEY_ID));
  if (!known) await settle(keys.put(fresh, KEY_ID));
  database.close();
  return known ?? fresh;
}

let deviceKey: Promise<CryptoKey> | undefined;

function getKey(): Promise<CryptoKey> {
  deviceKey ??= loadKey().catch((error) => {
    deviceKey = undefined;
    throw error;
  });
  return deviceKey;
}

const placeOf = (key: string) => `secure.${key}`;
const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

async function encrypt(text: string): Promise<string> {
  const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
  const cipher = await crypto.subtle.encrypt(
    { name: ALGORITHM, iv: nonce },
    await getKey(),
    new TextEncoder().encode(text),
  );
  return toText(new Uint8Array([...nonce, ...new Uint8Array(cipher)]));
}

async function decrypt(stored: string): Promise<string> {
  const key = await getKey();
  const bytes = toBytes(stored);
  const nonce = bytes.slice(0, NONCE_LENGTH);
  const text = await crypto.subtle.decrypt({ name: ALGORITHM, iv: nonce }, key, bytes.slice(NONCE_LENGTH));
  return new TextDecoder().decode(text);
}

export const secureStorage: TextStorage = {
  getItem: async (key) => {
    const stored = localStorage.getItem(placeOf(key));
    // The browser may have dropped the key but kept the text: the member then simply logs in again.
    return stored && decrypt(stored).catch(() => null);
  },
  setItem: async (key, text) => localStorage.setItem(placeOf(key), await encrypt(text)),
  removeItem: async (key) => localStorage.removeItem(placeOf(key)),
};
