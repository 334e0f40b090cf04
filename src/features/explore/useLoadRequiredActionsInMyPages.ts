import { useCallback } from 'react';
import { clearRequiredActionsForMyPages } from '@/features/sign-up/store/payment/actions';
import { checkForRequiredActionsForMyPages } from '@/features/sign-up/store/payment/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Gives a function that asks again what waits for the member, for screens on which something was just done. */
export function useLoadRequiredActionsInMyPages() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  return useCallback(() => {
    if (customerId) void dispatch(checkForRequiredActionsForMyPages(customerId));
    else dispatch(clearRequiredActionsForMyPages());
  }, [dispatch, customerId]);
}
