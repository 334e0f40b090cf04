import { addEventToCalendar } from '@/platform/calendar';
import type { Period } from '../models/records';

const toUtc = (date: string) => new Date(date).toISOString();

/** Adds an event to the phone's calendar. Converts the times to UTC, because the server sends them in several formats,
 * and Android's calendar reads only this one. */
export const addToPhoneCalendar = (title: string, { start, end }: Period) =>
  addEventToCalendar({ title, start: toUtc(start), end: toUtc(end) });
