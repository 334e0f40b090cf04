/*
 * Shows an image at a fixed size; `cover` crops it to fill the frame instead of distorting it.
 */
import type { ImageAsset } from '@/foundation/models/records';
import { MImage } from '../MImage/MImage';

type Props = { imageAsset?: ImageAsset | null; width: number; height: number };

export function MGroupTrainingImageThumb({ imageAsset, width, height }: Props) {
  return <MImage imageAsset={imageAsset} style={{ height, resizeMode: 'cover', width }} />;
}
