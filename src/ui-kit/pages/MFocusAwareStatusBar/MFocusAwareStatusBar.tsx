import { useIsFocused } from '@react-navigation/native';
import type { StatusBarProps } from 'react-native';
import { MStatusBar } from '../MStatusBar/MStatusBar';

/** Screens below the front one stay drawn: their settings must not reach the status bar. */
export function MFocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() ? <MStatusBar {...props} /> : null;
}
