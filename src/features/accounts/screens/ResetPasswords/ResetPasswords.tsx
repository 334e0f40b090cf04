import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useResetPasswords } from './useResetPasswords';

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
