import type { ImageAsset } from '@/foundation/models/records';

/** Where to place an image that is larger than its frame. `value` is 0 or negative: it moves the image to the left
 * ("x") or upwards ("y"). */
export type ImageObjectPosition = { dimension: 'x' | 'y'; value: number };

/** Returns how far the image must move to bring its focal point as close to the middle of the frame as possible,
 * without a gap at an edge. `focalPoint` is a percentage. */
const getShift = (imageSize: number, frameSize: number, focalPoint: number) =>
  Math.max(0, Math.min(imageSize - frameSize, (focalPoint / 100) * imageSize - frameSize / 2));

/** Calculates how an image that covers its frame must be moved to show its focal point. Returns null if the image has
 * no size or focal point. */
export const calculateImageObjectPosition = (
  { imageWidth, imageHeight, focalPointX, focalPointY }: ImageAsset,
  frameWidth: number,
  frameHeight: number,
): ImageObjectPosition | null => {
  if (!(imageWidth > 0 && imageHeight > 0)) return null;
  const ratio = imageWidth / imageHeight;
  // An image that covers its frame is larger in one direction only, so it can only move in that direction.
  const isTallerThanFrame = frameWidth / frameHeight > ratio;
  const shift = isTallerThanFrame
    ? getShift(frameWidth / ratio, frameHeight, focalPointY)
    : getShift(frameHeight * ratio, frameWidth, focalPointX);
  if (Number.isNaN(shift)) return null; // the image has no focal point
  return { dimension: isTallerThanFrame ? 'y' : 'x', value: 0 - shift }; // `-shift` could be -0
};
