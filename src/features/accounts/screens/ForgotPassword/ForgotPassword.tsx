/*
 * Fills the request form with the texts of the forgotten password page and connects it to the
 * navigation: a sent request leads to the confirmation, and back leads to the login.
 */
import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useForgotPassword } from './useForgotPassword';

export function ForgotPassword() {
  const { t } = useTranslation();
  const { openConfirmation, backToLogin } = useForgotPassword();
  return (
    <ResetRequestForm
      title={t('forgotPasswordPage:forgotYourPassword')}
      text={t('forgotPasswordPage:prompt')}
      errorAreaHeight={114}
      showsProgress
      onPressBack={backToLogin}
      onSent={openConfirmation}
    />
  );
}
