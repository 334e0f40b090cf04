import { getStartOfDay } from './dates';
import { useRedrawAt } from './useRerenderAt';

/** The start of today, also when the app is open, or asleep, at midnight. */
export function useToday() {
  useRedrawAt(getStartOfDay(1));
  return getStartOfDay(0);
}
