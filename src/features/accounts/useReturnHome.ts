import { useCallback } from 'react';
import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';

const home = {
  name: ScreenNames.BottomTab,
  params: { screen: ScreenNames.ExploreStack, params: { screen: ScreenNames.Explore } },
};

/** Ends on the Explore tab, with nothing left to go back to. */
export function useReturnHome() {
  const { reset } = useAppNavigation();
  return useCallback(() => reset(home), [reset]);
}
