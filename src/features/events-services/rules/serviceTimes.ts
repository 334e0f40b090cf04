import type { BookableTime } from '@/features/commerce/store/services/actions';
import { groupByDay } from '@/foundation/util/daySections';
import type { TimeOfDayOption } from './timesOfDay';

export const DAYS_SHOWN = 14;

const toMinuteOfDay = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return 60 * hours + minutes;
};

/** Returns a function that checks whether a minute of the day is within one of the selected times of day. It accepts
 * every minute if the member has selected nothing or "All", which is the only option without a start time. */
const createTimeOfDayCheck = (selectedOptions: TimeOfDayOption[]) => {
  if (selectedOptions.length === 0 || selectedOptions.some(({ startTime }) => !startTime)) return () => true;
  const ranges = selectedOptions.map(
    ({ startTime, endTime }) => [toMinuteOfDay(startTime), toMinuteOfDay(endTime)] as const,
  );
  return (minute: number) => ranges.some(([start, end]) => minute >= start && minute <= end);
};

/** Groups the bookable times by day, and removes those outside the selected times of day. Returns up to 14 days,
 * starting with the first one that still has times. Later days stay in the list even if they have none left. */
export const getBookableDays = (times: BookableTime[], selectedOptions: TimeOfDayOption[]) => {
  const isAtSelectedTime = createTimeOfDayCheck(selectedOptions);
  // Parses each start only once, because there may be thousands of times.
  const timesWithStart = times
    .map((time) => ({ time, start: new Date(time.duration.start) }))
    .sort((one, other) => one.start.getTime() - other.start.getTime());
  // Groups the times before filtering them, so that days without a match stay in the list.
  const days = groupByDay(timesWithStart, ({ time }) => time.duration.start).map(({ title, data }) => ({
    title,
    data: data
      .filter(({ start }) => isAtSelectedTime(60 * start.getHours() + start.getMinutes()))
      .map(({ time }) => time),
  }));
  const firstIndex = days.findIndex(({ data }) => data.length > 0);
  return firstIndex < 0 ? [] : days.slice(firstIndex, firstIndex + DAYS_SHOWN);
};
