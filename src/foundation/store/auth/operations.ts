import { AuthService } from '../../api/AuthService';
import { CustomersService } from '../../api/CustomersService';
import { removeCustomerData, toAuthData, vyrAuthDataManager } from '../../api/login';
import type { CustomerUpdate } from '../../models/records';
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

/** The member's user name is the customer id, as text. */
const readCustomerId = (username: string) => Number.parseInt(username, 10) || null;

const isRefusedWithoutReason = (error: unknown) =>
  (error as { response?: { status?: number } }).response?.status === 401 &&
  getErrorMessage(error).code === SOMETHING_WENT_WRONG;

export const login = (username: string, password: string) =>
  GLOBAL_LOGIN.run(async (_, getState) => {
    const isSameSession = watchSession(getState);
    if (!username || !password) throw new CustomError('CUSTOM_MISSING_LOGIN_CREDENTIALS');
    const tokens = await AuthService.login(username, password).catch((error: unknown) => {
      throw isRefusedWithoutReason(error) ? new CustomError('INCORRECT_CREDENTIALS_TRY_AGAIN') : error;
    });
    if (!isSameSession()) throw new Error('The login belongs to an installation that has been left');
    const authData = toAuthData(tokens);
    await vyrAuthDataManager.setAuthData(authData);
    return readCustomerId(authData.username);
  });

/** Finds the login kept on the device. */
export const handleAccessToken = () =>
  TOKEN_SEARCH.run(async () => {
    const accessToken = await vyrAuthDataManager.getAccessToken();
    const customerId = readCustomerId(vyrAuthDataManager.getUsername());
    if (!accessToken || !customerId) throw new Error('No usable login on the device');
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

export const handleForgotPassword = (email: string, appId?: number | null) =>
  FORGOT_PASSWORD.run(async () => {
    if (!email?.trim()) throw new CustomError('CUSTOM_MISSING_EMAIL');
    await AuthService.forgotPassword(email, appId ?? undefined);
  });

export const updateCustomer = (
  changes: CustomerUpdate,
  customerId: number,
  setFieldError?: SetFieldError,
  t?: Translate,
) =>
  UPDATE_CUSTOMER.run(async () => {
    try {
      return await CustomersService.updateCustomer(changes, customerId);
    } catch (error) {
      if (setFieldError && t) reportFieldErrors(error, setFieldError, t);
      throw error;
    }
  });
