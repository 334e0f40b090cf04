/*
 * Tells the member that the reset link was sent and names the email address in the text. The
 * button finishes the flow, while the back press returns to the previous page.
 */
import { useTranslation } from '@/foundation/util/translator';
import { ResetLinkSent } from '../../components/ResetLinkSent/ResetLinkSent';
import { useResetPasswordsConfirmed } from './useResetPasswordsConfirmed';

export function ResetPasswordsConfirmed() {
  const { t } = useTranslation();
  const { email, goBack, finish } = useResetPasswordsConfirmed();
  return (
    <ResetLinkSent
      title={t('forgotPasswordSuccessPage:sentLink')}
      text={t('forgotPasswordSuccessPage:resetSuccessMsg', { email })}
      buttonTitle={t('valueCards:done')}
      onPressButton={finish}
      onPressBack={goBack}
    />
  );
}
