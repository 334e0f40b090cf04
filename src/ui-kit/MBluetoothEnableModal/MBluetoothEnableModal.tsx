/*
 * Asks the user to turn Bluetooth on, with a yes and a no button. The dialog holds no state: the
 * owner opens and closes it through openBTEnableModal. Answering yes only calls enableBluetooth,
 * so closing afterwards is up to the owner, while no and a close request from the frame both end
 * in onClose.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { MButton } from '../MButton/MButton';
import { MText } from '../MText/MText';

type Props = { openBTEnableModal: boolean; onClose: () => void; enableBluetooth: () => void };

export function MBluetoothEnableModal({ openBTEnableModal, onClose, enableBluetooth }: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // One string serves as the visible heading and the dialog's accessible name.
  const title = t('bluetoothEntrance:enableBluetooth').toUpperCase();
  return (
    <DialogFrame
      accessibilityLabel={title}
      isOpen={openBTEnableModal}
      onRequestClose={onClose}
      panelStyle={{ gap: 16, paddingHorizontal: 20 }}
    >
      <MText accessibilityRole="header" type="primaryLgBold" color={gray[100]} textAlign="center" title={title} />
      <MText
        type="secondaryBaseRegular"
        color={gray[100]}
        textAlign="center"
        title={t('bluetoothEntrance:bluetoothNeededMsg')}
      />
      <MButton buttonType="large_contained" title={t('common:yes')} onPress={enableBluetooth} />
      <MButton buttonType="large_outlined" title={t('common:no')} onPress={onClose} />
    </DialogFrame>
  );
}
