import { type DateInput, dayjs } from './dayjs';

export const HOURS_FOR_WEEK = 168;

/** The format of days in requests and responses. */
export const getAPIDateFormat = () => 'YYYY-MM-DD';

export const getDateWithAPIFormat = (date?: DateInput | null) => (date ? dayjs(date).format(getAPIDateFormat()) : '-');

export const isToday = (date?: DateInput | null) => Boolean(date) && dayjs(date).isSame(dayjs(), 'day');

export const getToday = () => dayjs().toISOString();

export const getCurrentYear = () => dayjs().year();

/** Despite its name, returns the year of any date. Without a date, returns the current year. */
export const getEarlyYear = (date?: DateInput) => dayjs(date).year();

export const getStartOfDay = (daysAhead: number, from?: DateInput) =>
  dayjs(from).add(daysAhead, 'day').startOf('day').toISOString();

/** Returns the end of a period of `numberOfDays` days that begins on the day of `from`, or '' for no days. So 1 means
 * the end of that same day. */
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

/** Counts the days between two dates in ISO format. Times of day make no difference. */
export const getDurationInDates = (start: string, end: string) =>
  dayjs(end.slice(0, 10)).diff(start.slice(0, 10), 'day');

export const getDurationInHours = (start: DateInput, end: DateInput) => {
  const hours = dayjs(end).diff(start, 'hour', true);
  return Math.sign(hours) * Math.round(Math.abs(hours));
};

/** Shortens a period to one week. `date` is the end of the period, and `hours` its length. Returns the new end. */
export const subtractHoursFromDate = (date: DateInput, hours: number) =>
  dayjs(date)
    .subtract(hours - HOURS_FOR_WEEK, 'hour')
    .toISOString();

/** Returns a date in the given month (0 is January), at the current time of day. Sets the month before the day, because
 * the current month may be too short for the day. */
export const getFullDate = (dayOfMonth: number, month: number, year = getCurrentYear()) =>
  dayjs().year(year).month(month).date(dayOfMonth);

/** Lists `count` days. Adds calendar days rather than 24 hours, because days are shorter or longer when the clocks
 * change. */
const getDays = (firstDay: dayjs.Dayjs, count: number) =>
  Array.from({ length: Math.max(count, 0) }, (_, index) => firstDay.add(index, 'day'));

/** Lists all days from `start` to `end`, including both, as "YYYY-MM-DD". */
export const getDatesBetweenTwoDates = (start: DateInput, end: DateInput) => {
  const first = dayjs(start).startOf('day');
  return getDays(first, dayjs(end).startOf('day').diff(first, 'day') + 1).map(getDateWithAPIFormat);
};

/** Lists `count` days for a day picker. `start` is in milliseconds; without it, the list starts today. */
export const getFortNightDays = (count: number, start?: number | string) =>
  getDays(dayjs(start ? Number(start) : undefined), count).map((date) => ({
    day: date.format('ddd'),
    date: date.date(),
    month: date.format('MMMM'),
    monthNum: date.month(),
    year: date.year(),
  }));
