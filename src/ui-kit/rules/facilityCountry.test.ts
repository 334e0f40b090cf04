import { isFacilityInCroatia, isFacilityInDenmark, isFacilityInNorway, isFacilityInSweden } from './facilityCountry';

const questions = {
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
])('$facility is in $countries', ({ facility, countries }) => {
  const found = Object.entries(questions).filter(([, isThere]) => isThere(facility));
  expect(found.map(([country]) => country)).toEqual(countries);
});
