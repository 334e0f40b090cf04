import { getStartOfDay } from './dates';
import { useRerenderAt } from './useRerenderAt';

/** Returns the start of today, and re-renders the component after midnight. */
export function useToday() {
  useRerenderAt(getStartOfDay(1));
  return getStartOfDay(0);
}
