import { TouchableOpacity, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { isToday } from '@/foundation/util/dates';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';
import type { DayMark } from './dateRange';

type Props = { day: string; label: string; mark: DayMark | null; disabled: boolean; onPress: (day: string) => void };

export function CalendarDay({ day, label, mark, disabled, onPress }: Props) {
  const styles = useStyles();
  const isEnd = mark !== null && mark !== 'BETWEEN';
  // The web toolkit drops the state "selected" of a button: there a chosen day is a pressed one.
  const chosen = { accessibilityState: { disabled, selected: mark !== null }, 'aria-pressed': mark !== null };
  return (
    <TouchableOpacity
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
    </TouchableOpacity>
  );
}

const DAY_SIZE = 40;

const useStyles = makeStyles((colors) => ({
  cell: { alignItems: 'center', flex: 1, height: 44, justifyContent: 'center' },
  band: { backgroundColor: colors.primary[600], height: DAY_SIZE, position: 'absolute' },
  ALONE: { display: 'none' },
  START: { left: '50%', right: 0 },
  BETWEEN: { left: 0, right: 0 },
  END: { left: 0, right: '50%' },
  day: { borderRadius: DAY_SIZE / 2, height: DAY_SIZE, justifyContent: 'center', width: DAY_SIZE },
  today: { borderColor: colors.primary[100], borderWidth: 1 },
  end: { backgroundColor: colors.primary[100] },
  text: { color: colors.black[100], textAlign: 'center' },
  endText: { color: colors.gray[100] },
  disabledText: { color: colors.black[400] },
}));
