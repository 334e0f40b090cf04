import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { retryStoredLogin } from '@/foundation/store/app/operations';
import { suspendLogin } from '@/foundation/store/auth/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { watchReachability } from '@/platform/reachability';

const RETRY_INTERVAL_MS = 15_000;

/** Retries a stored login if the member's data failed to load. While the login page is visible, this happens every 15
 * seconds and whenever the phone is back online. */
export const useRetryStoredLogin = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isVisibleAfterFailedLoad = useAppSelector(({ app }) => isFocused && app.loadedInitialDataStatus === 'failed');
  const isMemberLoggedIn = useAppSelector(({ auth }) => auth.customerId !== null);
  const shouldRetry = useAppSelector(({ auth }) => isVisibleAfterFailedLoad && auth.pendingCustomerId !== null);
  /** Read when a retry succeeds, because the member may have left the page meanwhile. */
  const isOnLoginPage = useRef(false);

  // Without their data, the member can't stay logged in. Their id moves to `pendingCustomerId`, which starts the
  // retries.
  useEffect(() => {
    if (isVisibleAfterFailedLoad && isMemberLoggedIn) dispatch(suspendLogin());
  }, [dispatch, isVisibleAfterFailedLoad, isMemberLoggedIn]);

  const retryUnlessRunning = useIgnoreWhileRunning(() => dispatch(retryStoredLogin(() => isOnLoginPage.current)));
  const retry = useEffectEvent(retryUnlessRunning);
  useEffect(() => {
    if (!shouldRetry) return undefined;
    isOnLoginPage.current = true;
    const timer = setInterval(() => void retry(), RETRY_INTERVAL_MS);
    let wasOffline = false;
    const stopWatching = watchReachability((isOnline) => {
      if (isOnline && wasOffline) void retry();
      wasOffline = isOnline === false; // null means unknown
    });
    return () => {
      isOnLoginPage.current = false;
      clearInterval(timer);
      stopWatching();
    };
  }, [shouldRetry]);
};
