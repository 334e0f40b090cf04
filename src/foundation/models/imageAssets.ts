/*
 * Chooses from an item's images the one that suits a type and a requested size. The extractors
 * filter the images by type and pass them to `selectBestImageAsset`, which narrows them to dark
 * ones if there are any and then applies the selector for the requested criterion. Callers build
 * the options with `ImageSelectionOptionsFactory`, which sets the sizes that the criterion needs.
 * Without options, the first remaining image is used.
 */
import type { ImageAsset } from './records';

export enum ImageSelectionCriteria {
  CLOSEST_WIDTH,
  CLOSEST_HEIGHT,
  CLOSEST_ASPECT_RATIO,
  CLOSEST_WIDTH_AND_HEIGHT,
}

type TargetSize = { width: number; height: number; aspectRatio: number };
/**
 * The type doesn't tie a criterion to its size, so an object written by hand could lack the size
 * that its selector reads.
 */
export type ImageSelectionOptions = { type: ImageSelectionCriteria } & Partial<TargetSize>;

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

/**
 * The list must not be empty, because `reduce` without an initial value throws then. If values are
 * equal or NaN, the earlier image stays.
 */
const findMinimumBy = (images: ImageAsset[], getValue: (image: ImageAsset) => number) =>
  images.reduce((smallest, image) => (getValue(image) < getValue(smallest) ? image : smallest));

/** Returns the smallest image that is at least as large as `targetSize`. If all are too small, returns the largest
 * image, or the first one if its size is missing. */
const findClosestSize = (images: ImageAsset[], dimension: 'imageWidth' | 'imageHeight', targetSize: number) => {
  // For the widths 320, 640 and 960 and the target 500, this keeps 640 and 960, and 640 is
  // returned. An image without the dimension is dropped, and a target of NaN drops all.
  const sufficient = images.filter((image) => image[dimension] >= targetSize);
  // The second case negates the size, so that the minimum is the largest image: of -320, -960 and
  // -640, it finds -960.
  return sufficient.length > 0
    ? findMinimumBy(sufficient, (image) => image[dimension])
    : findMinimumBy(images, (image) => -image[dimension]);
};
/**
 * Dividing by the target gives width and height the same weight: 150 instead of 100 counts as 0.5.
 * The minimum of 1 prevents a division by zero.
 */
const relativeDifference = (size: number, targetSize: number) =>
  Math.abs(size - targetSize) / Math.max(Math.abs(targetSize), 1);

/**
 * The `Record` type requires a selector for each criterion, so a new criterion doesn't compile
 * without one.
 */
const imageSelectors: Record<ImageSelectionCriteria, (images: ImageAsset[], target: TargetSize) => ImageAsset> = {
  [ImageSelectionCriteria.CLOSEST_WIDTH]: (images, { width }) => findClosestSize(images, 'imageWidth', width),
  [ImageSelectionCriteria.CLOSEST_HEIGHT]: (images, { height }) => findClosestSize(images, 'imageHeight', height),
  // A height of 0 or a missing one is treated as 1 to avoid a division by zero.
  [ImageSelectionCriteria.CLOSEST_ASPECT_RATIO]: (images, { aspectRatio }) =>
    findMinimumBy(images, ({ imageWidth = 0, imageHeight = 0 }) =>
      Math.abs(imageWidth / Math.max(imageHeight, 1) - aspectRatio),
    ),
  // Adds both differences, so a perfect width can't hide a poor height. For 100 x 100, an image of
  // 150 x 150 scores 1 and one of 80 x 120 scores 0.4.
  [ImageSelectionCriteria.CLOSEST_WIDTH_AND_HEIGHT]: (images, { width, height }) =>
    findMinimumBy(
      images,
      ({ imageWidth = 0, imageHeight = 0 }) =>
        relativeDifference(imageWidth, width) + relativeDifference(imageHeight, height),
    ),
};

/** Chooses the image that fits best. If there are images for dark backgrounds, only these are considered. */
export const selectBestImageAsset = (assets: ImageAsset[], options?: ImageSelectionOptions) => {
  const dark = assets.filter(({ theme }) => theme === 'dark');
  const images = dark.length > 0 ? dark : assets;
  const [first = null] = images;
  // Returning early for an empty list keeps it from the selectors, which need at least one image.
  if (!first || !options) return first;
  // NaN stands for the sizes that `options` leaves out. The selector for its type doesn't read them.
  const target = { width: Number.NaN, height: Number.NaN, aspectRatio: Number.NaN, ...options };
  return imageSelectors[options.type](images, target);
};

type WithAssets = { assets?: ImageAsset[] } | null | undefined;

const extractAssetsByType = (item: WithAssets, type: ImageAsset['type']) =>
  item?.assets?.filter((asset) => asset.type === type) ?? [];

/**
 * The returned function accepts a missing item or one without assets, and returns null for it.
 */
const createImageExtractor = (type: ImageAsset['type']) => (item: WithAssets, options?: ImageSelectionOptions) =>
  selectBestImageAsset(extractAssetsByType(item, type), options);

export const extractWebCategoryMainImage = createImageExtractor('MAIN');
export const extractGroupActivityMainImage = createImageExtractor('MAIN');
export const extractGroupActivityCenteredImage = createImageExtractor('CENTERED');
export const extractServiceImage = createImageExtractor('MAIN');
export const extractEventsImage = createImageExtractor('MAIN');

/** Returns the best rendition of each INFO picture. Renditions of the same picture share a `reference`. */
export const extractGroupActivityInfoImages = (item: WithAssets, options?: ImageSelectionOptions) => {
  // Object keys that are whole numbers come out in ascending order, so the result needn't follow
  // the order of the assets.
  const renditionsByReference: Record<string, ImageAsset[]> = {};
  for (const asset of extractAssetsByType(item, 'INFO')) {
    // Images without a reference form one group, so only one of them is returned. A reference of 0
    // keeps its own group.
    const reference = asset.reference ?? '';
    renditionsByReference[reference] = [...(renditionsByReference[reference] ?? []), asset];
  }
  // Each group has at least one image, so the filter for null removes nothing at run time.
  return Object.values(renditionsByReference)
    .map((renditions) => selectBestImageAsset(renditions, options))
    .filter((image) => image !== null);
};
