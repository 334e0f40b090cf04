import type { ImageAsset } from '@/foundation/models/records';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';

type Focus = { x?: number; y?: number };

const anAsset = (size: number[], { x, y }: Focus) => {
  const [imageWidth, imageHeight] = size;
  return { type: 'MAIN', contentUrl: '', imageWidth, imageHeight, focalPointX: x, focalPointY: y } as ImageAsset;
};

it.each([
  { box: [300, 100], picture: [600, 400], focus: { y: 75 }, position: { dimension: 'y', value: -100 } },
  { box: [300, 100], picture: [600, 400], focus: { y: 50 }, position: { dimension: 'y', value: -50 } },
  { box: [300, 100], picture: [600, 400], focus: { y: 20 }, position: { dimension: 'y', value: 0 } },
  { box: [100, 200], picture: [400, 400], focus: { x: 30 }, position: { dimension: 'x', value: -10 } },
  { box: [100, 200], picture: [400, 400], focus: { x: 90 }, position: { dimension: 'x', value: -100 } },
  { box: [100, 100], picture: [400, 400], focus: { x: 90 }, position: { dimension: 'x', value: 0 } },
  { box: [100, 200], picture: [400, 0], focus: { x: 30 }, position: null },
  { box: [100, 200], picture: [400, 400], focus: {}, position: null },
])('places a $picture picture in a $box box with its focus at $focus', ({ box, picture, focus, position }) => {
  const [boxWidth = 0, boxHeight = 0] = box;
  expect(calculateImageObjectPosition(anAsset(picture, focus), boxWidth, boxHeight)).toEqual(position);
});
