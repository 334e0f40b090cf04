import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

export type PictureProps = {
  /** A URL, or an image of the app (`require('….png')`). */
  source: string | number;
  /** How the picture fills a box with another aspect ratio. */
  fit: 'contain' | 'cover' | 'fill' | 'none' | 'scale-down';
  /** Whether to cache the picture on the phone. Otherwise it is only kept in memory. */
  cache: boolean;
  onLoad: () => void;
  onError: () => void;
  style: StyleProp<ImageStyle>;
};

export type PictureComponent = ComponentType<PictureProps>;
