import type { FreeTime } from '@/features/commerce/store/services/actions';
import { groupByDay } from '@/foundation/util/daySections';
import type { TimeOfDayOption } from './timesOfDay';

export const DAYS_SHOWN = 14;

const toMinutes = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return 60 * hours + minutes;
};

/** Whether a minute of the day is wanted; "All", which has no bounds, wants them all, and so does no choice. */
const getTimeTest = (chosen: TimeOfDayOption[]) => {
  if (chosen.length === 0 || chosen.some(({ startTime }) => !startTime)) return () => true;
  const bounds = chosen.map(({ startTime, endTime }) => [toMinutes(startTime), toMinutes(endTime)] as const);
  return (minute: number) => bounds.some(([start, end]) => minute >= start && minute <= end);
};

/** The free times that fit the chosen times of day, for two weeks from the first day that has one. Later days may have
 * none. Reads each start once: there may be thousands. */
export const getServiceDays = (times: FreeTime[], chosen: TimeOfDayOption[]) => {
  const isWanted = getTimeTest(chosen);
  const sorted = times
    .map((time) => ({ time, start: new Date(time.duration.start) }))
    .sort((one, other) => one.start.getTime() - other.start.getTime());
  const wanted = new Set(
    sorted.flatMap(({ time, start }) => (isWanted(60 * start.getHours() + start.getMinutes()) ? time : [])),
  );
  const days = groupByDay(
    sorted.map(({ time }) => time),
    ({ duration }) => duration.start,
  ).map(({ title, data }) => ({ title, data: data.filter((time) => wanted.has(time)) }));
  const first = days.findIndex(({ data }) => data.length > 0);
  return first < 0 ? [] : days.slice(first, first + DAYS_SHOWN);
};
