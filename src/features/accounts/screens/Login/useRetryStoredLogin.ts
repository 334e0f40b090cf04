import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { retryStoredLogin } from '@/foundation/store/app/operations';
import { suspendLogin } from '@/foundation/store/auth/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { watchReachability } from '@/platform/reachability';

const RETRY_INTERVAL_MS = 15_000;

/** Retries a stored login whose data failed to load. While the login page is visible, does so every 15 seconds, and
 * whenever the phone is back online. */
export const useRetryStoredLogin = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasLoadFailed = useAppSelector(({ app }) => app.loadedInitialDataStatus === 'failed');
  const isLoggedIn = useAppSelector(({ auth }) => auth.customerId !== null);
  const hasPendingLogin = useAppSelector(({ auth }) => auth.pendingCustomerId !== null);
  const shouldSuspendLogin = isFocused && hasLoadFailed && isLoggedIn;
  const shouldRetry = isFocused && hasLoadFailed && hasPendingLogin;
  /** Read when a retry succeeds, because the member may have left the page meanwhile. */
  const isOnLoginPage = useRef(false);

  // Without their data, the member can't stay logged in. Their login becomes pending, which starts the retries.
  useEffect(() => {
    if (shouldSuspendLogin) dispatch(suspendLogin());
  }, [dispatch, shouldSuspendLogin]);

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
