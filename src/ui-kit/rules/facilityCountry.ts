import type { CountryCode } from '@/foundation/models/records';

/** The part of a facility that says in which country it is. `location` is a country code, such as "SE". */
export type FacilityLocation = { location?: string | null } | null | undefined;

export const getCountryOfFacility = (facility: FacilityLocation) => facility?.location || null;

const currencies = new Map<unknown, string>([
  ['SE', 'SEK'],
  ['DK', 'DKK'],
  ['NO', 'NOK'],
  ['HR', 'EUR'],
] satisfies [CountryCode, string][]);

export const getCurrencyOfFacility = (facility: FacilityLocation) => currencies.get(getCountryOfFacility(facility));

const isFacilityIn = (country: CountryCode) => (facility: FacilityLocation) =>
  getCountryOfFacility(facility) === country;

export const isFacilityInSweden = isFacilityIn('SE');
export const isFacilityInDenmark = isFacilityIn('DK');
export const isFacilityInNorway = isFacilityIn('NO');
export const isFacilityInCroatia = isFacilityIn('HR');
