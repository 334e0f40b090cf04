import type { ImageAsset } from '@/foundation/models/records';
import { LOGO_ADDRESS, pictureAddress } from '../core/pictures';
import { findFocus, isScene, type SceneName } from '../drawings/scenes';

function asset(type: ImageAsset['type'], scene: SceneName, width: number, height: number): ImageAsset {
  const { x, y } = findFocus(scene, width, height);
  const contentUrl = pictureAddress(scene, width, height);
  return { type, imageWidth: width, imageHeight: height, contentUrl, focalPointX: x, focalPointY: y };
}

/** The scene that bears a record's name; without one the record has no picture. */
export const mainPictures = (name: string): ImageAsset[] => {
  const scene = name.toLowerCase().replace(/\W+/g, '-');
  if (!isScene(scene)) return [];
  const wide = [320, 640, 960].map((width) => asset('MAIN', scene, width, (width * 9) / 16));
  return [...wide, asset('CENTERED', scene, 240, 240)];
};

export const darkPicture = (scene: SceneName): ImageAsset => ({ ...asset('MAIN', scene, 640, 360), theme: 'dark' });

/** One picture of the info pages, in two sizes. */
export const infoPictures = (scene: SceneName, reference: number): ImageAsset[] =>
  [320, 640].map((width) => ({ ...asset('INFO', scene, width, (width * 3) / 4), reference }));

/** White on clear, for the dark covers on which the app shows it. */
export const logo: ImageAsset = {
  type: 'LOGO',
  imageWidth: 470,
  imageHeight: 210,
  contentUrl: LOGO_ADDRESS,
  focalPointX: 50,
  focalPointY: 50,
};
