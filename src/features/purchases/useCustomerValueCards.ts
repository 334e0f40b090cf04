import { useEffect } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useMemoizedValueCardList } from '@/foundation/models/VyrValueCard';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Returns the member's value cards from the store, where the previous screen has normally put them. Returns the same
 * array until the cards change. */
export function useCustomerValueCards() {
  const dispatch = useAppDispatch();
  // Undefined until the member saves their profile. After that, this hook loads the cards itself.
  const updatedCustomerId = useAppSelector((state) => state.auth.customer?.id);
  useEffect(() => {
    if (updatedCustomerId) void dispatch(getCustomerValueCards(updatedCustomerId));
  }, [dispatch, updatedCustomerId]);
  return useMemoizedValueCardList(useAppSelector((state) => state.customer.valueCards));
}
