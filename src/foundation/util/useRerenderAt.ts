import { useEffect, useReducer } from 'react';
import { AppState } from 'react-native';

/** Added to the wait, because timers and the phone's clock may be a little early. */
const MARGIN_MS = 1000;
/** One day. Phones don't support timers of several weeks, so a longer wait uses several timers. */
const MAX_TIMER_MS = 86400000;

/** Re-renders the component at the given time. Also does so when the member returns to the app, because timers may stop
 * while the phone sleeps. */
export function useRerenderAt(time: string | null | undefined) {
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const restartTimer = () => {
      clearTimeout(timer);
      const remainingMs = Date.parse(time ?? '') - Date.now() + MARGIN_MS;
      // If the time is more than a day away, this re-renders after a day, too, and waits again.
      if (remainingMs > 0) timer = setTimeout(rerenderAndRestartTimer, Math.min(remainingMs, MAX_TIMER_MS));
    };
    const rerenderAndRestartTimer = () => {
      rerender();
      restartTimer();
    };
    restartTimer();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') rerenderAndRestartTimer();
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [time]);
}
