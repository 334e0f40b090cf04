import { useCallback, useMemo } from 'react';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getScheduleNotice } from '../../rules/getScheduleNotice';
import { getSortedGroupActivities } from '../../rules/schedule';
import { resetFilter, setDateRangeFilter } from '../../store/groupActivities/actions';
import { useScheduleLoads } from './useLoadSchedule';
import { usePickedDay } from './useSelectedDay';
import { useWeek } from './useWeek';

export function useSchedule() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { webCategoryId, title = '' } = useRouteParams('Classes');
  const { today, week, lastDate, period, showWeek } = useWeek();
  const loads = useScheduleLoads(period);
  const facilityCount = useAppSelector((state) => state.app.preferredBusinessUnits?.length ?? 0);
  const classes = useAppSelector((state) => state.groupActivities.groupActivityList);
  const filteredSections = useAppSelector((state) => state.groupActivities.filteredGroupActivityList);
  const isFiltered = useAppSelector((state) => state.groupActivities.isFiltered);
  const isWeekLoaded = useAppSelector((state) => state.groupActivities.getAllGroupActivitiesSuccess);
  const isListLoading = useAppSelector((state) => state.groupActivities.groupActivityLoading);
  const filterCount = useAppSelector(
    ({ groupActivities: { groupClassFilter, groupFacilityFilter, groupInstructorFilter } }) =>
      groupClassFilter.length + groupFacilityFilter.length + groupInstructorFilter.length + 1,
  );
  /** A week that is there stays as it is when it could not be renewed. */
  const hasFailed = loads.hasFailed && !(isWeekLoaded && classes.length > 0);
  const sortedSections = useMemo(() => getSortedGroupActivities(classes, lastDate), [classes, lastDate]);
  /** Results may be left open over midnight. */
  const comingSections = useMemo(
    () => filteredSections.filter(({ title }) => Number(title) >= Date.parse(today)),
    [filteredSections, today],
  );
  const sections = isFiltered ? comingSections : sortedSections;
  const days = usePickedDay(sections, week.start, `${week.start} ${webCategoryId} ${isFiltered}`);

  const openClass = useCallback(
    async ({ id, name, businessUnit }: GroupActivity) => {
      await trackEvent('Clicked on a group activity', 'Classes', 'Click', name);
      navigate('GroupActivityDetails', { groupActivityId: id, businessUnitId: businessUnit.id });
    },
    [navigate],
  );

  const openFilter = async () => {
    if (!isFiltered) dispatch(setDateRangeFilter(period));
    navigate('GroupActivityFilter', { webCategoryId, headerTitle: title, lastDate, defaultDateRange: period });
    await trackEvent('Navigate to filter screen', 'Classes', 'Click');
  };

  const leave = () => {
    if (isFiltered) dispatch(resetFilter());
    else if (webCategoryId) navigate('ExploreStack', { screen: 'Explore' });
    else if (sections[0]) days.pickDay(sections[0].title);
  };
  useHardwareBack(leave);

  return {
    ...loads,
    ...days,
    webCategoryId,
    title,
    week,
    lastDate,
    showWeek,
    sections,
    notice: getScheduleNotice({
      hasClasses: sections.length > 0,
      hasClassesOnDay: sections.some((section) => section.title === days.day),
      isFiltered,
      isLoading: (isListLoading || !isWeekLoaded) && !hasFailed,
      hasFailed,
    }),
    hasFailed,
    isWeekLoaded,
    isFiltered,
    filterCount: isFiltered ? filterCount : facilityCount,
    /** Without it the button rests, and says so. */
    openFilter: isWeekLoaded || hasFailed ? openFilter : undefined,
    openClass,
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
    leave,
    needsFacility: facilityCount === 0,
  };
}
