import type { ViewStyle } from 'react-native';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';
import type { UseFocalPointStyles } from './useFocalPointStyles.types';

/** Allows the image's style to use the size of the frame, with the CSS units `cqw` and `cqh`. */
const SIZE_CONTAINER = { containerType: 'size' } as ViewStyle;

/** Positions the image with CSS alone, so that its frame needn't be measured first. */
export const useFocalPointStyles: UseFocalPointStyles = (asset) => {
  // The frame's size doesn't matter here: the result is null if the asset lacks a size or a focal point.
  if (!asset || !calculateImageObjectPosition(asset, 1, 1)) return { imageStyle: null };
  const ratio = asset.imageWidth / asset.imageHeight;
  // The smallest size that covers the frame. 100cqw and 100cqh are the width and height of the frame.
  const width = `max(100cqw, ${100 * ratio}cqh)`;
  const height = `max(100cqh, ${100 / ratio}cqw)`;
  // Centres the focal point as far as possible without leaving a gap at an edge of the frame.
  const getMargin = (imageSize: string, frame: string, focalPoint: number) =>
    `clamp(${frame} - ${imageSize}, ${frame} / 2 - ${imageSize} * ${focalPoint / 100}, 0px)`;
  const coverStyle: object = {
    height,
    marginLeft: getMargin(width, '100cqw', asset.focalPointX),
    marginTop: getMargin(height, '100cqh', asset.focalPointY),
    width,
  };
  return { frameStyle: SIZE_CONTAINER, imageStyle: coverStyle };
};
