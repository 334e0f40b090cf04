import type { SubscriptionProduct } from '@/foundation/models/records';
import {
  type FacilityLocation,
  isFacilityInCroatia,
  isFacilityInDenmark,
  isFacilityInSweden,
} from '@/ui-kit/rules/facilityCountry';
import { isEligibleForPersonalId } from '@/ui-kit/rules/personalId';
import { isPaidByDirectDebit } from './steps';

/** `OPTIONAL`: the applicant can sign up without a personal number. `NONE`: the form has no field for it. */
export type PersonalIdNeed = 'REQUIRED' | 'OPTIONAL' | 'NONE';

type PersonalIdContext = {
  facility: FacilityLocation;
  subscription: Pick<SubscriptionProduct, 'debitMethod'> | null;
  isMember: boolean;
  /** The number from the member's profile, or one that was entered earlier in this sign-up. */
  initialId?: string;
  /** True if the facility's settings require a personal number from everybody. */
  isAlwaysRequired: boolean;
};

/** Returns whether the form asks for the personal number of the facility's country, and whether it is required. */
export const getPersonalIdNeed = ({
  facility,
  subscription,
  isMember,
  initialId,
  isAlwaysRequired,
}: PersonalIdContext): PersonalIdNeed => {
  const paysByDirectDebit = isPaidByDirectDebit(subscription);
  if (!isMember) {
    if (paysByDirectDebit) return 'REQUIRED';
    if (!isEligibleForPersonalId(facility)) return 'NONE';
    return isAlwaysRequired ? 'REQUIRED' : 'OPTIONAL';
  }
  if (!isEligibleForPersonalId(facility)) return 'NONE';
  if (initialId) return 'REQUIRED';
  // Members in Croatia never have to add a missing number.
  const mustAddNumber = (paysByDirectDebit || isAlwaysRequired) && !isFacilityInCroatia(facility);
  return mustAddNumber ? 'REQUIRED' : 'NONE';
};

type Member = { ssn?: string | null; businessUnit?: FacilityLocation } | null;

/** Returns the member's personal number if this facility and the member's home facility are both in Sweden, both in
 * Denmark or both in Croatia. Danish numbers lose their hyphen, because the input field has none. */
export const getKnownPersonalId = (member: Member, facility: FacilityLocation) => {
  const ssn = member?.ssn ?? undefined;
  const isFacilityAndHomeIn = (isInCountry: (place: FacilityLocation) => boolean) =>
    isInCountry(facility) && isInCountry(member?.businessUnit);
  if (isFacilityAndHomeIn(isFacilityInDenmark)) return ssn?.replaceAll('-', '');
  return isFacilityAndHomeIn(isFacilityInSweden) || isFacilityAndHomeIn(isFacilityInCroatia) ? ssn : undefined;
};
