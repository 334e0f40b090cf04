/*
 * Gathers the state and actions for choosing a service, a facility and times of day, and for
 * starting a search with them. The route's category and the chosen facility decide which products
 * are loaded. The products, the selected service names and the facility then yield the ids to
 * search for, and searching stays disabled until there is at least one. The search passes its
 * results through the store, while the category and facility travel to the list page as route
 * parameters.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { getProductsOfServiceCategory, getServiceItemSuggestions } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useLoad } from '@/foundation/store/useLoad';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getSelectedServices } from '../../rules/serviceFilter';
import { useServiceFacilityFilter, useServiceFilter, useTimeFilter } from '../../useServiceFilter';

export function useServiceSelection() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, navigate, reset } = useAppNavigation();
  const { webCategoryId, name } = useRouteParams('Service');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const products = useAppSelector((state) => state.services.serviceProducts);
  const services = useServiceFilter();
  const times = useTimeFilter();
  const { facility, isLocked } = useServiceFacilityFilter();
  const facilityId = facility?.id;

  // The callback keeps its identity until the category, facility or customer changes. Without a
  // facility it returns undefined and requests nothing.
  const { isLoading, hasFailed, reload } = useLoad(
    useCallback(
      () => (facilityId ? dispatch(getProductsOfServiceCategory(webCategoryId, facilityId, customerId)) : undefined),
      [dispatch, webCategoryId, facilityId, customerId],
    ),
  );

  // As an effect event, this reads the current selection without being a dependency, so the effect
  // below can run on mount only. If that effect depended on `times`, it would run again later and
  // refill a selection that had become empty.
  const selectAllTimesIfNone = useEffectEvent(() => {
    if (times.selectedNames.length === 0) times.selectAll();
  });
  useEffect(() => selectAllTimesIfNone(), []);

  useHardwareBack(goBack);

  const selectedServices = getSelectedServices(products, services.selectedNames, facilityId);
  const allOption = t('groupActivity:all');
  // The "all" option hides the other names: if it is selected together with two times, only its
  // own text is returned. It is matched by its translated text, so the selection must hold the
  // same translation.
  const getFilterTexts = (selectedNames: string[]) => {
    if (selectedNames.includes(allOption)) return [allOption];
    return selectedNames.length > 0 ? selectedNames : [t('groupActivity:select')];
  };
  // The order matters. Nothing is requested without a facility, so that case comes first, and the
  // options only count once loading has ended without failure. A single option is treated like
  // none: the text says that no services are available, and the filter can't be pressed.
  const getServiceTexts = () => {
    if (!facility) return [t('services:noServicesAvailable')];
    if (isLoading) return [t('common:fetchingServicesList')];
    if (hasFailed) return [`${t('errors:SOMETHING_WENT_WRONG')} ${t('common:tryAgain')}`];
    return services.options.length > 1 ? getFilterTexts(services.selectedNames) : [t('services:noServicesAvailable')];
  };

  return {
    serviceTexts: getServiceTexts(),
    canPressServiceFilter: hasFailed || (!isLoading && services.options.length > 1),
    /** Retries instead if the services failed to load, because the filter would be empty. */
    openServiceFilter: () => (hasFailed ? reload() : navigate('ServiceFilterService')),
    facilityTexts: [facility?.name ?? t('groupActivity:select')],
    isFacilityLocked: isLocked,
    openFacilityFilter: () =>
      isLocked ? showToast(t('services:unableToChangeFacilityToastMsg'), 'error') : navigate('ServiceFilterFacility'),
    timeTexts: getFilterTexts(times.selectedNames),
    openTimeFilter: () => navigate('ServiceFilterTime'),
    canSearch: !isLoading && !hasFailed && selectedServices.ids.length > 0,
    // Doesn't wait for the request, so the list page opens at once and follows the progress in the
    // store.
    search: () => {
      if (!facility) return;
      void dispatch(getServiceItemSuggestions(selectedServices.ids, facility.id, selectedServices.names));
      reset({
        name: 'ServiceList',
        params: { webCategoryId, name, facilityId: facility.id, facilityName: facility.name },
      });
    },
    /** Selects all services and all times of day. The facility stays as it is. */
    resetFilters: () => {
      services.selectAll();
      times.selectAll();
    },
    goBack,
  };
}
