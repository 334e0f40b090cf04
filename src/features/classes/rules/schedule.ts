import type { GroupActivity, Period } from '@/foundation/models/records';
import { getEndOfDayByDate } from '@/foundation/util/dates';
import { groupByDay } from '@/foundation/util/daySections';

type Timed = { duration: Pick<Period, 'start'> };

/** Sorts entries by their start and groups them by day. Leaves out entries without a start, and those after
 * `latestStart`. Dates are parsed before sorting, so that each is parsed only once: a week has thousands of classes. */
export const getDaySections = <Entry extends Timed>(entries: Entry[], latestStart = Number.POSITIVE_INFINITY) => {
  const sortedByStart = entries
    .map((entry) => ({ entry, start: Date.parse(entry.duration?.start) }))
    .filter(({ start }) => start <= latestStart)
    .sort((one, other) => one.start - other.start);
  return groupByDay(sortedByStart, ({ start }) => start).map(({ title, data }) => ({
    title,
    data: data.map(({ entry }) => entry),
  }));
};

/** Groups the classes by day, up to the last bookable day. Returns an empty list while that day is unknown. */
export const getSortedGroupActivities = (classes: GroupActivity[] | undefined, lastDay: string) =>
  classes && lastDay ? getDaySections(classes, Date.parse(getEndOfDayByDate(lastDay))) : [];

/** Returns the names that contain the search text, in upper or lower case. */
export const getSearchedResult = (names: string[], searchText: string) =>
  names.filter(Boolean).filter((name) => name.toLowerCase().includes(searchText.toLowerCase()));
