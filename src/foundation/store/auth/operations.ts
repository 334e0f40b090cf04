import { AuthService } from '../../api/AuthService';
import { CustomersService } from '../../api/CustomersService';
import { parseCustomerId, removeCustomerData, toAuthData, vyrAuthDataManager } from '../../api/login';
import { recoverLostResponse } from '../../api/lostResponses';
import type { CustomerProfile, CustomerUpdate } from '../../models/records';
import { dayjs } from '../../util/dayjs';
import {
  CustomError,
  getErrorMessage,
  type SetFieldError,
  SOMETHING_WENT_WRONG,
  setFieldErrors,
} from '../../util/errors';
import { logProblem } from '../../util/log';
import type { Translate } from '../../util/translator';
import { createSessionCheck } from '../operation';
import type { AppThunk } from '../types';
import {
  FORGOT_PASSWORD,
  GLOBAL_LOGIN,
  LOGOUT,
  LOGOUT_FAILED,
  LOGOUT_SUCCESS,
  TOKEN_SEARCH,
  UPDATE_CUSTOMER,
} from './actions';
import { waitForPayments } from './paymentsInProgress';

/** True for a response with status 401 that contains no error code. */
const isUnexplainedRefusal = (error: unknown) =>
  (error as { response?: { status?: number } }).response?.status === 401 &&
  getErrorMessage(error).code === SOMETHING_WENT_WRONG;

/** Requests the tokens for a login, but doesn't log the member in. */
export const requestTokens = (username: string, password: string) =>
  AuthService.login(username, password).catch((error: unknown) => {
    throw isUnexplainedRefusal(error) ? new CustomError('INCORRECT_CREDENTIALS_TRY_AGAIN') : error;
  });

/** Logs a member in with the tokens that `getTokens` returns, and stores the tokens on the phone. */
const runLogin = (getTokens: () => ReturnType<typeof requestTokens>) =>
  GLOBAL_LOGIN.run(async (_, getState) => {
    const isSameSession = createSessionCheck(getState);
    const tokens = await getTokens();
    if (!isSameSession()) throw new Error('The member or the club changed during the login');
    const authData = toAuthData(tokens);
    if (!authData.accessToken || !parseCustomerId(authData.username))
      throw new Error('The login response lacks a token or a customer id');
    await vyrAuthDataManager.setAuthData(authData);
    return parseCustomerId(authData.username);
  });

export const login = (username: string, password: string) =>
  runLogin(async () => {
    if (!username || !password) throw new CustomError('CUSTOM_MISSING_LOGIN_CREDENTIALS');
    return requestTokens(username, password);
  });

export const logInWithTokens = (tokens: Awaited<ReturnType<typeof requestTokens>>) => runLogin(async () => tokens);

/** Reads the stored login, but doesn't log the member in yet. The server checks the login only when the initial data is
 * loaded. */
export const handleAccessToken = () =>
  TOKEN_SEARCH.run(async () => {
    const hasLogin = await vyrAuthDataManager.hasLogin();
    const customerId = parseCustomerId(vyrAuthDataManager.getUsername());
    if (!customerId || !hasLogin) throw new Error('No usable login is stored');
    return customerId;
  });

/** Clears the member's data in the store at once, and then on the phone. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(LOGOUT());
  try {
    await removeCustomerData();
    dispatch(LOGOUT_SUCCESS());
  } catch (error) {
    logProblem("Removing the member's data failed:", error);
    dispatch(LOGOUT_FAILED());
  }
};

/** Called when the server no longer accepts the login. Logs the member out once no payment is in progress, and shows
 * the reason on the login page. */
export const handleLoginEnded =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    await waitForPayments();
    if (!isSameSession()) return;
    const { app, auth } = getState();
    // If the initial data of a stored login has failed to load, the member may be browsing as a guest. Then only the
    // stored login is deleted, because `logout` would also close the guest's pages.
    const mayBeGuest = auth.customerId === null && app.loadedInitialDataStatus === 'failed';
    const removal = mayBeGuest ? removeCustomerData() : dispatch(logout());
    // A new attempt to log in resets `pendingCustomerId`. The member then doesn't need this error any more.
    const hasTriedToLogIn = mayBeGuest && auth.pendingCustomerId === null;
    if (!hasTriedToLogIn) dispatch(GLOBAL_LOGIN.failed({ code, options: {} }));
    await removal; // only now, because another member may log in while it runs
  };

export const handleForgotPassword = (email: string, appId?: number | null) =>
  FORGOT_PASSWORD.run(async () => {
    if (!email?.trim()) throw new CustomError('CUSTOM_MISSING_EMAIL');
    await AuthService.forgotPassword(email, appId ?? undefined);
  });

/** Returns the profile that the server sends in response to `save`. If the response is empty, fetches the profile.
 * Returns null if that fails, or if the member or the club has changed meanwhile. */
export const getProfileAfterSave =
  (save: Promise<CustomerProfile | undefined>, customerId: number): AppThunk<Promise<CustomerProfile | null>> =>
  async (_, getState) => {
    const isSameSession = createSessionCheck(getState);
    const saved = await save;
    if (saved?.id) return saved;
    return isSameSession() ? CustomersService.getCustomer(customerId).catch(() => null) : null;
  };

/** Finds out whether a password change succeeded although its response was lost. Returns the profile if the password
 * has changed since `previousChangeTime`, otherwise undefined. If that time is unknown, any change in the last 24 hours
 * counts.
 *
 * Doesn't try to log in with the new password, because the server could count that as a failed login. */
const findProfileWithNewPassword = async (
  customerId: number,
  previousChangeTime = dayjs().subtract(1, 'day').toISOString(),
) => {
  const profile = await CustomersService.getCustomer(customerId);
  const { lastPasswordChangedTime } = profile;
  return lastPasswordChangedTime && dayjs(lastPasswordChangedTime).isAfter(previousChangeTime) ? profile : undefined;
};

/** Saves changes to the member's profile. With `setFieldError` and `t`, the server's errors about single fields are
 * shown next to them in the form. */
export const updateCustomer = (
  changes: CustomerUpdate,
  customerId: number,
  setFieldError?: SetFieldError,
  t?: Translate,
) =>
  UPDATE_CUSTOMER.run(async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const { customerProfile } = getState().customer;
    /** If the response is lost, the profile shows whether a new password was saved. Other changes count as failed. */
    const findSavedProfile = async () => {
      if (!changes.password || !customerProfile || !isSameSession()) return undefined;
      return findProfileWithNewPassword(customerId, customerProfile.lastPasswordChangedTime);
    };
    try {
      const save = recoverLostResponse(CustomersService.updateCustomer(changes, customerId), findSavedProfile);
      return await dispatch(getProfileAfterSave(save, customerId));
    } catch (error) {
      if (setFieldError && t) setFieldErrors(error, setFieldError, t);
      throw error;
    }
  });
