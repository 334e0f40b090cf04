import type { DayPeriod } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';

/** Returns the past year: the default period for the receipts and for `PeriodCalendar`. */
export const getYearUntilToday = (): DayPeriod => ({
  start: getDateWithAPIFormat(dayjs().subtract(1, 'year')),
  end: getDateWithAPIFormat(dayjs()),
});
