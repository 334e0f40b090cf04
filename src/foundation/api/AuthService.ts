/*
 * Sends the requests for logging in, checking a token and resetting a password; a successful reply
 * without a record gives undefined.
 */
import type { Tokens } from '../models/records';
import { extractDataFromResponse } from './BaseApiService';
import { ClubApiService } from './ClubApiService';

class AuthApi extends ClubApiService {
  login = (username: string, password: string) =>
    extractDataFromResponse(this.post<Partial<Tokens>>('/auth/login', undefined, { username, password }));

  /**
   * The caller passes the token to check, because `post` adds none itself.
   */
  validate = (token: string) =>
    extractDataFromResponse(
      this.post('/auth/validate', undefined, undefined, { headers: { Authorization: `Bearer ${token}` } }),
    );

  forgotPassword = (email: string, appId?: number | null) =>
    extractDataFromResponse(this.post('/auth/resetpassword', undefined, { email, appId }));
}

export const AuthService = new AuthApi();
