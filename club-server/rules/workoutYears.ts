/*
 * Counts the visits of one year, in total and for each month. A visit belongs to the year and
 * month of the day that dayOf returns for it, so the twelve months add up to the total.
 */
import type { WorkoutYear } from '@/foundation/models/records';
import { dayOf } from '../core/time';
import type { Visit } from '../records';

export function countVisitsPerMonth(year: number, visits: Visit[]): WorkoutYear {
  // The year is filtered here once, so the month counts below only need to compare the two month
  // digits.
  const days = visits.map(({ timepoint }) => dayOf(timepoint)).filter((day) => Number(day.slice(0, 4)) === year);
  const countVisitsIn = (month: string) => days.filter((day) => day.slice(5, 7) === month).length;
  return {
    year,
    total: days.length,
    jan: countVisitsIn('01'),
    feb: countVisitsIn('02'),
    mar: countVisitsIn('03'),
    apr: countVisitsIn('04'),
    may: countVisitsIn('05'),
    jun: countVisitsIn('06'),
    jul: countVisitsIn('07'),
    aug: countVisitsIn('08'),
    sep: countVisitsIn('09'),
    oct: countVisitsIn('10'),
    nov: countVisitsIn('11'),
    dec: countVisitsIn('12'),
  };
}
