import { addEventListener, configure } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { WatchReachability } from './reachability.types';

// An iPhone knows whether it has a network, and not what lies behind. The library would ask a server of Google's every
// minute, which some networks block.
configure({ reachabilityShouldRun: () => false });

export const watchReachability: WatchReachability = (report) =>
  addEventListener(({ isConnected, isInternetReachable }) =>
    report(Platform.OS === 'ios' ? isConnected : isInternetReachable),
  );
