import type { ImageAsset } from '@/foundation/models/records';
import { LOGO_ADDRESS, pictureAddress } from '../core/pictures';

type Look = { colour: string; x?: number; y?: number };

/** The focal point lies off centre, so that a picture cut around its middle gives itself away. */
function asset(type: ImageAsset['type'], name: string, width: number, height: number, look: Look): ImageAsset {
  const { colour, x = 30, y = 35 } = look;
  const contentUrl = pictureAddress(name, { width, height, x, y, colour });
  return { type, imageWidth: width, imageHeight: height, contentUrl, focalPointX: x, focalPointY: y };
}

export const mainPictures = (name: string, look: Look): ImageAsset[] => [
  ...[320, 640, 960].map((width) => asset('MAIN', name, width, (width * 9) / 16, look)),
  asset('CENTERED', name, 240, 240, look),
];

export const darkPictures = (name: string, look: Look): ImageAsset[] => [
  { ...asset('MAIN', name, 640, 360, look), theme: 'dark' },
];

/** One picture of the info pages, in two sizes. */
export const infoPictures = (name: string, reference: number, look: Look): ImageAsset[] =>
  [320, 640].map((width) => ({ ...asset('INFO', name, width, (width * 3) / 4, look), reference }));

/** White on clear, for the dark covers on which the app shows it. */
export const logo: ImageAsset = {
  type: 'LOGO',
  imageWidth: 470,
  imageHeight: 210,
  contentUrl: LOGO_ADDRESS,
  focalPointX: 50,
  focalPointY: 50,
};
