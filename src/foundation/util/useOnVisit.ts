import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Longer than any request takes, and longer than a permission dialog usually stays open: on Android, the app is in the
 * background meanwhile, but the member hasn't left it. */
const LONG_ABSENCE_MS = 60000;

/** Counts how often the member has returned to the app after a long absence. */
const useReturnCount = () => {
  const [returnCount, setReturnCount] = useState(0);
  useEffect(() => {
    let leftAt: number | null = null;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (leftAt !== null && Date.now() - leftAt >= LONG_ABSENCE_MS) setReturnCount((count) => count + 1);
      leftAt = null;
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
