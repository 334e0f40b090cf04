import type { TextStorage } from './storage';

const DATABASE = 'secureStorage';
const KEYS = 'keys';
const KEY_ID = 'device';
const ALGORITHM = 'AES-GCM';
const NONCE_LENGTH = 12;

const toPromise = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openKeyDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(KEYS);
  return toPromise(request);
}

/** Loads this browser's encryption key, or creates it. Scripts can use the key but not read it, so a copy of the page's
 * storage reveals no tokens. */
async function loadKey(): Promise<CryptoKey> {
  // Generated even if it isn't needed, because the transaction below would end while the app waits for a new key.
  const newKey = await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, ['encrypt', 'decrypt']);
  const database = await openKeyDatabase();
  // Reads and writes in one transaction, so that two tabs that open at the same time don't create two keys.
  const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
  const storedKey: CryptoKey | undefined = await toPromise(keys.get(KEY_ID));
  if (!storedKey) await toPromise(keys.put(newKey, KEY_ID));
  database.close();
  return storedKey ?? newKey;
}

let deviceKey: Promise<CryptoKey> | undefined;

function getKey(): Promise<CryptoKey> {
  deviceKey ??= loadKey().catch((error) => {
    deviceKey = undefined;
    throw error;
  });
  return deviceKey;
}

const getStorageKey = (key: string) => `secure.${key}`;
const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

async function encrypt(text: string): Promise<string> {
  const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
  const cipher = await crypto.subtle.encrypt(
    { name: ALGORITHM, iv: nonce },
    await getKey(),
    new TextEncoder().encode(text),
  );
  return toBase64(new Uint8Array([...nonce, ...new Uint8Array(cipher)]));
}

async function decrypt(encrypted: string): Promise<string> {
  const key = await getKey();
  const bytes = fromBase64(encrypted);
  const nonce = bytes.slice(0, NONCE_LENGTH);
  const text = await crypto.subtle.decrypt({ name: ALGORITHM, iv: nonce }, key, bytes.slice(NONCE_LENGTH));
  return new TextDecoder().decode(text);
}

export const secureStorage: TextStorage = {
  getItem: async (key) => {
    const encrypted = localStorage.getItem(getStorageKey(key));
    // Null if the browser has deleted the encryption key, but not the encrypted value. The member must log in again.
    return encrypted && decrypt(encrypted).catch(() => null);
  },
  setItem: async (key, text) => localStorage.setItem(getStorageKey(key), await encrypt(text)),
  removeItem: async (key) => localStorage.removeItem(getStorageKey(key)),
};
