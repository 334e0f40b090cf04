import type { ImageStyle, LayoutRectangle, ViewProps, ViewStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';

export type Box = Pick<LayoutRectangle, 'width' | 'height'>;

/** How a picture covers its frame so that its focal point is seen; without an asset there is none. `box` is the frame's
 * size where it is known. */
export type UsePlacement = (
  asset: ImageAsset | null,
  box: Box | null,
) => { picture: ImageStyle | null; frame?: ViewStyle; onLayout?: ViewProps['onLayout'] };
