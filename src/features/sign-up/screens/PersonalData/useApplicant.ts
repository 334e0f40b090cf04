import { useCallback, useEffect, useState } from 'react';
import type { MemberProfile } from '@/features/accounts/store/customer/actions';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Who signs up: a member who wants something more, or a newcomer. */
export type Applicant = { isMember: boolean; profile: MemberProfile | null };

/** An account is made for newcomers only, who log in to it while its last page still shows. A failed refresh of the
 * profile takes away nothing that was known. */
export function useApplicant(isNewcomer: boolean) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => (isNewcomer ? null : state.auth.customerId));
  const loaded = useAppSelector(selectCustomerProfile);
  const isFetching = useAppSelector((state) => state.customer.isFetchingProfile);
  const [profile, setProfile] = useState(loaded);
  if (loaded && loaded !== profile) setProfile(loaded);

  const load = useCallback(() => {
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
  }, [dispatch, customerId]);
  useEffect(load, [load]);

  const applicant: Applicant = { isMember: Boolean(customerId), profile: customerId ? profile : null };
  return { applicant, isMissing: applicant.isMember && !profile, isLoading: isFetching !== false, load };
}
