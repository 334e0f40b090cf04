import type { Tokens } from '../models/records';
import { BaseApiService, extractDataFromResponse } from './BaseApiService';
import { reduxApiUrlResolver } from './connection';

class OAuthApi extends BaseApiService {
  getNewTokens = (refreshToken: string) =>
    extractDataFromResponse(
      this.post<Partial<Tokens>>('/oauth/access_token', { grant_type: 'refresh_token', refresh_token: refreshToken }),
    );
}

/** Tokens are renewed beside the API, not below it. */
export const OAuthService = new OAuthApi(() => reduxApiUrlResolver().replace('/api/ver3', ''));
