import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { retryStoredLogin } from '@/foundation/store/app/operations';
import { suspendLogin } from '@/foundation/store/auth/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { watchReachability } from '@/platform/reachability';

const RETRY_INTERVAL_MS = 15_000;

/** Logs a member in whose login is stored, but whose data failed to load. Tries again every 15 seconds and whenever the phone
 * is back online, as long as the login page is visible. */
export const useRetryStoredLogin = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isVisibleAfterFailedLoad = useAppSelector(({ app }) => isFocused && app.loadedInitialDataStatus === 'failed');
  const isMemberLoggedIn = useAppSelector(({ auth }) => auth.customerId !== null);
  const shouldRetry = useAppSelector(({ auth }) => isVisibleAfterFailedLoad && auth.pendingCustomerId !== null);
  const isOnLoginPage = useRef(false);

  useEffect(() => {
    if (isVisibleAfterFailedLoad && isMemberLoggedIn) dispatch(suspendLogin());
  }, [dispatch, isVisibleAfterFailedLoad, isMemberLoggedIn]);

  const retry = useEffectEvent(useIgnoreWhileRunning(() => dispatch(retryStoredLogin(() => isOnLoginPage.current))));
  useEffect(() => {
    if (!shouldRetry) return undefined;
    isOnLoginPage.current = true;
    const timer = setInterval(() => void retry(), RETRY_INTERVAL_MS);
    let wasOffline = false;
    const stopWatching = watchReachability((isOnline) => {
      if (isOnline && wasOffline) void retry();
      wasOffline = isOnline === false;
    });
    return () => {
      isOnLoginPage.current = false;
      clearInterval(timer);
      stopWatching();
    };
  }, [shouldRetry]);
};
