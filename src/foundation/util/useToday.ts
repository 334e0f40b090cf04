import { useEffect, useState } from 'react';
import { getStartOfDay } from './dates';

/** A timer may be a little early. */
const MARGIN_MS = 1000;

/** The start of today, also when the app is open, or asleep, at midnight. */
export function useToday() {
  const [today, setToday] = useState(() => getStartOfDay(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: every day waits for the next one
  useEffect(() => {
    const untilTomorrow = Date.parse(getStartOfDay(1)) - Date.now();
    const timer = setTimeout(() => setToday(getStartOfDay(0)), untilTomorrow + MARGIN_MS);
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
