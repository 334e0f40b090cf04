import { createReducer } from '@reduxjs/toolkit';
import type { GroupActivityProduct } from '@/foundation/models/records';
import * as actions from './actions';

export const groupActivityListInitialState = {
  groupActivityProductsList: null as Record<number, GroupActivityProduct> | null,
  groupClassFilter: [] as string[],
  groupFacilityFilter: [] as string[],
  groupInstructorFilter: [] as string[],
  isFiltered: false,
  isClassTabTriggered: false,
};

export const groupActivityListReducer = createReducer(groupActivityListInitialState, (builder) => {
  builder
    .addCase(actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS.succeeded, (state, { payload }) => {
      state.groupActivityProductsList = Object.fromEntries(payload.map((product) => [product.id, product]));
    })
    .addCase(actions.setGroupClassFilter, (state, { payload }) => {
      state.groupClassFilter = payload;
    })
    .addCase(actions.setGroupFacilityFilter, (state, { payload }) => {
      state.groupFacilityFilter = payload;
    })
    .addCase(actions.setGroupInstructorFilter, (state, { payload }) => {
      state.groupInstructorFilter = payload;
    })
    .addCase(actions.resetFilter, (state) => {
      state.isFiltered = false;
      state.isClassTabTriggered = false;
    })
    .addCase(actions.triggerClassTab, (state) => {
      state.isClassTabTriggered = true;
      state.isFiltered = false;
    });
});
