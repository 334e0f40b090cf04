/*
 * Keeps the texts of the toasts in the order in which they were pushed.
 */
import { createReducer } from '@reduxjs/toolkit';
import { hideCurrentToast, pushToastMessage } from './actions';

/** The texts of the visible toasts. */
export const toastsInitialState = { toastMessages: [] as string[] };

export const toastsReducer = createReducer(toastsInitialState, (builder) => {
  builder
    .addCase(pushToastMessage, (state, { payload }) => {
      state.toastMessages.push(payload.message);
    })
    .addCase(hideCurrentToast, (state, { payload }) => {
      // The text is the only key, so equal toasts disappear together: hiding "A" turns A, B, A
      // into B.
      state.toastMessages = state.toastMessages.filter((message) => message !== payload.message);
    });
});
