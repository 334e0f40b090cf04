import { useIsFocused } from '@react-navigation/native';
import type { StatusBarProps } from 'react-native';
import { MStatusBar } from '../MStatusBar/MStatusBar';

/** Sets up the status bar, but only while its screen is focused. The screens below stay rendered, and would otherwise
 * change the status bar, too. */
export function MFocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() ? <MStatusBar {...props} /> : null;
}
