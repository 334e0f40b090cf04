import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { getStartOfDay } from './dates';

/** A timer may be a little early. */
const MARGIN_MS = 1000;

/** The start of today, also when the app is open, or asleep, at midnight. */
export function useToday() {
  const [today, setToday] = useState(() => getStartOfDay(0));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      setToday(getStartOfDay(0));
      clearTimeout(timer);
      timer = setTimeout(look, Date.parse(getStartOfDay(1)) - Date.now() + MARGIN_MS);
    };
    look();
    // Timers may sleep with the phone.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') look();
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);
  return today;
}
