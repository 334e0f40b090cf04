import type { RefObject } from 'react';
import type { View } from 'react-native';

export type ScreenReader = {
  /** Makes the screen reader read out the text. */
  announce: (text: string) => void;
  /** Moves the screen reader's focus to the element. Does nothing if the element isn't rendered, or if the user of a
   * browser is in a form field. */
  focusForScreenReader: (element: RefObject<View | null>) => void;
};
