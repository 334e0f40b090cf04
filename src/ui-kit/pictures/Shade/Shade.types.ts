import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** From the top down; `locations` say where each colour is reached, as shares of the height. */
export type ShadeComponent = ComponentType<{
  colors: [string, string, ...string[]];
  locations?: [number, number, ...number[]];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}>;
