import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawScene, isScene, type SceneName } from '../drawings/scenes';
import { file, Reply } from './responseData';

const addressOf = /^\/images\/([\w-]+)\/(\d{1,4})x(\d{1,4})\.svg$/;

/** A picture's address says how to draw it, so none is kept. */
export const pictureAddress = (name: SceneName, width: number, height: number) =>
  `/images/${name}/${width}x${height}.svg`;

export const drawPicture = (name: SceneName, width: number, height: number) =>
  new Reply(drawScene(name, width, height), { 'content-type': 'image/svg+xml' });

export const LOGO_ADDRESS = '/images/logo.png';

export function servePicture(path: string): Reply | undefined {
  if (path === LOGO_ADDRESS) return file(readFileSync(join(__dirname, '..', 'seed', 'logo.png')), 'image/png');
  const [, name = '', width, height] = addressOf.exec(path) ?? [];
  if (!isScene(name) || !Number(width) || !Number(height)) return undefined;
  const reply = drawPicture(name, Number(width), Number(height));
  reply.headers['cache-control'] = 'public, max-age=3600';
  return reply;
}
