/*
 * Checks the region filter, the facility choices and the fallback selection on one shared list of
 * four facilities. The list has two facilities in South, one in North and one without region or
 * city, so a region can match several, one or none. The tests of regions and options share the
 * Swedish compare function.
 */
import {
  createCompareStrings,
  getFacilityOptions,
  getFilteredBusinessUnits,
  getOnlyFacility,
  getRegionNames,
  getSelectedBusinessUnit,
} from './facilities';

const compare = createCompareStrings('sv');
/**
 * Without `region` the record has no region at all, and without `city` it has an address whose
 * city is undefined.
 */
const createFacility = (id: number, name: string, region?: string, city?: string) => ({
  id,
  name,
  region: region ? { name: region } : undefined,
  address: { city },
});
/**
 * First in the list but last in the Swedish alphabet, so the tests can tell list order from sorted
 * order.
 */
const ostra = createFacility(1, 'Östra hamnen', 'South', 'Malmö');
const apple = createFacility(2, 'Apple Yard', 'North', 'Umeå');
const zinken = createFacility(3, 'Zinken', 'South', 'Malmö');
const island = createFacility(4, 'Island');
const allFacilities = [ostra, apple, zinken, island];

// Swedish sorts Å and Ö as letters after Z, while English treats them as variants of A and O:
// Åkanten comes before Apple because k precedes p. The empty string counts as missing and follows
// all names.
it.each([
  { language: 'sv', sorted: ['Apple', 'Zinken', 'Åkanten', 'Östra', '', undefined] },
  { language: 'en', sorted: ['Åkanten', 'Apple', 'Östra', 'Zinken', '', undefined] },
])('sorts names by the alphabet of the language "$language"', ({ language, sorted }) => {
  const names = ['', 'Östra', 'Zinken', 'Åkanten', 'Apple', undefined];
  // `sort` never passes undefined to the compare function, but always puts it last.
  expect(names.sort(createCompareStrings(language))).toEqual(sorted);
});

// South occurs twice among the facilities but once in the result. An empty list still offers ALL,
// whereas null offers nothing.
it.each([
  { situation: 'there are facilities in two regions', facilities: allFacilities, regions: ['ALL', 'North', 'South'] },
  { situation: 'no facility has a region', facilities: [island], regions: ['ALL'] },
  { situation: 'there are no facilities', facilities: [], regions: ['ALL'] },
  { situation: 'the facilities have not loaded', facilities: null, regions: [] },
])('offers the regions $regions if $situation', ({ facilities, regions }) => {
  expect(getRegionNames(facilities, 'ALL', compare)).toEqual(regions);
});

it.each([
  { region: 'North', club: 'a club with four facilities', facilities: allFacilities, options: ['Apple Yard'] },
  {
    region: 'South',
    club: 'a club with four facilities',
    facilities: allFacilities,
    options: ['Zinken', 'Östra hamnen'],
  },
  {
    region: 'ALL',
    club: 'a club with four facilities',
    facilities: allFacilities,
    options: ['Apple Yard', 'Island', 'Zinken', 'Östra hamnen'],
  },
  { region: 'ALL', club: 'a club with one facility', facilities: [island], options: ['Island'] },
  { region: 'West', club: 'a club with four facilities', facilities: allFacilities, options: [] },
  { region: 'ALL', club: 'a club whose facilities have not loaded', facilities: undefined, options: [] },
])('offers the facilities $options for the region "$region" of $club', ({ region, facilities, options }) => {
  expect(getFacilityOptions(facilities, region, 'ALL', compare).map(({ name }) => name)).toEqual(options);
});

it.each([
  { region: 'North', count: 'one facility', facilities: allFacilities, onlyFacility: 'Apple Yard' },
  { region: 'ALL', count: 'one facility', facilities: [island], onlyFacility: 'Island' },
  { region: 'South', count: 'two facilities', facilities: allFacilities, onlyFacility: undefined },
  { region: 'ALL', count: 'four facilities', facilities: allFacilities, onlyFacility: undefined },
  { region: 'West', count: 'no facility', facilities: allFacilities, onlyFacility: undefined },
  { region: 'ALL', count: 'no facility', facilities: undefined, onlyFacility: undefined },
])(
  'getOnlyFacility returns $onlyFacility for the region "$region" with $count',
  ({ region, facilities, onlyFacility }) => {
    // The function returns null when there isn't exactly one facility; `?.name` turns that into
    // the expected undefined.
    expect(getOnlyFacility(facilities, region, 'ALL')?.name).toBe(onlyFacility);
  },
);

it.each([
  { selectedId: 3, facilities: allFacilities, selected: zinken },
  { selectedId: 99, facilities: allFacilities, selected: ostra },
  { selectedId: null, facilities: allFacilities, selected: ostra },
  { selectedId: 3, facilities: allFacilities.slice(0, 0), selected: undefined },
])(
  'selects facility $selectedId, or the first one if it is not in the list',
  ({ selectedId, facilities, selected }) => {
    // `toBe` demands the very object from the list, not a reduced copy with only id and name.
    expect(getSelectedBusinessUnit(selectedId, facilities)).toBe(selected);
  },
);

it('returns the facilities in a city, but only one of several with the same name', () => {
  // The copy with id 5 has the third place among the Malmö facilities, but its name is first found
  // at index 1, so it is dropped.
  expect(getFilteredBusinessUnits('Malmö', [...allFacilities, { ...zinken, id: 5 }])).toEqual([ostra, zinken]);
  expect(getFilteredBusinessUnits(null, allFacilities)).toEqual([island]);
  expect(getFilteredBusinessUnits('Malmö', null)).toBeUndefined();
});
