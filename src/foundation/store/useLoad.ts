import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** Gives nothing while there is nothing to ask yet. */
type Load = () => Promise<{ error?: unknown }> | undefined;

/** Loads what a screen can't do without, and again whenever `load` changes. The last load asked decides how it stands. */
export function useLoad(load: Load) {
  const latest = useRef(load);
  const [status, setStatus] = useState<'LOADING' | 'LOADED' | 'FAILED'>('LOADING');
  const [hasLoaded, setHasLoaded] = useState(false);

  const reload = useCallback(async () => {
    latest.current = load;
    const answer = load();
    if (!answer) return;
    setStatus('LOADING');
    const { error } = await answer;
    if (latest.current !== load) return;
    setStatus(error ? 'FAILED' : 'LOADED');
    if (!error) setHasLoaded(true);
  }, [load]);
  // Before anything is drawn: the state may still hold the answer to another question.
  useLayoutEffect(() => void reload(), [reload]);

  return {
    isLoading: status === 'LOADING',
    hasFailed: status === 'FAILED',
    /** What was loaded before stays in sight while it is loaded again. */
    hasLoaded,
    reload: () => void reload(),
  };
}

export type Loading = ReturnType<typeof useLoad>;
