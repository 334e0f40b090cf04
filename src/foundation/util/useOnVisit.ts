import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Longer than any request takes. Also longer than an Android permission dialog usually stays open, because such a
 * dialog puts the app into the background, too. */
const LONG_ABSENCE_MS = 60000;

/** Counts how often the member has returned to the app after a long absence. */
const useReturnCount = () => {
  const [returnCount, setReturnCount] = useState(0);
  useEffect(() => {
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt >= LONG_ABSENCE_MS) setReturnCount((count) => count + 1);
      leftAt = Number.POSITIVE_INFINITY;
    });
    return () => subscription.remove();
  }, []);
  return returnCount;
};

/** Runs `onVisit` whenever the page gets the focus, and whenever the member returns to the app after a long absence,
 * because the data may have changed on the server. */
export function useOnVisit(onVisit: Parameters<typeof useFocusEffect>[0]) {
  const returnCount = useReturnCount();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a return to the app counts as a visit
  useFocusEffect(useCallback(() => onVisit(), [onVisit, returnCount]));
}
