import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import type { GroupActivity } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { getStartOfDay } from '@/foundation/util/dates';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { useSharedDay } from '@/ui-kit/dates/DayList/dayInSight';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getScheduleNotice } from '../../rules/getScheduleNotice';
import { getSortedGroupActivities } from '../../rules/schedule';
import { getBookingResources, getBookings } from '../../store/bookings/operations';
import { resetFilter, setDateRangeFilter } from '../../store/groupActivities/actions';
import { getAllGroupActivities, getAllGroupActivityProducts } from '../../store/groupActivities/operations';
import { useWeek } from './useWeek';

export function useSchedule() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { goBack, navigate } = useAppNavigation();
  const { webCategoryId, title = '', navigatedTimestamp } = useRouteParams('Classes');
  const { week, lastDate, period, showWeek } = useWeek();
  const facilities = useAppSelector((state) => state.app.preferredBusinessUnits);
  const customerId = useAppSelector((state) => state.auth.customerId) ?? undefined;
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const classes = useAppSelector((state) => state.groupActivities.groupActivityList);
  const filteredSections = useAppSelector((state) => state.groupActivities.filteredGroupActivityList);
  const isFiltered = useAppSelector((state) => state.groupActivities.isFiltered);
  const isWeekLoaded = useAppSelector((state) => state.groupActivities.getAllGroupActivitiesSuccess);
  const isListLoading = useAppSelector((state) => state.groupActivities.groupActivityLoading);
  const hasFailed = useAppSelector((state) => state.groupActivities.groupActivitiesError !== null);
  const filterCount = useAppSelector(
    ({ groupActivities: { groupClassFilter, groupFacilityFilter, groupInstructorFilter } }) =>
      groupClassFilter.length + groupFacilityFilter.length + groupInstructorFilter.length + 1,
  );
  const dayInSight = useSharedDay();
  const list = useRef<DayListHandle>(null);
  const [pickedDay, setPickedDay] = useState<string | null>(null);
  const isPickAwaited = useRef(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useCallback(
    async (noCache = false) => {
      if (customerId) void dispatch(getBookings(customerId));
      if (facilities?.length) await dispatch(getAllGroupActivities(facilities, period, webCategoryId, noCache));
    },
    [dispatch, customerId, facilities, period, webCategoryId],
  );
  useFocusEffect(
    useCallback(() => {
      if (!isFiltered) void load();
    }, [isFiltered, load]),
  );

  // Its own tab was pressed: that asks for the classes again if they could not be loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a press counts
  useEffect(() => {
    if (hasFailed && isFocused && !isFiltered) void load();
  }, [navigatedTimestamp]);

  useEffect(() => {
    void dispatch(getAllGroupActivityProducts(customerId, webCategoryId));
    if (api3Url && appId) void dispatch(getBookingResources(api3Url, appId));
  }, [dispatch, customerId, webCategoryId, api3Url, appId]);

  useEffect(() => {
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);

  const refresh = async () => {
    if (isFiltered) return;
    setIsRefreshing(true);
    void dispatch(getAllGroupActivityProducts(customerId, webCategoryId, undefined, true));
    await load(true);
    setIsRefreshing(false);
  };

  const openClass = useCallback(
    async ({ id, name, businessUnit }: GroupActivity) => {
      await trackEvent('Clicked on a group activity', 'Classes', 'Click', name);
      navigate('GroupActivityDetails', { groupActivityId: id, businessUnitId: businessUnit.id });
    },
    [navigate],
  );

  const openFilter = async () => {
    if (!isWeekLoaded) return;
    if (!isFiltered) dispatch(setDateRangeFilter(period));
    navigate('GroupActivityFilter', { webCategoryId, headerTitle: title, lastDate, defaultDateRange: period });
    await trackEvent('Navigate to filter screen', 'Classes', 'Click');
  };

  const leave = () => {
    if (webCategoryId && !isFiltered) navigate('ExploreStack', { screen: 'Explore' });
    dispatch(resetFilter());
  };
  useHardwareBack(leave);

  const sortedSections = useMemo(() => getSortedGroupActivities(classes, lastDate), [classes, lastDate]);
  const sections = isFiltered ? filteredSections : sortedSections;
  const firstDay = String(Date.parse(getStartOfDay(0, week.start)));
  const day = pickedDay ?? firstDay;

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

  const listKey = `${week.start} ${webCategoryId} ${isFiltered}`;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts at its first day
  useEffect(() => {
    setPickedDay(null);
    dayInSight.set(null);
  }, [listKey]);

  return {
    webCategoryId,
    title,
    week,
    lastDate,
    showWeek,
    sections,
    notice: getScheduleNotice({
      hasClasses: sections.length > 0,
      hasClassesOnDay: sections.some((section) => section.title === day),
      isFiltered,
      isLoading: (isListLoading || !isWeekLoaded) && !hasFailed,
      hasFailed,
    }),
    day,
    firstDay,
    pickDay,
    dayInSight,
    list,
    listKey,
    isWeekLoaded,
    hasFailed,
    isFiltered,
    filterCount: isFiltered ? filterCount : (facilities?.length ?? 0),
    openFilter,
    openClass,
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
    reload: () => load(true),
    isRefreshing,
    refresh,
    leave,
    needsFacility: !facilities?.length,
    isAskingForFacility: isFocused && !facilities?.length,
    chooseFacility: async () => {
      navigate('PreferredFacilities', { webCategoryId, title });
      await trackEvent('Clicked confirm on preferred facility modal', 'Classes', 'Click');
    },
    declineFacility: async () => {
      goBack();
      await trackEvent('Clicked cancel on preferred facility modal', 'Classes', 'Click');
    },
  };
}
