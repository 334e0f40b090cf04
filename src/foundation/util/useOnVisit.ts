import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Longer than any request waits, and than a question that Android asks over the app. */
const LONG_ABSENCE_MS = 60000;

/** Counts the times that the member was away from the app for long. */
const useReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt >= LONG_ABSENCE_MS) setReturns((count) => count + 1);
      leftAt = Number.POSITIVE_INFINITY;
    });
    return () => subscription.remove();
  }, []);
  return returns;
};

/** Runs `visit` whenever the page comes to the front, also when the member comes back to it from elsewhere on the phone:
 * by then the club may have changed what it shows. */
export function useOnVisit(visit: Parameters<typeof useFocusEffect>[0]) {
  const returns = useReturns();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a return is another visit
  useFocusEffect(useCallback(() => visit(), [visit, returns]));
}
