import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FreeTime } from '@/features/commerce/store/services/actions';
import { searchServicesAgain } from '@/features/commerce/store/services/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { useSharedDay } from '@/ui-kit/dates/DayList/visibleDay';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getServiceDays } from '../../rules/serviceTimes';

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
  const isFound = useAppSelector((state) => state.services.getServiceSuccess);
  // Those of the search: the filter page may load another club's meanwhile.
  const [products] = useState(useAppSelector((state) => state.services.serviceProducts));
  const sections = useMemo(() => getServiceDays(times, timesOfDay), [times, timesOfDay]);

  const list = useRef<DayListHandle>(null);
  const dayInSight = useSharedDay();
  const [emptyDay, setEmptyDay] = useState<string | null>(null);
  // Another list begins with its own first day.
  useEffect(() => {
    const firstDay = sections[0]?.title ?? null;
    dayInSight.set(firstDay);
    setEmptyDay(null);
    if (firstDay) list.current?.showDay(firstDay);
  }, [sections, dayInSight]);

  const showDay = useCallback(
    (title: string) => {
      const hasTimes = sections.some((section) => section.title === title && section.data.length > 0);
      setEmptyDay(hasTimes ? null : title);
      if (hasTimes) list.current?.showDay(title);
      else dayInSight.set(title);
    },
    [sections, dayInSight],
  );

  const openTime = useCallback(
    (item: FreeTime) =>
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

  return {
    name: name ?? '',
    facilityName,
    isLoading: isLoading && times.length === 0,
    isRenewing: isLoading,
    hasFailed: !isLoading && !isFound && times.length === 0,
    search: () =>
      dispatch(
        searchServicesAgain(({ code, options }) => {
          if (isFocused()) showToast(t(`errors:${code}`, options), 'error');
        }),
      ),
    sections,
    products,
    list,
    dayInSight,
    emptyDay,
    showDay,
    openTime,
    openFilter: () => navigate('Service', { webCategoryId, name }),
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
    returnHome,
  };
}
