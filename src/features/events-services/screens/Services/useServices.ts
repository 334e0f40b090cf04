/*
 * Connects the list of bookable times to the store, the route and the navigation. Times and
 * selected times of day from the store are grouped into day sections, and a change of these
 * sections sends the page back to its first day. The marked day lives in `visibleDayStore`, while
 * `emptyDay` records a selected day that has nothing to list. Searching again updates the store,
 * and the new times come back through the same selectors.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { BookableTime } from '@/features/commerce/store/services/actions';
import { searchServicesAgain } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { useVisibleDayStore } from '@/ui-kit/dates/DayList/visibleDay';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getBookableDays } from '../../rules/serviceTimes';

export function useServices() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isFocused, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const { webCategoryId, name, facilityId, facilityName = '' } = useRouteParams('ServiceList');
  const times = useAppSelector((state) => state.services.serviceTimeSlots);
  const timesOfDay = useAppSelector((state) => state.services.timeOptionsForFilter);
  const isLoading = useAppSelector((state) => state.services.serviceTimeSlotsLoading);
  const hasSearchSucceeded = useAppSelector((state) => state.services.getServiceSuccess);
  // Keeps the products as they were when the page opened, because the filter page may load another facility's products.
  const [products] = useState(useAppSelector((state) => state.services.serviceProducts));
  // Memoized because the effect below runs whenever `sections` is a new array. If one were built
  // on each render, selecting an empty day would be undone at once.
  const sections = useMemo(() => getBookableDays(times, timesOfDay), [times, timesOfDay]);

  const list = useRef<DayListHandle>(null);
  const visibleDayStore = useVisibleDayStore();
  /** The day that the member has selected, if it has no bookable times. */
  const [emptyDay, setEmptyDay] = useState<string | null>(null);
  // Returns to the first day whenever the list changes.
  useEffect(() => {
    // Null if there are no sections. The strip then has no marked day and nothing is scrolled.
    const firstDay = sections[0]?.title ?? null;
    visibleDayStore.set(firstDay);
    setEmptyDay(null);
    if (firstDay) list.current?.showDay(firstDay);
  }, [sections, visibleDayStore]);

  const selectDay = useCallback(
    (title: string) => {
      // False both for a day without a section and for a section without times. Neither can be
      // scrolled to, so the day is then marked in the store directly.
      const hasTimes = sections.some((section) => section.title === title && section.data.length > 0);
      setEmptyDay(hasTimes ? null : title);
      if (hasTimes) list.current?.showDay(title);
      else visibleDayStore.set(title);
    },
    [sections, visibleDayStore],
  );

  // Stable between renders, because it reaches the memoized rows as their `onPress`.
  const openTimeDetails = useCallback(
    (item: BookableTime) =>
      navigate('ServiceDetails', {
        item,
        facilityId,
        facilityName,
        navigatedFromServicesList: true,
        serviceListWebCategoryId: webCategoryId,
        serviceListWebCategoryName: name,
      }),
    [navigate, facilityId, facilityName, webCategoryId, name],
  );

  useHardwareBack(returnHome);

  // The flags depend on whether there are times to show. During a first search without times,
  // `isLoading` and `isRefreshing` are both true. During a refresh with 12 times, only
  // `isRefreshing` is, so the list stays visible. `hasFailed` likewise requires an empty list.
  return {
    name: name ?? '',
    facilityName,
    isLoading: isLoading && times.length === 0,
    isRefreshing: isLoading,
    hasFailed: !isLoading && !hasSearchSucceeded && times.length === 0,
    /** Keeps the current times visible until the new ones arrive. If the search fails, they stay, and a toast shows the
     * error. */
    repeatSearch: () =>
      dispatch(
        searchServicesAgain(({ code, options }) => {
          // Checks the focus when the error arrives, not when the search starts, so a member who
          // has moved on to another page gets no toast.
          if (isFocused()) showToast(t(`errors:${code}`, options), 'error');
        }),
      ),
    sections,
    products,
    list,
    visibleDayStore,
    emptyDay,
    selectDay,
    openTimeDetails,
    openFilter: () => navigate('Service', { webCategoryId, name }),
    // Does nothing if the route has no category.
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
    returnHome,
  };
}
