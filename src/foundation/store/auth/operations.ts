import { AuthService } from '../../api/AuthService';
import { CustomersService } from '../../api/CustomersService';
import { readCustomerId, removeCustomerData, toAuthData, vyrAuthDataManager } from '../../api/login';
import { orFindMade } from '../../api/lostResponses';
import type { CustomerProfile, CustomerUpdate } from '../../models/records';
import { dayjs } from '../../util/dayjs';
import {
  CustomError,
  getErrorMessage,
  reportFieldErrors,
  type SetFieldError,
  SOMETHING_WENT_WRONG,
} from '../../util/errors';
import { logProblem } from '../../util/log';
import type { Translate } from '../../util/translator';
import { watchSession } from '../operation';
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

const isRefusedWithoutReason = (error: unknown) =>
  (error as { response?: { status?: number } }).response?.status === 401 &&
  getErrorMessage(error).code === SOMETHING_WENT_WRONG;

/** Asks the club whether it would let somebody in; nobody is logged in by that. */
export const requestTokens = (username: string, password: string) =>
  AuthService.login(username, password).catch((error: unknown) => {
    throw isRefusedWithoutReason(error) ? new CustomError('INCORRECT_CREDENTIALS_TRY_AGAIN') : error;
  });

const enter = (getTokens: () => ReturnType<typeof requestTokens>) =>
  GLOBAL_LOGIN.run(async (_, getState) => {
    const isSameSession = watchSession(getState);
    const tokens = await getTokens();
    if (!isSameSession()) throw new Error('The login belongs to an installation that has been left');
    const authData = toAuthData(tokens);
    if (!authData.accessToken || !readCustomerId(authData.username)) throw new Error('The club named no member');
    await vyrAuthDataManager.setAuthData(authData);
    return readCustomerId(authData.username);
  });

export const login = (username: string, password: string) =>
  enter(async () => {
    if (!username || !password) throw new CustomError('CUSTOM_MISSING_LOGIN_CREDENTIALS');
    return requestTokens(username, password);
  });

/** For who has asked the club already. */
export const logInWith = (tokens: Awaited<ReturnType<typeof requestTokens>>) => enter(async () => tokens);

/** Finds the login kept on the device. Whether it still holds shows with the first data. */
export const handleAccessToken = () =>
  TOKEN_SEARCH.run(async () => {
    const hasLogin = await vyrAuthDataManager.hasLogin();
    const customerId = readCustomerId(vyrAuthDataManager.getUsername());
    if (!customerId || !hasLogin) throw new Error('No usable login on the device');
    return customerId;
  });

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

/** The club ended the login, not the member: the login page says why, before anybody else can log in there, but not before
 * a payment has ended. A stored login that still waited on that page was nobody's, and closes no other. */
export const endLogin =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    await waitForPayments();
    if (!isSameSession()) return;
    const { app, auth } = getState();
    const isAnybodyIn = auth.customerId !== null || app.loadedInitialDataStatus !== 'failed';
    const removal = isAnybodyIn ? dispatch(logout()) : removeCustomerData();
    if (isAnybodyIn || auth.waitingCustomerId !== null) dispatch(GLOBAL_LOGIN.failed({ code, options: {} }));
    await removal;
  };

export const handleForgotPassword = (email: string, appId?: number | null) =>
  FORGOT_PASSWORD.run(async () => {
    if (!email?.trim()) throw new CustomError('CUSTOM_MISSING_EMAIL');
    await AuthService.forgotPassword(email, appId ?? undefined);
  });

/** The club may answer a change with nothing: what it holds of the member is then read again. Null if that fails, too. */
export const readSaved =
  (save: Promise<CustomerProfile | undefined>, customerId: number): AppThunk<Promise<CustomerProfile | null>> =>
  async (_, getState) => {
    const isSameSession = watchSession(getState);
    const saved = await save;
    if (saved?.id) return saved;
    return isSameSession() ? CustomersService.getCustomer(customerId).catch(() => null) : null;
  };

/** A change of the password shows by its time. Where the one before is not known, as for a member who never changed it,
 * only a change of these days counts. A trial login would count as a wrong one. */
const findNewPassword = async (customerId: number, knownTime = dayjs().subtract(1, 'day').toISOString()) => {
  const member = await CustomersService.getCustomer(customerId);
  const { lastPasswordChangedTime } = member;
  return lastPasswordChangedTime && dayjs(lastPasswordChangedTime).isAfter(knownTime) ? member : undefined;
};

export const updateCustomer = (
  changes: CustomerUpdate,
  customerId: number,
  setFieldError?: SetFieldError,
  t?: Translate,
) =>
  UPDATE_CUSTOMER.run(async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const { customerProfile } = getState().customer;
    try {
      const save = orFindMade(CustomersService.updateCustomer(changes, customerId), async () =>
        changes.password && customerProfile && isSameSession()
          ? findNewPassword(customerId, customerProfile.lastPasswordChangedTime)
          : undefined,
      );
      return await dispatch(readSaved(save, customerId));
    } catch (error) {
      if (setFieldError && t) reportFieldErrors(error, setFieldError, t);
      throw error;
    }
  });
