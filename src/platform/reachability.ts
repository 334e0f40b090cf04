import { addEventListener, configure } from '@react-native-community/netinfo';
import { Platform } from 'react-native';
import type { WatchReachability } from './reachability.types';

// On iOS the library would send a request to a Google server every minute to check the internet connection. Some
// networks block that server, so an iPhone counts as online as soon as it is connected to a network.
configure({ reachabilityShouldRun: () => false });

export const watchReachability: WatchReachability = (report) =>
  addEventListener(({ isConnected, isInternetReachable }) =>
    report(Platform.OS === 'ios' ? isConnected : isInternetReachable),
  );
