import type { DaySection } from '@/foundation/util/daySections';

export const DAY_HEADER_HEIGHT = 25;
/** Above a day's name, and between the name and the first row. */
export const DAY_GAP = 20;

/** Where each entry of the list lies, so that it can jump to a day without drawing those before it. The list counts a
 * header, the rows and an end for each day. */
export const getDayLayout = <Entry>(
  sections: DaySection<Entry>[],
  getRowHeight: (entry: Entry) => number,
  leadHeight = 0,
) => {
  const entries: { offset: number; length: number; index: number }[] = [];
  const days: { title: string; offset: number }[] = [];
  let offset = 0;
  const add = (length: number) => {
    entries.push({ offset, length, index: entries.length });
    offset += length;
  };
  for (const { title, data } of sections) {
    days.push({ title, offset });
    add(DAY_HEADER_HEIGHT + 2 * DAY_GAP + (days.length === 1 ? leadHeight : 0));
    for (const entry of data) add(getRowHeight(entry));
    add(0);
  }
  return { entries, days, height: offset };
};

/** The last day that begins at or above a place. */
export const getDayAt = (days: { title: string; offset: number }[], place: number) =>
  days.findLast(({ offset }) => offset <= place)?.title ?? days[0]?.title ?? null;
