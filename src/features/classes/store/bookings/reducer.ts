import { createReducer } from '@reduxjs/toolkit';
import type { BookingResource, EventBooking, GroupActivityBooking, ServiceBooking } from '@/foundation/models/records';
import { GLOBAL_LOAD_INITIAL_DATA } from '@/foundation/store/app/actions';
import { addOperation } from '@/foundation/store/operation';
import type { DaySection } from '@/foundation/util/daySections';
import type { ErrorOptions } from '@/foundation/util/errors';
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

export const bookingsReducer = createReducer(bookingsInitialState, (builder) => {
  builder
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
      state.groupActivities = payload.groupActivityBookings ?? [];
      state.services = payload.serviceBookings ?? [];
    })
    .addCase(actions.resetGetBookingsLoadingState, (state) => {
      state.isBookingsLoading = null;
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
