import { Image } from 'expo-image';
import type { PictureComponent } from './picture.types';

/** Without a name: what stands beside a picture says what it shows. */
export const Picture: PictureComponent = ({ fit, cache, ...picture }) => (
  <Image {...picture} accessibilityLabel="" cachePolicy={cache ? 'disk' : 'memory'} contentFit={fit} />
);
