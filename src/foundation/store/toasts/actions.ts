/*
 * The two actions share the payload shape `{ message }`, so a toast is hidden by its text.
 */
import { createAction } from '@reduxjs/toolkit';

const withMessage = (message: string) => ({ payload: { message } });

export const pushToastMessage = createAction('PUSH_TOAST_MESSAGE', withMessage);
export const hideCurrentToast = createAction('HIDE_CURRENT_TOAST', withMessage);
