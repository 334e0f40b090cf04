import { useCallback, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { type Loading, useLoad } from '@/foundation/store/useLoad';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { getClassOptions } from '../../rules/classFilters';
import { getBookingResources } from '../../store/bookings/operations';
import { getAllGroupActivityProducts } from '../../store/groupActivities/operations';

/** Used when there is nothing to load. `useLoad` counts a result without an error as a successful load. */
const skipLoad = async () => ({});

/** Hides the loading state and the error of a list that already has options, because the member can use those. */
const getFilterList = (options: string[], { isLoading, hasFailed, reload }: Loading) => {
  const isEmpty = options.length === 0;
  return { options, isLoading: isEmpty && isLoading, hasFailed: isEmpty && hasFailed, reload };
};
export type FilterList = ReturnType<typeof getFilterList>;

/** Returns the classes and instructors to choose from. The schedule has usually loaded them; otherwise they are loaded
 * here. */
export function useFilterLists(facilities: string[], webCategoryId?: number) {
  const dispatch = useAppDispatch();
  const { compareStrings } = useCompareStrings();
  const customerId = useAppSelector((state) => state.auth.customerId) ?? undefined;
  const api3Url = useAppSelector((state) => state.app.api3Url);
  const appId = useAppSelector((state) => state.app.appId);
  const products = useAppSelector((state) => state.groupActivities.groupActivityProductsList);
  const resources = useAppSelector((state) => state.bookings.resources);
  const hasProducts = products !== null;
  const hasResources = resources.length > 0;

  const productsLoad = useLoad(
    useCallback(
      () => (hasProducts ? skipLoad() : dispatch(getAllGroupActivityProducts(customerId, webCategoryId))),
      [dispatch, hasProducts, customerId, webCategoryId],
    ),
  );
  const resourcesLoad = useLoad(
    useCallback(
      () => (hasResources || !api3Url || !appId ? skipLoad() : dispatch(getBookingResources(api3Url, appId))),
      [dispatch, hasResources, api3Url, appId],
    ),
  );

  const classOptions = useMemo(
    () => getClassOptions(Object.values(products ?? {}), facilities).sort(compareStrings),
    [products, facilities, compareStrings],
  );
  const instructorOptions = useMemo(
    () =>
      resources
        .filter(({ type }) => type === 'STAFF')
        .map(({ name }) => name)
        .sort(compareStrings),
    [resources, compareStrings],
  );
  return {
    classList: getFilterList(classOptions, productsLoad),
    instructorList: getFilterList(instructorOptions, resourcesLoad),
  };
}
