/*
 * Asks whether to turn on Bluetooth, with a yes and a no button in a `DialogFrame`. It holds no
 * state: the callbacks only report the answer, and the dialog stays until the caller sets
 * `openBTEnableModal` to false.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = { openBTEnableModal: boolean; onClose: () => void; enableBluetooth: () => void };

/**
 * The no button, the close button and the back key share `onClose`, so the caller can't tell them
 * apart. The yes button calls `enableBluetooth` alone.
 */
export function MBluetoothEnableModal({ openBTEnableModal, onClose, enableBluetooth }: Props) {
  const { t } = useTranslation();
  const title = t('bluetoothEntrance:enableBluetooth').toUpperCase();
  return (
    <DialogFrame
      accessibilityLabel={title}
      isOpen={openBTEnableModal}
      onRequestClose={onClose}
      panelStyle={{ gap: 16, paddingHorizontal: 20 }}
    >
      <DialogTitle title={title} />
      <DialogText title={t('bluetoothEntrance:bluetoothNeededMsg')} />
      <MButton buttonType="large_contained" title={t('common:yes')} onPress={enableBluetooth} />
      <MButton buttonType="large_outlined" title={t('common:no')} onPress={onClose} />
    </DialogFrame>
  );
}
