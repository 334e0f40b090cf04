import type { BookableTime } from '@/features/commerce/store/services/actions';
import { groupByDay } from '@/foundation/util/daySections';
import type { TimeOfDayOption } from './timesOfDay';

export const DAYS_SHOWN = 14;

const toMinuteOfDay = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return 60 * hours + minutes;
};

/** Returns a function that says whether a minute of the day is within one of the selected times of day. Every minute is
 * if the member has selected nothing or "All", the only option without a start time. */
const createTimeOfDayCheck = (selectedOptions: TimeOfDayOption[]) => {
  if (selectedOptions.length === 0 || selectedOptions.some(({ startTime }) => !startTime)) return () => true;
  const ranges = selectedOptions.map(
    ({ startTime, endTime }) => [toMinuteOfDay(startTime), toMinuteOfDay(endTime)] as const,
  );
  return (minute: number) => ranges.some(([start, end]) => minute >= start && minute <= end);
};

/** Returns the bookable times that match the filter by time of day, grouped by day. There are 14 days at most,
 * beginning with the first one that has a match. Later days may be empty, if none of their bookable times match. */
export const getBookableDays = (times: BookableTime[], selectedOptions: TimeOfDayOption[]) => {
  const isAtSelectedTime = createTimeOfDayCheck(selectedOptions);
  // Parses each start only once, because there may be thousands of times.
  const timesWithStart = times
    .map((time) => ({ time, start: new Date(time.duration.start) }))
    .sort((one, other) => one.start.getTime() - other.start.getTime());
  const matchingTimes = new Set(
    timesWithStart.flatMap(({ time, start }) =>
      isAtSelectedTime(60 * start.getHours() + start.getMinutes()) ? time : [],
    ),
  );
  const days = groupByDay(
    timesWithStart.map(({ time }) => time),
    ({ duration }) => duration.start,
  ).map(({ title, data }) => ({ title, data: data.filter((time) => matchingTimes.has(time)) }));
  const firstIndex = days.findIndex(({ data }) => data.length > 0);
  return firstIndex < 0 ? [] : days.slice(firstIndex, firstIndex + DAYS_SHOWN);
};
