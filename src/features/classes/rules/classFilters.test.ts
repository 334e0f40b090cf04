/*
 * Checks how the schedule is filtered and which data has to be loaded for it. The tests cover the
 * filter itself, the choice of facilities, the class names on offer, and whether a loaded query
 * already includes a new one. Dates mix full timestamps with plain days, because the rules compare
 * whole days.
 */
import type { BusinessUnit, GroupActivityProduct } from '@/foundation/models/records';
import { aClass } from '../aClass';
import {
  completeDateRange,
  coversQuery,
  filterClasses,
  getClassOptions,
  getExistingFacilities,
  getFacilitiesToLoad,
} from './classFilters';

/**
 * Months count from 0 in `Date`, so 2 is March. The hour is local time, while the result is in
 * UTC.
 */
const at = (day: number, hour = 9) => new Date(2027, 2, day, hour).toISOString();
const none = { classes: [], facilities: [], instructors: [], dates: { start: at(1), end: '2027-03-07' } };
/**
 * Class 2 starts at 23:00 on the last day and still matches, but class 4, at midnight on March 8,
 * is just outside the range.
 */
const schedule = [
  { ...aClass, id: 1, name: 'Yoga', instructors: [{ id: 1, name: 'Greta' }], duration: { start: at(1, 7), end: '' } },
  { ...aClass, id: 2, name: 'Yoga', businessUnit: { id: 2, name: 'Mill' }, duration: { start: at(7, 23), end: '' } },
  {
    ...aClass,
    id: 3,
    name: 'Spin',
    instructors: [
      { id: 2, name: 'Milo' },
      { id: 1, name: 'Greta' },
    ],
    duration: { start: at(3), end: '' },
  },
  { ...aClass, id: 4, name: 'Spin', duration: { start: at(8, 0), end: '' } },
];

it.each([
  { criterion: 'date', filters: {}, ids: [1, 2, 3] },
  { criterion: 'class name', filters: { classes: ['Yoga'] }, ids: [1, 2] },
  { criterion: 'facility', filters: { facilities: ['Mill', 'Yard'] }, ids: [2] },
  { criterion: 'any of the instructors', filters: { instructors: ['Greta'] }, ids: [1, 3] },
  {
    criterion: 'several criteria at once',
    filters: { classes: ['Spin'], instructors: ['Greta'], dates: { start: at(3), end: at(3) } },
    ids: [3],
  },
])('filters classes by $criterion', ({ filters, ids }) => {
  expect(filterClasses(schedule, { ...none, ...filters }).map(({ id }) => id)).toEqual(ids);
});

/**
 * Two facilities share the name "Mill", which matters because the filter stores names, not ids.
 */
const facilities = [
  { id: 1, name: 'Mill' },
  { id: 2, name: 'Yard' },
  { id: 3, name: 'Mill' },
];

// If only Yard (2) is preferred and "Mill" is selected, no preferred facility has that name, so 1
// and 3 are both added. If Mill (3) is preferred too, the name is already taken and 1 is left out.
it.each([
  {
    situation: 'one of the preferred ones is selected',
    preferred: facilities.slice(0, 2),
    selectedNames: ['Yard'],
    ids: [1, 2],
  },
  {
    situation: 'a preferred facility and another one both have the selected name',
    preferred: facilities.slice(1),
    selectedNames: ['Mill'],
    ids: [2, 3],
  },
  {
    situation: 'two facilities have the selected name, and neither is preferred',
    preferred: facilities.slice(1, 2),
    selectedNames: ['Mill'],
    ids: [1, 2, 3],
  },
  {
    situation: 'the preferred one was created again with a new id',
    preferred: [{ id: 9, name: 'Yard' }],
    selectedNames: ['Yard'],
    ids: [2],
  },
])('loads the facilities $ids when $situation', ({ preferred, selectedNames, ids }) => {
  expect(getFacilitiesToLoad(facilities, preferred, selectedNames).map(({ id }) => id)).toEqual(ids);
});

// Deleted facilities are dropped only if at least one preferred facility remains. Otherwise the
// preferred list is returned unchanged.
it.each([
  { situation: 'one of them has been deleted', preferred: [9, 2], existing: [1, 2], result: [2] },
  { situation: 'all of them have been deleted', preferred: [9, 8], existing: [1, 2], result: [9, 8] },
  { situation: 'the list of facilities has not loaded', preferred: [9, 2], existing: null, result: [9, 2] },
  { situation: 'the member has none', preferred: null, existing: [1, 2], result: [] },
])('uses the preferred facilities $result when $situation', ({ preferred, existing, result }) => {
  // Null has to stay null here, since it stands for a list that is absent rather than empty. The
  // cast is enough because only ids are compared.
  const toUnits = (ids: number[] | null) => ids?.map((id) => ({ id }) as BusinessUnit) ?? null;
  expect(getExistingFacilities(toUnits(preferred), toUnits(existing)).map(({ id }) => id)).toEqual(result);
});

it('lists each class name of the selected facilities once', () => {
  const createProduct = (name: string, facility: string) =>
    ({ name, businessUnits: [{ id: 1, name: facility }] }) as GroupActivityProduct;
  // Spin is left out because Yard isn't selected, and the second Yoga is a duplicate.
  const products = [createProduct('Yoga', 'Mill'), createProduct('Spin', 'Yard'), createProduct('Yoga', 'Mill')];
  expect(getClassOptions(products, ['Mill'])).toEqual(['Yoga']);
});

/**
 * The period ends at 9:00 on March 7, yet covers all of that day, because `coversQuery` compares
 * days.
 */
const week = { facilityIds: [1, 2], period: { start: at(1), end: at(7) } };

it.each([
  { newQuery: 'the same query', changes: {}, isCovered: true },
  {
    newQuery: 'one day of one facility',
    changes: { facilityIds: [2], period: { start: '2027-03-07', end: '2027-03-07' } },
    isCovered: true,
  },
  { newQuery: 'another facility', changes: { facilityIds: [1, 3] }, isCovered: false },
  { newQuery: 'a later day', changes: { period: { start: at(2), end: '2027-03-08' } }, isCovered: false },
  { newQuery: 'a single category', changes: { webCategoryId: 5 }, isCovered: false },
])('coversQuery returns $isCovered if a week is loaded and $newQuery is requested', ({ changes, isCovered }) => {
  expect(coversQuery(week, { ...week, ...changes })).toBe(isCovered);
  // With nothing loaded, no query is covered.
  expect(coversQuery(null, week)).toBe(false);
});

it('a date range starts at the current time if it begins today, and lasts one day if it has no end', () => {
  // Freezes the clock at 9:00 on March 1, the same moment as `at(1)`, so the start of a range that
  // begins today can be compared exactly.
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 9) });
  expect(completeDateRange({ start: '2027-03-01', end: '' })).toEqual({
    start: at(1),
    end: new Date(2027, 2, 1, 23, 59, 59, 999).toISOString(),
  });
  // A range that begins on a later day and has an end is returned as it was.
  expect(completeDateRange({ start: '2027-03-02', end: '2027-03-04' })).toEqual({
    start: '2027-03-02',
    end: '2027-03-04',
  });
  jest.useRealTimers();
});
