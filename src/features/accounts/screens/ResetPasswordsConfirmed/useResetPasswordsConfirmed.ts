/*
 * Reads the email address and the origin from the route and chooses by the origin where the flow
 * ends.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';

export function useResetPasswordsConfirmed() {
  const { goBack, navigate } = useAppNavigation();
  const { email = '', screenFrom } = useRouteParams('ResetPasswordsConfirmed');
  return {
    email,
    goBack,
    // Without an origin the flow ends on the login page.
    finish: () => navigate(screenFrom === 'explore' ? 'BottomTab' : 'LogIn'),
  };
}
