import { type FacilityLocation, isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';

/** Returns whether participants of an event must enter their personal number instead of their birth date. Only Swedish
 * facilities require it, if the club's settings say so for this kind of event. */
export const showSsnField = (
  businessUnit: FacilityLocation,
  minimumAge: number | undefined,
  requireSsnForAgeCheck: boolean | undefined,
  registerParticipantAsPerson: boolean | undefined,
  requireSsnWithPersonConnection: boolean | undefined,
) =>
  isFacilityInSweden(businessUnit) &&
  Boolean((minimumAge && requireSsnForAgeCheck) || (registerParticipantAsPerson && requireSsnWithPersonConnection));
