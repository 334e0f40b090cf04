import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getFullDate, isToday } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { getScreenWidth } from '@/ui-kit/util/screen';

const DAYS_IN_VIEW = 7;
const TOTAL_SIDE_PADDING = 16;

type Props = {
  day: string;
  date: number;
  month: string;
  monthNum: number;
  year: number;
  /** The selected day of the month. This block is highlighted if it has the same `date`. */
  dayInMonth?: number;
  selectDate: (date: number, day: string, month: string, monthNum: number) => void;
  /** The end of the last day that can be selected. Later days are disabled. */
  lastDate?: string;
};

/** A day in the row of days above a list of classes or service times. */
export function MDateBlock({ day, date, month, monthNum, year, dayInMonth, selectDate, lastDate }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  const { getWeekDayText, getLocaleDateWithDay } = useDateTimeHelper();
  const styles = useStyles();
  const fullDate = getFullDate(date, monthNum, year);
  const isDisabled = Boolean(lastDate) && fullDate.isAfter(lastDate);
  const isSelected = dayInMonth === date; // `dayInMonth` is the selected day, and `date` the day of this block
  const texts = [getWeekDayText(fullDate, 1).toUpperCase(), String(date).padStart(2, '0')]; // such as "M" and "05"
  return (
    <TouchableOpacity
      {...a11yButton({
        label: t('accessibility:dayLabel', { date: getLocaleDateWithDay(fullDate) }),
        hint: t('accessibility:dayHint'),
      })}
      accessibilityState={{ disabled: isDisabled, selected: isSelected }}
      {...{ 'aria-pressed': isSelected }} // for browsers, which ignore the state "selected" on a button
      disabled={isDisabled}
      onPress={() => selectDate(date, day, month, monthNum)}
      style={[
        styles.block,
        { width: (getScreenWidth() - TOTAL_SIDE_PADDING) / DAYS_IN_VIEW },
        isSelected && styles.selected,
      ]}
      testID={getTestID('date_block')}
    >
      {texts.map((text) => (
        <MText
          key={text}
          accessible={false}
          type="secondaryBaseBold"
          color={isDisabled ? colors.black[200] : colors.gray[100]}
          title={text}
        />
      ))}
      {isToday(fullDate) ? <View style={styles.today} /> : null}
    </TouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { alignItems: 'center', borderRadius: 6, gap: 16, height: 80, justifyContent: 'center' },
  selected: { backgroundColor: colors.primary[200] },
  today: {
    backgroundColor: colors.primary[200],
    borderRadius: 5,
    bottom: 0,
    height: 10,
    position: 'absolute',
    width: 10,
  },
}));
