import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';

export function useResetPasswordsConfirmed() {
  const { navigate, goBack } = useAppNavigation();
  const { email = '', screenFrom } = useRouteParams(ScreenNames.ResetPasswordsConfirmed);
  return {
    email,
    goBack,
    finish: () => navigate(screenFrom === 'explore' ? ScreenNames.BottomTab : ScreenNames.LogIn),
  };
}
