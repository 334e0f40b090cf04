/*
 * Supplies the two exits of the page for a password reset and passes `screenFrom` on, so that the
 * confirmation page can also choose its exit by the origin.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';

export function useResetPasswords() {
  const { goBack, navigate } = useAppNavigation();
  const { screenFrom } = useRouteParams('ResetPasswords');
  return {
    openConfirmation: (email: string) => navigate('ResetPasswordsConfirmed', { email, screenFrom }),
    // Only 'explore' goes back one page; any other origin, also a missing one, leads to the login
    // page.
    closePage: () => (screenFrom === 'explore' ? goBack() : navigate('LogIn')),
  };
}
