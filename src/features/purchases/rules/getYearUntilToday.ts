import type { Days } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';

/** The period that a list of papers opens with. */
export const getYearUntilToday = (): Days => ({
  start: getDateWithAPIFormat(dayjs().subtract(1, 'year')),
  end: getDateWithAPIFormat(dayjs()),
});
