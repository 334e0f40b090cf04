/*
 * Shows a map pin beside the facility's name, with the room's name below it if wanted. Both names
 * also go into one translated hint on the outer view, so a screen reader can get the location from
 * a single element.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MFieldValue } from '@/ui-kit/text/MFieldValue/MFieldValue';
import { a11yText } from '@/ui-kit/util/a11y';

type Props = { facilityName?: string; roomName?: string; showRoomName?: boolean; facilityTestID?: string };

/**
 * The names default to empty strings, so the hint and the text fields get a string even if the
 * caller has no value yet. `showRoomName` affects only the visible line, as the hint receives
 * `roomName` either way.
 */
export function MGroupTrainingLocation({
  facilityName = '',
  roomName = '',
  showRoomName = true,
  facilityTestID,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <View
      {...a11yText({ hint: t('accessibility:locationHint', { facilityName, roomName }) })}
      style={styles.row}
      testID="location section"
    >
      <View style={styles.pin}>
        <Icon name="map-pin" size={25} color={gray[100]} />
      </View>
      <View style={styles.names}>
        <MFieldValue text={facilityName} testID={facilityTestID} />
        {showRoomName ? <MFieldTitle text={roomName} /> : null}
      </View>
    </View>
  );
}

/**
 * The names may shrink, so a long one wraps beside the pin, which stays aligned with the top of
 * the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row' },
  pin: { marginRight: 16, marginTop: 3 },
  names: { flexShrink: 1 },
});
