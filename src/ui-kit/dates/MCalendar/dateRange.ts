import { addDates, getDateWithAPIFormat } from '@/foundation/util/dates';
import type { DateInput } from '@/foundation/util/dayjs';

/** Days as "YYYY-MM-DD", both included, which compare like plain texts; `end` stays empty until it is chosen. */
export type DateRange = { start: string; end: string };

export const toDay = (date?: DateInput | null) => (date ? getDateWithAPIFormat(date) : '');

/** What a press on a day makes of the range: too late a day ends it where it must; null leaves it as it is. */
export const pressDay = (range: DateRange | undefined, day: string, maximumDatePeriod = 0): DateRange | null => {
  const start = toDay(range?.start);
  if (!start || range?.end || day < start) return { start: day, end: '' };
  if (day === start) return null;
  const latest = maximumDatePeriod ? toDay(addDates(start, maximumDatePeriod - 1)) : day;
  return { start, end: day < latest ? day : latest };
};

/** Each end only knows its own limit, so that a range outside both may end before it starts. */
export const clampRange = (range: DateRange, minimum: string, maximum: string): DateRange => ({
  start: range.start < minimum ? minimum : range.start,
  end: maximum && range.end > maximum ? maximum : range.end,
});

export type DayMark = 'ALONE' | 'START' | 'BETWEEN' | 'END';

export const getDayMark = ({ start, end }: DateRange, day: string): DayMark | null => {
  if (!start || (end && end < start)) return null;
  if (day === start) return end > start ? 'START' : 'ALONE';
  if (day === end) return 'END';
  return start < day && day < end ? 'BETWEEN' : null;
};
