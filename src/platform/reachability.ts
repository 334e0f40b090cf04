import { addEventListener } from '@react-native-community/netinfo';
import type { WatchReachability } from './reachability.types';

export const watchReachability: WatchReachability = (report) =>
  addEventListener((state) => report(state.isInternetReachable));
