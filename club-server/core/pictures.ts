/*
 * Answers requests for images: the logo is read from disk each time, while other paths are parsed
 * for a scene and a size and drawn as SVG.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawScene, isSceneName, type SceneName } from '../drawings/scenes';
import { fileResponse, ResponseData } from './responseData';

/**
 * Each side has one to four digits, so 640x360 matches, while 12.5x10 and 10000x10 don't.
 */
const picturePathPattern = /^\/images\/([\w-]+)\/(\d{1,4})x(\d{1,4})\.svg$/;

/** Returns the path of a picture. No picture is stored: the server draws it from the scene and the size in the path. */
export const getPicturePath = (name: SceneName, width: number, height: number) =>
  `/images/${name}/${width}x${height}.svg`;

export const createPictureResponse = (name: SceneName, width: number, height: number) =>
  new ResponseData(drawScene(name, width, height), { 'content-type': 'image/svg+xml' });

export const LOGO_PATH = '/images/logo.png';

/**
 * Returns undefined for a path of another form, an unknown scene or a side of 0, which the pattern
 * lets through.
 */
export function servePicture(path: string): ResponseData | undefined {
  if (path === LOGO_PATH) return fileResponse(readFileSync(join(__dirname, '..', 'seed', 'logo.png')), 'image/png');
  const [, name = '', width, height] = picturePathPattern.exec(path) ?? [];
  if (!isSceneName(name) || !Number(width) || !Number(height)) return undefined;
  const responseData = createPictureResponse(name, Number(width), Number(height));
  responseData.headers['cache-control'] = 'public, max-age=3600';
  return responseData;
}
