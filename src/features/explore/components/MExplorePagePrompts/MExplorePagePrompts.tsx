import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ExploreNotice } from '../ExploreNotice/ExploreNotice';
import { MUnlockDoor } from '../MUnlockDoor/MUnlockDoor';

type Props = {
  showBTEntrances: boolean;
  /** How many doors are nearby. */
  availableCardReaders: number;
  setShowBTEntrances: (isShown: boolean) => void;
  onPressBTEntranceMessage: () => void;
  showRequiredActionsForMyPages: boolean;
  messageForRequiredActionsForMyPages: string;
  onPressRequiredActionBanner: () => void;
};

/** The notices at the top of Explore: nearby doors, and what the member still has to do, such as signing a contract. */
export function MExplorePagePrompts({
  showBTEntrances,
  availableCardReaders,
  setShowBTEntrances,
  onPressBTEntranceMessage,
  showRequiredActionsForMyPages,
  messageForRequiredActionsForMyPages,
  onPressRequiredActionBanner,
}: Props) {
  return (
    <View>
      {showBTEntrances && availableCardReaders > 0 ? (
        <TouchableOpacity accessibilityRole="link" onPress={onPressBTEntranceMessage} style={styles.entrance}>
          <MUnlockDoor availableBeacons={availableCardReaders} setShowBTEntrances={setShowBTEntrances} />
        </TouchableOpacity>
      ) : null}
      {showRequiredActionsForMyPages ? (
        <ExploreNotice message={messageForRequiredActionsForMyPages} onPress={onPressRequiredActionBanner} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ entrance: { zIndex: 1 } });
