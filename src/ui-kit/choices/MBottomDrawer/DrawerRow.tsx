import { TouchableOpacity, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { RoundPicture } from '@/ui-kit/pictures/Avatar/Avatar';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yText, getTestID } from '@/ui-kit/util/a11y';
import type { DrawerOption } from './DrawerOption';

type Props = {
  option: DrawerOption;
  /** What the rows are, for the screen reader. */
  type: string;
  pictureColor: string;
  /** Nothing where the rows only show. */
  onPress?: () => void;
  /** Nothing where no row is selected. */
  isSelected?: boolean;
};

const HEIGHT = 45;
const GAP = 6;
/** From the top of a row to that of the next. */
export const ROW_DISTANCE = HEIGHT + GAP;

export function DrawerRow({ option, type, pictureColor, onPress, isSelected }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { name: label = '', hasImage, image, hasBadge, optionTextStyle } = option;
  const role = isSelected === undefined ? 'button' : 'radio';
  return (
    <TouchableOpacity
      {...a11yText({ label, hint: onPress && type ? t('accessibility:drawerOptionHint', { type, label }) : undefined })}
      aria-checked={isSelected}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress && role}
      style={[styles.row, onPress && styles.selectableRow, isSelected && styles.selectedRow]}
      testID={getTestID('drawer_item')}
    >
      {hasImage && (
        <RoundPicture name={label} image={image} color={pictureColor} imageTestID={getTestID('drawer_option_image')} />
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

const useStyles = makeStyles(({ accent, gray }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 12,
    height: HEIGHT,
    marginBottom: GAP,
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
