/*
 * Holds the member's bookings twice: as separate lists of classes, services and events, and as one
 * list of day sections that mixes them. Each load operation writes its result, loading flag and
 * error into the fields that are named in its `addOperation` call. Cancellations change the state
 * without a load: they remove the booking from the separate lists and the sections together, so
 * that these keep agreeing with each other. The initial data of the app fills only the classes and
 * services, so the sections stay empty until `GET_BOOKINGS` succeeds.
 */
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

/**
 * The `addOperation` calls below refer to these fields by name, so rename a field in both places.
 * The casts are needed because an empty array or null alone would give the field too narrow a
 * type.
 */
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
  /** Upcoming classes, services and events, grouped by day. */
  bookings: [] as DaySection<actions.UpcomingBooking>[],
  /** Null until the upcoming bookings are requested. */
  isBookingsLoading: null as boolean | null,
  bookingsError: null as string | null,
  bookingsErrorOptions: {} as ErrorOptions,
  /** Staff and rooms with their photos. */
  resources: [] as BookingResource[],
};

/**
 * Class bookings and waiting list places keep their ids in different properties, so the id is read
 * through the model. `isSameClassBooking` compares the type too, so that equal ids of two
 * different types don't match.
 */
const getBookingId = (booking: GroupActivityBooking) => new VyrGroupActivityBooking(booking).getId();
/** Compares the bookings instead of their classes, because the member may have booked the same class again
 * meanwhile. */
const isSameClassBooking = (cancelled: GroupActivityBooking) => (booking: actions.UpcomingBooking) =>
  'groupActivity' in booking && booking.type === cancelled.type && getBookingId(booking) === getBookingId(cancelled);
/**
 * Checks for `serviceProduct` first, because event bookings have an `id` as well: cancelling
 * service 7 must not remove an event booking with id 7.
 */
const isServiceBookingWithId = (id: number) => (booking: actions.UpcomingBooking) =>
  'serviceProduct' in booking && booking.id === id;

/** Removes a cancelled booking from all lists immediately, without waiting for them to reload. */
const removeBooking = (
  state: typeof bookingsInitialState,
  isCancelled: (booking: actions.UpcomingBooking) => boolean,
) => {
  // One predicate works for all three lists, because classes and services are also possible
  // entries of the sections.
  const isKept = (booking: actions.UpcomingBooking) => !isCancelled(booking);
  state.groupActivities = state.groupActivities.filter(isKept);
  state.services = state.services.filter(isKept);
  // Drops a day once its last booking is gone, so that no section without entries remains. If the
  // only booking of 3 March is cancelled, the list ends with 2 March.
  state.bookings = state.bookings
    .map(({ title, data }) => ({ title, data: data.filter(isKept) }))
    .filter(({ data }) => data.length > 0);
};
/** The server reports a failed refund as an error, although it has cancelled the booking. */
const isCancelledWithoutRefund = ({ code }: ErrorMessage) => code === 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED';

export const bookingsReducer = createReducer(bookingsInitialState, (builder) => {
  builder
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
      // Replaces the list even if the payload has no bookings, so nothing from before remains.
      state.groupActivities = payload.groupActivityBookings ?? [];
      state.services = payload.serviceBookings ?? [];
    })
    .addCase(actions.resetGetBookingsLoadingState, (state) => {
      // Resets only the flag. The sections and the error stay.
      state.isBookingsLoading = null;
    })
    .addCase(CANCEL_GROUP_ACTIVITY_BOOKING.succeeded, (state, { meta }) =>
      removeBooking(state, isSameClassBooking(meta)),
    )
    .addCase(CANCEL_GROUP_ACTIVITY_BOOKING.failed, (state, { payload, meta }) => {
      // Other failures leave the lists alone, because the member still has the booking. Here
      // `meta` is the cancelled booking itself.
      if (isCancelledWithoutRefund(payload)) removeBooking(state, isSameClassBooking(meta));
    })
    .addCase(CANCEL_SERVICE_BOOKING.succeeded, (state, { meta }) => removeBooking(state, isServiceBookingWithId(meta)))
    .addCase(CANCEL_SERVICE_BOOKING.failed, (state, { payload, meta }) => {
      // Here `meta` is only the id of the service booking, unlike for classes.
      if (isCancelledWithoutRefund(payload)) removeBooking(state, isServiceBookingWithId(meta));
    });
  // Also filled while `GET_BOOKINGS` runs, because `getBookings` stores its classes and services
  // through these two operations.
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
  // `getBookings` doesn't update these fields. It requests the event bookings directly and puts
  // their upcoming times into the sections.
  addOperation(builder, actions.GET_EVENTS_BOOKINGS, {
    loading: 'isEventsLoading',
    result: 'events',
    error: 'eventsError',
    errorOptions: 'eventsErrorOptions',
  });
  // The error is set if classes or services fail to load. Failed events don't end up here, because
  // the operation then succeeds with the event times from the store.
  addOperation(builder, actions.GET_BOOKINGS, {
    loading: 'isBookingsLoading',
    result: 'bookings',
    error: 'bookingsError',
    errorOptions: 'bookingsErrorOptions',
  });
  // Maps only the result, so loading staff and rooms leaves every loading flag and error here
  // unchanged.
  addOperation(builder, actions.GET_BOOKINGS_RESOURCES, { result: 'resources' });
});
