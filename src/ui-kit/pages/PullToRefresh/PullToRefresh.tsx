/*
 * Gives React Native's own refresh control the theme's colours: Android uses `colors` and
 * `progressBackgroundColor`, while iOS uses `tintColor`.
 */
import { RefreshControl } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import type { PullToRefreshComponent } from './PullToRefresh.types';

export const PullToRefresh: PullToRefreshComponent = (props) => {
  const { gray, primary } = useThemeColors();
  return (
    <RefreshControl {...props} colors={[gray[100]]} progressBackgroundColor={primary[200]} tintColor={gray[100]} />
  );
};
