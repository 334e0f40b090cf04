/*
 * Loads what the bookings page needs and returns it together with the handlers of the list. Each
 * request goes through the Redux store: the operations are dispatched here, and the selectors pick
 * up their results. The bookings come first, because the facilities of the booked classes and the
 * ids of the booked services are taken from them to request further details. Bookings that are
 * already in the store take precedence over the loading and error states, so a reload or a failed
 * one doesn't hide them.
 */
import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getEventsProductsList, getSpecificServiceProductsList } from '@/features/commerce/store/products/operations';
import type { ServiceBooking } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { addDates, getToday } from '@/foundation/util/dates';
import type { ErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOnVisit } from '@/foundation/util/useOnVisit';
import { resetGetBookingsLoadingState } from '../../store/bookings/actions';
import { getBookings } from '../../store/bookings/operations';
import { selectFacilityIdsOfClassBookings } from '../../store/bookings/selectors';
import { getAllGroupActivityProducts, getGroupActivitySummaries } from '../../store/groupActivities/operations';

/**
 * Class summaries are requested from today up to this many days ahead, not for later bookings.
 */
const DAYS_WITH_DETAILS = 7;

/** Loads the member's upcoming bookings, and the images and other details that their cards show. */
export function useBookings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isFocused, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const customerId = useAppSelector((state) => state.auth.customerId);
  // `shallowEqual` compares the ids one by one. A new array with the same ids therefore keeps the
  // old reference, and `loadClassSummaries` below keeps its identity.
  const facilityIds = useAppSelector(selectFacilityIdsOfClassBookings, shallowEqual);
  const upcomingBookings = useAppSelector((state) => state.bookings.bookings);
  // Anything but `false` counts as loading, so a flag that isn't set yet gives the loading card
  // and not an empty list.
  const isLoading = useAppSelector((state) => state.bookings.isBookingsLoading !== false);
  const hasFailed = useAppSelector((state) => state.bookings.bookingsError !== null);
  const groupActivities = useAppSelector((state) => state.groupActivities.groupActivities);
  const products = useAppSelector((state) => state.groupActivities.groupActivityProductsList);
  const serviceProducts = useAppSelector((state) => state.products.serviceProducts);
  const eventsProducts = useAppSelector((state) => state.products.eventsProducts);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const showError = useCallback(
    ({ code, options }: ErrorMessage) => {
      // Requests can end after the member has moved on, so the focus is checked when the error
      // arrives, not when the request starts.
      if (isFocused()) showToast(t(`errors:${code}`, options), 'error');
    },
    [isFocused, showToast, t],
  );
  // Does nothing for a guest, who has no customer id. The products are requested without waiting
  // for them, so the returned promise depends on the bookings alone.
  const load = useCallback(async () => {
    if (!customerId) return;
    void dispatch(getAllGroupActivityProducts(customerId));
    const { error } = await dispatch(getBookings(customerId, showError));
    if (error) showError(error);
  }, [dispatch, customerId, showError]);
  useOnVisit(
    useCallback(() => {
      void load();
      // Makes the next visit start with the loading card instead of an old error.
      return () => dispatch(resetGetBookingsLoadingState());
    }, [dispatch, load]),
  );

  // Loads the booked classes, too, because a booking doesn't say whether its class is cancelled, who teaches it or
  // where.
  const loadClassSummaries = useCallback(() => {
    // If today is 1 March, the range ends on 8 March.
    const now = getToday();
    const week = { start: now, end: addDates(now, DAYS_WITH_DETAILS) };
    // The facilities come from the stored bookings, so there may be none before the first load
    // ends. New ids give this callback a new identity.
    if (facilityIds.length > 0) void dispatch(getGroupActivitySummaries(facilityIds, week, showError));
  }, [dispatch, facilityIds, showError]);
  useOnVisit(loadClassSummaries);

  // Runs again whenever the stored bookings change, as the ids of the booked services are known
  // only from them.
  useEffect(() => {
    // Only service bookings have a `serviceProduct`. For the others the inner `flatMap` gets an
    // empty array, which adds nothing to the list of ids.
    const serviceProductIds = upcomingBookings.flatMap(({ data }) =>
      data.flatMap((booking) => ('serviceProduct' in booking ? booking.serviceProduct.id : [])),
    );
    // The set removes duplicates: ids 4, 4 and 9 request only 4 and 9.
    if (serviceProductIds.length > 0) void dispatch(getSpecificServiceProductsList([...new Set(serviceProductIds)]));
    // Requested even if no service is booked, unlike the service products.
    void dispatch(getEventsProductsList());
  }, [dispatch, upcomingBookings]);

  return {
    isGuest: !customerId,
    /** False during a reload, so that the current bookings stay visible. */
    isLoading: isLoading && upcomingBookings.length === 0,
    hasFailed: hasFailed && upcomingBookings.length === 0,
    load,
    list: {
      listLoading: isRefreshing,
      upcomingBookings,
      groupActivities,
      products,
      serviceProducts,
      eventsProducts,
      // The summaries aren't awaited, so the refresh indicator stops as soon as the bookings are
      // in. They are requested for the facilities known before this reload.
      handleRefresh: async () => {
        setIsRefreshing(true);
        loadClassSummaries();
        await load();
        setIsRefreshing(false);
      },
      onPressGroupActivityBooking: useCallback(
        (groupActivityId: number, businessUnitId: number) =>
          navigate('GroupActivityDetails', { groupActivityId, businessUnitId }),
        [navigate],
      ),
      onPressServiceBooking: useCallback(
        (bookingData: ServiceBooking) => {
          // Can be missing, in which case the details page gets no facility id or name.
          const { businessUnit } = bookingData;
          navigate('ServiceDetails', {
            bookingData,
            facilityId: businessUnit?.id,
            facilityName: businessUnit?.name,
            navigatedFromServicesList: false,
          });
        },
        [navigate],
      ),
      handleRedirect: returnHome,
    },
  };
}
