/*
 * Checks how classes are sorted into local days up to the last bookable day, and how names are
 * searched.
 */
import { aClass } from '../aClass';
import { getSearchedResult, getSortedGroupActivities } from './schedule';

/**
 * Months count from 0, so `2027, 2, 3` is 3 March. The parts are local time, which `toISOString`
 * converts to UTC.
 */
const at = (id: number, ...time: [number, number, number, number?]) => ({
  ...aClass,
  id,
  duration: { start: new Date(...time).toISOString(), end: '' },
});

it('groups classes by local day, earliest first, and leaves out those after the last bookable day', () => {
  const classes = [
    at(1, 2027, 2, 3, 0), // the first hour of a day
    at(2, 2027, 2, 2, 23),
    at(3, 2027, 2, 2, 7),
    at(4, 2027, 2, 4, 0),
    { ...at(5, 2027, 2, 2), duration: { start: '', end: '' } },
    at(6, 2027, 1, 27, 9), // in the previous month
  ];
  // Noon on 3 March. Class 4 starts at midnight after that day, so it is left out.
  const lastDay = new Date(2027, 2, 3, 12).toISOString();
  const sections = getSortedGroupActivities(classes, lastDay);
  expect(sections.map(({ title, data }) => [Number(title), data.map(({ id }) => id)])).toEqual([
    [new Date(2027, 1, 27).getTime(), [6]],
    [new Date(2027, 2, 2).getTime(), [3, 2]],
    [new Date(2027, 2, 3).getTime(), [1]],
  ]);
  expect(getSortedGroupActivities(classes, '')).toEqual([]);
});

it('finds names that contain the search text, in upper or lower case', () => {
  const names = ['Yoga', '', 'Body Yoga', 'Spin'];
  expect(getSearchedResult(names, 'YO')).toEqual(['Yoga', 'Body Yoga']);
  // Each name contains the empty text, so only the separate check for empty names removes ''.
  expect(getSearchedResult(names, '')).toEqual(['Yoga', 'Body Yoga', 'Spin']);
});
