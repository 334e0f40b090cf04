import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that says whether the member has left the page. Call it after an `await`, for example before
 * navigating. */
export function useHasLeftPage() {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false; // React may run this effect more than once
    return () => {
      hasLeft.current = true;
    };
  }, []);
  return useCallback(() => hasLeft.current, []);
}
