import { logProblem } from '../util/log';
import { EncryptedStore } from './StoredText';

export type AuthData = { username: string; accessToken: string; refreshToken: string; expiresAt: number };

/** A token is renewed when it has less than this left. */
const RENEWAL_MARGIN_MS = 300000;

export const emptyAuthData = (): AuthData => ({ username: '', accessToken: '', refreshToken: '', expiresAt: 0 });

const readAuthData = (stored: Partial<AuthData>): AuthData => ({
  username: stored.username || '',
  accessToken: stored.accessToken || '',
  refreshToken: stored.refreshToken || '',
  expiresAt: stored.expiresAt || 0,
});

/** Keeps the login in memory and in the encrypted store. Every change makes a new record, which tells a late answer
 * that the login it belongs to is gone. */
export class AuthDataManager {
  private login = emptyAuthData();
  private renewal: Promise<void> | null = null;
  private mayReadStore = true;
  private readonly store: EncryptedStore;

  constructor(
    key: string,
    private readonly onTokenExpire: (login: AuthData) => Promise<AuthData>,
  ) {
    this.store = new EncryptedStore(key);
  }

  async setAuthData(login: AuthData) {
    this.holdLogin(login);
    await this.store.setItem(JSON.stringify(this.login));
  }

  async getAccessToken() {
    if (!this.login.accessToken && this.mayReadStore) await this.syncTokenDataFromStore();
    const { expiresAt } = this.login;
    if (expiresAt > 0 && Date.now() + RENEWAL_MARGIN_MS > expiresAt) await this.renew();
    return this.login.accessToken;
  }

  getUsername() {
    return this.login.username;
  }

  async clear() {
    this.holdLogin(emptyAuthData());
    if (await this.store.removeItem()) return;
    await this.store
      .setItem(JSON.stringify(this.login))
      .catch((error: unknown) => logProblem('Emptying the stored login failed:', error));
  }

  /** From here on the store may lag behind: a login read from it could be one that has ended. */
  private holdLogin(login: AuthData) {
    this.login = { ...login };
    this.renewal = null;
    this.mayReadStore = false;
  }

  private async syncTokenDataFromStore() {
    const { login } = this;
    const text = await this.store.getItem();
    if (!text || this.login !== login) return;
    try {
      this.login = readAuthData(JSON.parse(text) ?? {});
    } catch (error) {
      logProblem('Reading token data from store failed with:', error);
    }
  }

  private renew() {
    this.renewal ??= this.replaceLogin(this.login);
    return this.renewal;
  }

  private async replaceLogin(expiring: AuthData) {
    const renewed = await this.onTokenExpire(expiring);
    if (this.login === expiring) await this.setAuthData(renewed);
  }
}
