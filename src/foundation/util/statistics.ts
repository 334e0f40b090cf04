/*
 * Turns a member's visits into the data of a bar graph, with a total and the count of the current
 * period. The weekly function counts single visits itself, while the monthly and yearly ones take
 * counts that are already summed up per year. Columns run from the start of the year to today's
 * week or month, so the last one is the current period. Without visits, the graph functions return
 * the shared `emptyGraph`, which callers must not change.
 */
import type { Month, Workout, WorkoutYear } from '../models/records';
import { getCurrentYear, getToday } from './dates';
import { type DateInput, dayjs } from './dayjs';

type Column = { columnLabel: string; count: number };
type Graph = { graphData: Column[]; totalCounts: number; currentPeriodCounts: number };

const months: Month[] = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];
const emptyGraph: Graph = { graphData: [], totalCounts: 0, currentPeriodCounts: 0 };

const getTotal = (columns: Column[]) => columns.reduce((total, { count }) => total + count, 0);

/** Returns the ISO week number, but 53 for the last days of December if they belong to week 1 of the next year. */
const getWeekOfYear = (date?: DateInput) => {
  // Example: 30 December 2024 is in ISO week 1 of 2025. A week earlier is week 52, so the result
  // is 53.
  const day = dayjs(date);
  const isNextYearsWeek = day.month() === 11 && day.isoWeek() === 1;
  return isNextYearsWeek ? day.subtract(1, 'week').isoWeek() + 1 : day.isoWeek();
};

/** Returns the period of the visits to fetch: the last nine years for the yearly graph, otherwise the current year. */
export const getStatisticsDateTimes = (filter: string) => {
  const start = filter === 'years' ? dayjs().subtract(9, 'year') : dayjs().startOf('year');
  return { start: start.toISOString(), end: getToday() };
};

export const getFormatedWeeklyGraphData = (workouts: Workout[]): Graph => {
  if (!workouts.length) return emptyGraph;
  // In week 3, visits in weeks 1, 3 and 3 give the counts 1, 0 and 2, a total of 3 and a current
  // count of 2.
  const weeks = workouts.map(({ timepoint }) => getWeekOfYear(timepoint));
  const graphData = Array.from({ length: getWeekOfYear() }, (_, index) => ({
    columnLabel: String(index + 1),
    count: weeks.filter((week) => week === index + 1).length,
  }));
  return { graphData, totalCounts: getTotal(graphData), currentPeriodCounts: graphData.at(-1)?.count ?? 0 };
};

/** Expects the summary of the current year as the first element. */
export const getFormatedMonthlyGraphData = ([summary]: WorkoutYear[]): Graph => {
  // `month()` counts from 0: in March it is 2, so the slice ends after "mar".
  const graphData = months
    .slice(0, dayjs().month() + 1)
    .map((month) => ({ columnLabel: month, count: summary?.[month] ?? 0 }));
  if (!summary || !getTotal(graphData)) return emptyGraph;
  return { graphData, totalCounts: summary.total, currentPeriodCounts: graphData.at(-1)?.count ?? 0 };
};

export const getFormatedYearlyGraphData = (years: Pick<WorkoutYear, 'year' | 'total'>[]): Graph => {
  const graphData = years.map(({ year, total }) => ({ columnLabel: String(year), count: total }));
  const totalCounts = getTotal(graphData);
  // Looked up by its number, so the order of the years doesn't matter. Without an entry for this
  // year, the current count is 0.
  const currentYear = years.find(({ year }) => year === getCurrentYear());
  return totalCounts ? { graphData, totalCounts, currentPeriodCounts: currentYear?.total ?? 0 } : emptyGraph;
};

export const getFormatedWorkoutSummary = (summary: WorkoutYear) => {
  const month = months[dayjs().month()] ?? 'jan';
  return {
    thisMonth: { month, count: summary[month] },
    thisYear: { year: summary.year, count: summary.total },
  };
};
