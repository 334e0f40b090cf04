import { useCallback } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppSelector } from '@/foundation/store/hooks';

/** Returns a function that opens the Explore tab for guests and for members whose initial data has loaded, and the
 * login page for everyone else. If loading that data failed, the login page retries it. */
export function useReturnToStart() {
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const isHomeReady = useAppSelector(({ app }) => app.isGuestUser || app.loadedInitialDataStatus === 'success');
  return useCallback(() => (isHomeReady ? returnHome() : reset({ name: 'LogIn' })), [isHomeReady, reset, returnHome]);
}
