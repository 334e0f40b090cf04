import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useGoBackOnce } from '../../useGoBackOnce';

export function useResetPasswordsConfirmed() {
  const { navigate } = useAppNavigation();
  const { email = '', screenFrom } = useRouteParams('ResetPasswordsConfirmed');
  return {
    email,
    goBack: useGoBackOnce(),
    finish: () => navigate(screenFrom === 'explore' ? 'BottomTab' : 'LogIn'),
  };
}
