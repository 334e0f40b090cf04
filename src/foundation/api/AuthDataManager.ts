import { logProblem } from '../util/log';
import { EncryptedStore } from './StoredText';

/** A login. `username` is the customer id as text; `expiresAt` is 0 if the server didn't say when the token expires. */
export type AuthData = { username: string; accessToken: string; refreshToken: string; expiresAt: number };

/** Tokens that expire within this time are renewed before they are used. */
const RENEWAL_MARGIN_MS = 300000;

export const emptyAuthData = (): AuthData => ({ username: '', accessToken: '', refreshToken: '', expiresAt: 0 });

const withAuthDataDefaults = (stored: Partial<AuthData>): AuthData => ({
  username: stored.username || '',
  accessToken: stored.accessToken || '',
  refreshToken: stored.refreshToken || '',
  expiresAt: stored.expiresAt || 0,
});

/** Keeps the current login in memory and in encrypted storage, and renews its tokens. Every change replaces the `login`
 * object, so that late responses can tell whether the login has changed (`createLoginCheck`). */
export class AuthDataManager {
  private login = emptyAuthData();
  private pendingRenewal: Promise<void> | null = null;
  private latestStoreChange: Promise<unknown> = Promise.resolve();
  /** False once the login has changed, because the store may still contain the previous login for a moment. */
  private canReadStore = true;
  private readonly store: EncryptedStore;

  constructor(
    key: string,
    /** Returns an empty login if the server refuses to renew this one. If it throws, the current login is kept. */
    private readonly requestNewTokens: (login: AuthData) => Promise<AuthData>,
  ) {
    this.store = new EncryptedStore(key);
  }

  async setAuthData(login: AuthData) {
    this.setLoginInMemory(login);
    await this.queueStoreChange(() => this.store.setItem(JSON.stringify(this.login)));
  }

  /** Returns the access token, or an empty string if nobody is logged in. Renews a token that is about to expire. If
   * that fails, throws only if the token has already expired. */
  async getAccessToken() {
    if (!this.login.accessToken && this.canReadStore) await this.restoreStoredLogin();
    const { expiresAt } = this.login;
    if (expiresAt > 0 && Date.now() + RENEWAL_MARGIN_MS > expiresAt) {
      await this.renewTokens().catch((error: unknown) => {
        if (Date.now() > expiresAt) throw error; // until then the current token still works
      });
    }
    return this.login.accessToken;
  }

  /** Returns the token to use after the server has refused `refusedToken`. Renews the login only if that is still the
   * current token, because another request may have renewed it already. */
  async renewRefusedToken(refusedToken: string) {
    if (this.login.accessToken === refusedToken) await this.renewTokens();
    return this.login.accessToken;
  }

  /** Returns true even if the access token has expired, because it can be renewed. */
  async hasLogin() {
    if (!this.login.accessToken && this.canReadStore) await this.restoreStoredLogin();
    return Boolean(this.login.accessToken);
  }

  getUsername() {
    return this.login.username;
  }

  isCurrentToken(accessToken: string) {
    return this.login.accessToken === accessToken;
  }

  /** Returns a function that says whether the login has stayed the same. A renewal counts as a change. */
  createLoginCheck() {
    const { login } = this;
    return () => this.login === login;
  }

  async clear() {
    this.setLoginInMemory(emptyAuthData());
    await this.queueStoreChange(() => this.removeStoredLogin());
  }

  private setLoginInMemory(login: AuthData) {
    this.login = { ...login };
    this.pendingRenewal = null;
    this.canReadStore = false;
  }

  /** Runs changes of the store one after another. Otherwise a slow write could bring back a removed login. */
  private queueStoreChange(change: () => Promise<void>) {
    const queuedChange = this.latestStoreChange.then(change);
    this.latestStoreChange = queuedChange.catch(() => undefined);
    return queuedChange;
  }

  /** Removes the stored login, or overwrites it with an empty one if the phone can't remove it. */
  private async removeStoredLogin() {
    if (await this.store.removeItem()) return;
    await this.store
      .setItem(JSON.stringify(this.login))
      .catch((error: unknown) => logProblem('Emptying the stored login failed:', error));
  }

  private async restoreStoredLogin() {
    const isSameLogin = this.createLoginCheck();
    const text = await this.store.getItem();
    if (!text || !isSameLogin()) return;
    try {
      this.login = withAuthDataDefaults(JSON.parse(text) ?? {});
    } catch {
      logProblem('The stored login is unreadable'); // without the parser's error, which would quote the tokens
    }
  }

  /** Renews the tokens with a single request, even if several callers need them at the same time. */
  private renewTokens() {
    if (!this.pendingRenewal) {
      const renewal = this.requestAndStoreTokens().finally(() => {
        if (this.pendingRenewal === renewal) this.pendingRenewal = null;
      });
      this.pendingRenewal = renewal;
    }
    return this.pendingRenewal;
  }

  /** Stores the new tokens, unless the member has logged out or in again meanwhile. */
  private async requestAndStoreTokens() {
    const isSameLogin = this.createLoginCheck();
    const renewedLogin = await this.requestNewTokens(this.login);
    if (isSameLogin()) await this.setAuthData(renewedLogin);
  }
}
