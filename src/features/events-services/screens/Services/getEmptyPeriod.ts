import { dayjs } from '@/foundation/util/dayjs';

/** The days without bookable times, from today to `lastDay`. */
export type EmptyPeriod = { isTodayOnly: boolean; lastDay: string };

/** Returns the days from today until the first day with bookable times. Returns null if that day is today, or if there
 * are no bookable times at all. `firstDay` is the title of a `DaySection`. */
export const getEmptyPeriod = (firstDay: string | undefined): EmptyPeriod | null => {
  if (!firstDay || Number(firstDay) <= Date.now()) return null;
  const lastDay = dayjs(Number(firstDay)).subtract(1, 'day');
  return { isTodayOnly: lastDay.isSame(dayjs(), 'day'), lastDay: lastDay.toISOString() };
};
