import type { ImageStyle, LayoutRectangle, ViewProps, ViewStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';

export type FrameSize = Pick<LayoutRectangle, 'width' | 'height'>;

/** Returns the styles with which an image fills its frame and keeps its focal point visible. `imageStyle` is null
 * without an asset or a focal point. `frameSize` is null if the size in points isn't known in advance. */
export type UseFocalPointStyles = (
  asset: ImageAsset | null,
  frameSize: FrameSize | null,
) => { imageStyle: ImageStyle | null; frameStyle?: ViewStyle; onLayout?: ViewProps['onLayout'] };
