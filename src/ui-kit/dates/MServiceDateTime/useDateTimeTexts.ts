import type { Period } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';

/** Returns the props of `MServiceDateTime` for a class or service. */
export function useDateTimeTexts({ start, end }: Partial<Period> = {}) {
  const { getFormattedDuration, getLocaleDateWithDay, getLocaleTime, getSectionTitle } = useDateTimeHelper();
  return {
    date: getSectionTitle(start && Date.parse(start)), // such as "Mon. 05, January"
    time: start || end ? `${getLocaleTime(start)} - ${getLocaleTime(end)}` : '-',
    duration: getFormattedDuration(start, end),
    // For screen readers:
    longDate: getLocaleDateWithDay(start),
    timeString: getLocaleTime(start),
  };
}
