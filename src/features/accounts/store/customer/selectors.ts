import type { RootState } from '@/foundation/store/types';
import type { MemberProfile } from './actions';

const hasId = (profile: Partial<MemberProfile> | null): profile is MemberProfile => Boolean(profile?.id);

/** Returns the member's profile, or null if there is none. The store may hold an empty object instead of a profile. */
export const selectCustomerProfile = ({ customer: { customerProfile } }: RootState) =>
  hasId(customerProfile) ? customerProfile : null;
