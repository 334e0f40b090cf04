import { useState } from 'react';
import type { ImageAsset } from '@/foundation/models/records';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';
import type { FrameSize, UseFocalPointStyles } from './useFocalPointStyles.types';

const getImageStyle = (asset: ImageAsset, frameSize: FrameSize) => {
  const position = calculateImageObjectPosition(asset, frameSize.width, frameSize.height);
  if (!position) return null;
  const ratio = asset.imageWidth / asset.imageHeight;
  return position.dimension === 'x'
    ? { height: frameSize.height, marginLeft: position.value, width: frameSize.height * ratio }
    : { height: frameSize.width / ratio, marginTop: position.value, width: frameSize.width };
};

/** Hides the image until its frame is measured. Otherwise the image would visibly jump to its position. */
const HIDDEN = { opacity: 0 };

/** Measures the frame only if its size isn't given, because measuring slows down long lists. */
export const useFocalPointStyles: UseFocalPointStyles = (asset, givenSize) => {
  const [measuredSize, setMeasuredSize] = useState<FrameSize | null>(null);
  const frameSize = givenSize ?? measuredSize;
  if (!asset) return { imageStyle: null };
  return {
    imageStyle: frameSize ? getImageStyle(asset, frameSize) : HIDDEN,
    onLayout: givenSize ? undefined : ({ nativeEvent }) => setMeasuredSize(nativeEvent.layout),
  };
};
