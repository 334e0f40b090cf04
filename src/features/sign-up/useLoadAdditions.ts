/*
 * Gathers the ids of the membership, facility, member and customer type from the store and passes
 * them to the thunk that loads the additions. The returned function changes whenever one of these
 * ids does, so an effect that depends on it runs again for the new choice.
 */
import { useCallback } from 'react';
import { getProductAdditionsForASubscription } from '@/features/commerce/store/products/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Returns a function that loads the additions to the selected membership, for this facility and this buyer. */
export function useLoadAdditions() {
  const dispatch = useAppDispatch();
  const subscriptionId = useAppSelector((state) => state.subscription.selectedSubscription?.id);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const customerTypeId = useAppSelector((state) => state.customer.customerProfile?.customerType?.id);
  return useCallback(() => {
    // Only the membership is required; the other ids are passed on even if they are undefined.
    if (!subscriptionId) return;
    void dispatch(getProductAdditionsForASubscription(subscriptionId, customerTypeId, customerId, facilityId));
  }, [dispatch, subscriptionId, customerTypeId, customerId, facilityId]);
}
