/*
 * Checks that a location code is recognised by its own country's check and by no other, and that
 * an empty or missing location matches none.
 */
import { isFacilityInCroatia, isFacilityInDenmark, isFacilityInNorway, isFacilityInSweden } from './facilityCountry';

const countryChecks = {
  SE: isFacilityInSweden,
  DK: isFacilityInDenmark,
  NO: isFacilityInNorway,
  HR: isFacilityInCroatia,
};

it.each([
  { facility: { location: 'SE' }, countries: ['SE'] },
  { facility: { location: 'DK' }, countries: ['DK'] },
  { facility: { location: 'NO' }, countries: ['NO'] },
  { facility: { location: 'HR' }, countries: ['HR'] },
  { facility: { location: '' }, countries: [] },
  { facility: null, countries: [] },
])('recognises $facility as a facility in $countries', ({ facility, countries }) => {
  // Runs all four checks on each facility, so a second, wrong match would appear in the list too.
  const matchingChecks = Object.entries(countryChecks).filter(([, isInCountry]) => isInCountry(facility));
  expect(matchingChecks.map(([country]) => country)).toEqual(countries);
});
