/*
 * Checks that a complete message is parsed and that incomplete or foreign ones give null.
 */
import { parseBeacon } from './parseBeacon';

/**
 * The groups are the prefix, UUID, major number, minor number and signal strength. Big-endian
 * `0102` is 258, while little-endian would give 513.
 */
const BEACON = '4c000215 0f1e2d3c4b5a69788796a5b4c3d2e1f0 0102 fffe c5';
const parseHex = (hex: string) => parseBeacon(Buffer.from(hex.replaceAll(' ', ''), 'hex').toString('base64'));

it("reads a beacon's major and minor numbers as big-endian", () => {
  expect(parseHex(BEACON)).toEqual({ uuid: '0f1e2d3c-4b5a-6978-8796-a5b4c3d2e1f0', major: 258, minor: 65534 });
});

// The truncated message loses its last three bytes, so 22 of the required 25 remain.
it.each([
  { data: 'empty data', hex: '' },
  { data: 'a truncated beacon message', hex: BEACON.slice(0, -8) },
  { data: "another manufacturer's message", hex: BEACON.replace('4c00', '4d00') },
  { data: 'another type of message', hex: BEACON.replace('0215', '1005') },
])('finds no beacon in $data', ({ hex }) => {
  expect(parseHex(hex)).toBeNull();
});
