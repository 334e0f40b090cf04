import type { CountryCode } from '@/foundation/models/records';

export type Located = { location?: string | null } | null | undefined;

export const getCountryOfFacility = (facility: Located) => facility?.location || null;

const isFacilityIn = (country: CountryCode) => (facility: Located) => getCountryOfFacility(facility) === country;

export const isFacilityInSweden = isFacilityIn('SE');
export const isFacilityInDenmark = isFacilityIn('DK');
export const isFacilityInNorway = isFacilityIn('NO');
export const isFacilityInCroatia = isFacilityIn('HR');
