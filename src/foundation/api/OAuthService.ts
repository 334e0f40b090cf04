import type { Tokens } from '../models/records';
import { BaseApiService, extractDataFromResponse } from './BaseApiService';
import { reduxApiUrlResolver } from './connection';

class OAuthApi extends BaseApiService {
  getNewTokens = (refreshToken: string) =>
    extractDataFromResponse(
      this.post<Partial<Tokens>>('/oauth/access_token', { grant_type: 'refresh_token', refresh_token: refreshToken }),
    );
}

/** The OAuth endpoint is not part of the API, so the API's path is removed from the base URL. */
export const OAuthService = new OAuthApi(() => reduxApiUrlResolver().replace('/api/ver3', ''));
