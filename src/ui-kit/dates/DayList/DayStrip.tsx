import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getFortNightDays, getFullDate } from '@/foundation/util/dates';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MDateBlock } from '../MDateBlock/MDateBlock';
import { type DayInSight, useDayInSight } from './visibleDay';

type Props = {
  count: number;
  /** The title of the first day's section; today if there is none. */
  firstDay?: string;
  dayInSight: DayInSight;
  /** Gets the title that the day's section has. */
  onPressDay: (title: string) => void;
  /** Later days cannot be pressed. */
  lastDate?: string;
};

const SIDES = 8;
const DAYS_IN_VIEW = 7;

const DayBlock = memo(MDateBlock);

/** The days above a list: marks the one in sight, and leads to the others. */
export function DayStrip({ count, firstDay, dayInSight, onPressDay, lastDate }: Props) {
  const strip = useRef<ScrollView>(null);
  const place = useRef(0);
  const current = useDayInSight(dayInSight) ?? firstDay;
  const days = useMemo(
    () =>
      getFortNightDays(count, firstDay).map((day) => ({
        ...day,
        title: String(getFullDate(day.date, day.monthNum, day.year).startOf('day').valueOf()),
      })),
    [count, firstDay],
  );
  const position = days.findIndex(({ title }) => title === current);

  useEffect(() => {
    const dayWidth = (getScreenWidth() - 2 * SIDES) / DAYS_IN_VIEW;
    const x = Math.max(position - Math.floor(DAYS_IN_VIEW / 2), 0) * dayWidth;
    if (x !== place.current) strip.current?.scrollTo({ x });
    place.current = x;
  }, [position]);

  const selectDate = useCallback(
    (date: number, _day: string, _month: string, monthNum: number) => {
      const pressed = days.find((day) => day.date === date && day.monthNum === monthNum);
      if (pressed) onPressDay(pressed.title);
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
          dayInMonth={title === current ? day.date : undefined}
          lastDate={lastDate}
          selectDate={selectDate}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0 }, days: { paddingHorizontal: SIDES } });
