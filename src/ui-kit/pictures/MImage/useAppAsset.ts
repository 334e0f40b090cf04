import { type ImageSelectionOptions, selectBestImageAsset } from '@/foundation/models/imageAssets';
import type { ImageAsset } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** One of the club's own pictures, in the rendition that suits its place. */
export const useAppAsset = (type: ImageAsset['type'], options?: ImageSelectionOptions) =>
  useAppSelector(({ app }) => selectBestImageAsset(app.assets?.filter((asset) => asset.type === type) ?? [], options));
