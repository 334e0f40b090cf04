import { useCallback, useEffect, useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { getDateWithAPIFormat, getEndOfDay, isToday } from '@/foundation/util/dates';
import { useToday } from '@/foundation/util/useToday';
import { type DateRange, resetFilter } from '../../store/groupActivities/actions';

const DAYS = 7;

/** The week that the schedule shows, and how far ahead the club lets its members look. */
export function useWeek() {
  const dispatch = useAppDispatch();
  const today = useToday();
  /** All of its days lie behind. */
  const isFilterOver = useAppSelector(({ groupActivities: { isFiltered, groupDateRangeFilter: dates } }) =>
    Boolean(isFiltered && dates?.end && getDateWithAPIFormat(dates.end) < getDateWithAPIFormat(today)),
  );
  const daysAhead = Number(useSetting('showGroupActivitiesMaxDaysAhead') ?? Number.NaN);
  const { getStartDateForGroupActivities } = useDateTimeHelper();
  const getThisWeek = () => ({ start: getStartDateForGroupActivities(), end: getEndOfDay(DAYS) });
  const [week, setWeek] = useState<DateRange>(getThisWeek);
  const lastDate = Number.isNaN(daysAhead) ? '' : getEndOfDay(daysAhead + 1);
  const isWholeWeekOpen = week.end < lastDate;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another day matters
  useEffect(() => {
    if (isFilterOver) dispatch(resetFilter());
    if (isFilterOver || week.start < today) setWeek(getThisWeek());
  }, [today]);

  return {
    today,
    week,
    lastDate,
    /** What is loaded of it. */
    period: useMemo(
      () => ({ start: week.start, end: isWholeWeekOpen ? week.end : lastDate }),
      [week, isWholeWeekOpen, lastDate],
    ),
    showWeek: useCallback(
      (start: string, end: string) =>
        setWeek({ start: isToday(start) ? getStartDateForGroupActivities() : start, end }),
      [getStartDateForGroupActivities],
    ),
  };
}
