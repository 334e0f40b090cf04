/*
 * Passes both requests straight to React Native, and sends no focus event while the ref is empty.
 */
import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './announce.types';

export const announce: ScreenReader['announce'] = (text) => AccessibilityInfo.announceForAccessibility(text);

export const focusForScreenReader: ScreenReader['focusForScreenReader'] = ({ current }) => {
  if (current) AccessibilityInfo.sendAccessibilityEvent(current, 'focus');
};
