import { useCallback } from 'react';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch } from '@/foundation/store/hooks';
import {
  clearSelectedBusinessUnit,
  clearSelectedSubscription,
  resetSubscriptionFilters,
} from '../accounts/store/subscription/actions';
import { resetCreatedOrder } from '../commerce/store/orders/actions';
import { useOpenWhenLoaded } from './useOpenWhenLoaded';

/** Returns a function that clears the facility, the membership, the filters and the order after a purchase. */
export function useClearSignUp() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(clearSelectedBusinessUnit());
    dispatch(clearSelectedSubscription());
    dispatch(resetSubscriptionFilters());
    dispatch(resetCreatedOrder());
  }, [dispatch]);
}

/** Returns a function that clears the finished purchase and opens the Explore tab. */
export function useLeaveSignUp() {
  const returnHome = useReturnHome();
  const clearSignUp = useClearSignUp();
  return useOpenWhenLoaded(() => {
    clearSignUp();
    returnHome();
  }).openWhenLoaded;
}
