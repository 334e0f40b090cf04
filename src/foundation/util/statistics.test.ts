/*
 * Checks the graphs and sums of a member's visits per week, month and year, and the period for
 * which visits are fetched. The results depend on the current date, so each test first sets a fake
 * clock with `setToday`. Expected columns run up to the current period, and a graph without visits
 * has no columns at all.
 */
import type { WorkoutYear } from '../models/records';
import {
  getFormatedMonthlyGraphData,
  getFormatedWeeklyGraphData,
  getFormatedWorkoutSummary,
  getFormatedYearlyGraphData,
  getStatisticsDateTimes,
} from './statistics';

/**
 * Noon without a time zone is local time, so the day is the same in every zone. Works only while
 * the fake timers of `beforeEach` are active.
 */
const setToday = (day: string) => jest.setSystemTime(new Date(`${day}T12:00`));
const noVisits = { jan: 0, feb: 0, mar: 0, apr: 0, may: 0, jun: 0, jul: 0, aug: 0, sep: 0, oct: 0, nov: 0, dec: 0 };
/**
 * December lies after the date that the tests set, but its 4 visits are part of the total: 3 + 2 +
 * 4 = 9.
 */
const year: WorkoutYear = { year: 2024, total: 9, ...noVisits, jan: 3, mar: 2, dec: 4 };
const emptyGraph = { graphData: [], totalCounts: 0, currentPeriodCounts: 0 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Columns count the weeks from the one that contains 1 January, and don't restart when the ISO
// week number does. 30 December 2024 is in ISO week 1 of 2025, but gets column 53.
it.each([
  { today: '2024-01-17', visits: ['2024-01-02', '2024-01-15', '2024-01-17'], counts: [1, 0, 2] },
  { today: '2024-12-30', visits: ['2024-01-02', '2024-12-23', '2024-12-30'], counts: [1, ...Array(50).fill(0), 1, 1] },
  { today: '2021-01-02', visits: ['2021-01-01'], counts: [...Array(52).fill(0), 1] }, // still week 53 of 2020
])('shows one column for each week up to $today', ({ today, visits, counts }) => {
  setToday(today);
  const graph = getFormatedWeeklyGraphData(visits.map((day) => ({ timepoint: `${day}T12:00` })));
  expect(graph.graphData).toEqual(counts.map((count, index) => ({ columnLabel: String(index + 1), count })));
  expect(graph).toMatchObject({ totalCounts: visits.length, currentPeriodCounts: counts.at(-1) });
});

// The columns end with March and add up to 5, while the total stays at 9.
it('shows one column for each month of the year up to now', () => {
  setToday('2024-03-31');
  expect(getFormatedMonthlyGraphData([year])).toEqual({
    graphData: [
      { columnLabel: 'jan', count: 3 },
      { columnLabel: 'feb', count: 0 },
      { columnLabel: 'mar', count: 2 },
    ],
    totalCounts: 9,
    currentPeriodCounts: 2,
  });
});

it('returns the number of visits in the current month and in the current year', () => {
  setToday('2024-03-31');
  expect(getFormatedWorkoutSummary(year)).toEqual({
    thisMonth: { month: 'mar', count: 2 },
    thisYear: { year: 2024, count: 9 },
  });
});

// The columns keep the order of the input, so here the current year comes first, not last.
it('shows one column for each year', () => {
  setToday('2024-03-31');
  const years = [
    { year: 2024, total: 5 },
    { year: 2023, total: 7 },
  ];
  expect(getFormatedYearlyGraphData(years)).toEqual({
    graphData: [
      { columnLabel: '2024', count: 5 },
      { columnLabel: '2023', count: 7 },
    ],
    totalCounts: 12,
    currentPeriodCounts: 5,
  });
});

// The second case has a total of 9 but no visits in any month. The months decide, and the total
// becomes 0.
it('shows an empty graph to a member without visits', () => {
  setToday('2024-03-31');
  expect(getFormatedWeeklyGraphData([])).toEqual(emptyGraph);
  expect(getFormatedMonthlyGraphData([{ year: 2024, total: 9, ...noVisits }])).toEqual(emptyGraph);
  expect(getFormatedMonthlyGraphData([])).toEqual(emptyGraph);
  expect(getFormatedYearlyGraphData([{ year: 2024, total: 0 }])).toEqual(emptyGraph);
});

// The fake clock stands still, so `end` equals the time that the function reads. Months count from
// 0: the yearly period starts on 31 March 2015 at noon.
it('fetches the visits of the current year for the weekly graph, and of nine years for the yearly graph', () => {
  setToday('2024-03-31');
  const end = new Date().toISOString();
  expect(getStatisticsDateTimes('weeks')).toEqual({ start: new Date(2024, 0, 1).toISOString(), end });
  expect(getStatisticsDateTimes('years')).toEqual({ start: new Date(2015, 2, 31, 12).toISOString(), end });
});
