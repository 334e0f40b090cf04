import { createReducer } from '@reduxjs/toolkit';
import type { CustomerProfile } from '@/foundation/models/records';
import { GLOBAL_LOAD_INITIAL_DATA } from '@/foundation/store/app/actions';
import { UPDATE_CUSTOMER } from '@/foundation/store/auth/actions';

export const customerInitialState = { customerProfile: {} as Partial<CustomerProfile> };

export const customerReducer = createReducer(customerInitialState, (builder) => {
  builder
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
      state.customerProfile = payload.customer ?? {};
    })
    .addCase(UPDATE_CUSTOMER.succeeded, (state, { payload }) => {
      state.customerProfile = payload;
    });
});
