import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { PictureComponent } from './picture.types';

/** The phones' piece would draw six components for a picture, and those again when it is there. */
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
