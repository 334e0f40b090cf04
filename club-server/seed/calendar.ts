/*
 * Turns offsets from today into days, instants and periods for the other seed files. Today is
 * worked out once, when the calendar is created, so dates from one calendar agree even if midnight
 * passes in between.
 */
import type { Day, Instant, Period } from '@/foundation/models/records';
import { addDays, addMonths, atClubTime, dayOf, toInstant } from '../core/time';

/** Calculates dates from today: `inDays(2)` is the day after tomorrow, and `inMonths(-1)` a month ago. */
export type Calendar = ReturnType<typeof createCalendar>;

export function createCalendar(now: number) {
  const today = dayOf(now);
  const inDays = (offset: number): Day => addDays(today, offset);
  const timeOnDay = (offset: number, time: string): Instant => atClubTime(inDays(offset), time);
  return {
    now: toInstant(now),
    today,
    inDays,
    timeOnDay,
    inMonths: (offset: number): Day => addMonths(today, offset),
    // Both ends fall on the same day, so a period cannot run past midnight.
    periodOnDay: (offset: number, start: string, end: string): Period => ({
      start: timeOnDay(offset, start),
      end: timeOnDay(offset, end),
    }),
  };
}
