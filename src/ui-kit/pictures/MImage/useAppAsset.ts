import { type ImageSelectionOptions, selectBestImageAsset } from '@/foundation/models/imageAssets';
import type { ImageAsset } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** Returns one of the club's own images, such as its logo. If the server has several sizes, `options` decide which. */
export const useAppAsset = (type: ImageAsset['type'], options?: ImageSelectionOptions) =>
  useAppSelector(({ app }) => selectBestImageAsset(app.assets?.filter((asset) => asset.type === type) ?? [], options));
