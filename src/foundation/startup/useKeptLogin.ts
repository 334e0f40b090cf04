import { useEffect } from 'react';
import { watchReachability } from '@/platform/reachability';
import { CustomersService } from '../api/CustomersService';
import { loadInitialData } from '../store/app/operations';
import { TokenStatus } from '../store/auth/reducer';
import { useAppDispatch, useAppSelector } from '../store/hooks';

const PAUSE_MS = 15_000;

/** A member whose login is stored, but whose club could not be reached at the start, waits on the login page. He comes in
 * without typing anything as soon as the club answers. */
export const useKeptLogin = () => {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isWaiting = useAppSelector(
    ({ app, auth }) => auth.tokenStatus === TokenStatus.FOUND && app.loadedInitialDataStatus === 'failed',
  );
  useEffect(() => {
    if (!isWaiting || !customerId) return undefined;
    const comeIn = async () => {
      await CustomersService.getCustomer(customerId);
      await dispatch(loadInitialData(customerId));
    };
    const knock = () => void comeIn().catch(() => {}); // the next knock follows
    const timer = setInterval(knock, PAUSE_MS);
    let wasAway = false;
    const stopWatching = watchReachability((isOnline) => {
      if (isOnline && wasAway) knock();
      wasAway = isOnline === false;
    });
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [dispatch, isWaiting, customerId]);
};
