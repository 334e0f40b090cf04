import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOnVisit } from '@/foundation/util/useOnVisit';
import { getExistingFacilities } from '../../rules/classFilters';
import { getBookingResources, getBookings } from '../../store/bookings/operations';
import type { DateRange } from '../../store/groupActivities/actions';
import { getAllGroupActivities, getAllGroupActivityProducts } from '../../store/groupActivities/operations';

/** Loads the classes of a period, and the products, bookings and value cards that the schedule shows with them. */
export function useLoadSchedule(period: DateRange) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isFocused } = useAppNavigation();
  const { webCategoryId, navigatedTimestamp } = useRouteParams('Classes');
  const facilities = useAppSelector(
    ({ app, businessUnits }) => getExistingFacilities(app.preferredBusinessUnits, businessUnits.businessUnits),
    shallowEqual,
  );
  const customerId = useAppSelector((state) => state.auth.customerId) ?? undefined;
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const isFiltered = useAppSelector((state) => state.groupActivities.isFiltered);
  const hasFailed = useAppSelector((state) => state.groupActivities.groupActivitiesError !== null);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useCallback(
    async (noCache = false) => {
      if (facilities.length === 0) return;
      const showReloadError = ({ code, options }: ErrorMessage) => {
        if (isFocused()) showToast(t(`errors:${code}`, options), 'error');
      };
      await dispatch(getAllGroupActivities(facilities, period, webCategoryId, noCache, showReloadError));
    },
    [dispatch, facilities, period, webCategoryId, isFocused, showToast, t],
  );
  // Doesn't reload while filters are active, because the page then shows a separate list, which wouldn't be updated.
  useOnVisit(
    useCallback(() => {
      if (!isFiltered) void load();
    }, [isFiltered, load]),
  );
  useOnVisit(
    useCallback(() => {
      if (customerId) void dispatch(getBookings(customerId));
    }, [dispatch, customerId]),
  );

  // Retries a failed load when the member presses the tab of the schedule again, which changes the timestamp.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only pressing the tab counts
  useEffect(() => {
    if (hasFailed && isFocused() && !isFiltered) void load();
  }, [navigatedTimestamp]);

  useEffect(() => {
    void dispatch(getAllGroupActivityProducts(customerId, webCategoryId));
    if (api3Url && appId) void dispatch(getBookingResources(api3Url, appId));
  }, [dispatch, customerId, webCategoryId, api3Url, appId]);

  useEffect(() => {
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);

  return {
    hasFailed,
    /** Loads the classes again without using any cache. */
    reload: () => load(true),
    isRefreshing,
    refresh: async () => {
      if (isFiltered) return;
      setIsRefreshing(true);
      if (customerId) void dispatch(getBookings(customerId));
      void dispatch(getAllGroupActivityProducts(customerId, webCategoryId, undefined, true)); // true skips the cache
      await load(true);
      setIsRefreshing(false);
    },
  };
}
