import { AsyncStorageKeys } from '../config/constants';
import type { Tokens } from '../models/records';
import { setAnalyticsUserId } from '../util/analytics';
import { logProblem } from '../util/log';
import { deleteFcmToken } from '../util/push';
import type { ApiError } from './ApiError';
import { type AuthData, AuthDataManager, emptyAuthData } from './AuthDataManager';
import { BearerTokenAuthProvider } from './BearerTokenAuthProvider';
import { endExpiredLogin } from './connection';
import { OAuthService } from './OAuthService';

const PASSWORD_EXPIRED = 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID';

export const toAuthData = (tokens: Partial<Tokens>, from = Date.now()): AuthData => ({
  username: tokens.username || '',
  accessToken: tokens.access_token || '',
  refreshToken: tokens.refresh_token || '',
  expiresAt: tokens.expires_in ? from + tokens.expires_in * 1000 : 0,
});

/** A renewal that fails, for whatever reason, ends the login. */
const renewLogin = async ({ refreshToken }: AuthData) => {
  const askedAt = Date.now();
  try {
    return toAuthData(await OAuthService.getNewTokens(refreshToken), askedAt);
  } catch (error) {
    logProblem('Auth data refresh failed with:', error);
    return emptyAuthData();
  }
};

export const vyrAuthDataManager = new AuthDataManager(AsyncStorageKeys.AUTH_DATA, renewLogin);

/** An expired password ends the login under which the request was sent, and no later one. */
const watchPassword = () => {
  const isSameLogin = vyrAuthDataManager.watchLogin();
  return ({ response }: ApiError) => {
    const answer = response?.data as { errorCode?: string } | null | undefined;
    if (answer?.errorCode === PASSWORD_EXPIRED && isSameLogin()) void endExpiredLogin();
  };
};

export const vyrAuthProvider = new BearerTokenAuthProvider(() => vyrAuthDataManager.getAccessToken(), watchPassword);

export const removeCustomerData = async () => {
  await vyrAuthDataManager.clear();
  await setAnalyticsUserId(null);
  await deleteFcmToken();
};
