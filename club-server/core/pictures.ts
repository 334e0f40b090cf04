import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { file, type Reply } from './reply';

export type Picture = { width: number; height: number /** Percent. */; x: number; y: number; colour: string };

const addressOf = /^\/images\/[\w-]+\/(\d{1,4})x(\d{1,4})-(\d{1,3})-(\d{1,3})-([\da-f]{6})\.png$/;

/** A picture's address says how to draw it, so none is kept. */
export const pictureAddress = (name: string, { width, height, x, y, colour }: Picture) =>
  `/images/${name.toLowerCase().replace(/\W+/g, '-')}/${width}x${height}-${x}-${y}-${colour}.png`;

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(content.length + 8);
  frame.writeUInt32BE(data.length);
  content.copy(frame, 4);
  frame.writeUInt32BE(crc32(content), content.length + 4);
  return frame;
}

/** 256 steps from the flat colour to white, for a ring with smooth edges. */
function palette(colour: string) {
  const flat = [...Buffer.from(colour, 'hex')];
  return Buffer.from(
    Array.from({ length: 256 }, (_, step) => flat.map((part) => part + ((255 - part) * step) / 255)).flat(),
  );
}

export function drawPicture({ width, height, x, y, colour }: Picture): Buffer {
  const [centreX, centreY, radius, line] = [(width * x) / 100, (height * y) / 100, height / 8, height / 60];
  const rowLength = width + 1; // each row begins with its filter, 0 for none
  const pixels = Buffer.alloc(rowLength * height);
  const reach = Math.ceil(radius + line + 1);
  for (let row = Math.max(0, Math.floor(centreY) - reach); row < Math.min(height, centreY + reach); row++) {
    for (let column = Math.max(0, Math.floor(centreX) - reach); column < Math.min(width, centreX + reach); column++) {
      const fromRing = Math.abs(Math.hypot(column - centreX, row - centreY) - radius);
      pixels[row * rowLength + column + 1] = 255 * Math.min(1, Math.max(0, line + 0.5 - fromRing));
    }
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]); // 8 bits a pixel, from a palette
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('PLTE', palette(colour)),
    chunk('IDAT', deflateSync(pixels, { level: 1 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

export const LOGO_ADDRESS = '/images/logo.png';

export function servePicture(path: string): Reply | undefined {
  if (path === LOGO_ADDRESS) return file(readFileSync(join(__dirname, '..', 'seed', 'logo.png')), 'image/png');
  const [, width, height, x, y, colour] = addressOf.exec(path) ?? [];
  if (!colour || !Number(width) || !Number(height)) return undefined;
  const picture = { width: Number(width), height: Number(height), x: Number(x), y: Number(y), colour };
  const reply = file(drawPicture(picture), 'image/png');
  reply.headers['cache-control'] = 'public, max-age=31536000, immutable';
  return reply;
}
