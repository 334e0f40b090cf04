import type { Beacon } from './beacons.types';

/** Every iBeacon message begins with the manufacturer's id (2 bytes), the message type and the length. */
const BEACON_PREFIX = [0x4c, 0x00, 0x02, 0x15];
const UUID_START = BEACON_PREFIX.length;
const MAJOR_START = UUID_START + 16;
const MINOR_START = MAJOR_START + 2;
const MESSAGE_LENGTH = MINOR_START + 3; // the minor number takes two bytes, and the signal strength one

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** Parses the manufacturer data of a Bluetooth device, which is encoded in Base64. Returns null if the device isn't a
 * beacon. */
export function parseBeacon(manufacturerData: string): Beacon | null {
  const bytes = Uint8Array.from(atob(manufacturerData), (character) => character.charCodeAt(0));
  if (bytes.length < MESSAGE_LENGTH || BEACON_PREFIX.some((byte, index) => bytes[index] !== byte)) return null;
  const view = new DataView(bytes.buffer);
  const uuid = toHex(bytes.subarray(UUID_START, MAJOR_START)).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  return { uuid, major: view.getUint16(MAJOR_START), minor: view.getUint16(MINOR_START) };
}
