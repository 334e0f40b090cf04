import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { watchReachability } from '@/platform/reachability';

const PATIENCE_MS = 5000;
const PAUSE_MS = 10000;

/** Whether the network has been away for so long that the member should know; `tryAgain` hides that for a while. */
export const useNoInternet = () => {
  const [report, setReport] = useState<boolean | null>(null);
  const [isReachable, setIsReachable] = useState(true);
  const [isPaused, setIsPaused] = useState(false);
  const isOffline = !isReachable && !isPaused;

  useEffect(() => watchReachability(setReport), []);
  useEffect(() => {
    if (report !== false) {
      setIsReachable(true);
      return undefined;
    }
    const timer = setTimeout(() => setIsReachable(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [report]);
  useEffect(() => {
    if (isOffline) Keyboard.dismiss();
  }, [isOffline]);

  const tryAgain = () => {
    setIsPaused(true);
    setTimeout(() => setIsPaused(false), PAUSE_MS);
  };
  return { isOffline, tryAgain };
};
