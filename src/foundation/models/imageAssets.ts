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

/** The smallest size that suffices costs least; of those that do not suffice, the largest. */
const costOfSize = (size: number, wanted: number) => (size >= wanted ? size : Number.MAX_SAFE_INTEGER - size);
const relativeDifference = (size: number, wanted: number) => Math.abs(size - wanted) / Math.max(Math.abs(wanted), 1);

const costs: Record<ImageSelectionCriteria, (image: ImageAsset, wanted: Wanted) => number> = {
  [ImageSelectionCriteria.CLOSEST_WIDTH]: ({ imageWidth }, { width }) => costOfSize(imageWidth, width),
  [ImageSelectionCriteria.CLOSEST_HEIGHT]: ({ imageHeight }, { height }) => costOfSize(imageHeight, height),
  [ImageSelectionCriteria.CLOSEST_ASPECT_RATIO]: ({ imageWidth, imageHeight }, { aspectRatio }) =>
    Math.abs(imageWidth / Math.max(imageHeight, 1) - aspectRatio),
  [ImageSelectionCriteria.CLOSEST_WIDTH_AND_HEIGHT]: ({ imageWidth, imageHeight }, { width, height }) =>
    relativeDifference(imageWidth, width) + relativeDifference(imageHeight, height),
};

/** Pictures made for dark backgrounds push out all others; among equals the first one wins. */
export const selectBestImageAsset = (assets: ImageAsset[], options?: ImageSelectionOptions) => {
  const dark = assets.filter(({ theme }) => theme === 'dark');
  const [first = null, ...others] = dark.length > 0 ? dark : assets;
  if (!first || !options) return first;
  const wanted = { width: Number.NaN, height: Number.NaN, aspectRatio: Number.NaN, ...options };
  const cost = (image: ImageAsset) => costs[options.type](image, wanted);
  return others.reduce((best, image) => (cost(image) < cost(best) ? image : best), first);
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
