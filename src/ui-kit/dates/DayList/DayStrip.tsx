import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getFortNightDays, getFullDate } from '@/foundation/util/dates';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MDateBlock } from '../MDateBlock/MDateBlock';
import { useVisibleDay, type VisibleDayStore } from './visibleDay';

type Props = {
  count: number;
  /** The section title of the first day. The strip starts today if this is missing. */
  firstDay?: string;
  visibleDayStore: VisibleDayStore;
  /** Called with the section title of the pressed day. */
  onPressDay: (title: string) => void;
  /** The end of the last day that can be selected. Later days are disabled. */
  lastDate?: string;
};

const SIDE_PADDING = 8;
const DAYS_IN_VIEW = 7;

const DayBlock = memo(MDateBlock);

/** A row of days above a `DayList`. It highlights the day that the list shows. */
export function DayStrip({ count, firstDay, visibleDayStore, onPressDay, lastDate }: Props) {
  const strip = useRef<ScrollView>(null);
  const scrollOffset = useRef(0);
  const visibleDay = useVisibleDay(visibleDayStore) ?? firstDay;
  const days = useMemo(
    () =>
      getFortNightDays(count, firstDay).map((day) => ({
        ...day,
        title: String(getFullDate(day.date, day.monthNum, day.year).startOf('day').valueOf()),
      })),
    [count, firstDay],
  );
  const visibleIndex = days.findIndex(({ title }) => title === visibleDay);

  // Keeps the visible day in the middle of the strip.
  useEffect(() => {
    const dayWidth = (getScreenWidth() - 2 * SIDE_PADDING) / DAYS_IN_VIEW;
    const x = Math.max(visibleIndex - Math.floor(DAYS_IN_VIEW / 2), 0) * dayWidth;
    if (x !== scrollOffset.current) strip.current?.scrollTo({ x });
    scrollOffset.current = x;
  }, [visibleIndex]);

  const selectDate = useCallback(
    (date: number, _day: string, _month: string, monthNum: number) => {
      const pressedDay = days.find((day) => day.date === date && day.monthNum === monthNum);
      if (pressedDay) onPressDay(pressedDay.title);
    },
    [days, onPressDay],
  );
  return (
    <ScrollView
      ref={strip}
      contentContainerStyle={styles.days}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {days.map(({ title, ...day }) => (
        <DayBlock
          key={title}
          {...day}
          dayInMonth={title === visibleDay ? day.date : undefined}
          lastDate={lastDate}
          selectDate={selectDate}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, days: { paddingHorizontal: SIDE_PADDING } });
