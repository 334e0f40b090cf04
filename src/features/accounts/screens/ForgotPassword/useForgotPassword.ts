import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { getEmailDomain } from '../../rules/emailDomain';

export function useForgotPassword() {
  const { navigate } = useAppNavigation();
  return {
    confirm: (email: string) => navigate(ScreenNames.ForgotPasswordSuccess, { emailDomain: getEmailDomain(email) }),
    backToLogin: () => navigate(ScreenNames.LogIn),
  };
}
