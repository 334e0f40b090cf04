import { type FacilityLocation, isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';

/** Returns whether participants of an event must enter their personal number instead of their birth date. Only Swedish
 * facilities can require it: one setting is for events with a minimum age, the other for events that register their
 * participants as persons. */
export const showSsnField = (
  businessUnit: FacilityLocation,
  minimumAge: number | undefined,
  requireSsnForAgeCheck: boolean | undefined,
  registerParticipantAsPerson: boolean | undefined,
  requireSsnWithPersonConnection: boolean | undefined,
) =>
  isFacilityInSweden(businessUnit) &&
  Boolean((minimumAge && requireSsnForAgeCheck) || (registerParticipantAsPerson && requireSsnWithPersonConnection));
