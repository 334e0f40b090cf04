import { useEffect } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useMemoizedValueCardList } from '@/foundation/models/VyrValueCard';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Returns the member's value cards from the store. The previous screen has normally loaded them, so this hook only
 * loads them after the member has edited their profile. Returns the same array until the cards change. */
export function useCustomerValueCards() {
  const dispatch = useAppDispatch();
  const updatedCustomerId = useAppSelector((state) => state.auth.customer?.id);
  useEffect(() => {
    if (updatedCustomerId) void dispatch(getCustomerValueCards(updatedCustomerId));
  }, [dispatch, updatedCustomerId]);
  return useMemoizedValueCardList(useAppSelector((state) => state.customer.valueCards));
}
