import { isFacilityInSweden, type Located } from '@/ui-kit/rules/facilityCountry';

/** Participants are asked for a personal number, or else for their birth date. */
export const showSsnField = (
  businessUnit: Located,
  minimumAge: number | undefined,
  requireSsnForAgeCheck: boolean | undefined,
  registerParticipantAsPerson: boolean | undefined,
  requireSsnWithPersonConnection: boolean | undefined,
) =>
  isFacilityInSweden(businessUnit) &&
  Boolean((minimumAge && requireSsnForAgeCheck) || (registerParticipantAsPerson && requireSsnWithPersonConnection));
