import { AsyncStorageKeys } from '../config/constants';
import type { Tokens } from '../models/records';
import { setAnalyticsUserId } from '../util/analytics';
import { logProblem } from '../util/log';
import { deleteFcmToken } from '../util/push';
import { ApiError } from './ApiError';
import { type AuthData, AuthDataManager, emptyAuthData } from './AuthDataManager';
import type { BearerTokenAuthProvider } from './BearerTokenAuthProvider';
import { endLogin, isMemberIn } from './connection';
import { OAuthService } from './OAuthService';

const PASSWORD_EXPIRED = 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID';

export const toAuthData = (tokens: Partial<Tokens> = {}, from = Date.now()): AuthData => ({
  username: tokens.username || '',
  accessToken: tokens.access_token || '',
  refreshToken: tokens.refresh_token || '',
  expiresAt: tokens.expires_in ? from + tokens.expires_in * 1000 : 0,
});

/** The member's user name is the customer id, as text. */
export const readCustomerId = (username: string) => Number.parseInt(username, 10) || null;

const isRefusal = (error: unknown) => error instanceof ApiError && [400, 401].includes(error.response?.status ?? 0);

const endRefusedLogin = () => void endLogin('LOGIN_HAS_ENDED');

/** Only a refusal ends the login, if that is still in use: the gym may have a basement, and its server a bad day. */
const renewLogin = async ({ refreshToken }: AuthData) => {
  const isSameLogin = vyrAuthDataManager.watchLogin();
  const askedAt = Date.now();
  try {
    const renewed = toAuthData(await OAuthService.getNewTokens(refreshToken), askedAt);
    if (renewed.accessToken && renewed.username) return renewed;
  } catch (error) {
    logProblem('Renewing the login failed:', error);
    if (isRefusal(error)) {
      if (isSameLogin()) endRefusedLogin();
      return emptyAuthData();
    }
  }
  throw new ApiError('The login could not be renewed', 'unanswered');
};

export const vyrAuthDataManager = new AuthDataManager(AsyncStorageKeys.AUTH_DATA, renewLogin);

/** An expired password ends the login under which the request was sent, and no later one. */
const watchPassword = () => {
  const isSameLogin = vyrAuthDataManager.watchLogin();
  return ({ response }: ApiError) => {
    const answer = response?.data as { errorCode?: string } | null | undefined;
    if (answer?.errorCode === PASSWORD_EXPIRED && isSameLogin()) void endLogin('USER_CREDENTIALS_HAVE_EXPIRED');
  };
};

/** Never answers the token of the member who logged in meanwhile. */
const findToken = async (find: () => Promise<string>) => {
  const member = vyrAuthDataManager.getUsername();
  const token = await find();
  return !member || vyrAuthDataManager.getUsername() === member ? token : '';
};

/** For the first data of a member, with which a stored login comes in. */
export const storedLoginProvider: BearerTokenAuthProvider = {
  getToken: () => findToken(() => vyrAuthDataManager.getAccessToken()),
  expectRefusal: (path) => {
    const member = vyrAuthDataManager.getUsername();
    const [, owner = member] = /^\/customers\/(\d+)/.exec(path) ?? [];
    const isOwn = readCustomerId(owner) === readCustomerId(member);
    return () => isOwn && vyrAuthDataManager.getUsername() === member;
  },
  replaceToken: (refused) => findToken(() => vyrAuthDataManager.replaceToken(refused)),
  endLogin: (refused) => {
    if (vyrAuthDataManager.holdsToken(refused)) endRefusedLogin();
  },
  expectAnswer: watchPassword,
};

/** Until the member is in, whoever holds the phone is a visitor. */
export const vyrAuthProvider: BearerTokenAuthProvider = {
  ...storedLoginProvider,
  getToken: async () => (isMemberIn() ? storedLoginProvider.getToken() : ''),
};

export const removeCustomerData = async () => {
  await vyrAuthDataManager.clear();
  await setAnalyticsUserId(null);
  deleteFcmToken(); // needs the network on Android: by its end the next member may be in
};
