import type { RootState } from '@/foundation/store/types';
import type { MemberProfile } from './actions';

const isMember = (profile: Partial<MemberProfile> | null): profile is MemberProfile => Boolean(profile?.id);

/** The profile, or null while there is none: an empty record counts as none. */
export const selectCustomerProfile = ({ customer: { customerProfile } }: RootState) =>
  isMember(customerProfile) ? customerProfile : null;
