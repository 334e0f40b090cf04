import { useCallback } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';

/** Returns a function that opens the Explore tab and clears the history, so that there is no page to go back to. */
export function useReturnHome() {
  const { reset } = useAppNavigation();
  return useCallback(
    () => reset({ name: 'BottomTab', params: { screen: 'ExploreStack', params: { screen: 'Explore' } } }),
    [reset],
  );
}
