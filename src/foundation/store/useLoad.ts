import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** Returns undefined while something is still missing that the load needs. The status then stays as it is. */
type Load = () => Promise<{ error?: unknown }> | undefined;

/** Runs `load` when the screen opens and whenever `load` changes, and tracks the status. `load` must be memoized: with
 * a new function on each render, the screen would load again and again. */
export function useLoad(load: Load) {
  const latestLoad = useRef(load);
  const [status, setStatus] = useState<'LOADING' | 'LOADED' | 'FAILED'>('LOADING');
  const [hasLoaded, setHasLoaded] = useState(false);

  const reload = useCallback(async () => {
    latestLoad.current = load;
    const pendingResult = load();
    if (!pendingResult) return; // something is still missing that the load needs
    setStatus('LOADING');
    const { error } = await pendingResult;
    if (latestLoad.current !== load) return; // a newer load decides the status
    setStatus(error ? 'FAILED' : 'LOADED');
    if (!error) setHasLoaded(true);
  }, [load]);
  // A layout effect runs before the screen is painted, so the member never sees the previous load's result.
  useLayoutEffect(() => void reload(), [reload]);

  return {
    isLoading: status === 'LOADING',
    hasFailed: status === 'FAILED',
    /** Stays true during a reload, so that the screen can go on showing what was loaded before. */
    hasLoaded,
    reload: () => void reload(),
  };
}

export type Loading = ReturnType<typeof useLoad>;
