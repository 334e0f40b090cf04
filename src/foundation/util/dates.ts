import { type DateInput, dayjs } from './dayjs';

export const HOURS_FOR_WEEK = 168;

/** How the club's server writes a day. */
export const getAPIDateFormat = () => 'YYYY-MM-DD';

export const getDateWithAPIFormat = (date?: DateInput | null) => (date ? dayjs(date).format(getAPIDateFormat()) : '-');

export const isToday = (date?: DateInput | null) => Boolean(date) && dayjs(date).isSame(dayjs(), 'day');

export const getToday = () => dayjs().toISOString();

export const getCurrentYear = () => dayjs().year();

export const getEarlyYear = (date?: DateInput) => dayjs(date).year();

export const getStartOfDay = (daysAhead: number, from?: DateInput) =>
  dayjs(from).add(daysAhead, 'day').startOf('day').toISOString();

/** Counts the first day too: 1 is the end of that same day. */
export const getEndOfDay = (numberOfDays?: number, from?: DateInput) =>
  numberOfDays
    ? dayjs(from)
        .add(numberOfDays - 1, 'day')
        .endOf('day')
        .toISOString()
    : '';

export const getStartOfDayByDate = (date?: DateInput) => getStartOfDay(0, date);

export const getEndOfDayByDate = (date?: DateInput | null) => (date ? getEndOfDay(1, date) : '');

export const addDates = (date: DateInput, numberOfDays: number) => dayjs(date).add(numberOfDays, 'day').toISOString();

/** Whole days between two texts that begin with a day; their times of day do not count. */
export const getDurationInDates = (start: string, end: string) =>
  dayjs(end.slice(0, 10)).diff(start.slice(0, 10), 'day');

export const getDurationInHours = (start: DateInput, end: DateInput) => {
  const hours = dayjs(end).diff(start, 'hour', true);
  return Math.sign(hours) * Math.round(Math.abs(hours));
};

/** Cuts the end of a period of so many hours back to one week after its start. */
export const subtractHoursFromDate = (date: DateInput, hours: number) =>
  dayjs(date)
    .subtract(hours - HOURS_FOR_WEEK, 'hour')
    .toISOString();

/** The month comes first: in a shorter one, today's day of the month would be cut. */
export const getFullDate = (dayOfMonth: number, month: number, year = getCurrentYear()) =>
  dayjs().year(year).month(month).date(dayOfMonth);

/** Steps by calendar days, which last 23 or 25 hours when the clock changes. */
const getDays = (first: dayjs.Dayjs, count: number) =>
  Array.from({ length: Math.max(count, 0) }, (_, index) => first.add(index, 'day'));

/** Every day from the start's to the end's, both included. */
export const getDatesBetweenTwoDates = (start: DateInput, end: DateInput) => {
  const first = dayjs(start).startOf('day');
  return getDays(first, dayjs(end).startOf('day').diff(first, 'day') + 1).map(getDateWithAPIFormat);
};

/** The days of a day picker; `start` is in milliseconds. */
export const getFortNightDays = (count: number, start?: number | string) =>
  getDays(dayjs(start ? Number(start) : undefined), count).map((date) => ({
    day: date.format('ddd'),
    date: date.date(),
    month: date.format('MMMM'),
    monthNum: date.month(),
    year: date.year(),
  }));
