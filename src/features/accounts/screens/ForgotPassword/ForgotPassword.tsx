import { useTranslation } from '@/foundation/util/translator';
import { ResetRequestForm } from '../../components/ResetRequestForm/ResetRequestForm';
import { useForgotPassword } from './useForgotPassword';

export function ForgotPassword() {
  const { t } = useTranslation();
  const { confirm, backToLogin } = useForgotPassword();
  return (
    <ResetRequestForm
      title={t('forgotPasswordPage:forgotYourPassword')}
      text={t('forgotPasswordPage:prompt')}
      roomForError={114}
      showsProgress
      onPressBack={backToLogin}
      onSent={confirm}
    />
  );
}
