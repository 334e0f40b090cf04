import type { ImageAsset } from './records';

export enum ImageSelectionCriteria {
  CLOSEST_WIDTH,
  CLOSEST_HEIGHT,
  CLOSEST_ASPECT_RATIO,
  CLOSEST_WIDTH_AND_HEIGHT,
}

type Wanted = { width: number; height: number; aspectRatio: number };
export type ImageSelectionOptions = { type: ImageSelectionCriteria } & Partial<Wanted>;

export const ImageSelectionOptionsFactory = {
  byWidth: (width: number): ImageSelectionOptions => ({ type: ImageSelectionCriteria.CLOSEST_WIDTH, width }),
  byHeight: (height: number): ImageSelectionOptions => ({ type: ImageSelectionCriteria.CLOSEST_HEIGHT, height }),
  byAspectRatio: (aspectRatio: number): ImageSelectionOptions => ({
    type: ImageSelectionCriteria.CLOSEST_ASPECT_RATIO,
    aspectRatio,
  }),
  byWidthAndHeight: (width: number, height: number): ImageSelectionOptions => ({
    type: ImageSelectionCriteria.CLOSEST_WIDTH_AND_HEIGHT,
    width,
    height,
  }),
};

const findLeast = (images: ImageAsset[], measure: (image: ImageAsset) => number) =>
  images.reduce((least, image) => (measure(image) < measure(least) ? image : least));

/** The smallest that suffices; when none does, the largest, unless the first one keeps its size to itself. */
const findClosest = (images: ImageAsset[], side: 'imageWidth' | 'imageHeight', wanted: number) => {
  const sufficient = images.filter((image) => image[side] >= wanted);
  return sufficient.length > 0
    ? findLeast(sufficient, (image) => image[side])
    : findLeast(images, (image) => -image[side]);
};
const relativeDifference = (size: number, wanted: number) => Math.abs(size - wanted) / Math.max(Math.abs(wanted), 1);

const choices: Record<ImageSelectionCriteria, (images: ImageAsset[], wanted: Wanted) => ImageAsset> = {
  [ImageSelectionCriteria.CLOSEST_WIDTH]: (images, { width }) => findClosest(images, 'imageWidth', width),
  [ImageSelectionCriteria.CLOSEST_HEIGHT]: (images, { height }) => findClosest(images, 'imageHeight', height),
  [ImageSelectionCriteria.CLOSEST_ASPECT_RATIO]: (images, { aspectRatio }) =>
    findLeast(images, ({ imageWidth = 0, imageHeight = 0 }) =>
      Math.abs(imageWidth / Math.max(imageHeight, 1) - aspectRatio),
    ),
  [ImageSelectionCriteria.CLOSEST_WIDTH_AND_HEIGHT]: (images, { width, height }) =>
    findLeast(
      images,
      ({ imageWidth = 0, imageHeight = 0 }) =>
        relativeDifference(imageWidth, width) + relativeDifference(imageHeight, height),
    ),
};

/** Pictures made for dark backgrounds push out all others; among equals the first one wins. */
export const selectBestImageAsset = (assets: ImageAsset[], options?: ImageSelectionOptions) => {
  const dark = assets.filter(({ theme }) => theme === 'dark');
  const images = dark.length > 0 ? dark : assets;
  const [first = null] = images;
  if (!first || !options) return first;
  const wanted = { width: Number.NaN, height: Number.NaN, aspectRatio: Number.NaN, ...options };
  return choices[options.type](images, wanted);
};

type Pictured = { assets?: ImageAsset[] } | null | undefined;

const extractAssetsByType = (item: Pictured, type: ImageAsset['type']) =>
  item?.assets?.filter((asset) => asset.type === type) ?? [];

const extractImage = (type: ImageAsset['type']) => (item: Pictured, options?: ImageSelectionOptions) =>
  selectBestImageAsset(extractAssetsByType(item, type), options);

export const extractWebCategoryMainImage = extractImage('MAIN');
export const extractGroupActivityMainImage = extractImage('MAIN');
export const extractGroupActivityCenteredImage = extractImage('CENTERED');
export const extractServiceImage = extractImage('MAIN');
export const extractEventsImage = extractImage('MAIN');

/** One rendition of each picture. */
export const extractGroupActivityInfoImages = (item: Pictured, options?: ImageSelectionOptions) => {
  const pictures: Record<string, ImageAsset[]> = {};
  for (const asset of extractAssetsByType(item, 'INFO')) {
    const reference = asset.reference ?? '';
    pictures[reference] = [...(pictures[reference] ?? []), asset];
  }
  return Object.values(pictures)
    .map((renditions) => selectBestImageAsset(renditions, options))
    .filter((image) => image !== null);
};
