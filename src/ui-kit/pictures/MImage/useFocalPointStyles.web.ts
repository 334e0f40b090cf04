import type { ViewStyle } from 'react-native';
import { calculateImageObjectPosition } from './calculateImageObjectPosition';
import type { UsePlacement } from './useFocalPointStyles.types';

/** Lets what is inside be sized by the frame. */
const MEASURED_BY_BROWSER = { containerType: 'size' } as ViewStyle;

/** A style sheet can do the same sum by itself, and no picture is drawn twice. */
export const usePlacement: UsePlacement = (asset) => {
  if (!asset || !calculateImageObjectPosition(asset, 1, 1)) return { picture: null };
  const ratio = asset.imageWidth / asset.imageHeight;
  const width = `max(100cqw, ${100 * ratio}cqh)`;
  const height = `max(100cqh, ${100 / ratio}cqw)`;
  const shift = (size: string, frame: string, focalPoint: number) =>
    `clamp(${frame} - ${size}, ${frame} / 2 - ${size} * ${focalPoint / 100}, 0px)`;
  const placement: object = {
    height,
    marginLeft: shift(width, '100cqw', asset.focalPointX),
    marginTop: shift(height, '100cqh', asset.focalPointY),
    width,
  };
  return { frame: MEASURED_BY_BROWSER, picture: placement };
};
