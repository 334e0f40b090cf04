import { createAction } from '@reduxjs/toolkit';
import type { CustomerProfile } from '../../models/records';
import { operation } from '../operation';

/** The result is the customer id. */
export const GLOBAL_LOGIN = operation<number | null>('LOGIN', 'GLOBAL_LOGIN_SUCCESS');
export const TOKEN_SEARCH = operation<number | null>('TOKEN_SEARCH', 'TOKEN_SUCCESS', 'TOKEN_FAILED');
/** Undoes the login of a member whose initial data could not be loaded, and keeps their id in `pendingCustomerId`, so
 * that the login page can try again. */
export const suspendLogin = createAction('LET_MEMBER_WAIT');
export const resetTokenStatus = createAction('TOKEN_RESET');

/** Makes the root reducer clear the member's data, and keep the club's. */
export const LOGOUT = createAction('LOGOUT');
export const LOGOUT_SUCCESS = createAction('LOGOUT_SUCCESS');
export const LOGOUT_FAILED = createAction('LOGOUT_FAILED');

export const FORGOT_PASSWORD = operation(
  'FORGOT_PASSWORD_REQUEST',
  'FORGOT_PASSWORD_SUCCESS',
  'FORGOT_PASSWORD_FAILED',
);
export const clearAuthErrors = createAction('CLEAR_AUTH_ERRORS');

export const UPDATE_CUSTOMER = operation<CustomerProfile | null>('UPDATE_CUSTOMER');
export const clearUpdateCustomerData = createAction('CLEAR_UPDATE_CUSTOMER_DATA');
