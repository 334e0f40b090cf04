import type { ImageAsset } from '@/foundation/models/records';

/** How far a picture that overflows its box is shifted: to the left on "x", upwards on "y". */
export type ImageObjectPosition = { dimension: 'x' | 'y'; value: number };

/** Brings the focal point to the middle of the box, but no edge of the picture into it. */
const getShift = (pictureSize: number, boxSize: number, focalPoint: number) =>
  Math.max(0, Math.min(pictureSize - boxSize, (focalPoint / 100) * pictureSize - boxSize / 2));

export const calculateImageObjectPosition = (
  { imageWidth, imageHeight, focalPointX, focalPointY }: ImageAsset,
  boxWidth: number,
  boxHeight: number,
): ImageObjectPosition | null => {
  const ratio = Number(imageWidth) / Number(imageHeight);
  if (!(imageWidth > 0 && imageHeight > 0)) return null;
  const isTallerThanBox = boxWidth / boxHeight > ratio;
  const shift = isTallerThanBox
    ? getShift(boxWidth / ratio, boxHeight, focalPointY)
    : getShift(boxHeight * ratio, boxWidth, focalPointX);
  return Number.isNaN(shift) ? null : { dimension: isTallerThanBox ? 'y' : 'x', value: 0 - shift };
};
