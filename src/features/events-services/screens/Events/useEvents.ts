/*
 * Supplies the events page of one facility and web category with its data and its press handlers.
 * Both ids come from the route. The loader dispatches to the store, and the list and its products
 * are read back from there, so this hook keeps no copy of its own.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { getEventOffersCustomers } from '@/features/accounts/store/customer/operations';
import type { ClubEvent, ImageAsset } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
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
  // The loader depends on the id alone, so a new `businessUnit` object with the same id doesn't
  // produce a new loader.
  const businessUnitId = businessUnit?.id;

  // Without a facility or a category, the loader returns undefined and requests nothing. The
  // period is worked out inside the callback, so a later reload gets a fresh one.
  const { isLoading, hasFailed, hasLoaded, reload } = useLoad(
    useCallback(
      () =>
        businessUnitId && webCategoryId
          ? dispatch(getEvents(businessUnitId, webCategoryId, getEventsPeriod()))
          : undefined,
      [dispatch, businessUnitId, webCategoryId],
    ),
  );

  // Preloads the priority offers for the event's page, where they let the member book outside the booking period.
  useEffect(() => {
    if (customerId) void dispatch(getEventOffersCustomers(customerId));
  }, [dispatch, customerId]);

  const openEvent = useCallback(
    (selectedEvent: ClubEvent, image: ImageAsset | null) =>
      navigate('EventDetails', { selectedEvent, image, selectedBusinessUnit: businessUnit, webCategoryId }),
    [navigate, businessUnit, webCategoryId],
  );

  // `sections` calls a hook inside this object, so no early return may be added above it.
  return {
    name: name ?? '',
    facilityName: businessUnit?.name ?? '',
    sections: useMemo(() => getEventsForSectionList(events), [events]),
    products,
    isLoading,
    hasFailed,
    hasLoaded,
    load: reload,
    openEvent,
    openCategory: () => webCategoryId && navigate('WebCategoryDetails', { webCategoryId }),
  };
}
