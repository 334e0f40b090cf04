import type { ConsentType, CustomerProfile } from '@/foundation/models/records';

/** For each type of consent, whether the club wants it to be ticked when a newcomer opens the form. */
type ConsentDefaults = Partial<Record<string, boolean | null>>;
type Member = Pick<CustomerProfile, 'consents'>;

/** Returns whether the member has given the consent with this id. Compares the ids as text, because the server might
 * send the same id as a number in one response and as text in another. */
export const hasGivenConsent = (member: Partial<Member> | null | undefined, consentId: number) =>
  Boolean(member?.consents?.some(({ id }) => String(id) === String(consentId)));

/** Returns whether a consent is ticked when a form opens: for members if they have given it, and for newcomers if the
 * club's defaults say so. */
export const isConsentInitiallyGiven = (
  consentId: number,
  type: ConsentType['type'],
  customer: Member | null | undefined,
  defaults: ConsentDefaults,
) => (customer ? hasGivenConsent(customer, consentId) : Boolean(defaults[type]));

/** Returns whether the member can change a consent. Some consents can't be withdrawn in the app, and others can't be
 * given. */
export const getEnabledValueForConsent = (
  canBeGiven: boolean | undefined,
  canBeTakenBack: boolean | undefined,
  isGiven: boolean,
) => Boolean(isGiven ? canBeTakenBack : canBeGiven);
