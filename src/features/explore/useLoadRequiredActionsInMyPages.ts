import { useCallback } from 'react';
import { clearRequiredActionsForMyPages } from '@/features/sign-up/store/payment/actions';
import { checkForRequiredActionsForMyPages } from '@/features/sign-up/store/payment/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Returns a function that reloads what the member still has to do, such as signing a contract, for screens where they
 * may just have done it. */
export function useLoadRequiredActionsInMyPages() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  return useCallback(() => {
    if (customerId) void dispatch(checkForRequiredActionsForMyPages(customerId));
    else dispatch(clearRequiredActionsForMyPages());
  }, [dispatch, customerId]);
}
