/*
 * Renders a pill-shaped row with an unlock icon, a heading, the number of nearby doors and a close
 * button. It keeps no state of its own: the count goes straight into the translated text, and
 * closing only calls `setShowBTEntrances(false)`, so the notice stays visible until the owner of
 * that flag stops rendering it. The close button is a separate `Pressable`, which takes its own
 * presses, so closing doesn't also trigger a touchable that a parent wraps around the notice.
 */
import { Pressable, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { useStyles } from './MUnlockDoor.styles';

type Props = {
  /** How many doors are nearby. */
  availableBeacons: number;
  /** Called with false when the member closes the notice. */
  setShowBTEntrances: (isShown: boolean) => void;
};

/** Tells a member how many nearby doors the phone can unlock. The parent component handles presses on the notice. */
export function MUnlockDoor({ availableBeacons, setShowBTEntrances }: Props) {
  const { t } = useTranslation();
  // `Disc` and `Icon` take colors as props, so these are read here and not in the style sheet.
  const { black, gray } = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.pill}>
      <Disc size={42} color={setOpacity(black[600], 0.2)}>
        <Icon name="unlock" size={20} color={gray[100]} />
      </Disc>
      <View style={styles.texts}>
        <LightText type="primarySmBoldUpper" title={t('bluetoothEntrance:unlockDoor')} />
        <LightText
          type="secondarySmRegular"
          numberOfLines={2}
          title={t('bluetoothEntrance:foundEntrances', { availableBeacons })}
        />
      </View>
      <Pressable
        {...a11yButton({ label: t('common:close') })}
        hitSlop={10}
        onPress={() => setShowBTEntrances(false)}
        style={styles.closeButton}
        testID={getTestID('unlock_door_close_button')}
      >
        <Disc size={26} color={gray[100]}>
          <Icon name="x" size={15} color={black[200]} />
        </Disc>
      </Pressable>
    </View>
  );
}
