import { readBeacon } from './parseBeacon';

const DOOR = '4c000215 0f1e2d3c4b5a69788796a5b4c3d2e1f0 0102 fffe c5';
const read = (hex: string) => readBeacon(Buffer.from(hex.replaceAll(' ', ''), 'hex').toString('base64'));

it('reads the numbers with their higher byte first', () => {
  expect(read(DOOR)).toEqual({ uuid: '0f1e2d3c-4b5a-6978-8796-a5b4c3d2e1f0', major: 258, minor: 65534 });
});

it.each([
  { sender: 'a device without manufacturer data', hex: '' },
  { sender: 'a beacon cut short', hex: DOOR.slice(0, -8) },
  { sender: 'another maker', hex: DOOR.replace('4c00', '4d00') },
  { sender: 'another message of the same maker', hex: DOOR.replace('0215', '1005') },
])('ignores $sender', ({ hex }) => {
  expect(read(hex)).toBeNull();
});
