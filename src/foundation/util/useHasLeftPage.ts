import { useCallback, useEffect, useRef } from 'react';

/** Gives a way to ask, after a wait, whether the page that asked has been left. */
export function useIsLeft() {
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);
  return useCallback(() => isLeft.current, []);
}
