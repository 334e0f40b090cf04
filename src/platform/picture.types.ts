import type { ComponentType } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

export type PictureProps = {
  /** An address, or a picture of the app itself (by `require`). */
  source: string | number;
  /** How it fills a box of another shape. */
  fit: 'contain' | 'cover' | 'fill' | 'none' | 'scale-down';
  /** Whether it may stay on the device. */
  cache: boolean;
  onLoad: () => void;
  onError: () => void;
  style: StyleProp<ImageStyle>;
};

export type PictureComponent = ComponentType<PictureProps>;
