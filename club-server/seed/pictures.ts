import type { ImageAsset } from '@/foundation/models/records';
import { getPicturePath, LOGO_PATH } from '../core/pictures';
import { getFocalPoint, isSceneName, type SceneName } from '../drawings/scenes';

function createAsset(type: ImageAsset['type'], scene: SceneName, width: number, height: number): ImageAsset {
  const { x, y } = getFocalPoint(scene, width, height);
  const contentUrl = getPicturePath(scene, width, height);
  return { type, imageWidth: width, imageHeight: height, contentUrl, focalPointX: x, focalPointY: y };
}

/** Returns the drawing that has the same name as the record, in several sizes. Returns no pictures if there is no such
 * drawing. */
export const getMainPictures = (name: string): ImageAsset[] => {
  const scene = name.toLowerCase().replace(/\W+/g, '-');
  if (!isSceneName(scene)) return [];
  const wide = [320, 640, 960].map((width) => createAsset('MAIN', scene, width, (width * 9) / 16));
  return [...wide, createAsset('CENTERED', scene, 240, 240)];
};

export const getDarkPicture = (scene: SceneName): ImageAsset => ({
  ...createAsset('MAIN', scene, 640, 360),
  theme: 'dark',
});

/** Returns a picture for an info page in two sizes, which share the `reference`. */
export const getInfoPictures = (scene: SceneName, reference: number): ImageAsset[] =>
  [320, 640].map((width) => ({ ...createAsset('INFO', scene, width, (width * 3) / 4), reference }));

/** The logo is white on a transparent background, because the app shows it on dark covers. */
export const logo: ImageAsset = {
  type: 'LOGO',
  imageWidth: 470,
  imageHeight: 210,
  contentUrl: LOGO_PATH,
  focalPointX: 50,
  focalPointY: 50,
};
