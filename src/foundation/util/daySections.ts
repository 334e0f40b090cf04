import type { Instant } from '../models/records';

/** A local day of a list. `title` is the day's start in milliseconds, as text. */
export type DaySection<Entry> = { title: string; data: Entry[] };

/** Groups entries by the local day on which they start. The days keep the order in which they are first met; an entry
 * without a start belongs to today. */
export function groupByDay<Entry>(entries: Entry[], getStart: (entry: Entry) => Instant | null | undefined) {
  const days = new Map<number, DaySection<Entry>>();
  for (const entry of entries) {
    const start = getStart(entry);
    // The platform's own dates: the date library takes ten times as long, and lists have thousands of entries.
    const day = (start ? new Date(start) : new Date()).setHours(0, 0, 0, 0);
    const section = days.get(day);
    if (section) section.data.push(entry);
    else days.set(day, { title: String(day), data: [entry] });
  }
  return [...days.values()];
}
