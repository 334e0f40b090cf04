import type { Period } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';

/** On which day something takes place, and for how long. */
export function useTimeLines() {
  const { getLocaleDate, getFormattedDuration } = useDateTimeHelper();
  return ({ start, end }: Partial<Period> = {}) => ({
    date: start ? getLocaleDate(start) : '',
    duration: start && end ? getFormattedDuration(start, end, true) : '',
  });
}
