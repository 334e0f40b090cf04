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
import { selectFacilitiesOfClasses } from '../../store/bookings/selectors';
import { getAllGroupActivityProducts, getGroupActivitySummaries } from '../../store/groupActivities/operations';

const DAYS_WITH_DETAILS = 7;

export function useBookings() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isFocused, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const facilityIds = useAppSelector(selectFacilitiesOfClasses, shallowEqual);
  const upcomingBookings = useAppSelector((state) => state.bookings.bookings);
  const isLoading = useAppSelector((state) => state.bookings.isBookingsLoading !== false);
  const hasFailed = useAppSelector((state) => state.bookings.bookingsError !== null);
  const groupActivities = useAppSelector((state) => state.groupActivities.groupActivities);
  const products = useAppSelector((state) => state.groupActivities.groupActivityProductsList);
  const serviceProducts = useAppSelector((state) => state.products.serviceProducts);
  const eventsProducts = useAppSelector((state) => state.products.eventsProducts);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const sayError = useCallback(
    ({ code, options }: ErrorMessage) => {
      if (isFocused()) showToast(t(`errors:${code}`, options), 'error');
    },
    [isFocused, showToast, t],
  );
  const load = useCallback(async () => {
    if (!customerId) return;
    void dispatch(getAllGroupActivityProducts(customerId));
    const { error } = await dispatch(getBookings(customerId, sayError));
    if (error) sayError(error);
  }, [dispatch, customerId, sayError]);
  useOnVisit(
    useCallback(() => {
      void load();
      return () => dispatch(resetGetBookingsLoadingState());
    }, [dispatch, load]),
  );

  // Only the classes themselves say that they are cancelled, who leads them and where.
  const loadClasses = useCallback(() => {
    const now = getToday();
    const week = { start: now, end: addDates(now, DAYS_WITH_DETAILS) };
    if (facilityIds.length > 0) void dispatch(getGroupActivitySummaries(facilityIds, week, sayError));
  }, [dispatch, facilityIds, sayError]);
  useOnVisit(loadClasses);

  useEffect(() => {
    const services = upcomingBookings.flatMap(({ data }) =>
      data.flatMap((booking) => ('serviceProduct' in booking ? booking.serviceProduct.id : [])),
    );
    if (services.length > 0) void dispatch(getSpecificServiceProductsList([...new Set(services)]));
    void dispatch(getEventsProductsList());
  }, [dispatch, upcomingBookings]);

  return {
    isGuest: !customerId,
    /** A list that is there stays while it is loaded again. */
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
      handleRefresh: async () => {
        setIsRefreshing(true);
        loadClasses();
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
