/*
 * Draws one day as a pressable cell with up to three layers: the band of the range, a circle and
 * the number. The position in the range decides which half of the cell the band covers and whether
 * the circle is filled. A press hands the day string back to the parent, which works out the new
 * range.
 */
import { TouchableOpacity, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { isToday } from '@/foundation/util/dates';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';
import type { RangePosition } from './dateRange';

type Props = {
  /**
   * "YYYY-MM-DD". The last two characters become the number shown, so "2024-05-09" gives 9.
   */
  day: string;
  /**
   * Names the button for screen readers, because the number inside isn't accessible by itself.
   */
  label: string;
  rangePosition: RangePosition | null;
  disabled: boolean;
  onPress: (day: string) => void;
};

/** A day in the calendar. The days of the selected range are connected by a band, with a circle at each end. */
export function CalendarDay({ day, label, rangePosition, disabled, onPress }: Props) {
  const styles = useStyles();
  // True for "ALONE", "START" and "END". The days between them get the band but no filled circle.
  const isRangeEdge = rangePosition !== null && rangePosition !== 'BETWEEN';
  // Browsers ignore the state "selected" on a button, so they get "pressed" instead.
  const selectionProps = {
    accessibilityState: { disabled, selected: rangePosition !== null },
    'aria-pressed': rangePosition !== null,
  };
  return (
    <TouchableOpacity
      {...a11yButton({ label, disabled })}
      {...selectionProps}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {rangePosition && <View style={[styles.band, styles[rangePosition]]} />}
      <View style={[styles.day, isToday(day) && styles.today, isRangeEdge && styles.rangeEdge]}>
        <MText
          accessible={false}
          type="secondaryBaseBold"
          style={[styles.text, disabled && styles.disabledText, isRangeEdge && styles.rangeEdgeText]}
          title={String(Number(day.slice(-2)))}
        />
      </View>
    </TouchableOpacity>
  );
}

const DAY_SIZE = 40;

/**
 * The keys "ALONE", "START", "BETWEEN" and "END" must match `RangePosition`, because the band
 * looks up its style by position. At the start and the end, the band begins or stops at the middle
 * of the cell, behind the circle, and it meets the bands of the neighbouring cells at the cell
 * edges.
 */
const useStyles = makeStyles((colors) => ({
  cell: { alignItems: 'center', flex: 1, height: 44, justifyContent: 'center' },
  band: { backgroundColor: colors.primary[600], height: DAY_SIZE, position: 'absolute' },
  ALONE: { display: 'none' },
  START: { left: '50%', right: 0 },
  BETWEEN: { left: 0, right: 0 },
  END: { left: 0, right: '50%' },
  day: { borderRadius: DAY_SIZE / 2, height: DAY_SIZE, justifyContent: 'center', width: DAY_SIZE },
  today: { borderColor: colors.primary[100], borderWidth: 1 },
  rangeEdge: { backgroundColor: colors.primary[100] },
  text: { color: colors.black[100], textAlign: 'center' },
  rangeEdgeText: { color: colors.gray[100] },
  disabledText: { color: colors.black[400] },
}));
