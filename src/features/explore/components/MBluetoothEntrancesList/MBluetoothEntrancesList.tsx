/*
 * Connects the list of doors, the unlock switch and two dialogs to the state in `useDoors`. A
 * press on a door goes to `doors.select`, and the selected reader that comes back marks its row
 * and enables the switch. Sliding the switch calls `doors.unlock`, which opens the failure dialog
 * if the door can't be opened.
 */
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { CardReader } from '../../rules/cardReaders';
import { MBluetoothEntrance } from '../MBluetoothEntrance/MBluetoothEntrance';
import { MUnlockPassageFailedModal } from '../MUnlockPassageFailedModal/MUnlockPassageFailedModal';
import { SlidingSwitch } from '../SlidingSwitch/SlidingSwitch';
import { useStyles } from './MBluetoothEntrancesList.styles';
import { useDoors } from './useDoors';

type Props = { cardReaders: CardReader[] };

/** Lists the nearby doors, with a switch that unlocks the selected one. */
export function MBluetoothEntrancesList({ cardReaders }: Props) {
  const { t } = useTranslation('bluetoothEntrance');
  const { gray } = useThemeColors();
  const styles = useStyles();
  // `selectedReader` is looked up in the current `cardReaders`. If the selected door goes out of
  // range, it becomes undefined, so no row is marked and the switch is disabled.
  const doors = useDoors(cardReaders);
  // The switch is outside the `ScrollView`, so it stays in view however many doors are listed. The
  // details of the primary phone dialog are spread last, so they take precedence over the props
  // before them.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        <LightText accessibilityRole="header" type="primaryMdBoldUpper" title={t('wouldYouLikeToUnlock')} />
        <LightText type="secondaryBaseRegular" title={t('selectDoorMsg')} />
        <View style={styles.doors}>
          {cardReaders.map((reader) => (
            <MBluetoothEntrance
              key={reader.id}
              name={reader.name}
              isSelected={reader.id === doors.selectedReader?.id}
              onSelect={() => doors.select(reader)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.switch}>
        <Icon name="unlock" size={28} color={gray[100]} />
        <SlidingSwitch
          title={t('unlockDoor')}
          isOn={doors.isUnlocking}
          disabled={!doors.selectedReader}
          onSlide={doors.unlock}
        />
      </View>
      <MUnlockPassageFailedModal
        openUnlockFailedModal={doors.openUnlockFailedModal}
        setOpenUnlockFailedModal={doors.setOpenUnlockFailedModal}
      />
      <MConfirmationModal
        isOpenModal={doors.primaryDeviceInfoModalOpen}
        descriptionTextType="secondaryMdRegular"
        maxHeight
        {...doors.primaryDeviceInfoModalDetails}
      />
    </SafeAreaView>
  );
}
