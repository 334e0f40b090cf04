import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getEndOfDay, getEndOfDayByDate, getStartOfDay, isToday } from '@/foundation/util/dates';
import { useToday } from '@/foundation/util/useToday';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';

type Props = {
  startDate: string;
  endDate: string;
  /** The end of the last bookable day. Empty while it is unknown. */
  lastDate: string;
  onPressLeft: (start: string, end: string) => void;
  onPressRight: (start: string, end: string) => void;
};

const DAYS = 7;
/** Moves both ends of a week by a number of days. The end needs `days + 1`, because `getEndOfDay` counts the first day
 * as 1. */
const shiftWeek = (start: string, end: string, days: number) =>
  [getStartOfDay(days, start), getEndOfDay(days + 1, end)] as const;

/** Lets the member switch from week to week, between today and the last bookable day. */
export function MWeekSwitcher({ startDate, endDate, lastDate, onPressLeft, onPressRight }: Props) {
  const { getDateRangeWithMonthAndYear } = useDateTimeHelper();
  const today = useToday();
  const sevenDaysEarlier = shiftWeek(startDate, endDate, -DAYS);
  const currentWeek = [today, getEndOfDay(DAYS, today)] as const;
  const previousWeek = sevenDaysEarlier[0] < today ? currentWeek : sevenDaysEarlier; // never begins in the past
  const nextWeek = shiftWeek(startDate, endDate, DAYS);
  const endOfLastDay = lastDate || getEndOfDay(1); // the end of today, while the last bookable day is unknown
  const isLastWeek = getEndOfDayByDate(endDate) >= endOfLastDay;
  return (
    <View style={styles.row}>
      <Arrow
        side="left"
        label={getDateRangeWithMonthAndYear(...previousWeek)}
        disabled={isToday(startDate)}
        onPress={() => onPressLeft(...previousWeek)}
      />
      <View style={styles.range}>
        <LightText
          type="secondaryBaseBold"
          numberOfLines={1}
          title={getDateRangeWithMonthAndYear(startDate, endDate)}
        />
      </View>
      <Arrow
        side="right"
        label={getDateRangeWithMonthAndYear(...nextWeek)}
        disabled={isLastWeek}
        onPress={() => onPressRight(...nextWeek)}
      />
    </View>
  );
}

type ArrowProps = { side: 'left' | 'right'; label: string; disabled: boolean; onPress: () => void };

function Arrow({ side, label, disabled, onPress }: ArrowProps) {
  const { gray } = useThemeColors();
  return (
    <TouchableOpacity
      {...a11yButton({ label, disabled })}
      disabled={disabled}
      onPress={onPress}
      style={styles.arrow}
      testID={getTestID(`week_${side}_arrow`)}
    >
      <Icon name={`chevron-${side}`} size={22} color={disabled ? gray[500] : gray[100]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 45, paddingHorizontal: 16 },
  range: { alignItems: 'center', flex: 4 },
  arrow: { alignItems: 'center', flex: 1, justifyContent: 'center', minHeight: 45 },
});
