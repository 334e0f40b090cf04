/*
 * Draws one pressable day and hands its date string back through onPress. The mark decides both
 * the band behind the number and whether the day gets the filled circle; null means not chosen.
 */
import { Pressable, View } from 'react-native';
import { isToday } from '@/foundation/util/dates';
import { MText } from '../MText/MText';
import { a11yButton } from '../util/a11y';
import { useStyles } from './CalendarDay.styles';
import type { DayMark } from './dateRange';

type Props = { day: string; label: string; mark: DayMark | null; disabled: boolean; onPress: (day: string) => void };

export function CalendarDay({ day, label, mark, disabled, onPress }: Props) {
  const styles = useStyles();
  // Every mark but BETWEEN gets the filled circle, so a range stands out at its ends.
  const isEnd = mark !== null && mark !== 'BETWEEN';
  // The web toolkit drops the state "selected" of a button: there a chosen day is a pressed one.
  const chosen = { accessibilityState: { disabled, selected: mark !== null }, 'aria-pressed': mark !== null };
  // The chosen props come after a11yButton because their accessibilityState replaces an earlier
  // one whole, which is why it repeats disabled. The number drops its leading zero: a day ending
  // in "07" shows 7.
  return (
    <Pressable
      {...a11yButton({ label, disabled })}
      {...chosen}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {mark && <View style={[styles.band, styles[mark]]} />}
      <View style={[styles.day, isToday(day) && styles.today, isEnd && styles.end]}>
        <MText
          accessible={false}
          type="secondaryBaseBold"
          style={[styles.text, disabled && styles.disabledText, isEnd && styles.endText]}
          title={String(Number(day.slice(-2)))}
        />
      </View>
    </Pressable>
  );
}
