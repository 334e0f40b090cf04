import {
  extractGroupActivityInfoImages,
  extractServiceImage,
  type ImageSelectionOptions,
  ImageSelectionOptionsFactory as options,
} from './imageAssets';
import type { ImageAsset } from './records';

const aPicture = ([imageWidth = 0, imageHeight = 100]: number[], more: Partial<ImageAsset> = {}): ImageAsset => ({
  type: 'MAIN',
  imageWidth,
  imageHeight,
  contentUrl: '',
  focalPointX: 50,
  focalPointY: 50,
  ...more,
});

type Case = { sizes: number[][]; wanted?: ImageSelectionOptions; chosen: number | null };

it.each<Case>([
  { sizes: [[320], [640], [960]], wanted: options.byWidth(500), chosen: 1 },
  { sizes: [[320], [640], [960]], wanted: options.byWidth(960), chosen: 2 },
  { sizes: [[320], [960], [640]], wanted: options.byWidth(980), chosen: 1 },
  { sizes: [[320], [960], [640]], wanted: options.byWidth(Number.NaN), chosen: 1 },
  {
    sizes: [
      [640, 1],
      [640, 2],
    ],
    wanted: options.byWidth(500),
    chosen: 0,
  }, // the first of equals
  {
    sizes: [
      [9, 300],
      [9, 100],
      [9, 200],
    ],
    wanted: options.byHeight(150),
    chosen: 2,
  },
  {
    sizes: [
      [100, 100],
      [200, 100],
      [300, 100],
    ],
    wanted: options.byAspectRatio(2.2),
    chosen: 1,
  },
  {
    sizes: [
      [150, 150],
      [80, 120],
      [100, 60],
    ],
    wanted: options.byWidthAndHeight(100, 100),
    chosen: 1,
  },
  { sizes: [[320], [640]], chosen: 0 },
  { sizes: [], wanted: options.byWidth(500), chosen: null },
])('chooses number $chosen of $sizes for $wanted', ({ sizes, wanted, chosen }) => {
  const assets = sizes.map((size) => aPicture(size));
  expect(extractServiceImage({ assets }, wanted)).toBe(chosen === null ? null : assets[chosen]);
});

it.each([
  { wanted: options.byWidth(500), chosen: 2 },
  { wanted: options.byWidthAndHeight(640, 100), chosen: 2 },
  { wanted: options.byWidth(980), chosen: 0 }, // none suffices
])('chooses number $chosen for $wanted when the first does not tell its width', ({ wanted, chosen }) => {
  const assets = [aPicture([], { imageWidth: undefined }), aPicture([320]), aPicture([640])];
  expect(extractServiceImage({ assets }, wanted)).toBe(assets[chosen]);
});

it('prefers a picture for dark backgrounds to one of a better size', () => {
  const dark = aPicture([160], { theme: 'dark' });
  const assets = [aPicture([640]), dark, aPicture([960])];
  expect(extractServiceImage({ assets }, options.byWidth(640))).toBe(dark);
});

it('takes one rendition of each further picture of a class', () => {
  const small = aPicture([100], { type: 'INFO', reference: 7 });
  const large = aPicture([900], { type: 'INFO', reference: 7 });
  const other = aPicture([500], { type: 'INFO', reference: 2 });
  const assets = [large, small, aPicture([100]), other];
  expect(extractGroupActivityInfoImages({ assets }, options.byWidthAndHeight(100, 100))).toEqual([other, small]);
  expect(extractGroupActivityInfoImages(undefined)).toEqual([]);
});
