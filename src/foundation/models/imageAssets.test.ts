import {
  extractGroupActivityInfoImages,
  extractServiceImage,
  type ImageSelectionOptions,
  ImageSelectionOptionsFactory as options,
} from './imageAssets';
import type { ImageAsset } from './records';

const createImage = ([imageWidth = 0, imageHeight = 100]: number[], more: Partial<ImageAsset> = {}): ImageAsset => ({
  type: 'MAIN',
  imageWidth,
  imageHeight,
  contentUrl: '',
  focalPointX: 50,
  focalPointY: 50,
  ...more,
});

type Case = { requested: string; sizes: number[][]; target?: ImageSelectionOptions; chosen: number | null };

it.each<Case>([
  { requested: 'a width of 500', sizes: [[320], [640], [960]], target: options.byWidth(500), chosen: 1 },
  { requested: 'a width of 960', sizes: [[320], [640], [960]], target: options.byWidth(960), chosen: 2 },
  {
    requested: 'a width that is larger than all images',
    sizes: [[320], [960], [640]],
    target: options.byWidth(980),
    chosen: 1,
  },
  { requested: 'an unknown width', sizes: [[320], [960], [640]], target: options.byWidth(Number.NaN), chosen: 1 },
  {
    requested: 'a width that two images fit equally well',
    sizes: [
      [640, 1],
      [640, 2],
    ],
    target: options.byWidth(500),
    chosen: 0,
  },
  {
    requested: 'a height of 150',
    sizes: [
      [9, 300],
      [9, 100],
      [9, 200],
    ],
    target: options.byHeight(150),
    chosen: 2,
  },
  {
    requested: 'an aspect ratio of 2.2',
    sizes: [
      [100, 100],
      [200, 100],
      [300, 100],
    ],
    target: options.byAspectRatio(2.2),
    chosen: 1,
  },
  {
    requested: 'a width and height of 100',
    sizes: [
      [150, 150],
      [80, 120],
      [100, 60],
    ],
    target: options.byWidthAndHeight(100, 100),
    chosen: 1,
  },
  { requested: 'any size', sizes: [[320], [640]], chosen: 0 },
  { requested: 'a width of 500 if there are no images', sizes: [], target: options.byWidth(500), chosen: null },
])('chooses image $chosen as the best fit for $requested', ({ sizes, target, chosen }) => {
  const assets = sizes.map((size) => createImage(size));
  expect(extractServiceImage({ assets }, target)).toBe(chosen === null ? null : assets[chosen]);
});

it.each([
  { target: options.byWidth(500), chosen: 2 },
  { target: options.byWidthAndHeight(640, 100), chosen: 2 },
  { target: options.byWidth(980), chosen: 0 }, // all are too small
])('chooses image $chosen as the best fit for $target if the first image has no width', ({ target, chosen }) => {
  const assets = [createImage([], { imageWidth: undefined }), createImage([320]), createImage([640])];
  expect(extractServiceImage({ assets }, target)).toBe(assets[chosen]);
});

it('prefers an image for dark backgrounds to an image with a better size', () => {
  const dark = createImage([160], { theme: 'dark' });
  const assets = [createImage([640]), dark, createImage([960])];
  expect(extractServiceImage({ assets }, options.byWidth(640))).toBe(dark);
});

it('returns the best rendition of each INFO picture of a class', () => {
  const small = createImage([100], { type: 'INFO', reference: 7 });
  const large = createImage([900], { type: 'INFO', reference: 7 });
  const other = createImage([500], { type: 'INFO', reference: 2 });
  const assets = [large, small, createImage([100]), other];
  expect(extractGroupActivityInfoImages({ assets }, options.byWidthAndHeight(100, 100))).toEqual([other, small]);
  expect(extractGroupActivityInfoImages(undefined)).toEqual([]);
});
