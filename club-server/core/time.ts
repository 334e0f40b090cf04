import type { Day, Instant, Period } from '@/foundation/models/records';

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** Formats a time in the clubs' time zone, like "2025-03-05 17:00:00". */
const clubTimeFormat = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Stockholm',
  dateStyle: 'short',
  timeStyle: 'medium',
});
/** Shifts a timestamp by the clubs' offset from UTC, so that its UTC time is the clubs' local time. */
const toClubTime = (time: number) => Date.parse(`${clubTimeFormat.format(time).replace(' ', 'T')}Z`);

export const toInstant = (time: number): Instant => new Date(time).toISOString();
/** The calendar day in the clubs' time zone. */
export const dayOf = (time: number | Instant): Day => clubTimeFormat.format(new Date(time)).slice(0, 10);

/** Converts a day and a time in the clubs' time zone to an instant. */
export function atClubTime(day: Day, time = '00:00'): Instant {
  const timeAsUtc = Date.parse(`${day}T${time}Z`);
  return toInstant(timeAsUtc - (toClubTime(timeAsUtc) - timeAsUtc));
}

export const addDays = (day: Day, count: number): Day => toInstant(Date.parse(day) + count * DAY).slice(0, 10);

/** Returns all days of a period, including those on which it starts and ends. */
export function daysIn({ start, end }: Period): Day[] {
  const first = dayOf(start);
  const dayCount = (Date.parse(dayOf(end)) - Date.parse(first)) / DAY;
  return Array.from({ length: dayCount + 1 }, (_, index) => addDays(first, index));
}

/** Adds months to a day. One month after January 31 is the last day of February. */
export function addMonths(day: Day, count: number): Day {
  const date = new Date(day);
  const dayOfMonth = date.getUTCDate();
  date.setUTCMonth(date.getUTCMonth() + count + 1, 0); // day 0 is the last day of the previous month
  date.setUTCDate(Math.min(dayOfMonth, date.getUTCDate()));
  return date.toISOString().slice(0, 10);
}

export const minutesBetween = (from: Instant | number, to: Instant | number) =>
  (new Date(to).getTime() - new Date(from).getTime()) / MINUTE;

export function ageOn(today: Day, birthDate: Day) {
  const years = Number(today.slice(0, 4)) - Number(birthDate.slice(0, 4));
  return today.slice(5) < birthDate.slice(5) ? years - 1 : years;
}

export const isDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text)) && toInstant(Date.parse(text)).startsWith(text);

export const isWithin = ({ start, end }: Period, instant: Instant) => instant >= start && instant <= end;
