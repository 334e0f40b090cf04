import type { ComponentType } from 'react';
import type { RefreshControlProps } from 'react-native';

/** Pass this component to a list's `refreshControl` prop. The list itself adds `style` and `children`. */
export type PullToRefreshComponent = ComponentType<
  Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'progressViewOffset' | 'style' | 'children'>
>;
