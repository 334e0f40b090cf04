import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import type { RouteParams } from '@/foundation/navigation/routeParams';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import type { Outcome } from '@/foundation/store/operation';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useSetting } from '@/foundation/store/useSetting';
import { getToday } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { covers, getFacilitiesInQuestion } from '../../rules/classFilters';
import { setGroupFacilityFilter } from '../../store/groupActivities/actions';
import { getAllGroupActivities, showFilteredClasses } from '../../store/groupActivities/operations';
import { type FilterList, useFilterLists } from './useFilterLists';

type Editor = NonNullable<RouteParams['GroupClassFilter']>;

export function useGroupActivityFilter() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { goBack, navigate } = useAppNavigation();
  const { webCategoryId, headerTitle, lastDate, defaultDateRange } = useRouteParams('GroupActivityFilter');
  const { compareStrings } = useCompareStrings();
  const preferred = useAppSelector((state) => state.app.preferredBusinessUnits);
  const units = useAppSelector((state) => state.businessUnits.businessUnits);
  const facilities = useAppSelector((state) => state.groupActivities.groupFacilityFilter);
  const classes = useAppSelector((state) => state.groupActivities.groupClassFilter);
  const instructors = useAppSelector((state) => state.groupActivities.groupInstructorFilter);
  const dates = useAppSelector((state) => state.groupActivities.groupDateRangeFilter);
  const hasInstructorFilter = Boolean(useSetting('filterGroupActivitiesByInstructor'));
  const [isWaiting, setIsWaiting] = useState(false);

  const facilityOptions = useMemo(
    () => (preferred ?? []).map(({ name }) => name).sort(compareStrings),
    [preferred, compareStrings],
  );
  const { classList, instructorList } = useFilterLists(facilities, webCategoryId);
  const areClassesKnown = !classList.isLoading && !classList.hasFailed;
  const chosenClasses = areClassesKnown ? classes.filter((name) => classList.options.includes(name)) : classes;

  const hasFacility = facilities.length > 0;
  /** A facility may have been renamed since it was chosen. */
  const knownNames = [...(units ?? []), ...(preferred ?? [])].map(({ name }) => name);
  const areKnown = facilities.every((name) => knownNames.includes(name));
  useEffect(() => {
    if ((hasFacility && areKnown) || !preferred?.length) return;
    dispatch(setGroupFacilityFilter([...new Set(preferred.map(({ name }) => name))]));
  }, [dispatch, hasFacility, areKnown, preferred]);

  /** What the filters are applied to. */
  const wanted = useMemo(
    () => ({
      facilityIds: getFacilitiesInQuestion(units ?? preferred ?? [], preferred ?? [], facilities).map(({ id }) => id),
      period: dates ?? { start: getToday(), end: getToday() },
      webCategoryId,
    }),
    [units, facilities, preferred, dates, webCategoryId],
  );
  const isLoaded = useAppSelector(
    ({ groupActivities }) =>
      groupActivities.getAllGroupActivitiesSuccess &&
      groupActivities.groupActivityList.length > 0 &&
      covers(groupActivities.askedSchedule, wanted),
  );
  const running = useRef<Promise<Outcome<void>>>(undefined);
  const load = useCallback(() => {
    const { facilityIds, period } = wanted;
    running.current = dispatch(
      getAllGroupActivities(
        facilityIds.map((id) => ({ id })),
        period,
        webCategoryId,
      ),
    );
    return running.current;
  }, [dispatch, wanted, webCategoryId]);
  // While the member is still choosing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one load for each question, whatever comes of it
  useEffect(() => {
    if (!isLoaded && hasFacility) void load();
  }, [wanted]);

  /** Whoever closes the filter, or goes on choosing, does not wait for these results any more. */
  const areResultsAwaited = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        areResultsAwaited.current = false;
      },
      [],
    ),
  );
  const showResults = async () => {
    areResultsAwaited.current = true;
    setIsWaiting(true);
    const earlier = isLoaded ? null : await running.current;
    const { error } = isLoaded || (earlier && !earlier.error) ? {} : await load();
    setIsWaiting(false);
    if (!areResultsAwaited.current) return;
    if (error) {
      showToast(t(`errors:${error.code}`, error.options), 'error');
      return;
    }
    dispatch(showFilteredClasses(chosenClasses));
    goBack();
  };

  const edit = (screen: Editor['screen'], data: string[] = []) =>
    navigate('GroupClassFilter', { screen, data, lastDate, defaultDateRange, webCategoryId });
  const editOrReload = (screen: Editor['screen'], { options, hasFailed, reload }: FilterList) =>
    hasFailed ? reload() : edit(screen, options);

  return {
    facilities,
    editFacilities: () => edit('FACILITIES', facilityOptions),
    classes: chosenClasses,
    classList,
    editClasses: () => editOrReload('CLASSES', classList),
    instructors,
    hasInstructorFilter,
    instructorList,
    editInstructors: () => editOrReload('INSTRUCTORS', instructorList),
    dates,
    editDates: () => edit('DATE_RANGE'),
    canShowResults: hasFacility && !isWaiting,
    showResults: useOneAtATime(showResults),
    close: () => {
      const [screen, params] = getNavigationArgsForClassesPage(webCategoryId, headerTitle, 'FILTER');
      navigate('BottomTab', { screen, params });
    },
  };
}
