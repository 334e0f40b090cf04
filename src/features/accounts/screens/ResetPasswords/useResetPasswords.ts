import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';

export function useResetPasswords() {
  const { goBack, navigate } = useAppNavigation();
  const { screenFrom } = useRouteParams('ResetPasswords');
  return {
    confirm: (email: string) => navigate('ResetPasswordsConfirmed', { email, screenFrom }),
    leave: () => (screenFrom === 'explore' ? goBack() : navigate('LogIn')),
  };
}
