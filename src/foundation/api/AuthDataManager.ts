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
  private lastChange: Promise<unknown> = Promise.resolve();
  private mayReadStore = true;
  private readonly store: EncryptedStore;

  constructor(
    key: string,
    /** Answers an empty login when the server refuses to renew this one; any other failure leaves it as it is. */
    private readonly onTokenExpire: (login: AuthData) => Promise<AuthData>,
  ) {
    this.store = new EncryptedStore(key);
  }

  async setAuthData(login: AuthData) {
    this.holdLogin(login);
    await this.changeStore(() => this.store.setItem(JSON.stringify(this.login)));
  }

  async getAccessToken() {
    if (!this.login.accessToken && this.mayReadStore) await this.syncTokenDataFromStore();
    const { expiresAt } = this.login;
    if (expiresAt > 0 && Date.now() + RENEWAL_MARGIN_MS > expiresAt) {
      await this.renew().catch((error: unknown) => {
        if (Date.now() > expiresAt) throw error; // until then the old one serves
      });
    }
    return this.login.accessToken;
  }

  /** For a token that the server no longer takes, though it should: answers the one that it takes instead. */
  async replaceToken(refused: string) {
    if (this.login.accessToken === refused) await this.renew();
    return this.login.accessToken;
  }

  /** Tells of a login that is kept, even when its token has run out. */
  async hasLogin() {
    if (!this.login.accessToken && this.mayReadStore) await this.syncTokenDataFromStore();
    return Boolean(this.login.accessToken);
  }

  getUsername() {
    return this.login.username;
  }

  holdsToken(accessToken: string) {
    return this.login.accessToken === accessToken;
  }

  /** Gives a way to ask later whether this login is still the one in use. */
  watchLogin() {
    const { login } = this;
    return () => this.login === login;
  }

  async clear() {
    this.holdLogin(emptyAuthData());
    await this.changeStore(() => this.emptyStore());
  }

  /** From here on the store may lag behind: a login read from it could be one that has ended. */
  private holdLogin(login: AuthData) {
    this.login = { ...login };
    this.renewal = null;
    this.mayReadStore = false;
  }

  /** In the order of the calls: a slow write must not bring back a login that has been removed meanwhile. */
  private changeStore(change: () => Promise<void>) {
    const changed = this.lastChange.then(change);
    this.lastChange = changed.catch(() => undefined);
    return changed;
  }

  private async emptyStore() {
    if (await this.store.removeItem()) return;
    await this.store
      .setItem(JSON.stringify(this.login))
      .catch((error: unknown) => logProblem('Emptying the stored login failed:', error));
  }

  private async syncTokenDataFromStore() {
    const isSameLogin = this.watchLogin();
    const text = await this.store.getItem();
    if (!text || !isSameLogin()) return;
    try {
      this.login = readAuthData(JSON.parse(text) ?? {});
    } catch {
      logProblem('The stored login is unreadable'); // the parser's message would quote it
    }
  }

  private renew() {
    if (!this.renewal) {
      const renewal = this.replaceLogin().finally(() => {
        if (this.renewal === renewal) this.renewal = null;
      });
      this.renewal = renewal;
    }
    return this.renewal;
  }

  private async replaceLogin() {
    const isSameLogin = this.watchLogin();
    const renewed = await this.onTokenExpire(this.login);
    if (isSameLogin()) await this.setAuthData(renewed);
  }
}
