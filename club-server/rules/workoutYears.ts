import type { WorkoutYear } from '@/foundation/models/records';
import { dayOf } from '../core/time';
import type { Visit } from '../records';

/** The visits of a year, month by month. */
export function countVisits(year: number, visits: Visit[]): WorkoutYear {
  const days = visits.map(({ timepoint }) => dayOf(timepoint)).filter((day) => Number(day.slice(0, 4)) === year);
  const visitsIn = (month: string) => days.filter((day) => day.slice(5, 7) === month).length;
  return {
    year,
    total: days.length,
    jan: visitsIn('01'),
    feb: visitsIn('02'),
    mar: visitsIn('03'),
    apr: visitsIn('04'),
    may: visitsIn('05'),
    jun: visitsIn('06'),
    jul: visitsIn('07'),
    aug: visitsIn('08'),
    sep: visitsIn('09'),
    oct: visitsIn('10'),
    nov: visitsIn('11'),
    dec: visitsIn('12'),
  };
}
