import type { ComponentType } from 'react';
import type { RefreshControlProps } from 'react-native';

/** Goes into the `refreshControl` of a list, which hands it the rest of what it needs. */
export type PullToRefreshComponent = ComponentType<
  Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'progressViewOffset' | 'style' | 'children'>
>;
