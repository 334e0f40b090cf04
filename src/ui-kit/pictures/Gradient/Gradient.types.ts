import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

/** A view with a colour gradient from top to bottom or, with `towardsTopRight`, from the lower left to the upper right
 * corner. `locations` are the positions of the colours, from 0 to 1. */
export type GradientComponent = ComponentType<{
  colors: readonly [string, string, ...string[]];
  locations?: [number, number, ...number[]];
  towardsTopRight?: boolean;
  pointerEvents?: ViewProps['pointerEvents'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}>;
