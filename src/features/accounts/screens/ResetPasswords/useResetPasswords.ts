import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';

export function useResetPasswords() {
  const { navigate, goBack } = useAppNavigation();
  const { screenFrom } = useRouteParams(ScreenNames.ResetPasswords);
  return {
    confirm: (email: string) => navigate(ScreenNames.ResetPasswordsConfirmed, { email, screenFrom }),
    leave: () => (screenFrom === 'explore' ? goBack() : navigate(ScreenNames.LogIn)),
  };
}
