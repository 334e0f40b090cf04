/** A local day of a list. `title` is the day's start in milliseconds, as text. */
export type DaySection<Entry> = { title: string; data: Entry[] };

/** Groups entries by the local day on which they start. The days keep the order in which they are first met; an entry
 * without a start belongs to today. */
export function groupByDay<Entry>(entries: Entry[], getStart: (entry: Entry) => string | number | null | undefined) {
  const days = new Map<number, DaySection<Entry>>();
  let [day, nextDay] = [Number.NaN, Number.NaN];
  for (const entry of entries) {
    const start = getStart(entry);
    const instant = typeof start === 'number' ? start : start ? Date.parse(start) : Date.now();
    // Neighbours mostly share their day, and asking for it is what costs: lists have thousands of entries.
    if (!(instant >= day && instant < nextDay)) {
      const midnight = new Date(instant);
      day = midnight.setHours(0, 0, 0, 0);
      nextDay = midnight.setDate(midnight.getDate() + 1);
    }
    const section = days.get(day);
    if (section) section.data.push(entry);
    else days.set(day, { title: String(day), data: [entry] });
  }
  return [...days.values()];
}
