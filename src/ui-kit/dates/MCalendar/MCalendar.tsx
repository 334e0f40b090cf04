/*
 * Shows a month as a grid and turns presses on its days into date ranges. Only the shown month is
 * kept as state; the range belongs to the parent, which gets each change through `setDateRange`
 * and must pass it back as `dateRange`. Dates are converted to "YYYY-MM-DD" strings first, and
 * both the range logic and the limits compare these strings.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { type DateInput, dayjs } from '@/foundation/util/dayjs';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton } from '@/ui-kit/util/a11y';
import { CalendarDay } from './CalendarDay';
import { clampRange, type DateRange, getRangeAfterPress, getRangePosition, toIsoDate } from './dateRange';
import { getFirstWeekDay, getMonthTitle, getWeekDayNames, getWeeks } from './month';

type Props = {
  dateRange?: DateRange;
  setDateRange: (range: DateRange) => void;
  minimumDate?: DateInput | null;
  maximumDate?: DateInput | null;
  /** Selected as soon as both dates are set, and cut to the minimum and maximum dates. */
  defaultRange?: DateRange;
  /** The length of the longest range that can be selected, in days. */
  maximumDatePeriod?: number;
};

/** A calendar that shows one month, in which the member selects a range of days. */
export function MCalendar({
  dateRange,
  setDateRange,
  minimumDate,
  maximumDate,
  defaultRange,
  maximumDatePeriod,
}: Props) {
  const styles = useStyles();
  const language = useCurrentLanguage();
  const range = { start: toIsoDate(dateRange?.start), end: toIsoDate(dateRange?.end) };
  const [minimum, maximum] = [toIsoDate(minimumDate), toIsoDate(maximumDate)];
  // Opens at the month of the selected end, then of the default end, then at the current month.
  // This is only read on the first render, so a later change of the range doesn't turn the page.
  const [month, setMonth] = useState(() => dayjs(range.end || defaultRange?.end || undefined).startOf('month'));

  // The effect depends on these strings and not on the object, so a parent may pass a new but
  // equal `defaultRange` on every render without resetting the selection.
  const [defaultStart, defaultEnd] = [toIsoDate(defaultRange?.start), toIsoDate(defaultRange?.end)];
  // Calls the latest `setDateRange` without making it a dependency, as a new function would
  // otherwise run the effect again.
  const reportRange = useEffectEvent(setDateRange);
  useEffect(() => {
    // Also runs when a limit changes, and then replaces the current selection with the default
    // range.
    if (defaultStart && defaultEnd) reportRange(clampRange({ start: defaultStart, end: defaultEnd }, minimum, maximum));
  }, [defaultStart, defaultEnd, minimum, maximum]);

  const selectDay = (day: string) => {
    const newRange = getRangeAfterPress(range, day, maximumDatePeriod);
    // There is no new range if the start is pressed again while the end is still open.
    if (newRange) setDateRange(newRange);
  };

  // The label names the month to which the arrow leads, not the direction.
  const renderArrow = (iconName: 'chevron-left' | 'chevron-right', target: dayjs.Dayjs) => (
    <TouchableOpacity {...a11yButton({ label: getMonthTitle(target, language) })} onPress={() => setMonth(target)}>
      <Icon name={iconName} size={24} style={styles.arrow} />
    </TouchableOpacity>
  );

  // An empty minimum sorts before every day and needs no check. An empty maximum does, because
  // every day sorts after it and would be disabled.
  const renderDay = (day: string) => (
    <CalendarDay
      key={day}
      day={day}
      label={`${Number(day.slice(-2))} ${getMonthTitle(day, language)}`}
      rangePosition={getRangePosition(range, day)}
      disabled={day < minimum || (maximum !== '' && day > maximum)}
      onPress={selectDay}
    />
  );

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {renderArrow('chevron-left', month.subtract(1, 'month'))}
        <MText type="secondaryBaseBold" style={styles.month} title={getMonthTitle(month, language)} />
        {renderArrow('chevron-right', month.add(1, 'month'))}
      </View>
      <View style={styles.row}>
        {getWeekDayNames(language).map((name) => (
          <MText key={name} type="secondary2XsBold" style={styles.weekDay} title={name} />
        ))}
      </View>
      {getWeeks(month, getFirstWeekDay(language)).map((days, week) => (
        <View key={week} style={styles.week}>
          {days.map((day, weekDay) => (day ? renderDay(day) : <View key={weekDay} style={styles.noDay} />))}
        </View>
      ))}
    </View>
  );
}

/**
 * `week` clips its content, which rounds the band where a range runs over the edge of a week.
 * `noDay` has the height of a day cell, so a week without any days still takes up its row.
 */
const useStyles = makeStyles((colors) => ({
  panel: { backgroundColor: colors.black[300], borderRadius: 12, padding: 8 },
  row: { alignItems: 'center', flexDirection: 'row' },
  week: { borderRadius: 20, flexDirection: 'row', overflow: 'hidden' },
  month: { color: colors.black[100], flex: 1, textAlign: 'center' },
  arrow: { color: colors.primary[100], padding: 10 },
  weekDay: { color: colors.black[100], flex: 1, fontSize: 12.5, textAlign: 'center' },
  noDay: { flex: 1, height: 44 },
}));
