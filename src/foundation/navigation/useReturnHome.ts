import { useCallback } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';

/** Ends on the Explore tab, with nothing left to go back to. */
export function useReturnHome() {
  const { reset } = useAppNavigation();
  return useCallback(
    () => reset({ name: 'BottomTab', params: { screen: 'ExploreStack', params: { screen: 'Explore' } } }),
    [reset],
  );
}
