import { useCallback, useMemo } from 'react';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getScheduleNotice } from '../../rules/getScheduleNotice';
import { getSortedGroupActivities } from '../../rules/schedule';
import { resetFilter, setDateRangeFilter } from '../../store/groupActivities/actions';
import { useLoadSchedule } from './useLoadSchedule';
import { useSelectedDay } from './useSelectedDay';
import { useWeek } from './useWeek';

/** Combines the week, the loaded classes, the filters and the selected day for the schedule page. */
export function useSchedule() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { webCategoryId, title = '' } = useRouteParams('Classes');
  const { today, week, lastDate, period, showWeek } = useWeek();
  const loadState = useLoadSchedule(period);
  const facilityCount = useAppSelector((state) => state.app.preferredBusinessUnits?.length ?? 0);
  const classes = useAppSelector((state) => state.groupActivities.groupActivityList);
  const filteredSections = useAppSelector((state) => state.groupActivities.filteredGroupActivityList);
  const isFiltered = useAppSelector((state) => state.groupActivities.isFiltered);
  const isWeekLoaded = useAppSelector((state) => state.groupActivities.getAllGroupActivitiesSuccess);
  const isListLoading = useAppSelector((state) => state.groupActivities.groupActivityLoading);
  /** The number of selected names, plus one for the date filter, which is always set. */
  const filterCount = useAppSelector(
    ({ groupActivities: { groupClassFilter, groupFacilityFilter, groupInstructorFilter } }) =>
      groupClassFilter.length + groupFacilityFilter.length + groupInstructorFilter.length + 1,
  );
  /** A failed reload doesn't count, because the classes that had loaded before are still shown. */
  const hasFailed = loadState.hasFailed && !(isWeekLoaded && classes.length > 0);
  const sortedSections = useMemo(() => getSortedGroupActivities(classes, lastDate), [classes, lastDate]);
  /** Leaves out past days, because the member may keep the results open past midnight. */
  const upcomingSections = useMemo(
    () => filteredSections.filter(({ title }) => Number(title) >= Date.parse(today)),
    [filteredSections, today],
  );
  const sections = isFiltered ? upcomingSections : sortedSections;
  // A new list starts whenever the week, the category or the filter state changes.
  const daySelection = useSelectedDay(sections, week.start, `${week.start} ${webCategoryId} ${isFiltered}`);

  const openClass = useCallback(
    async ({ id, name, businessUnit }: GroupActivity) => {
      await trackEvent('Clicked on a group activity', 'Classes', 'Click', name);
      navigate('GroupActivityDetails', { groupActivityId: id, businessUnitId: businessUnit.id });
    },
    [navigate],
  );

  const openFilter = async () => {
    // The date filter starts with the week on screen.
    if (!isFiltered) dispatch(setDateRangeFilter(period));
    navigate('GroupActivityFilter', { webCategoryId, headerTitle: title, lastDate, defaultDateRange: period });
    await trackEvent('Navigate to filter screen', 'Classes', 'Click');
  };

  /** Leaves the filtered classes or the category. In the whole schedule, goes back to the first day instead. */
  const handleBack = () => {
    if (isFiltered) dispatch(resetFilter());
    else if (webCategoryId) navigate('ExploreStack', { screen: 'Explore' });
    else if (sections[0]) daySelection.selectDay(sections[0].title);
  };
  useHardwareBack(handleBack);

  return {
    ...loadState,
    ...daySelection,
    webCategoryId,
    title,
    week,
    lastDate,
    showWeek,
    sections,
    notice: getScheduleNotice({
      hasClasses: sections.length > 0,
      hasClassesOnDay: sections.some((section) => section.title === daySelection.activeDay),
      isFiltered,
      isLoading: (isListLoading || !isWeekLoaded) && !hasFailed,
      hasFailed,
    }),
    hasFailed,
    isWeekLoaded,
    isFiltered,
    /** Without filters, the number of preferred facilities, because only their classes are listed. */
    filterCount: isFiltered ? filterCount : facilityCount,
    /** Undefined while the week is loading, so that the filter button is disabled. */
    openFilter: isWeekLoaded || hasFailed ? openFilter : undefined,
    openClass,
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
    handleBack,
    needsFacility: facilityCount === 0,
  };
}
