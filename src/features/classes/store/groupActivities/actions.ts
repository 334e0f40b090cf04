import { createAction } from '@reduxjs/toolkit';
import type { GroupActivityProduct } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

export const GET_ALL_GROUP_ACTIVITY_PRODUCTS = operation<GroupActivityProduct[]>('GET_ALL_GROUP_ACTIVITY_PRODUCTS');
export const setGroupClassFilter = createAction<string[]>('SET_GROUP_ACTIVITY_CLASS');
export const setGroupFacilityFilter = createAction<string[]>('SET_GROUP_ACTIVITY_FACILITY');
export const setGroupInstructorFilter = createAction<string[]>('SET_GROUP_ACTIVITY_INSTRUCTOR');
export const resetFilter = createAction('RESET_FILTER');
export const resetGroupClassFilters = createAction('RESET_GROUP_CLASS_FILTERS');
export const triggerClassTab = createAction('TRIGGER_CLASS_TAB');
