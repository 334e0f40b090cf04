import { useCallback } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppSelector } from '@/foundation/store/hooks';

/** Returns a function that opens the Explore tab. If the initial data of a new member couldn't be loaded, it opens the
 * login page instead, which tries again. */
export function useReturnToStart() {
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const isHomeReady = useAppSelector(({ app }) => app.isGuestUser || app.loadedInitialDataStatus === 'success');
  return useCallback(() => (isHomeReady ? returnHome() : reset({ name: 'LogIn' })), [isHomeReady, reset, returnHome]);
}
