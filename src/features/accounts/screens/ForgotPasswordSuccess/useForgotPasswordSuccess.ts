import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { maskEmail } from '../../rules/emailDomain';

export function useForgotPasswordSuccess() {
  const { navigate } = useAppNavigation();
  const { emailDomain } = useRouteParams('ForgotPasswordSuccess');
  return {
    maskedEmail: maskEmail(emailDomain),
    backToForm: () => navigate('ForgotPassword'),
    backToLogin: () => navigate('LogIn'),
  };
}
