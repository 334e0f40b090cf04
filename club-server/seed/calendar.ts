import type { Day, Instant, Period } from '@/foundation/models/records';
import { addDays, addMonths, atClubTime, dayOf, toInstant } from '../core/time';

/** Dates the seed from the day on which it is laid: day 2 is the day after tomorrow. */
export type Calendar = ReturnType<typeof createCalendar>;

export function createCalendar(now: number) {
  const today = dayOf(now);
  const day = (count: number): Day => addDays(today, count);
  const at = (count: number, time: string): Instant => atClubTime(day(count), time);
  return {
    now: toInstant(now),
    today,
    day,
    at,
    month: (count: number): Day => addMonths(today, count),
    period: (count: number, start: string, end: string): Period => ({ start: at(count, start), end: at(count, end) }),
  };
}
