/*
 * Builds the masked address from the `emailDomain` route parameter, which the request page sets
 * when it navigates here, and offers both ways out.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { getMaskedEmail } from '../../rules/emailDomain';

export function useForgotPasswordSuccess() {
  const { navigate } = useAppNavigation();
  const { emailDomain } = useRouteParams('ForgotPasswordSuccess');
  return {
    maskedEmail: getMaskedEmail(emailDomain),
    backToForm: () => navigate('ForgotPassword'),
    backToLogin: () => navigate('LogIn'),
  };
}
