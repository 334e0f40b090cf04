import type { CountryCode } from '@/foundation/models/records';

export type Located = { location?: string | null } | null | undefined;

export const getCountryOfFacility = (facility: Located) => facility?.location || null;

const currencies = new Map<unknown, string>([
  ['SE', 'SEK'],
  ['DK', 'DKK'],
  ['NO', 'NOK'],
  ['HR', 'EUR'],
] satisfies [CountryCode, string][]);

export const getCurrencyOfFacility = (facility: Located) => currencies.get(getCountryOfFacility(facility));

const isFacilityIn = (country: CountryCode) => (facility: Located) => getCountryOfFacility(facility) === country;

export const isFacilityInSweden = isFacilityIn('SE');
export const isFacilityInDenmark = isFacilityIn('DK');
export const isFacilityInNorway = isFacilityIn('NO');
export const isFacilityInCroatia = isFacilityIn('HR');
