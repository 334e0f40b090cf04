import { randomUUID } from 'node:crypto';
import type { Tokens } from '@/foundation/models/records';
import { throwHttpError } from './httpErrors';

/** `lifetime` is in seconds; with null, access tokens never expire, and have no `expires_in` field. With
 * `oneTimeRefresh`, each refresh token works only once. */
type TokenSettings = { lifetime: number | null; oneTimeRefresh: boolean };

/** Issues and checks login tokens. They expire by the real time instead of the demo club's clock, because the app's
 * timers use the real time, too. */
export class TokenStore {
  private settings: TokenSettings = { lifetime: 3600, oneTimeRefresh: true };
  private accessTokens = new Map<string, { member: number; expiresAt: number }>();
  private refreshTokens = new Map<string, number>();

  configure(changes: Partial<TokenSettings>) {
    this.settings = { ...this.settings, ...changes };
    return this.settings;
  }

  issue(member: number): Tokens {
    const { lifetime } = this.settings;
    const tokens = { username: String(member), access_token: randomUUID(), refresh_token: randomUUID() };
    this.accessTokens.set(tokens.access_token, {
      member,
      expiresAt: lifetime === null ? Infinity : Date.now() + lifetime * 1000,
    });
    this.refreshTokens.set(tokens.refresh_token, member);
    return lifetime === null ? tokens : { ...tokens, expires_in: lifetime };
  }

  renew(refreshToken: string): Tokens {
    const member = this.refreshTokens.get(refreshToken) ?? throwHttpError(400);
    if (this.settings.oneTimeRefresh) this.refreshTokens.delete(refreshToken);
    return this.issue(member);
  }

  /** Returns the member to whom the token was issued, or undefined if the token is unknown or has expired. */
  findMemberId(accessToken: string): number | undefined {
    const issuedToken = this.accessTokens.get(accessToken);
    return issuedToken && issuedToken.expiresAt > Date.now() ? issuedToken.member : undefined;
  }

  revokeAll() {
    this.accessTokens.clear();
    this.refreshTokens.clear();
  }
}
