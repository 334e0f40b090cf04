/*
 * Connects the stored filters with the page that shows them, and loads classes ahead of time for
 * the facilities and dates selected. Each change of the query can start a load, whose promise is
 * kept in a ref so that a later press on the results button waits for it and doesn't send a second
 * request. The names of classes are applied only after that, when the results are shown. Editing
 * happens on another page, which writes to the same store fields, so a confirmed change comes back
 * through the selectors.
 */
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
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { coversQuery, getFacilitiesToLoad } from '../../rules/classFilters';
import { setGroupFacilityFilter } from '../../store/groupActivities/actions';
import { getAllGroupActivities, showFilteredClasses } from '../../store/groupActivities/operations';
import { type FilterList, useFilterLists } from './useFilterLists';

type EditorParams = NonNullable<RouteParams['GroupClassFilter']>;

/** Reads the filters of the schedule, and loads the classes that they are applied to. */
export function useGroupActivityFilter() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { goBack, navigate } = useAppNavigation();
  const { webCategoryId, headerTitle, lastDate, defaultDateRange } = useRouteParams('GroupActivityFilter');
  const { compareStrings } = useCompareStrings();
  const preferredFacilities = useAppSelector((state) => state.app.preferredBusinessUnits);
  const allFacilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const facilities = useAppSelector((state) => state.groupActivities.groupFacilityFilter);
  const classes = useAppSelector((state) => state.groupActivities.groupClassFilter);
  const instructors = useAppSelector((state) => state.groupActivities.groupInstructorFilter);
  const dates = useAppSelector((state) => state.groupActivities.groupDateRangeFilter);
  const hasInstructorFilter = Boolean(useSetting('filterGroupActivitiesByInstructor'));
  const [isLoadingResults, setIsLoadingResults] = useState(false);

  // `map` makes a new array, so the sort doesn't touch the order of the array in the store.
  const facilityOptions = useMemo(
    () => (preferredFacilities ?? []).map(({ name }) => name).sort(compareStrings),
    [preferredFacilities, compareStrings],
  );
  const { classList, instructorList } = useFilterLists(facilities, webCategoryId);
  // Until the options are there, the list is empty and would filter out every stored class. With
  // 'Yoga' and 'Spin' stored and only 'Yoga' offered, both stay selected during the load and
  // 'Yoga' alone remains after it.
  const haveClassOptionsLoaded = !classList.isLoading && !classList.hasFailed;
  /** Leaves out stored classes that the selected facilities don't offer. */
  const selectedClasses = haveClassOptionsLoaded ? classes.filter((name) => classList.options.includes(name)) : classes;

  const hasFacility = facilities.length > 0;
  const existingNames = [...(allFacilities ?? []), ...(preferredFacilities ?? [])].map(({ name }) => name);
  // `every` is true for an empty selection, which is why the effect below also checks
  // `hasFacility`.
  const doFacilitiesExist = facilities.every((name) => existingNames.includes(name));
  // Selects all preferred facilities if none is selected, or if a selected one no longer exists under its name.
  useEffect(() => {
    // Doesn't loop: the names set below come from the preferred facilities, which are part of
    // `existingNames`, so the next run returns here. Without preferred facilities nothing can be
    // selected, and the effect waits until there are some.
    if ((hasFacility && doFacilitiesExist) || !preferredFacilities?.length) return;
    dispatch(setGroupFacilityFilter([...new Set(preferredFacilities.map(({ name }) => name))]));
  }, [dispatch, hasFacility, doFacilitiesExist, preferredFacilities]);

  /** The classes to load from the server. The app applies the filters to them when it shows the results. */
  const query = useMemo(
    () => ({
      facilityIds: getFacilitiesToLoad(
        allFacilities ?? preferredFacilities ?? [],
        preferredFacilities ?? [],
        facilities,
      ).map(({ id }) => id),
      period: dates ?? { start: getToday(), end: getToday() },
      webCategoryId,
    }),
    [allFacilities, facilities, preferredFacilities, dates, webCategoryId],
  );
  // An empty list doesn't count as loaded, even after a successful request. The load effect
  // depends on the query alone, so such a result doesn't make it request the same classes over and
  // over.
  const isLoaded = useAppSelector(
    ({ groupActivities }) =>
      groupActivities.getAllGroupActivitiesSuccess &&
      groupActivities.groupActivityList.length > 0 &&
      coversQuery(groupActivities.scheduleQuery, query),
  );
  // A ref, because storing the promise must not render the page again, and `finishLoading` has to
  // see the newest one.
  const latestLoad = useRef<Promise<Outcome<void>>>(undefined);
  const load = useCallback(() => {
    const { facilityIds, period } = query;
    latestLoad.current = dispatch(
      getAllGroupActivities(
        facilityIds.map((id) => ({ id })),
        period,
        webCategoryId,
      ),
    );
    return latestLoad.current;
  }, [dispatch, query, webCategoryId]);
  // Starts to load while the member is still choosing filters.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one load per query, even if it fails
  useEffect(() => {
    if (!isLoaded && hasFacility) void load();
  }, [query]);

  /** Becomes false when the member leaves the page, so that results that load later don't open by themselves. */
  const shouldShowResults = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        shouldShowResults.current = false;
      },
      [],
    ),
  );
  /** Waits for the load that the effect has started, and loads again only if that has failed. */
  const finishLoading = async () => {
    // Awaiting a ref that is still undefined gives undefined, so a page that hasn't started any
    // load also ends up in `load()`.
    const outcome = await latestLoad.current;
    return outcome && !outcome.error ? outcome : load();
  };
  const showResults = async () => {
    // Set on each press, because losing focus has put it back to false.
    shouldShowResults.current = true;
    setIsLoadingResults(true);
    const { error } = isLoaded ? {} : await finishLoading();
    setIsLoadingResults(false);
    // Checked after the wait and before the toast, so a member who has left sees neither an error
    // nor a page change. The loading state is reset before this line, or the button would still be
    // disabled when they come back.
    if (!shouldShowResults.current) return;
    if (error) {
      showToast(t(`errors:${error.code}`, error.options), 'error');
      return;
    }
    // Uses the reduced selection and not the stored one, so that a class which the facilities
    // don't offer can't narrow the results.
    dispatch(showFilteredClasses(selectedClasses));
    goBack();
  };

  const openEditor = (screen: EditorParams['screen'], data: string[] = []) =>
    navigate('GroupClassFilter', { screen, data, lastDate, defaultDateRange, webCategoryId });
  // A failed list is empty, so opening the editor would show nothing to choose. The press loads
  // the list again and the member stays on this page.
  const openEditorOrReload = (screen: EditorParams['screen'], { options, hasFailed, reload }: FilterList) =>
    hasFailed ? reload() : openEditor(screen, options);

  return {
    facilities,
    editFacilities: () => openEditor('FACILITIES', facilityOptions),
    classes: selectedClasses,
    classList,
    editClasses: () => openEditorOrReload('CLASSES', classList),
    instructors,
    hasInstructorFilter,
    instructorList,
    editInstructors: () => openEditorOrReload('INSTRUCTORS', instructorList),
    dates,
    editDates: () => openEditor('DATE_RANGE'),
    canShowResults: hasFacility && !isLoadingResults,
    showResults: useIgnoreWhileRunning(showResults),
    // Leaves without calling `showFilteredClasses`. Filters confirmed in an editor are already in
    // the store and aren't undone here.
    close: () => {
      const [screen, params] = getNavigationArgsForClassesPage(webCategoryId, headerTitle, 'FILTER');
      navigate('BottomTab', { screen, params });
    },
  };
}
