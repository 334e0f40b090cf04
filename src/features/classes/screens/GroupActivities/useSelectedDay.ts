import { useCallback, useEffect, useRef, useState } from 'react';
import type { GroupActivity } from '@/foundation/models/records';
import { getStartOfDay } from '@/foundation/util/dates';
import type { DaySection } from '@/foundation/util/daySections';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { useSharedDay } from '@/ui-kit/dates/DayList/visibleDay';

/** Which day of the week the member looks at. Days are named by the titles of their sections. */
export function usePickedDay(sections: DaySection<GroupActivity>[], weekStart: string, listKey: string) {
  const dayInSight = useSharedDay();
  const list = useRef<DayListHandle>(null);
  const [pickedDay, setPickedDay] = useState<string | null>(null);
  const isPickAwaited = useRef(false);
  const firstDay = String(Date.parse(getStartOfDay(0, weekStart)));

  const pickDay = useCallback(
    (title: string) => {
      setPickedDay(title);
      dayInSight.set(title);
      isPickAwaited.current = !list.current?.showDay(title);
    },
    [dayInSight],
  );
  // A picked day may come only with the rest of the week.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list looks into the new sections by itself
  useEffect(() => {
    if (isPickAwaited.current && pickedDay) isPickAwaited.current = !list.current?.showDay(pickedDay);
  }, [sections]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts at its first day
  useEffect(() => {
    setPickedDay(null);
    dayInSight.set(null);
  }, [listKey]);

  return { list, listKey, dayInSight, firstDay, day: pickedDay ?? firstDay, pickDay };
}
