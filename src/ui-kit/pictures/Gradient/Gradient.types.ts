import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

/** From the top down, or from the lower left to the upper right corner; `locations` say where on the way each colour is
 * reached. */
export type ShadeComponent = ComponentType<{
  colors: readonly [string, string, ...string[]];
  locations?: [number, number, ...number[]];
  towardsCorner?: boolean;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}>;
