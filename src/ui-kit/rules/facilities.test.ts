import {
  createCompareStrings,
  getFacilityOptions,
  getFilteredBusinessUnits,
  getOnlyFacility,
  getRegionNames,
  getSelectedBusinessUnit,
} from './facilities';

const compare = createCompareStrings('sv');
const facility = (id: number, name: string, region?: string, city?: string) => ({
  id,
  name,
  region: region ? { name: region } : undefined,
  address: { city },
});
const ostra = facility(1, 'Östra hamnen', 'South', 'Malmö');
const apple = facility(2, 'Apple Yard', 'North', 'Umeå');
const zinken = facility(3, 'Zinken', 'South', 'Malmö');
const island = facility(4, 'Island');
const club = [ostra, apple, zinken, island];

it.each([
  { language: 'sv', sorted: ['Apple', 'Zinken', 'Åkanten', 'Östra', '', undefined] },
  { language: 'en', sorted: ['Åkanten', 'Apple', 'Östra', 'Zinken', '', undefined] },
])('sorts names the way of $language', ({ language, sorted }) => {
  const names = ['', 'Östra', 'Zinken', 'Åkanten', 'Apple', undefined];
  // Array.sort never asks about undefined: it always comes last.
  expect(names.sort(createCompareStrings(language))).toEqual(sorted);
});

it.each([
  { facilities: club, regions: ['ALL', 'North', 'South'] },
  { facilities: [island], regions: ['ALL'] },
  { facilities: [], regions: ['ALL'] },
  { facilities: null, regions: [] },
])('offers the regions $regions', ({ facilities, regions }) => {
  expect(getRegionNames(facilities, 'ALL', compare)).toEqual(regions);
});

it.each([
  { region: 'North', facilities: club, only: 'Apple Yard', options: ['Apple Yard'] },
  { region: 'South', facilities: club, only: undefined, options: ['Zinken', 'Östra hamnen'] },
  { region: 'ALL', facilities: club, only: undefined, options: ['Apple Yard', 'Island', 'Zinken', 'Östra hamnen'] },
  { region: 'ALL', facilities: [island], only: 'Island', options: ['Island'] },
  { region: 'West', facilities: club, only: undefined, options: [] },
  { region: 'ALL', facilities: undefined, only: undefined, options: [] },
])('region $region leaves $options', ({ region, facilities, only, options }) => {
  expect(getOnlyFacility(facilities, region, 'ALL')?.name).toBe(only);
  expect(getFacilityOptions(facilities, region, 'ALL', compare).map(({ name }) => name)).toEqual(options);
});

it.each([
  { wanted: 3, facilities: club, found: zinken },
  { wanted: 99, facilities: club, found: ostra },
  { wanted: null, facilities: club, found: ostra },
  { wanted: 3, facilities: club.slice(0, 0), found: undefined },
])('takes facility $wanted or the first', ({ wanted, facilities, found }) => {
  expect(getSelectedBusinessUnit(wanted, facilities)).toBe(found);
});

it('narrows the facilities by city', () => {
  expect(getFilteredBusinessUnits('Malmö', [...club, { ...zinken, id: 5 }])).toEqual([ostra, zinken]);
  expect(getFilteredBusinessUnits(null, club)).toEqual([island]);
  expect(getFilteredBusinessUnits('Malmö', null)).toBeUndefined();
});
