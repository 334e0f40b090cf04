import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { getEmailDomain } from '../../rules/emailDomain';

export function useForgotPassword() {
  const { navigate } = useAppNavigation();
  return {
    confirm: (email: string) => navigate('ForgotPasswordSuccess', { emailDomain: getEmailDomain(email) }),
    backToLogin: () => navigate('LogIn'),
  };
}
