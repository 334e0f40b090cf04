import { useRef } from 'react';

/** Wraps an async callback so that calls are ignored while an earlier one is running, such as a second press of a
 * button. */
export function useIgnoreWhileRunning<Args extends unknown[]>(callback: (...args: Args) => Promise<void>) {
  const isRunning = useRef(false);
  return async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await callback(...args).finally(() => {
      isRunning.current = false;
    });
  };
}
