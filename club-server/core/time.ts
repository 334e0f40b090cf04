import type { Day, Instant, Period } from '@/foundation/models/records';

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** Writes "2025-03-05 17:00:00", as the clocks in the clubs show it. */
const clubClock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Stockholm',
  dateStyle: 'short',
  timeStyle: 'medium',
});
const shown = (time: number) => Date.parse(`${clubClock.format(time).replace(' ', 'T')}Z`);

export const toInstant = (time: number): Instant => new Date(time).toISOString();
export const dayOf = (time: number | Instant): Day => clubClock.format(new Date(time)).slice(0, 10);

/** The instant at which the clubs' clocks show this time. */
export function atClubTime(day: Day, time = '00:00'): Instant {
  const wanted = Date.parse(`${day}T${time}Z`);
  return toInstant(wanted - (shown(wanted) - wanted));
}

export const addDays = (day: Day, count: number): Day => toInstant(Date.parse(day) + count * DAY).slice(0, 10);

/** The days that a period touches. */
export function daysIn({ start, end }: Period): Day[] {
  const first = dayOf(start);
  const nights = (Date.parse(dayOf(end)) - Date.parse(first)) / DAY;
  return Array.from({ length: nights + 1 }, (_, index) => addDays(first, index));
}

/** The 31st becomes the last day of a shorter month. */
export function addMonths(day: Day, count: number): Day {
  const date = new Date(day);
  const wanted = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + count + 1, 0);
  date.setUTCDate(Math.min(wanted, date.getUTCDate()));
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

/** Whether something starts within the period, both ends included. */
export const isWithin = ({ start, end }: Period, instant: Instant) => instant >= start && instant <= end;
