/*
 * Keeps the state of the login, the password reset and the profile update. A stored login passes
 * through two steps: `TOKEN_SEARCH` puts its id into `pendingCustomerId`, and the loaded initial
 * data moves it to `customerId`. A new login sets `customerId` directly. The cases set the
 * statuses and flags, and `addOperation` connects each operation to its loading, result and error
 * fields. The cases must come first, because Redux Toolkit throws an error if `addCase` follows a
 * matcher.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { CustomerProfile } from '../../models/records';
import type { ErrorOptions } from '../../util/errors';
import { GLOBAL_LOAD_INITIAL_DATA } from '../app/actions';
import { addOperation } from '../operation';
import * as actions from './actions';

/** The status of the login. `FOUND`: it was stored on the phone. `GOT_FROM_REQUEST`: the member has just logged in. */
export enum TokenStatus {
  /**
   * Has the value 0, so compare the status with the enum's members and don't test whether it is
   * truthy.
   */
  NOT_SEARCHED,
  SEARCHING,
  /**
   * Says nothing about whether the login is still valid: an expired one is found too.
   */
  FOUND,
  NOT_FOUND,
  REQUESTING,
  GOT_FROM_REQUEST,
  REQUEST_FAILED,
  /**
   * The status after a logout. No case of `authReducer` sets it.
   */
  CLEARED,
}

export const authInitialState = {
  isLoading: false,
  loggingSuccess: false,
  isTokenLoading: false,
  tokenStatus: TokenStatus.NOT_SEARCHED as TokenStatus,
  tokenAvailable: false,
  customerId: null as number | null,
  /** The member whose login is stored on the phone, but whose initial data has not loaded yet. Once it has, they are
   * logged in, and the id moves to `customerId`. */
  pendingCustomerId: null as number | null,
  errorMessage: null as string | null,
  errorMessageOptions: {} as ErrorOptions,
  isSendingForgotPassword: false,
  isFailedOnForgotPassword: false,
  isSuccessForgotPassword: false,
  forgotPasswordErrorMessage: null as string | null,
  forgotPasswordErrorMessageOptions: {} as ErrorOptions,
  customer: null as CustomerProfile | null,
  isUpdateCustomerLoading: null as boolean | null,
  customerUpdateError: null as string | null,
  customerUpdateErrorOptions: {} as ErrorOptions,
  isUpdateCustomerSuccess: null as boolean | null,
};

export const authReducer = createReducer(authInitialState, (builder) => {
  builder
    .addCase(actions.GLOBAL_LOGIN.started, (state) => {
      state.tokenStatus = TokenStatus.REQUESTING;
      // Otherwise, initial data that loads later could log in the stored member although somebody
      // has begun a new login.
      state.pendingCustomerId = null;
    })
    .addCase(actions.GLOBAL_LOGIN.succeeded, (state) => {
      state.loggingSuccess = true;
      state.tokenStatus = TokenStatus.GOT_FROM_REQUEST;
    })
    .addCase(actions.GLOBAL_LOGIN.failed, (state) => {
      state.tokenStatus = TokenStatus.REQUEST_FAILED;
      // Needed in addition to the reset at the start, because `handleLoginEnded` dispatches this
      // failure without a start before it.
      state.pendingCustomerId = null;
    })
    .addCase(actions.TOKEN_SEARCH.started, (state) => {
      state.tokenStatus = TokenStatus.SEARCHING;
      // Removes the message of an earlier login. It has to happen here, because `TOKEN_SEARCH` is
      // given no error fields below.
      state.errorMessage = null;
      state.errorMessageOptions = {};
    })
    .addCase(actions.TOKEN_SEARCH.succeeded, (state) => {
      state.tokenAvailable = true;
      state.tokenStatus = TokenStatus.FOUND;
    })
    .addCase(actions.TOKEN_SEARCH.failed, (state) => {
      state.tokenAvailable = false;
      state.tokenStatus = TokenStatus.NOT_FOUND;
    })
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state) => {
      // A login made meanwhile takes precedence: if `customerId` is already set, it stays. With
      // null and a pending 42 it becomes 42, and for a guest both are null and it stays null.
      state.customerId ??= state.pendingCustomerId;
      state.pendingCustomerId = null;
    })
    .addCase(actions.suspendLogin, (state) => {
      // Must run before `customerId` is cleared, or the id would be lost. The next successful load
      // of the initial data logs the member in again.
      state.pendingCustomerId = state.customerId;
      state.customerId = null;
    })
    .addCase(actions.resetTokenStatus, (state) => {
      state.tokenStatus = TokenStatus.NOT_SEARCHED;
    })
    .addCase(actions.LOGOUT_SUCCESS, (state) => {
      state.loggingSuccess = false;
    })
    .addCase(actions.FORGOT_PASSWORD.started, (state) => {
      state.isFailedOnForgotPassword = false;
      state.isSuccessForgotPassword = false;
    })
    .addCase(actions.FORGOT_PASSWORD.succeeded, (state) => {
      state.isSuccessForgotPassword = true;
    })
    .addCase(actions.FORGOT_PASSWORD.failed, (state) => {
      state.isFailedOnForgotPassword = true;
    })
    .addCase(actions.clearAuthErrors, (state) => {
      state.isFailedOnForgotPassword = false;
      state.isSuccessForgotPassword = false;
    })
    .addCase(actions.UPDATE_CUSTOMER.started, (state) => {
      // Null means that there is no result yet, so the result of the previous update can't be
      // taken for that of this one.
      state.isUpdateCustomerSuccess = null;
    })
    .addCase(actions.UPDATE_CUSTOMER.succeeded, (state) => {
      state.isUpdateCustomerSuccess = true;
    })
    .addCase(actions.UPDATE_CUSTOMER.failed, (state) => {
      state.isUpdateCustomerSuccess = false;
    })
    .addCase(actions.clearUpdateCustomerData, (state) => {
      state.customerUpdateError = null;
      state.customerUpdateErrorOptions = {};
      state.isUpdateCustomerSuccess = null;
    });
  addOperation(builder, actions.GLOBAL_LOGIN, {
    loading: 'isLoading',
    result: 'customerId',
    error: 'errorMessage',
    errorOptions: 'errorMessageOptions',
  });
  // A failed search only means that nobody is logged in, so no error is stored for the user to
  // see.
  addOperation(builder, actions.TOKEN_SEARCH, {
    resetTo: { pendingCustomerId: null },
    loading: 'isTokenLoading',
    result: 'pendingCustomerId',
  });
  addOperation(builder, actions.FORGOT_PASSWORD, {
    loading: 'isSendingForgotPassword',
    error: 'forgotPasswordErrorMessage',
    errorOptions: 'forgotPasswordErrorMessageOptions',
  });
  // `customer` can be null after a successful update, if the changed profile could not be fetched.
  // Use `isUpdateCustomerSuccess` to tell whether the update succeeded.
  addOperation(builder, actions.UPDATE_CUSTOMER, {
    loading: 'isUpdateCustomerLoading',
    result: 'customer',
    error: 'customerUpdateError',
    errorOptions: 'customerUpdateErrorOptions',
  });
});
