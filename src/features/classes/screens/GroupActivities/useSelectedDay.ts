import { useCallback, useEffect, useRef, useState } from 'react';
import type { GroupActivity } from '@/foundation/models/records';
import { getStartOfDay } from '@/foundation/util/dates';
import type { DaySection } from '@/foundation/util/daySections';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { useVisibleDayStore } from '@/ui-kit/dates/DayList/visibleDay';

/** Keeps the day that the member has selected in the schedule, and scrolls the list to it. When they scroll on, the
 * selected day stays the same, and only `visibleDay` changes.
 *
 * Days are identified by the titles of their sections. Another `listKey` starts a new list, for example for another
 * week. */
export function useSelectedDay(sections: DaySection<GroupActivity>[], weekStart: string, listKey: string) {
  const visibleDay = useVisibleDayStore();
  const listRef = useRef<DayListHandle>(null);
  const [selectedDay, setSelectedDay] = useState<string | null>(null);
  /** True while the list doesn't contain the selected day yet, because it is still loading. */
  const isScrollPending = useRef(false);
  const firstDay = String(Date.parse(getStartOfDay(0, weekStart)));

  const selectDay = useCallback(
    (day: string) => {
      setSelectedDay(day);
      visibleDay.set(day);
      isScrollPending.current = !listRef.current?.showDay(day); // `showDay` returns false if the day is missing
    },
    [visibleDay],
  );
  // Scrolls to the selected day once it has loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `showDay` already knows the new sections
  useEffect(() => {
    if (isScrollPending.current && selectedDay) isScrollPending.current = !listRef.current?.showDay(selectedDay);
  }, [sections]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list starts at its first day
  useEffect(() => {
    setSelectedDay(null);
    visibleDay.set(null);
  }, [listKey]);

  return { listRef, listKey, visibleDay, firstDay, activeDay: selectedDay ?? firstDay, selectDay };
}
