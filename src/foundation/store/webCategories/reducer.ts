/*
 * Holds the list of web categories and one separately loaded category, each with its own loading
 * flag. The list has two sources: the app data, and its own GET_WEB_CATEGORIES operation.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { WebCategory } from '../../models/records';
import type { ErrorOptions } from '../../util/errors';
import { reuseIfEqual } from '../../util/reuseIfEqual';
import { isAppDataLoaded } from '../businessUnits/reducer';
import { addOperation } from '../operation';
import { GET_WEB_CATEGORIES, GET_WEB_CATEGORY } from './actions';

export const webCategoriesInitialState = {
  isLoading: null as boolean | null,
  webCategories: [] as WebCategory[],
  webCategoriesError: null as string | null,
  webCategoriesErrorOptions: {} as ErrorOptions,
  webCategory: null as WebCategory | null,
  isLoadingWebCategory: false,
};

export const webCategoriesReducer = createReducer(webCategoriesInitialState, (builder) => {
  // Redux Toolkit wants addCase calls before addMatcher calls, so a new case belongs above this
  // line.
  builder.addMatcher(isAppDataLoaded, (state, { payload }) => {
    // App data without categories counts as an empty list; it doesn't mean that the old list
    // stays.
    state.webCategories = reuseIfEqual(state.webCategories, payload.webCategories ?? []);
    state.webCategoriesError = null;
  });
  addOperation(builder, GET_WEB_CATEGORIES, {
    loading: 'isLoading',
    result: 'webCategories',
    error: 'webCategoriesError',
    errorOptions: 'webCategoriesErrorOptions',
  });
  addOperation(builder, GET_WEB_CATEGORY, {
    resetTo: { webCategory: null },
    loading: 'isLoadingWebCategory',
    result: 'webCategory',
  });
});
