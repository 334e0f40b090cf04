import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { PictureComponent } from './picture.types';

/** Uses a plain `<img>`, because `expo-image` would render six components per picture, and again when the picture has
 * loaded. */
export const Picture: PictureComponent = ({ source, fit, onLoad, onError, style }) => (
  <View style={[{ overflow: 'hidden' }, style]}>
    <img
      alt=""
      draggable={false}
      loading="lazy"
      onError={onError}
      onLoad={onLoad}
      src={typeof source === 'number' ? Asset.fromModule(source).uri : source}
      style={{ height: '100%', objectFit: fit, width: '100%' }}
    />
  </View>
);
