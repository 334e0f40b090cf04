import type { GroupActivity, Period } from '@/foundation/models/records';
import { getEndOfDayByDate } from '@/foundation/util/dates';
import { groupByDay } from '@/foundation/util/daySections';

type Timed = { duration: Pick<Period, 'start'> };

/** Earliest first, a section per day; what has no start is left out. Each start is read once for the order: a week of
 * classes has thousands. */
export const getDaySections = <Entry extends Timed>(entries: Entry[], until = Number.POSITIVE_INFINITY) => {
  const inOrder = entries
    .map((entry) => ({ entry, start: Date.parse(entry.duration?.start) }))
    .filter(({ start }) => start <= until)
    .sort((one, other) => one.start - other.start);
  return groupByDay(inOrder, ({ start }) => start).map(({ title, data }) => ({
    title,
    data: data.map(({ entry }) => entry),
  }));
};

/** What can be listed until the last bookable day, by day; nothing while that day is not known. */
export const getSortedGroupActivities = (classes: GroupActivity[] | undefined, lastDay: string) =>
  classes && lastDay ? getDaySections(classes, Date.parse(getEndOfDayByDate(lastDay))) : [];

export const getSearchedResult = (names: string[], searchText: string) =>
  names.filter(Boolean).filter((name) => name.toLowerCase().includes(searchText.toLowerCase()));
