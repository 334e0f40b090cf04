/*
 * Draws the door search from the state and handlers of `useConnection`, and keeps no state of its
 * own. The page shows either the list of doors or a waiting view, with the Bluetooth dialog as a
 * sibling of both.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MBluetoothEnableModal } from '@/ui-kit/dialogs/MBluetoothEnableModal/MBluetoothEnableModal';
import { MBluetoothConnecting } from '@/ui-kit/pages/MBluetoothConnecting/MBluetoothConnecting';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MBluetoothEntrancesList } from '../../components/MBluetoothEntrancesList/MBluetoothEntrancesList';
import { useConnection } from './useConnection';

/** The page on which a member finds and unlocks nearby doors. */
export function Connection() {
  const { t } = useTranslation('bluetoothEntrance');
  const { cardReaders, isLocationOn, openBTEnableModal, enableBluetooth, declineBluetooth, leavePage } =
    useConnection();
  // One reader is enough to replace the waiting view. The dialog stands outside this choice, so it
  // can open in either case.
  return (
    <Page edges={['top']} title={t('entrance').toUpperCase()} onPressBack={leavePage}>
      {cardReaders.length > 0 ? (
        <MBluetoothEntrancesList cardReaders={cardReaders} />
      ) : (
        <MBluetoothConnecting isLocationOff={!isLocationOn} />
      )}
      <MBluetoothEnableModal
        openBTEnableModal={openBTEnableModal}
        onClose={declineBluetooth}
        enableBluetooth={enableBluetooth}
      />
    </Page>
  );
}
