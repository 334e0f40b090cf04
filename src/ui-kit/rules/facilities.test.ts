import {
  createCompareStrings,
  getFacilityOptions,
  getFilteredBusinessUnits,
  getOnlyFacility,
  getRegionNames,
  getSelectedBusinessUnit,
} from './facilities';

const compare = createCompareStrings('sv');
const createFacility = (id: number, name: string, region?: string, city?: string) => ({
  id,
  name,
  region: region ? { name: region } : undefined,
  address: { city },
});
const ostra = createFacility(1, 'Östra hamnen', 'South', 'Malmö');
const apple = createFacility(2, 'Apple Yard', 'North', 'Umeå');
const zinken = createFacility(3, 'Zinken', 'South', 'Malmö');
const island = createFacility(4, 'Island');
const allFacilities = [ostra, apple, zinken, island];

it.each([
  { language: 'sv', sorted: ['Apple', 'Zinken', 'Åkanten', 'Östra', '', undefined] },
  { language: 'en', sorted: ['Åkanten', 'Apple', 'Östra', 'Zinken', '', undefined] },
])('sorts names by the alphabet of the language "$language"', ({ language, sorted }) => {
  const names = ['', 'Östra', 'Zinken', 'Åkanten', 'Apple', undefined];
  // `sort` never passes undefined to the compare function, but always puts it last.
  expect(names.sort(createCompareStrings(language))).toEqual(sorted);
});

it.each([
  { facilities: allFacilities, regions: ['ALL', 'North', 'South'] },
  { facilities: [island], regions: ['ALL'] },
  { facilities: [], regions: ['ALL'] },
  { facilities: null, regions: [] },
])('offers $regions as the regions to choose from', ({ facilities, regions }) => {
  expect(getRegionNames(facilities, 'ALL', compare)).toEqual(regions);
});

it.each([
  { region: 'North', facilities: allFacilities, onlyFacility: 'Apple Yard', options: ['Apple Yard'] },
  { region: 'South', facilities: allFacilities, onlyFacility: undefined, options: ['Zinken', 'Östra hamnen'] },
  {
    region: 'ALL',
    facilities: allFacilities,
    onlyFacility: undefined,
    options: ['Apple Yard', 'Island', 'Zinken', 'Östra hamnen'],
  },
  { region: 'ALL', facilities: [island], onlyFacility: 'Island', options: ['Island'] },
  { region: 'West', facilities: allFacilities, onlyFacility: undefined, options: [] },
  { region: 'ALL', facilities: undefined, onlyFacility: undefined, options: [] },
])('offers the facilities $options for the region "$region"', ({ region, facilities, onlyFacility, options }) => {
  expect(getOnlyFacility(facilities, region, 'ALL')?.name).toBe(onlyFacility);
  expect(getFacilityOptions(facilities, region, 'ALL', compare).map(({ name }) => name)).toEqual(options);
});

it.each([
  { selectedId: 3, facilities: allFacilities, selected: zinken },
  { selectedId: 99, facilities: allFacilities, selected: ostra },
  { selectedId: null, facilities: allFacilities, selected: ostra },
  { selectedId: 3, facilities: allFacilities.slice(0, 0), selected: undefined },
])(
  'selects facility $selectedId, or the first one if it is not in the list',
  ({ selectedId, facilities, selected }) => {
    expect(getSelectedBusinessUnit(selectedId, facilities)).toBe(selected);
  },
);

it('returns the facilities in a city, but only one of several with the same name', () => {
  expect(getFilteredBusinessUnits('Malmö', [...allFacilities, { ...zinken, id: 5 }])).toEqual([ostra, zinken]);
  expect(getFilteredBusinessUnits(null, allFacilities)).toEqual([island]);
  expect(getFilteredBusinessUnits('Malmö', null)).toBeUndefined();
});
