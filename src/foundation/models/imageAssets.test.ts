/*
 * Checks which image is chosen for a requested size, and how dark images, missing sizes and
 * several renditions of a picture affect the choice. The tests go through the exported extractors,
 * so they cover the filter by image type as well as the selection.
 */
import {
  extractGroupActivityInfoImages,
  extractServiceImage,
  type ImageSelectionOptions,
  ImageSelectionOptionsFactory as options,
} from './imageAssets';
import type { ImageAsset } from './records';

/**
 * Takes a width and an optional height: `[320]` gives 320 x 100, and `[]` gives the width 0.
 * `more` comes last, so it can override these values, even with undefined.
 */
const createImage = ([imageWidth = 0, imageHeight = 100]: number[], more: Partial<ImageAsset> = {}): ImageAsset => ({
  type: 'MAIN',
  imageWidth,
  imageHeight,
  contentUrl: '',
  focalPointX: 50,
  focalPointY: 50,
  ...more,
});

type Case = {
  image: string;
  requestedSize: string;
  sizes: number[][];
  target?: ImageSelectionOptions;
  /**
   * The index of the expected image in `sizes`, or null if no image is expected.
   */
  chosen: number | null;
};

// For the ratio 2.2, the images have the ratios 1, 2 and 3, so the second is closest with a
// difference of 0.2. For 100 x 100, the differences add up to 1, 0.4 and 0.4, and the earlier of
// the two equal images wins. An unknown width is NaN, which no image reaches, so the largest is
// used.
it.each<Case>([
  {
    image: 'the next larger image',
    requestedSize: 'a width between two images',
    sizes: [[320], [640], [960]],
    target: options.byWidth(500),
    chosen: 1,
  },
  {
    image: 'the matching image',
    requestedSize: 'a width that one image has exactly',
    sizes: [[320], [640], [960]],
    target: options.byWidth(960),
    chosen: 2,
  },
  {
    image: 'the largest image',
    requestedSize: 'a width that is larger than all images',
    sizes: [[320], [960], [640]],
    target: options.byWidth(980),
    chosen: 1,
  },
  {
    image: 'the largest image',
    requestedSize: 'an unknown width',
    sizes: [[320], [960], [640]],
    target: options.byWidth(Number.NaN),
    chosen: 1,
  },
  {
    image: 'the first image',
    requestedSize: 'a width that two images fit equally well',
    sizes: [
      [640, 1],
      [640, 2],
    ],
    target: options.byWidth(500),
    chosen: 0,
  },
  {
    image: 'the next larger image',
    requestedSize: 'a height between two images',
    sizes: [
      [9, 300],
      [9, 100],
      [9, 200],
    ],
    target: options.byHeight(150),
    chosen: 2,
  },
  {
    image: 'the image with the closest ratio',
    requestedSize: 'an aspect ratio',
    sizes: [
      [100, 100],
      [200, 100],
      [300, 100],
    ],
    target: options.byAspectRatio(2.2),
    chosen: 1,
  },
  {
    image: 'the image with the closest size',
    requestedSize: 'a width and a height',
    sizes: [
      [150, 150],
      [80, 120],
      [100, 60],
    ],
    target: options.byWidthAndHeight(100, 100),
    chosen: 1,
  },
  { image: 'the first image', requestedSize: 'an unspecified size', sizes: [[320], [640]], chosen: 0 },
  {
    image: 'no image',
    requestedSize: 'a width if there are no images',
    sizes: [],
    target: options.byWidth(500),
    chosen: null,
  },
])('chooses $image for $requestedSize', ({ sizes, target, chosen }) => {
  const assets = sizes.map((size) => createImage(size));
  // `toBe` compares identity, which tells apart images that have the same size.
  expect(extractServiceImage({ assets }, target)).toBe(chosen === null ? null : assets[chosen]);
});

// A missing width never counts as large enough, so 500 leads to the image of 640. For a width and
// a height, it counts as 0. If no image is large enough, the comparisons with the missing width
// are all false, so the first image stays chosen.
it.each([
  {
    image: 'the next larger image',
    requestedSize: 'a width between two images',
    target: options.byWidth(500),
    chosen: 2,
  },
  {
    image: 'the matching image',
    requestedSize: 'a width and a height',
    target: options.byWidthAndHeight(640, 100),
    chosen: 2,
  },
  {
    image: 'the first image',
    requestedSize: 'a width that is larger than all images',
    target: options.byWidth(980),
    chosen: 0,
  },
])('chooses $image for $requestedSize if the first image has no width', ({ target, chosen }) => {
  // The width is removed explicitly, because `createImage([])` alone would set it to 0.
  const assets = [createImage([], { imageWidth: undefined }), createImage([320]), createImage([640])];
  expect(extractServiceImage({ assets }, target)).toBe(assets[chosen]);
});

// The image of 640 fits exactly, but the choice is narrowed to dark images before sizes are
// compared.
it('prefers an image for dark backgrounds to an image with a better size', () => {
  const dark = createImage([160], { theme: 'dark' });
  const assets = [createImage([640]), dark, createImage([960])];
  expect(extractServiceImage({ assets }, options.byWidth(640))).toBe(dark);
});

// The image without a type of its own is a MAIN image, so it must not appear in the result.
it('returns the best rendition of each INFO picture of a class', () => {
  const small = createImage([100], { type: 'INFO', reference: 7 });
  const large = createImage([900], { type: 'INFO', reference: 7 });
  const other = createImage([500], { type: 'INFO', reference: 2 });
  const assets = [large, small, createImage([100]), other];
  // `other` comes first although it is last in the list, because numeric keys of an object are
  // sorted in ascending order: 2 before 7.
  expect(extractGroupActivityInfoImages({ assets }, options.byWidthAndHeight(100, 100))).toEqual([other, small]);
  expect(extractGroupActivityInfoImages(undefined)).toEqual([]);
});
