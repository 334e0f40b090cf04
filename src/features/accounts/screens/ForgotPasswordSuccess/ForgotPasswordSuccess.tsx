/*
 * Fills the confirmation view with its texts and the masked address. The button leads to the
 * login, while going back leads to the form, where the member can send another request.
 */
import { useTranslation } from '@/foundation/util/translator';
import { ResetLinkSent } from '../../components/ResetLinkSent/ResetLinkSent';
import { useForgotPasswordSuccess } from './useForgotPasswordSuccess';

export function ForgotPasswordSuccess() {
  const { t } = useTranslation();
  const { maskedEmail, backToForm, backToLogin } = useForgotPasswordSuccess();
  return (
    <ResetLinkSent
      title={t('forgotPasswordSuccessPage:forgotYourPassword')}
      text={t('forgotPasswordSuccessPage:successMessage')}
      detail={maskedEmail}
      buttonTitle={t('forgotPasswordSuccessPage:backToLogin')}
      onPressButton={backToLogin}
      onPressBack={backToForm}
    />
  );
}
