import { useCallback, useEffect, useState } from 'react';
import type { MemberProfile } from '@/features/accounts/store/customer/actions';
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** The person who is signing up. A newcomer has no profile yet. */
export type Applicant = { isMember: boolean; profile: MemberProfile | null };

/** Returns who is signing up, and loads the profile of a member. Pass `isNewcomer` while an account is being created:
 * the newcomer gets logged in while the last page is still open, and must not turn into a member there. */
export function useApplicant(isNewcomer: boolean) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => (isNewcomer ? null : state.auth.customerId));
  const currentProfile = useAppSelector(selectCustomerProfile);
  const isFetching = useAppSelector((state) => state.customer.isFetchingProfile);
  // Keeps the latest profile if it can't be loaded again.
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
