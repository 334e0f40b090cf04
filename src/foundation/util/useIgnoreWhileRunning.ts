import { useRef } from 'react';

/** Lets a piece of work end before it may start again, however quickly somebody presses. */
export function useOneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<void>) {
  const isAtWork = useRef(false);
  return async (...args: Args) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    await work(...args).finally(() => {
      isAtWork.current = false;
    });
  };
}
