import { useCallback } from 'react';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch } from '@/foundation/store/hooks';
import {
  clearSelectedBusinessUnit,
  clearSelectedSubscription,
  resetSubscriptionFilters,
} from '../accounts/store/subscription/actions';
import { resetCreatedOrder } from '../commerce/store/orders/actions';
import { useOpenHome } from './useOpenWhenLoaded';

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

/** Ends on the Explore tab. */
export function useLeaveSignUp() {
  const returnHome = useReturnHome();
  const clearSignUp = useClearSignUp();
  return useOpenHome(() => {
    clearSignUp();
    returnHome();
  }).openHome;
}
