import type { ViewStyle } from 'react-native';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';
import type { UseFocalPointStyles } from './useFocalPointStyles.types';

/** Allows the image's style to use the size of the frame, with the CSS units `cqw` and `cqh`. */
const SIZE_CONTAINER = { containerType: 'size' } as ViewStyle;

/** Positions the image with CSS alone, so that its frame needn't be measured first. */
export const useFocalPointStyles: UseFocalPointStyles = (asset) => {
  // Any frame will do here, such as one of 1 × 1: without a focal point, the position is always null.
  const hasFocalPoint = asset && calculateImageObjectPosition(asset, 1, 1) !== null;
  if (!hasFocalPoint) return { imageStyle: null };

  const ratio = asset.imageWidth / asset.imageHeight;
  // The smallest size that covers the frame. 100cqw and 100cqh are the width and height of the frame.
  const width = `max(100cqw, ${100 * ratio}cqh)`;
  const height = `max(100cqh, ${100 / ratio}cqw)`;
  // Moves the focal point to the middle of the frame, but not so far that a gap appears at an edge.
  const getMargin = (imageSize: string, frameSize: string, focalPoint: number) => {
    const centringMargin = `${frameSize} / 2 - ${imageSize} * ${focalPoint / 100}`;
    return `clamp(${frameSize} - ${imageSize}, ${centringMargin}, 0px)`;
  };
  const coverStyle: object = {
    height,
    marginLeft: getMargin(width, '100cqw', asset.focalPointX),
    marginTop: getMargin(height, '100cqh', asset.focalPointY),
    width,
  };
  return { frameStyle: SIZE_CONTAINER, imageStyle: coverStyle };
};
