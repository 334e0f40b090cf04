import { useCallback, useEffect, useLayoutEffect, useMemo } from 'react';
import { getEventOffersCustomers } from '@/features/accounts/store/customer/operations';
import type { ClubEvent, ImageAsset } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getEventsForSectionList } from '../../rules/getEventsForSectionList';
import { getEventsPeriod } from '../../rules/getEventsPeriod';
import { getEvents } from '../../store/events/operations';

export function useEvents() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { webCategoryId, name, businessUnit } = useRouteParams('Events');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const events = useAppSelector((state) => state.events.eventsList);
  const products = useAppSelector((state) => state.events.eventProducts);
  const isLoading = useAppSelector((state) => state.events.isEventsLoading);
  const hasFailed = useAppSelector((state) => state.events.eventsError !== null);
  const businessUnitId = businessUnit?.id;

  const load = useCallback(() => {
    if (businessUnitId && webCategoryId) void dispatch(getEvents(businessUnitId, webCategoryId, getEventsPeriod()));
  }, [dispatch, businessUnitId, webCategoryId]);
  // Before anything is drawn: the state may still hold the events of another club.
  useLayoutEffect(load, [load]);

  // For the page of an event: who may book before it opens.
  useEffect(() => {
    if (customerId) void dispatch(getEventOffersCustomers(customerId));
  }, [dispatch, customerId]);

  const openEvent = useCallback(
    (selectedEvent: ClubEvent, image: ImageAsset | null) =>
      navigate('EventDetails', { selectedEvent, image, selectedBusinessUnit: businessUnit, webCategoryId }),
    [navigate, businessUnit, webCategoryId],
  );

  return {
    name: name ?? '',
    facilityName: businessUnit?.name ?? '',
    sections: useMemo(() => getEventsForSectionList(events), [events]),
    products,
    isLoading,
    hasFailed,
    load,
    openEvent,
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
  };
}
