import { useCallback } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppSelector } from '@/foundation/store/hooks';

/** Ends on the Explore tab or, while a newcomer's first data are missing, on the login page, where his login waits. */
export function useReturnToStart() {
  const { reset } = useAppNavigation();
  const returnHome = useReturnHome();
  const isHomeOpen = useAppSelector(({ app }) => app.isGuestUser || app.loadedInitialDataStatus === 'success');
  return useCallback(() => (isHomeOpen ? returnHome() : reset({ name: 'LogIn' })), [isHomeOpen, reset, returnHome]);
}
