import { useTranslation } from '@/foundation/util/translator';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  title: string;
  description?: string;
  onCancel?: () => void;
  /** Of the button only: the cross still closes. */
  cancelDisabled?: boolean;
  /** Without a club's theme the button wears the app's own colour. */
  isThemeAvailable?: boolean;
};

export function MMessageModal({
  isOpenModal = false,
  title,
  description,
  onCancel,
  cancelDisabled,
  isThemeAvailable = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <DialogFrame accessibilityLabel={title} isOpen={isOpenModal} onRequestClose={onCancel}>
      <DialogTitle title={title} />
      <DialogText style={{ padding: 20 }} title={description} />
      <DialogButton
        look="outlined"
        theme={isThemeAvailable ? undefined : 'VYR'}
        title={t('common:close')}
        disabled={cancelDisabled}
        onPress={onCancel}
      />
    </DialogFrame>
  );
}
