import { dayjs } from '@/foundation/util/dayjs';

/** How long the member has to wait for the first day with a free time: until when there is none, or null if it is today. */
export type NoTimesNotice = { isTodayOnly: boolean; lastDay: string };

export const getNoTimesNotice = (firstDay: string | undefined): NoTimesNotice | null => {
  if (!firstDay || Number(firstDay) <= Date.now()) return null;
  const lastDay = dayjs(Number(firstDay)).subtract(1, 'day');
  return { isTodayOnly: lastDay.isSame(dayjs(), 'day'), lastDay: lastDay.toISOString() };
};
