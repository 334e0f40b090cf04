import { useState } from 'react';
import type { ImageAsset } from '@/foundation/models/records';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';
import type { Box, UsePlacement } from './useFocalPointStyles.types';

const getPlacement = (asset: ImageAsset, box: Box) => {
  const position = calculateImageObjectPosition(asset, box.width, box.height);
  if (!position) return null;
  const ratio = asset.imageWidth / asset.imageHeight;
  return position.dimension === 'x'
    ? { height: box.height, marginLeft: position.value, width: box.height * ratio }
    : { height: box.width / ratio, marginTop: position.value, width: box.width };
};

/** Until its frame is measured, a picture would be seen to jump. */
const UNPLACED = { opacity: 0 };

/** Who knows the size in points spares the picture measuring itself, which counts in long lists. */
export const usePlacement: UsePlacement = (asset, givenBox) => {
  const [measuredBox, setMeasuredBox] = useState<Box | null>(null);
  const box = givenBox ?? measuredBox;
  if (!asset) return { picture: null };
  return {
    picture: box ? getPlacement(asset, box) : UNPLACED,
    onLayout: givenBox ? undefined : ({ nativeEvent }) => setMeasuredBox(nativeEvent.layout),
  };
};
