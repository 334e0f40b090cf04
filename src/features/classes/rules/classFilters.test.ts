import type { BusinessUnit, GroupActivityProduct } from '@/foundation/models/records';
import { aClass } from '../aClass';
import {
  completeRange,
  covers,
  filterClasses,
  getClassOptions,
  getFacilitiesInQuestion,
  getListedFacilities,
} from './classFilters';

const at = (day: number, hour = 9) => new Date(2027, 2, day, hour).toISOString();
const none = { classes: [], facilities: [], instructors: [], dates: { start: at(1), end: '2027-03-07' } };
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
  { by: 'days', filters: {}, ids: [1, 2, 3] },
  { by: 'class', filters: { classes: ['Yoga'] }, ids: [1, 2] },
  { by: 'facility', filters: { facilities: ['Mill', 'Yard'] }, ids: [2] },
  { by: 'any instructor', filters: { instructors: ['Greta'] }, ids: [1, 3] },
  {
    by: 'all at once',
    filters: { classes: ['Spin'], instructors: ['Greta'], dates: { start: at(3), end: at(3) } },
    ids: [3],
  },
])('filters by $by', ({ filters, ids }) => {
  expect(filterClasses(schedule, { ...none, ...filters }).map(({ id }) => id)).toEqual(ids);
});

const facilities = [
  { id: 1, name: 'Mill' },
  { id: 2, name: 'Yard' },
  { id: 3, name: 'Mill' },
];

it.each([
  { preferred: facilities.slice(0, 2), chosen: ['Yard'], ids: [1, 2] },
  { preferred: facilities.slice(1), chosen: ['Mill'], ids: [2, 3] },
  { preferred: facilities.slice(1, 2), chosen: ['Mill'], ids: [1, 2, 3] },
  { preferred: [{ id: 9, name: 'Yard' }], chosen: ['Yard'], ids: [2] }, // it was set up anew
])('looks for $chosen at $ids where $preferred are preferred', ({ preferred, chosen, ids }) => {
  expect(getFacilitiesInQuestion(facilities, preferred, chosen).map(({ id }) => id)).toEqual(ids);
});

it.each([
  { which: 'those that are listed', preferred: [9, 2], listed: [1, 2], asked: [2] },
  { which: 'all where none is listed', preferred: [9, 8], listed: [1, 2], asked: [9, 8] },
  { which: 'all before the list is there', preferred: [9, 2], listed: null, asked: [9, 2] },
  { which: 'none', preferred: null, listed: [1, 2], asked: [] },
])('asks of the preferred facilities $which', ({ preferred, listed, asked }) => {
  const toUnits = (ids: number[] | null) => ids?.map((id) => ({ id }) as BusinessUnit) ?? null;
  expect(getListedFacilities(toUnits(preferred), toUnits(listed)).map(({ id }) => id)).toEqual(asked);
});

it('offers each class of the chosen facilities once', () => {
  const sell = (name: string, facility: string) =>
    ({ name, businessUnits: [{ id: 1, name: facility }] }) as GroupActivityProduct;
  const products = [sell('Yoga', 'Mill'), sell('Spin', 'Yard'), sell('Yoga', 'Mill')];
  expect(getClassOptions(products, ['Mill'])).toEqual(['Yoga']);
});

const week = { facilityIds: [1, 2], period: { start: at(1), end: at(7) } };

it.each([
  { wanted: 'the same', changes: {}, isCovered: true },
  {
    wanted: 'a day of one facility',
    changes: { facilityIds: [2], period: { start: '2027-03-07', end: '2027-03-07' } },
    isCovered: true,
  },
  { wanted: 'another facility', changes: { facilityIds: [1, 3] }, isCovered: false },
  { wanted: 'a later day', changes: { period: { start: at(2), end: '2027-03-08' } }, isCovered: false },
  { wanted: 'a category', changes: { webCategoryId: 5 }, isCovered: false },
])('knows whether a loaded week has $wanted', ({ changes, isCovered }) => {
  expect(covers(week, { ...week, ...changes })).toBe(isCovered);
  expect(covers(null, week)).toBe(false);
});

it('keeps one day from now, or from its start, until its end', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 9) });
  expect(completeRange({ start: '2027-03-01', end: '' })).toEqual({
    start: at(1),
    end: new Date(2027, 2, 1, 23, 59, 59, 999).toISOString(),
  });
  expect(completeRange({ start: '2027-03-02', end: '2027-03-04' })).toEqual({ start: '2027-03-02', end: '2027-03-04' });
  jest.useRealTimers();
});
