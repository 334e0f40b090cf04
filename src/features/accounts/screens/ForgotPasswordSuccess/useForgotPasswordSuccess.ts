import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { maskEmail } from '../../rules/emailDomain';

export function useForgotPasswordSuccess() {
  const { navigate } = useAppNavigation();
  const { emailDomain } = useRouteParams(ScreenNames.ForgotPasswordSuccess);
  return {
    maskedEmail: maskEmail(emailDomain),
    backToForm: () => navigate(ScreenNames.ForgotPassword),
    backToLogin: () => navigate(ScreenNames.LogIn),
  };
}
