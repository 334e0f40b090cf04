import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useResetPasswords } from './useResetPasswords';

/** Opens from a message about the member's password, for example that it expires soon. The link for a forgotten
 * password opens `ForgotPassword` instead. */
export function ResetPasswords() {
  const { t } = useTranslation();
  const { openConfirmation, closePage } = useResetPasswords();
  return (
    <ResetRequestForm
      title={t('forgotPasswordPage:resetYourPassword')}
      text={t('forgotPasswordPage:resetPasswordMainMsg')}
      errorAreaHeight={85}
      onPressBack={closePage}
      onSent={openConfirmation}
    />
  );
}
