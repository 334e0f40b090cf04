import type { Beacon } from './beacons.types';

/** The maker's number, the kind of message and its length: what every iBeacon message begins with. */
const BEACON_MESSAGE = [0x4c, 0x00, 0x02, 0x15];
const UUID_START = BEACON_MESSAGE.length;
const MAJOR_START = UUID_START + 16;
const MINOR_START = MAJOR_START + 2;
const MESSAGE_LENGTH = MINOR_START + 3;

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** Reads who a beacon is from the Base64 text of its advertisement's manufacturer data; null for any other sender. */
export function readBeacon(manufacturerData: string): Beacon | null {
  const bytes = Uint8Array.from(atob(manufacturerData), (letter) => letter.charCodeAt(0));
  if (bytes.length < MESSAGE_LENGTH || BEACON_MESSAGE.some((byte, index) => bytes[index] !== byte)) return null;
  const numbers = new DataView(bytes.buffer);
  const uuid = toHex(bytes.subarray(UUID_START, MAJOR_START)).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  return { uuid, major: numbers.getUint16(MAJOR_START), minor: numbers.getUint16(MINOR_START) };
}
