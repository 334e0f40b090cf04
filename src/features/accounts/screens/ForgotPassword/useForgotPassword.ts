/*
 * Leads away from the request form, and passes on the result of `getEmailDomain` instead of the
 * address itself.
 */
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { getEmailDomain } from '../../rules/emailDomain';

export function useForgotPassword() {
  const { navigate } = useAppNavigation();
  return {
    openConfirmation: (email: string) => navigate('ForgotPasswordSuccess', { emailDomain: getEmailDomain(email) }),
    backToLogin: () => navigate('LogIn'),
  };
}
