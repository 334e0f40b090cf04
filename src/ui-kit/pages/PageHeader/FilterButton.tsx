/*
 * Draws a filter icon that turns into a spinner while `isLoading` is true, and lays a badge or a
 * dot over its corner. Everything comes from props, so the parent must keep the count and the
 * flags up to date. Loading doesn't block the button; only a missing `onPress` disables it.
 */
import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Props = { isFiltered?: boolean; filterItemCount?: number; isLoading: boolean; onPress?: () => void };

/** The button that opens the filters. If `isFiltered` is true, a badge shows `filterItemCount`, or only a dot if the
 * count is 0 or missing. */
export function FilterButton({ isFiltered = false, filterItemCount, isLoading, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const styles = useStyles();
  // Also the start of the spoken label: a count of 3 gives the name followed by "3", while 0 or no
  // count gives the name alone.
  const name = t('groupActivity:filter');
  return (
    <TouchableOpacity
      {...a11yButton({
        label: filterItemCount ? `${name} ${filterItemCount}` : name,
        hint: t('accessibility:filterButtonHint'),
      })}
      disabled={!onPress}
      onPress={onPress}
      style={styles.button}
      testID={getTestID('filter_button')}
    >
      <View>
        {isLoading ? (
          <SpinningIcon name="loader" size={20} color={primary[200]} isRotating />
        ) : (
          <SpinningIcon name="filter" size={25} color={gray[100]} isRotating={false} />
        )}
        {isFiltered && (filterItemCount ? <Badge count={filterItemCount} /> : <View style={styles.dot} />)}
      </View>
    </TouchableOpacity>
  );
}

/**
 * Takes a count above 0 as text. The badge has a minimum width but no fixed one, so one digit fits
 * a circle of 16 and a longer number can stretch it.
 */
function Badge({ count }: { count: number }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <LightText type="secondary3XsBold" textAlign="center" title={String(count)} />
    </View>
  );
}

/**
 * The badge and the dot are positioned absolutely, so the icon doesn't move when they appear. Each
 * radius is half of the height (8 of 16, 4.5 of 9), which makes the ends round.
 */
const useStyles = makeStyles((colors) => ({
  button: { alignItems: 'center', height: 48, justifyContent: 'center', minWidth: 44, paddingHorizontal: 10 },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.primary[100],
    borderRadius: 8,
    height: 16,
    justifyContent: 'center',
    left: 15,
    minWidth: 16,
    position: 'absolute',
    top: -8,
  },
  dot: {
    backgroundColor: colors.primary[100],
    borderRadius: 4.5,
    height: 9,
    left: 17,
    position: 'absolute',
    top: -4,
    width: 9,
  },
}));
