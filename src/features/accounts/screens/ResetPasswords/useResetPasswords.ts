import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useGoBackOnce } from '../../useGoBackOnce';

export function useResetPasswords() {
  const { navigate } = useAppNavigation();
  const { screenFrom } = useRouteParams('ResetPasswords');
  const goBack = useGoBackOnce();
  return {
    confirm: (email: string) => navigate('ResetPasswordsConfirmed', { email, screenFrom }),
    leave: () => (screenFrom === 'explore' ? goBack() : navigate('LogIn')),
  };
}
