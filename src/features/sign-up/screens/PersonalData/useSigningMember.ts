/*
 * Supplies the sign-up with the logged-in customer's profile: it requests the profile on mount and
 * whenever the customer id changes, and keeps the last one received.
 */
import { useEffect, useState } from 'react';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** The member who signs up for something more, if it is one. A failed refresh takes away nothing that was known. */
export function useSigningMember() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const loaded = useAppSelector(selectCustomerProfile);
  const isFetching = useAppSelector((state) => state.customer.isFetchingProfile);
  const [profile, setProfile] = useState(loaded);
  // Setting state during render makes React render again at once with the new profile. The
  // comparison stops this from looping, and an empty store value leaves the kept profile alone.
  if (loaded && loaded !== profile) setProfile(loaded);

  const load = () => {
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
  };
  useEffect(() => {
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
  }, [dispatch, customerId]);

  return {
    isMember: Boolean(customerId),
    profile: customerId ? profile : null,
    isLoading: isFetching !== false,
    load,
  };
}
export type SigningMember = ReturnType<typeof useSigningMember>;
