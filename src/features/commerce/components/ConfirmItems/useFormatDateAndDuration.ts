/*
 * Formats a period as a date and a duration; a part whose input is missing becomes an empty
 * string.
 */
import type { Period } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';

export function useFormatDateAndDuration() {
  const { getLocaleDate, getFormattedDuration } = useDateTimeHelper();
  return ({ start, end }: Partial<Period> = {}) => ({
    date: start ? getLocaleDate(start) : '',
    duration: start && end ? getFormattedDuration(start, end, true) : '',
  });
}
