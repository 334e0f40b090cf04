import { createReducer } from '@reduxjs/toolkit';
import type { GroupActivityBooking, ServiceBooking } from '@/foundation/models/records';
import { GLOBAL_LOAD_INITIAL_DATA } from '@/foundation/store/app/actions';

export const bookingsInitialState = {
  groupActivities: [] as GroupActivityBooking[],
  services: [] as ServiceBooking[],
};

export const bookingsReducer = createReducer(bookingsInitialState, (builder) => {
  builder.addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
    state.groupActivities = payload.groupActivityBookings ?? [];
    state.services = payload.serviceBookings ?? [];
  });
});
