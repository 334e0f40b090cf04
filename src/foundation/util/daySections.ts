/** The entries of one day in a list. `title` is the start of the day in milliseconds, as text. */
export type DaySection<Entry> = { title: string; data: Entry[] };

/** Returns the start in milliseconds. A missing start counts as now. */
const toMilliseconds = (start: string | number | null | undefined) => {
  if (typeof start === 'number') return start;
  return start ? Date.parse(start) : Date.now();
};

/** Groups entries by the day on which they start, in the phone's time zone. The days keep the order in which they first
 * occur. Entries without a start count as today. */
export function groupByDay<Entry>(entries: Entry[], getStart: (entry: Entry) => string | number | null | undefined) {
  const days = new Map<number, DaySection<Entry>>();
  let [dayStart, nextDayStart] = [Number.NaN, Number.NaN]; // unknown until the first entry
  for (const entry of entries) {
    const startTime = toMilliseconds(getStart(entry));
    // Finding the start of a day is slow, and lists have thousands of entries. Most are on the same day as the previous
    // entry, so the day is only computed when it changes.
    const isSameDay = startTime >= dayStart && startTime < nextDayStart;
    if (!isSameDay) {
      const date = new Date(startTime);
      dayStart = date.setHours(0, 0, 0, 0);
      nextDayStart = date.setDate(date.getDate() + 1);
    }
    const section = days.get(dayStart);
    if (section) section.data.push(entry);
    else days.set(dayStart, { title: String(dayStart), data: [entry] });
  }
  return [...days.values()];
}
