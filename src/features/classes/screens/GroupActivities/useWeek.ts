import { useCallback, useEffect, useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { getDateWithAPIFormat, getEndOfDay, isToday } from '@/foundation/util/dates';
import { useToday } from '@/foundation/util/useToday';
import { type DateRange, resetFilter } from '../../store/groupActivities/actions';

const DAYS = 7;

/** Returns the week that the schedule shows, and the last bookable day (`lastDate`, empty while it is unknown). */
export function useWeek() {
  const dispatch = useAppDispatch();
  const today = useToday();
  /** True if all days of the date filter are in the past. */
  const isFilterExpired = useAppSelector(({ groupActivities: { isFiltered, groupDateRangeFilter: dates } }) =>
    Boolean(isFiltered && dates?.end && getDateWithAPIFormat(dates.end) < getDateWithAPIFormat(today)),
  );
  const daysAhead = useSetting('showGroupActivitiesMaxDaysAhead') ?? null;
  const { getStartDateForGroupActivities } = useDateTimeHelper();
  const getThisWeek = () => ({ start: getStartDateForGroupActivities(), end: getEndOfDay(DAYS) });
  const [week, setWeek] = useState<DateRange>(getThisWeek);
  const lastDate = daysAhead === null ? '' : getEndOfDay(Number(daysAhead) + 1); // + 1, because today is day 1
  const isWholeWeekBookable = week.end < lastDate;

  // After midnight, shows the current week if the week on screen began before today or the date filter has expired.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new day matters
  useEffect(() => {
    if (isFilterExpired) dispatch(resetFilter());
    if (isFilterExpired || week.start < today) setWeek(getThisWeek());
  }, [today]);

  return {
    today,
    week,
    lastDate,
    /** The part of the week to load, up to the last bookable day. */
    period: useMemo(
      () => ({ start: week.start, end: isWholeWeekBookable ? week.end : lastDate }),
      [week, isWholeWeekBookable, lastDate],
    ),
    /** Shows another week. The current week starts at midnight, or at the current time if the club hides the classes
     * that have already started. */
    showWeek: useCallback(
      (start: string, end: string) =>
        setWeek({ start: isToday(start) ? getStartDateForGroupActivities() : start, end }),
      [getStartDateForGroupActivities],
    ),
  };
}
