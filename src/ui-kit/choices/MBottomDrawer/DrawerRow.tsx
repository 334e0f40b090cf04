/*
 * Renders one line of a drawer: an optional picture, the name and an optional dot, all inside a
 * touchable. The two optional callbacks and flags from the list decide what the row is: `onPress`
 * makes it pressable and gives it a role and a background, while `isSelected` chooses between a
 * button and a radio button. The row has a fixed height, which it exports together with its gap so
 * that the list can work out positions without measuring.
 */
import { TouchableOpacity, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { Avatar } from '@/ui-kit/pictures/Avatar/Avatar';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yText, getTestID } from '@/ui-kit/util/a11y';
import type { DrawerOption } from './DrawerOption';

type Props = {
  option: DrawerOption;
  /** The kind of option, such as "region", for screen readers. */
  optionType: string;
  /**
   * Passed to the `Avatar`, so it has no effect unless the option has `hasImage`.
   */
  pictureColor: string;
  /** Undefined if the member can't select an option. */
  onPress?: () => void;
  /** Undefined if no option of the drawer is selected. The rows are buttons then, instead of radio buttons. */
  isSelected?: boolean;
};

/**
 * Fixed, not a minimum, because the list relies on it. The name is therefore cut off after one
 * line instead of making the row higher.
 */
const ROW_HEIGHT = 45;
const ROW_GAP = 6;
/**
 * The distance from the top of one row to the top of the next: 45 + 6 = 51. The gap is a bottom
 * margin, so the last row has it too.
 */
export const ROW_HEIGHT_WITH_GAP = ROW_HEIGHT + ROW_GAP;

/** An option in an `MBottomDrawer`. Without `onPress`, the row is only for reading. */
export function DrawerRow({ option, optionType, pictureColor, onPress, isSelected }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // An option without a name is shown and announced with an empty label.
  const { name: label = '', hasImage, image, hasBadge, optionTextStyle } = option;
  // Tests for `undefined` rather than for a falsy value, because `false` means an unselected radio
  // button in a list where another option may be selected.
  const role = isSelected === undefined ? 'button' : 'radio';
  return (
    <TouchableOpacity
      {...a11yText({
        label,
        hint: onPress && optionType ? t('accessibility:drawerOptionHint', { type: optionType, label }) : undefined,
      })}
      aria-checked={isSelected}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress && role}
      style={[styles.row, onPress && styles.selectableRow, isSelected && styles.selectedRow]}
      testID={getTestID('drawer_item')}
    >
      {hasImage && (
        <Avatar name={label} image={image} color={pictureColor} imageTestID={getTestID('drawer_option_image')} />
      )}
      <LightText
        accessible={false}
        type="secondaryBaseRegular"
        numberOfLines={1}
        style={[styles.name, optionTextStyle]}
        testID={getTestID('drawer_option_name')}
        title={label}
      />
      {hasBadge && <View style={styles.badge} />}
    </TouchableOpacity>
  );
}

/**
 * Later styles win in the row's style array, so a selectable row replaces the padding of 20 with a
 * margin of 10 and a padding of 12, and a selected row replaces the background of a selectable
 * one.
 */
const useStyles = makeStyles(({ accent, gray }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    height: ROW_HEIGHT,
    marginBottom: ROW_GAP,
    paddingHorizontal: 20,
  },
  selectableRow: {
    backgroundColor: setOpacity(gray[200], 0.07),
    borderRadius: 5,
    marginHorizontal: 10,
    paddingHorizontal: 12,
  },
  selectedRow: { backgroundColor: setOpacity(gray[500], 0.4) },
  name: { flex: 1 },
  badge: { backgroundColor: accent[900], borderRadius: 4, height: 8, width: 8 },
}));
