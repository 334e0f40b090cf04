import { addEventToCalendar } from '@/platform/calendar';
import type { Period } from '../models/records';

const toInstant = (date: string) => new Date(date).toISOString();

/** The club writes its times in several ways, of which Android's calendar reads one. */
export const noteInCalendar = (title: string, { start, end }: Period) =>
  addEventToCalendar({ title, start: toInstant(start), end: toInstant(end) });
