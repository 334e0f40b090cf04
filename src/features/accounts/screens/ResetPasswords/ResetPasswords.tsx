import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useResetPasswords } from './useResetPasswords';

/** The same in every language. */
const TITLE = 'Reset your password';

export function ResetPasswords() {
  const { t } = useTranslation();
  const { confirm, leave } = useResetPasswords();
  return (
    <ResetRequestForm
      title={TITLE}
      text={t('forgotPasswordPage:resetPasswordMainMsg')}
      roomForError={85}
      onPressBack={leave}
      onSent={confirm}
    />
  );
}
