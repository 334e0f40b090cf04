import { addEventListener, configure } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { WatchReachability } from './reachability.types';

// Switches off the library's own internet check on iOS. It would send a request to a Google server every minute, and
// some networks block that server. Without the check, an iPhone counts as online as soon as it is connected to a
// network.
configure({ reachabilityShouldRun: () => false });

export const watchReachability: WatchReachability = (report) =>
  addEventListener(({ isConnected, isInternetReachable }) =>
    report(Platform.OS === 'ios' ? isConnected : isInternetReachable),
  );
