import { useTranslation } from '@/foundation/util/translator';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  currentApp?: string;
  newApp?: string;
  onConfirm: () => void;
  onCancel?: () => void;
  confirmDisabled?: boolean;
  cancelDisabled?: boolean;
  /** Whether a club's theme is loaded. Without one, the buttons have the app's own colour. */
  isThemeAvailable?: boolean;
};

/** Asks whether to switch from the club `currentApp` to the club `newApp`. */
export function MConfirmInstallationChangeModal({
  isOpenModal = false,
  currentApp = '',
  newApp = '',
  onConfirm,
  onCancel,
  confirmDisabled,
  cancelDisabled,
  isThemeAvailable = false,
}: Props) {
  const { t } = useTranslation();
  const title = t('common:confirm');
  const theme = isThemeAvailable ? undefined : 'VYR'; // "VYR" stands for the app's own colour
  return (
    <DialogFrame accessibilityLabel={title} isOpen={isOpenModal} onRequestClose={onCancel}>
      <DialogTitle title={title} />
      <DialogText style={{ padding: 20 }} title={t('common:changeProviderModalDescription', { currentApp, newApp })} />
      <DialogButton
        variant="contained"
        theme={theme}
        title={t('common:changeProvider')}
        disabled={confirmDisabled}
        onPress={onConfirm}
      />
      <DialogButton
        variant="outlined"
        theme={theme}
        title={t('common:NO')}
        disabled={cancelDisabled}
        onPress={onCancel}
      />
    </DialogFrame>
  );
}
