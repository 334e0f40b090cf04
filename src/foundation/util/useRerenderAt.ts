import { useEffect, useReducer } from 'react';
import { AppState } from 'react-native';

/** A timer may be a little early, and so may the phone's clock. */
const MARGIN_MS = 1000;
/** Phones do not take timers for weeks. */
const LONGEST_WAIT_MS = 86400000;

/** Draws again when this moment has come, and when the member comes back to the app: timers may sleep with the phone. */
export function useRedrawAt(moment: string | null | undefined) {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      const left = Date.parse(moment ?? '') - Date.now() + MARGIN_MS;
      if (left > 0) timer = setTimeout(look, Math.min(left, LONGEST_WAIT_MS));
    };
    const look = () => {
      draw();
      wait();
    };
    wait();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') look();
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [moment]);
}
