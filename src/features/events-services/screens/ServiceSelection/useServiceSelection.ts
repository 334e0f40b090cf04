import { useCallback, useEffect, useEffectEvent } from 'react';
import { getProductsOfServiceCategory, getServiceItemSuggestions } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useLoad } from '@/foundation/store/useLoad';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getChosenServices } from '../../rules/serviceFilter';
import { useFacilityOfServices, useServiceChoice, useTimeChoice } from '../../useServiceFilter';

export function useServiceSelection() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, navigate, reset } = useAppNavigation();
  const { webCategoryId, name } = useRouteParams('Service');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const products = useAppSelector((state) => state.services.serviceProducts);
  const services = useServiceChoice();
  const times = useTimeChoice();
  const { facility, isFixed } = useFacilityOfServices();
  const facilityId = facility?.id;

  const { isLoading, hasFailed, reload } = useLoad(
    useCallback(
      () => (facilityId ? dispatch(getProductsOfServiceCategory(webCategoryId, facilityId, customerId)) : undefined),
      [dispatch, webCategoryId, facilityId, customerId],
    ),
  );

  const startWithAllTimes = useEffectEvent(() => {
    if (times.chosenNames.length === 0) times.chooseAll();
  });
  useEffect(() => startWithAllTimes(), []);

  useHardwareBack(goBack);

  const wanted = getChosenServices(products, services.chosen, facilityId);
  const all = t('groupActivity:all');
  const getTexts = (chosen: string[]) => {
    if (chosen.includes(all)) return [all];
    return chosen.length > 0 ? chosen : [t('groupActivity:select')];
  };
  const getServiceTexts = () => {
    if (!facility) return [t('services:noServicesAvailable')];
    if (isLoading) return [t('common:fetchingServicesList')];
    if (hasFailed) return [`${t('errors:SOMETHING_WENT_WRONG')} ${t('common:tryAgain')}`];
    return services.options.length > 1 ? getTexts(services.chosen) : [t('services:noServicesAvailable')];
  };

  return {
    serviceTexts: getServiceTexts(),
    canChooseService: hasFailed || (!isLoading && services.options.length > 1),
    chooseService: () => (hasFailed ? reload() : navigate('ServiceFilterService')),
    facilityTexts: [facility?.name ?? t('groupActivity:select')],
    isFacilityFixed: isFixed,
    chooseFacility: () =>
      isFixed ? showToast(t('services:unableToChangeFacilityToastMsg'), 'error') : navigate('ServiceFilterFacility'),
    timeTexts: getTexts(times.chosenNames),
    chooseTime: () => navigate('ServiceFilterTime'),
    canSearch: !isLoading && !hasFailed && wanted.ids.length > 0,
    search: () => {
      if (!facility) return;
      void dispatch(getServiceItemSuggestions(wanted.ids, facility.id, wanted.names));
      reset({
        name: 'ServiceList',
        params: { webCategoryId, name, facilityId: facility.id, facilityName: facility.name },
      });
    },
    chooseAll: () => {
      services.chooseAll();
      times.chooseAll();
    },
    goBack,
  };
}
