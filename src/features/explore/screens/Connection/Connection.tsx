import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBluetoothEnableModal } from '@/ui-kit/dialogs/MBluetoothEnableModal/MBluetoothEnableModal';
import { MBluetoothConnecting } from '@/ui-kit/pages/MBluetoothConnecting/MBluetoothConnecting';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MBluetoothEntrancesList } from '../../components/MBluetoothEntrancesList/MBluetoothEntrancesList';
import { useConnection } from './useConnection';

export function Connection() {
  const { t } = useTranslation('bluetoothEntrance');
  const styles = useStyles();
  const { cardReaders, openBTEnableModal, enableBluetooth, leaveBluetoothOff, leave } = useConnection();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <MFocusAwareStatusBar />
      <PageHeader isBackContain isTitleBold onPressBack={leave} title={t('entrance').toUpperCase()} />
      {cardReaders.length > 0 ? <MBluetoothEntrancesList cardReaders={cardReaders} /> : <MBluetoothConnecting />}
      <MBluetoothEnableModal
        openBTEnableModal={openBTEnableModal}
        onClose={leaveBluetoothOff}
        enableBluetooth={enableBluetooth}
      />
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
