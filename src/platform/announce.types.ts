import type { RefObject } from 'react';
import type { View } from 'react-native';

export type ScreenReader = {
  announce: (text: string) => void;
  /** Does nothing while the reference holds no element. */
  focusForScreenReader: (element: RefObject<View | null>) => void;
};
