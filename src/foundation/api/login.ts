import { AsyncStorageKeys } from '../config/constants';
import type { Tokens } from '../models/records';
import { setAnalyticsUserId } from '../util/analytics';
import { logProblem } from '../util/log';
import { deleteFcmToken } from '../util/push';
import { ApiError } from './ApiError';
import { type AuthData, AuthDataManager, emptyAuthData } from './AuthDataManager';
import type { BearerTokenAuthProvider } from './BearerTokenAuthProvider';
import { isMemberLoggedIn, reportLoginEnded } from './connection';
import { OAuthService } from './OAuthService';

const PASSWORD_EXPIRED = 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID';

/** Creates a login from the tokens in a response. `issuedAt` is the time from which their lifetime counts. */
export const toAuthData = (tokens: Partial<Tokens> = {}, issuedAt = Date.now()): AuthData => ({
  username: tokens.username || '',
  accessToken: tokens.access_token || '',
  refreshToken: tokens.refresh_token || '',
  expiresAt: tokens.expires_in ? issuedAt + tokens.expires_in * 1000 : 0,
});

/** Returns the customer id, which the server also uses as the user name. Null if `username` isn't a number. */
export const parseCustomerId = (username: string) => Number.parseInt(username, 10) || null;

const isRefreshTokenRefused = (error: unknown) =>
  error instanceof ApiError && [400, 401].includes(error.response?.status ?? 0);

const reportRefusedLogin = () => void reportLoginEnded('LOGIN_HAS_ENDED');

/** Requests new tokens. If the server refuses, logs the member out and returns an empty login. After any other failure
 * it throws, so that the member stays logged in. */
const renewLogin = async ({ refreshToken }: AuthData) => {
  const isSameLogin = vyrAuthDataManager.createLoginCheck();
  const requestedAt = Date.now();
  try {
    const renewedLogin = toAuthData(await OAuthService.getNewTokens(refreshToken), requestedAt);
    if (renewedLogin.accessToken && renewedLogin.username) return renewedLogin;
  } catch (error) {
    logProblem('Renewing the login failed:', error);
    if (isRefreshTokenRefused(error)) {
      if (isSameLogin()) reportRefusedLogin();
      return emptyAuthData();
    }
  }
  // The request failed without a refusal, or the response lacks a token or the customer id.
  throw new ApiError('The login could not be renewed', 'unanswered');
};

export const vyrAuthDataManager = new AuthDataManager(AsyncStorageKeys.AUTH_DATA, renewLogin);

/** Returns a function that logs the member out if a response says that the password has expired. It ignores responses
 * to requests that were sent before the current login. */
const createPasswordExpiryHandler = () => {
  const isSameLogin = vyrAuthDataManager.createLoginCheck();
  return ({ response }: ApiError) => {
    const body = response?.data as { errorCode?: string } | null | undefined;
    if (body?.errorCode === PASSWORD_EXPIRED && isSameLogin()) void reportLoginEnded('USER_CREDENTIALS_HAVE_EXPIRED');
  };
};

/** Calls `getToken`, but returns an empty string instead of the token if another member has logged in meanwhile. */
const getTokenOfSameMember = async (getToken: () => Promise<string>) => {
  const username = vyrAuthDataManager.getUsername();
  const token = await getToken();
  // An empty user name means that the stored login had not been read yet, so there was no other member to compare with.
  return !username || vyrAuthDataManager.getUsername() === username ? token : '';
};

/** Sends the stored login's token even before the member counts as logged in. At startup, the app loads the member's
 * initial data with it, which shows whether the login still works. */
export const storedLoginAuthProvider: BearerTokenAuthProvider = {
  getToken: () => getTokenOfSameMember(() => vyrAuthDataManager.getAccessToken()),
  createRenewalCheck: (path) => {
    const username = vyrAuthDataManager.getUsername();
    // A path without a customer id counts as the member's own data.
    const [, dataOwner = username] = /^\/customers\/(\d+)/.exec(path) ?? [];
    const isOwnData = parseCustomerId(dataOwner) === parseCustomerId(username);
    return () => isOwnData && vyrAuthDataManager.getUsername() === username;
  },
  renewRefusedToken: (refusedToken) => getTokenOfSameMember(() => vyrAuthDataManager.renewRefusedToken(refusedToken)),
  endLogin: (refusedToken) => {
    if (vyrAuthDataManager.isCurrentToken(refusedToken)) reportRefusedLogin();
  },
  createAuthFailureHandler: createPasswordExpiryHandler,
};

/** Sends the token only while the member is logged in. Until a stored login has been checked, the server sees a
 * guest. */
export const vyrAuthProvider: BearerTokenAuthProvider = {
  ...storedLoginAuthProvider,
  getToken: async () => (isMemberLoggedIn() ? storedLoginAuthProvider.getToken() : ''),
};

export const removeCustomerData = async () => {
  await vyrAuthDataManager.clear();
  await setAnalyticsUserId(null);
  deleteFcmToken(); // not awaited: on Android it needs the network, and may take long
};
