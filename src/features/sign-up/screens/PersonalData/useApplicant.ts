import { useCallback, useEffect, useState } from 'react';
import type { MemberProfile } from '@/features/accounts/store/customer/actions';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** The person who is signing up. A newcomer has no profile yet. */
export type Applicant = { isMember: boolean; profile: MemberProfile | null };

/** Returns who is signing up, and loads the profile of a member.
 *
 * With `isAccountOnly`, the applicant stays a newcomer even after the account has been created. The last page is still
 * open then, and would change if they became a member. */
export function useApplicant(isAccountOnly: boolean) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => (isAccountOnly ? null : state.auth.customerId));
  const currentProfile = useAppSelector(selectCustomerProfile);
  const isFetching = useAppSelector((state) => state.customer.isFetchingProfile);
  // Keeps the latest profile even if the store loses it during a reload.
  const [profile, setProfile] = useState(currentProfile);
  if (currentProfile && currentProfile !== profile) setProfile(currentProfile);

  const loadProfile = useCallback(() => {
    if (customerId) void dispatch(fetchCustomerProfile(customerId));
  }, [dispatch, customerId]);
  useEffect(loadProfile, [loadProfile]);

  const applicant: Applicant = { isMember: Boolean(customerId), profile: customerId ? profile : null };
  return {
    applicant,
    isProfileMissing: applicant.isMember && !profile,
    // Null means that no profile has been requested yet, which counts as loading.
    isProfileLoading: isFetching !== false,
    loadProfile,
  };
}
