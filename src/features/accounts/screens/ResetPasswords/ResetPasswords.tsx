import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useResetPasswords } from './useResetPasswords';

export function ResetPasswords() {
  const { t } = useTranslation();
  const { confirm, leave } = useResetPasswords();
  return (
    <ResetRequestForm
      title={t('forgotPasswordPage:resetYourPassword')}
      text={t('forgotPasswordPage:resetPasswordMainMsg')}
      roomForError={85}
      onPressBack={leave}
      onSent={confirm}
    />
  );
}
