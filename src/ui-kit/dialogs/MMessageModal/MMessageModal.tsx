import { useTranslation } from '@/foundation/util/translator';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  title: string;
  description?: string;
  onCancel?: () => void;
  /** Disables the Close button, but not the cross in the corner. */
  cancelDisabled?: boolean;
  /** Whether a club's theme is loaded. Without one, the button has the app's own colour. */
  isThemeAvailable?: boolean;
};

/** A dialog that only shows a message, with a Close button. */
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
        variant="outlined"
        theme={isThemeAvailable ? undefined : 'VYR'} // "VYR" stands for the app's own colour
        title={t('common:close')}
        disabled={cancelDisabled}
        onPress={onCancel}
      />
    </DialogFrame>
  );
}
