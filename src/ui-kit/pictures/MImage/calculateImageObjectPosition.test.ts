/*
 * Checks the image offsets for tall and wide frames, for focal points near an edge, and for assets
 * without a usable size or focal point.
 */
import type { ImageAsset } from '@/foundation/models/records';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';

type FocalPoint = { x?: number; y?: number };

/**
 * A coordinate left out of `focalPoint` stays undefined, which turns the shift into NaN and the
 * result into null.
 */
const createAsset = (size: number[], { x, y }: FocalPoint) => {
  const [imageWidth, imageHeight] = size;
  return { type: 'MAIN', contentUrl: '', imageWidth, imageHeight, focalPointX: x, focalPointY: y } as ImageAsset;
};

// In the first case, the image is scaled to 300 × 200 to cover the frame. Its focal point is then
// at 150, and 150 - 50 gives a shift of 100, the most that leaves no gap. `toEqual` tells 0 from
// -0, so the cases with value 0 also check the sign.
it.each([
  { frame: [300, 100], image: [600, 400], focalPoint: { y: 75 }, position: { dimension: 'y', value: -100 } },
  { frame: [300, 100], image: [600, 400], focalPoint: { y: 50 }, position: { dimension: 'y', value: -50 } },
  { frame: [300, 100], image: [600, 400], focalPoint: { y: 20 }, position: { dimension: 'y', value: 0 } },
  { frame: [100, 200], image: [400, 400], focalPoint: { x: 30 }, position: { dimension: 'x', value: -10 } },
  { frame: [100, 200], image: [400, 400], focalPoint: { x: 90 }, position: { dimension: 'x', value: -100 } },
  { frame: [100, 100], image: [400, 400], focalPoint: { x: 90 }, position: { dimension: 'x', value: 0 } },
  { frame: [100, 200], image: [400, 0], focalPoint: { x: 30 }, position: null },
  { frame: [100, 200], image: [400, 400], focalPoint: {}, position: null },
])(
  'places an image of size $image in a frame of size $frame at $position to show its focal point $focalPoint',
  ({ frame, image, focalPoint, position }) => {
    const [frameWidth = 0, frameHeight = 0] = frame;
    expect(calculateImageObjectPosition(createAsset(image, focalPoint), frameWidth, frameHeight)).toEqual(position);
  },
);
