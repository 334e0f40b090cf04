import type { ConsentType, CustomerProfile } from '@/foundation/models/records';

/** What the club presumes of a newcomer, by the type of the consent. */
type Defaults = Partial<Record<string, boolean | null>>;
type Member = Pick<CustomerProfile, 'consents'>;

/** The club may write a consent's id as a number in one place, and as text in the other. */
export const hasGiven = (member: Partial<Member> | null | undefined, consentId: number) =>
  Boolean(member?.consents?.some(({ id }) => String(id) === String(consentId)));

/** A member's own answers count; the club's defaults are for newcomers only. */
export const isConsentGiven = (
  consentId: number,
  type: ConsentType['type'],
  customer: Member | null | undefined,
  defaults: Defaults,
) => (customer ? hasGiven(customer, consentId) : Boolean(defaults[type]));

export const getEnabledValueForConsent = (
  canBeGiven: boolean | undefined,
  canBeTakenBack: boolean | undefined,
  isGiven: boolean,
) => Boolean(isGiven ? canBeTakenBack : canBeGiven);
