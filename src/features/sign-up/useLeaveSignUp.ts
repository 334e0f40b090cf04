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

/** Returns a function that clears the selected facility and membership, the filters and the order. */
export function useClearSignUp() {
  const dispatch = useAppDispatch();
  return useCallback(() => {
    dispatch(clearSelectedBusinessUnit());
    dispatch(clearSelectedSubscription());
    dispatch(resetSubscriptionFilters());
    dispatch(resetCreatedOrder());
  }, [dispatch]);
}

/** Returns a function that clears the purchase and opens the Explore tab, as soon as the member's initial data has
 * loaded. */
export function useLeaveSignUp() {
  const returnHome = useReturnHome();
  const clearSignUp = useClearSignUp();
  return useOpenWhenLoaded(() => {
    clearSignUp();
    returnHome();
  }).openWhenLoaded;
}
