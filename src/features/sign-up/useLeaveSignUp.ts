import { useCallback, useEffect, useState } from 'react';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { loadInitialData } from '@/foundation/store/app/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import {
  clearSelectedBusinessUnit,
  clearSelectedSubscription,
  resetSubscriptionFilters,
} from '../accounts/store/subscription/actions';
import { resetCreatedOrder } from '../commerce/store/orders/actions';

/** Forgets what was chosen for the purchase that is over. */
export function useClearSignUp() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(clearSelectedBusinessUnit());
    dispatch(clearSelectedSubscription());
    dispatch(resetSubscriptionFilters());
    dispatch(resetCreatedOrder());
  }, [dispatch]);
}

/** Ends on the Explore tab. Somebody who has only just become a member waits until the member's pages are there. */
export function useLeaveSignUp() {
  const dispatch = useAppDispatch();
  const returnHome = useReturnHome();
  const clearSignUp = useClearSignUp();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const status = useAppSelector((state) => state.app.loadedInitialDataStatus);
  const hasHome = useAppSelector((state) => state.app.isGuestUser) || status === 'success';
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    if (!isLeaving || !hasHome) return;
    setIsLeaving(false);
    clearSignUp();
    returnHome();
  }, [isLeaving, hasHome, clearSignUp, returnHome]);

  return () => {
    setIsLeaving(true);
    if (!hasHome && status !== 'loading' && customerId) void dispatch(loadInitialData(customerId));
  };
}
