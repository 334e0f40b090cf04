import { useEffect } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useMemoizedValueCardList } from '@/foundation/models/VyrValueCard';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** The member's value cards, as the screen before has loaded them. Another list comes only with other cards. */
export function useCustomerValueCards() {
  const dispatch = useAppDispatch();
  const updatedCustomerId = useAppSelector((state) => state.auth.customer?.id);
  useEffect(() => {
    if (updatedCustomerId) void dispatch(getCustomerValueCards(updatedCustomerId));
  }, [dispatch, updatedCustomerId]);
  return useMemoizedValueCardList(useAppSelector((state) => state.customer.valueCards));
}
