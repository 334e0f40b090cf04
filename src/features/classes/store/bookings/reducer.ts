import { createReducer } from '@reduxjs/toolkit';
import { CANCEL_SERVICE_BOOKING } from '@/features/commerce/store/services/actions';
import type { BookingResource, EventBooking, GroupActivityBooking, ServiceBooking } from '@/foundation/models/records';
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { GLOBAL_LOAD_INITIAL_DATA } from '@/foundation/store/app/actions';
import { addOperation } from '@/foundation/store/operation';
import type { DaySection } from '@/foundation/util/daySections';
import type { ErrorMessage, ErrorOptions } from '@/foundation/util/errors';
import { CANCEL_GROUP_ACTIVITY_BOOKING } from '../groupActivities/actions';
import * as actions from './actions';

export const bookingsInitialState = {
  groupActivities: [] as GroupActivityBooking[],
  isGroupActivitiesLoading: false,
  groupActivitiesError: null as string | null,
  groupActivitiesErrorOptions: {} as ErrorOptions,
  services: [] as ServiceBooking[],
  isServicesLoading: false,
  servicesError: null as string | null,
  serviceErrorOptions: {} as ErrorOptions,
  events: [] as EventBooking[],
  isEventsLoading: null as boolean | null,
  eventsError: null as string | null,
  eventsErrorOptions: {} as ErrorOptions,
  /** All that is still to come, by day. */
  bookings: [] as DaySection<actions.UpcomingBooking>[],
  /** Null until the list is asked for. */
  isBookingsLoading: null as boolean | null,
  bookingsError: null as string | null,
  bookingsErrorOptions: {} as ErrorOptions,
  /** Staff and rooms, with their pictures. */
  resources: [] as BookingResource[],
};

const getOwnId = (booking: GroupActivityBooking) => new VyrGroupActivityBooking(booking).getId();
/** The same class may have been booked anew by the time that the club answers. */
const isClass = (cancelled: GroupActivityBooking) => (booking: actions.UpcomingBooking) =>
  'groupActivity' in booking && booking.type === cancelled.type && getOwnId(booking) === getOwnId(cancelled);
const isService = (id: number) => (booking: actions.UpcomingBooking) =>
  'serviceProduct' in booking && booking.id === id;

/** What was given back does not wait for the list to be read again. */
const drop = (state: typeof bookingsInitialState, isGivenBack: (booking: actions.UpcomingBooking) => boolean) => {
  const isLeft = (booking: actions.UpcomingBooking) => !isGivenBack(booking);
  state.groupActivities = state.groupActivities.filter(isLeft);
  state.services = state.services.filter(isLeft);
  state.bookings = state.bookings
    .map(({ title, data }) => ({ title, data: data.filter(isLeft) }))
    .filter(({ data }) => data.length > 0);
};
const isGoneWithoutRefund = ({ code }: ErrorMessage) => code === 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED';

export const bookingsReducer = createReducer(bookingsInitialState, (builder) => {
  builder
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
      state.groupActivities = payload.groupActivityBookings ?? [];
      state.services = payload.serviceBookings ?? [];
    })
    .addCase(actions.resetGetBookingsLoadingState, (state) => {
      state.isBookingsLoading = null;
    })
    .addCase(CANCEL_GROUP_ACTIVITY_BOOKING.succeeded, (state, { meta }) => drop(state, isClass(meta)))
    .addCase(CANCEL_GROUP_ACTIVITY_BOOKING.failed, (state, { payload, meta }) => {
      if (isGoneWithoutRefund(payload)) drop(state, isClass(meta));
    })
    .addCase(CANCEL_SERVICE_BOOKING.succeeded, (state, { meta }) => drop(state, isService(meta)))
    .addCase(CANCEL_SERVICE_BOOKING.failed, (state, { payload, meta }) => {
      if (isGoneWithoutRefund(payload)) drop(state, isService(meta));
    });
  addOperation(builder, actions.GET_GROUP_ACTIVITY_BOOKINGS, {
    loading: 'isGroupActivitiesLoading',
    result: 'groupActivities',
    error: 'groupActivitiesError',
    errorOptions: 'groupActivitiesErrorOptions',
  });
  addOperation(builder, actions.GET_SERVICES_BOOKINGS, {
    loading: 'isServicesLoading',
    result: 'services',
    error: 'servicesError',
    errorOptions: 'serviceErrorOptions',
  });
  addOperation(builder, actions.GET_EVENTS_BOOKINGS, {
    loading: 'isEventsLoading',
    result: 'events',
    error: 'eventsError',
    errorOptions: 'eventsErrorOptions',
  });
  addOperation(builder, actions.GET_BOOKINGS, {
    loading: 'isBookingsLoading',
    result: 'bookings',
    error: 'bookingsError',
    errorOptions: 'bookingsErrorOptions',
  });
  addOperation(builder, actions.GET_BOOKINGS_RESOURCES, { result: 'resources' });
});
