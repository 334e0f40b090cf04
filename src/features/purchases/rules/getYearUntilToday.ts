import type { DayPeriod } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';

/** Returns the past year: the period that is selected until the member selects another one. */
export const getYearUntilToday = (): DayPeriod => ({
  start: getDateWithAPIFormat(dayjs().subtract(1, 'year')),
  end: getDateWithAPIFormat(dayjs()),
});
