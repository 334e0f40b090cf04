import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { retryStoredLogin } from '@/foundation/store/app/operations';
import { letMemberWait } from '@/foundation/store/auth/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { watchReachability } from '@/platform/reachability';

const PAUSE_MS = 15_000;

/** A member whose login is stored, but whose first data could not be had, waits on the login page. He comes in without
 * typing anything as soon as the club answers, if nobody has gone on from there. */
export const useStoredLogin = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasNoData = useAppSelector(({ app }) => isFocused && app.loadedInitialDataStatus === 'failed');
  const isMemberIn = useAppSelector(({ auth }) => auth.customerId !== null);
  const isWaiting = useAppSelector(({ auth }) => hasNoData && auth.waitingCustomerId !== null);
  const isInFront = useRef(false);

  useEffect(() => {
    if (hasNoData && isMemberIn) dispatch(letMemberWait());
  }, [dispatch, hasNoData, isMemberIn]);

  const knock = useEffectEvent(useOneAtATime(() => dispatch(retryStoredLogin(() => isInFront.current))));
  useEffect(() => {
    if (!isWaiting) return undefined;
    isInFront.current = true;
    const timer = setInterval(() => void knock(), PAUSE_MS);
    let wasAway = false;
    const stopWatching = watchReachability((isOnline) => {
      if (isOnline && wasAway) void knock();
      wasAway = isOnline === false;
    });
    return () => {
      isInFront.current = false;
      clearInterval(timer);
      stopWatching();
    };
  }, [isWaiting]);
};
