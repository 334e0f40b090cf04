import type { ImageAsset } from '@/foundation/models/records';
import { MImage } from '../MImage/MImage';

type Props = { imageAsset?: ImageAsset | null; width: number; height: number };

/** A small image of a class. */
export function MGroupTrainingImageThumb({ imageAsset, width, height }: Props) {
  return <MImage imageAsset={imageAsset} style={{ height, resizeMode: 'cover', width }} />;
}
