import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { watchReachability } from '@/platform/reachability';

const OFFLINE_DELAY_MS = 5000;
const RETRY_PAUSE_MS = 10000;

/** Returns `isOffline`, which becomes true when the phone has been offline for a while. `tryAgain` makes it false for
 * some seconds, even if the phone is still offline, so that the member can try to use the app. */
export const useNoInternet = () => {
  const [reportedOnline, setReportedOnline] = useState<boolean | null>(null);
  const [hasStayedOffline, setHasStayedOffline] = useState(false);
  const [isPaused, setIsPaused] = useState(false);
  const isOffline = hasStayedOffline && !isPaused;

  useEffect(() => watchReachability(setReportedOnline), []);
  useEffect(() => {
    // Null, an unknown status, counts as online.
    if (reportedOnline !== false) {
      setHasStayedOffline(false);
      return undefined;
    }
    const timer = setTimeout(() => setHasStayedOffline(true), OFFLINE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [reportedOnline]);
  useEffect(() => {
    if (isOffline) Keyboard.dismiss();
  }, [isOffline]);

  const tryAgain = () => {
    setIsPaused(true);
    setTimeout(() => setIsPaused(false), RETRY_PAUSE_MS);
  };
  return { isOffline, tryAgain };
};
