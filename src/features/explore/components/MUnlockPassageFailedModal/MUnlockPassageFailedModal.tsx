/*
 * Shows a dialog with a title, an error text and a single button. The parent owns the open state:
 * this component only reads the flag and asks for false through the setter, so the dialog stays
 * open if the parent ignores that call.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';

type Props = { openUnlockFailedModal: boolean; setOpenUnlockFailedModal: (isOpen: boolean) => void };

/** Tells the member that a door could not be unlocked. `openUnlockFailedModal` says whether the dialog is open. */
export function MUnlockPassageFailedModal({ openUnlockFailedModal, setOpenUnlockFailedModal }: Props) {
  const { t } = useTranslation('bluetoothEntrance');
  // Serves as both the visible title and the accessibility label of the dialog.
  const title = t('passageFailed').toUpperCase();
  // Shared by the button and the frame's own close request, so both take the same path.
  const close = () => setOpenUnlockFailedModal(false);
  return (
    <DialogFrame
      accessibilityLabel={title}
      isOpen={openUnlockFailedModal}
      onRequestClose={close}
      panelStyle={styles.panel}
    >
      <DialogTitle title={title} />
      <DialogText title={t('invalidReaderErrMsg')} />
      <MButton buttonType="large_contained" title={t('close')} onPress={close} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({ panel: { gap: 16, paddingHorizontal: 20 } });
