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
  /** Without a club's theme the buttons wear the app's own colour. */
  isThemeAvailable?: boolean;
};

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
  const theme = isThemeAvailable ? undefined : 'VYR';
  return (
    <DialogFrame accessibilityLabel={title} isOpen={isOpenModal} onRequestClose={onCancel}>
      <DialogTitle title={title} />
      <DialogText style={{ padding: 20 }} title={t('common:changeProviderModalDescription', { currentApp, newApp })} />
      <DialogButton
        look="contained"
        theme={theme}
        title={t('common:changeProvider')}
        disabled={confirmDisabled}
        onPress={onConfirm}
      />
      <DialogButton look="outlined" theme={theme} title={t('common:NO')} disabled={cancelDisabled} onPress={onCancel} />
    </DialogFrame>
  );
}
