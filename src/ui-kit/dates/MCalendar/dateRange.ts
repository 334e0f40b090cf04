import { addDates, getDateWithAPIFormat } from '@/foundation/util/dates';
import type { DateInput } from '@/foundation/util/dayjs';

/** The first and the last day as "YYYY-MM-DD", so that days can be compared as strings. `end` is empty until the member
 * selects it. */
export type DateRange = { start: string; end: string };

export const toIsoDate = (date?: DateInput | null) => (date ? getDateWithAPIFormat(date) : '');

/** Returns the range after a press on `day`, or null if nothing changes. The first press sets the start, and the second
 * press sets the end. A range of more than `maximumDatePeriod` days is shortened. 0 means that there is no maximum. */
export const getRangeAfterPress = (
  range: DateRange | undefined,
  day: string,
  maximumDatePeriod = 0,
): DateRange | null => {
  const start = toIsoDate(range?.start);
  if (!start || range?.end || day < start) return { start: day, end: '' }; // starts a new range
  if (day === start) return null;
  const lastAllowedDay = maximumDatePeriod ? toIsoDate(addDates(start, maximumDatePeriod - 1)) : day;
  return { start, end: day < lastAllowedDay ? day : lastAllowedDay };
};

/** Moves `start` to the minimum if it is earlier, and `end` to the maximum if it is later. If the whole range is
 * outside the limits, `end` is before `start` afterwards. */
export const clampRange = (range: DateRange, minimum: string, maximum: string): DateRange => ({
  start: range.start < minimum ? minimum : range.start,
  end: maximum && range.end > maximum ? maximum : range.end,
});

/** The position of a day in the selected range. "ALONE" means that the range has no other day, or no end yet. */
export type RangePosition = 'ALONE' | 'START' | 'BETWEEN' | 'END';

/** Returns null for a day outside the range. A range that has no start yet, or that ends before it starts, contains no
 * days. */
export const getRangePosition = ({ start, end }: DateRange, day: string): RangePosition | null => {
  if (!start || (end && end < start)) return null;
  if (day === start) return end > start ? 'START' : 'ALONE';
  if (day === end) return 'END';
  return start < day && day < end ? 'BETWEEN' : null;
};
