import type { DaySection } from '@/foundation/util/daySections';

export const DAY_HEADER_HEIGHT = 25;
/** The space above and below the heading of a day. */
export const DAY_GAP = 20;

/** Computes the position of every entry, so that a list can jump to a day without rendering the days before it.
 *
 * A `SectionList` also counts the header and the footer of each day as entries. */
export const getDayLayout = <Entry>(
  sections: DaySection<Entry>[],
  getRowHeight: (entry: Entry) => number,
  listHeaderHeight = 0,
) => {
  const entries: { offset: number; length: number; index: number }[] = [];
  const days: { title: string; offset: number }[] = [];
  let offset = 0;
  const addEntry = (length: number) => {
    entries.push({ offset, length, index: entries.length });
    offset += length;
  };
  for (const { title, data } of sections) {
    days.push({ title, offset });
    // The first day's header also contains the header of the whole list.
    addEntry(DAY_HEADER_HEIGHT + 2 * DAY_GAP + (days.length === 1 ? listHeaderHeight : 0));
    for (const entry of data) addEntry(getRowHeight(entry));
    addEntry(0); // the day's footer, which is empty
  }
  return { entries, days, height: offset };
};

/** Returns the title of the day at a scroll offset, or null if there are no days. */
export const getDayAt = (days: { title: string; offset: number }[], scrollOffset: number) =>
  days.findLast(({ offset }) => offset <= scrollOffset)?.title ?? days[0]?.title ?? null;
