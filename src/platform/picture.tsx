import { Image } from 'expo-image';
import type { PictureComponent } from './picture.types';

/** Has no accessibility label, because the text next to a picture already describes it. */
export const Picture: PictureComponent = ({ fit, cache, ...picture }) => (
  <Image {...picture} accessibilityLabel="" cachePolicy={cache ? 'disk' : 'memory'} contentFit={fit} />
);
