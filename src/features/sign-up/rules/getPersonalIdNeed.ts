import type { SubscriptionProduct } from '@/foundation/models/records';
import {
  isFacilityInCroatia,
  isFacilityInDenmark,
  isFacilityInSweden,
  type Located,
} from '@/ui-kit/rules/facilityCountry';
import { isEligibleForPersonalId } from '@/ui-kit/rules/personalId';
import { isPaidByDirectDebit } from './steps';

/** `OPTIONAL` may be passed over for a birth date; `NONE` knows nothing else. */
export type PersonalIdNeed = 'REQUIRED' | 'OPTIONAL' | 'NONE';

type Situation = {
  facility: Located;
  subscription: Pick<SubscriptionProduct, 'debitMethod'> | null;
  isMember: boolean;
  /** The member's own, as far as it counts in the facility's country. */
  knownId?: string;
  /** The club takes nobody without one. */
  isAlwaysRequired: boolean;
};

/** Whether somebody who signs up is asked for the personal number of the facility's country. */
export const getPersonalIdNeed = ({
  facility,
  subscription,
  isMember,
  knownId,
  isAlwaysRequired,
}: Situation): PersonalIdNeed => {
  const paysByDirectDebit = isPaidByDirectDebit(subscription);
  if (!isMember) {
    if (paysByDirectDebit) return 'REQUIRED';
    if (!isEligibleForPersonalId(facility)) return 'NONE';
    return isAlwaysRequired ? 'REQUIRED' : 'OPTIONAL';
  }
  const isMissed = (paysByDirectDebit || isAlwaysRequired) && !isFacilityInCroatia(facility);
  const isAsked = isEligibleForPersonalId(facility) && (knownId || isMissed);
  return isAsked ? 'REQUIRED' : 'NONE';
};

type Member = { ssn?: string | null; businessUnit?: Located } | null;

/** A member's number counts only in the country whose number it is. */
export const getKnownPersonalId = (member: Member, facility: Located) => {
  const ssn = member?.ssn ?? undefined;
  const isOfBoth = (isThere: (place: Located) => boolean) => isThere(facility) && isThere(member?.businessUnit);
  if (isOfBoth(isFacilityInDenmark)) return ssn?.replaceAll('-', '');
  return isOfBoth(isFacilityInSweden) || isOfBoth(isFacilityInCroatia) ? ssn : undefined;
};
