/*
 * Renders a visible, see-through status bar with light content; the caller's props are spread last
 * and override these defaults.
 */
import { StatusBar, type StatusBarProps } from 'react-native';

export function MStatusBar(props: StatusBarProps) {
  return (
    <StatusBar animated backgroundColor="transparent" barStyle="light-content" hidden={false} translucent {...props} />
  );
}
