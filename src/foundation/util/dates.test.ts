/*
 * Checks the date calculations where they go wrong most easily: at the ends of months and years,
 * on days when the clocks change, and with missing or reversed dates.
 */
import {
  getDatesBetweenTwoDates,
  getDateWithAPIFormat,
  getDurationInDates,
  getDurationInHours,
  getEndOfDay,
  getFortNightDays,
  getFullDate,
  getStartOfDay,
  isToday,
  subtractHoursFromDate,
} from './dates';

// Today is the last day of a 30-day month, so tomorrow falls in another month, and the day 31
// doesn't exist in the current one.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 3, 30, 14, 5) }));
afterEach(() => jest.useRealTimers());

// The end of the day counts today as day 1, so 0 gives an empty string. The start of the day
// counts today as 0 and accepts negative numbers.
it('getStartOfDay(1) returns the start of tomorrow, but getEndOfDay(1) returns the end of today', () => {
  expect(getStartOfDay(1)).toBe(new Date(2024, 4, 1).toISOString());
  expect(getStartOfDay(-1, new Date(2024, 0, 1, 9))).toBe(new Date(2023, 11, 31).toISOString());
  expect(getEndOfDay(1)).toBe(new Date(2024, 3, 30, 23, 59, 59, 999).toISOString());
  expect(getEndOfDay(0)).toBe('');
});

it('isToday returns false for yesterday and for a missing date', () => {
  expect([isToday(new Date()), isToday('2024-04-29'), isToday(null)]).toEqual([true, false, false]);
});

it('formats dates for requests, and a missing date as "-"', () => {
  expect([getDateWithAPIFormat(new Date()), getDateWithAPIFormat('')]).toEqual(['2024-04-30', '-']);
});

// Each calendar day that the period touches is listed: the second row lasts only 25 hours, but
// touches three days. Days of 23 or 25 hours must neither drop nor repeat a date.
it.each([
  { start: '2024-05-01', end: '2024-05-01', days: ['2024-05-01'] },
  { start: '2024-02-28T23:30', end: '2024-03-01T00:30', days: ['2024-02-28', '2024-02-29', '2024-03-01'] },
  { start: '2024-03-30', end: '2024-04-01', days: ['2024-03-30', '2024-03-31', '2024-04-01'] }, // clocks go forward
  { start: '2024-10-26', end: '2024-10-28', days: ['2024-10-26', '2024-10-27', '2024-10-28'] }, // clocks go back
  { start: '2024-05-02', end: '2024-05-01', days: [] },
])('lists the days from $start to $end', ({ start, end, days }) => {
  expect(getDatesBetweenTwoDates(start, end)).toEqual(days);
});

it('counts the days between two dates without regard to the time of day', () => {
  expect(getDurationInDates('2024-03-30T23:00:00.000Z', '2024-04-01')).toBe(2);
  expect(getDurationInDates('2024-04-01', '2024-03-30')).toBe(-2);
});

// The period lasts 216.5 hours. Halves are rounded away from zero in both directions, whereas
// Math.round(-216.5) would give -216.
it('rounds a duration to whole hours', () => {
  const start = '2024-05-01T00:00:00.000Z';
  const end = '2024-05-10T00:30:00.000Z';
  expect([getDurationInHours(start, end), getDurationInHours(end, start)]).toEqual([217, -217]);
});

// The second argument is the length of the period. Nine days are 216 hours, 48 more than a week,
// so the end moves back by two days.
it('shortens a period of nine days to one week', () => {
  expect(subtractHoursFromDate('2024-05-10T00:00:00.000Z', 216)).toBe('2024-05-08T00:00:00.000Z');
});

// `monthNum` counts from 0, so December is 11. The start is passed as milliseconds in a string.
it('lists the days of a day picker across the end of a month or year', () => {
  const start = new Date(2024, 11, 31).getTime();
  expect(getFortNightDays(2, String(start))).toEqual([
    { day: 'Tue', date: 31, month: 'December', monthNum: 11, year: 2024 },
    { day: 'Wed', date: 1, month: 'January', monthNum: 0, year: 2025 },
  ]);
  // Without a start, the list begins today, on 30 April.
  expect(getFortNightDays(7).map(({ date }) => date)).toEqual([30, 1, 2, 3, 4, 5, 6]);
});

// The month counts from 0, so 2 is March. Setting the day before the month would turn 31 April
// into 1 May. The time of day comes from the current time.
it('creates the date 31 March even if the current month has only 30 days', () => {
  expect(getFullDate(31, 2).toDate()).toEqual(new Date(2024, 2, 31, 14, 5));
  expect(getDateWithAPIFormat(getFullDate(28, 1, 2023))).toBe('2023-02-28');
});
