/*
 * Checks the login manager against `secureStorage`, with a mock in place of the token request. All
 * managers use the key `LOGIN`, so a second `startApp()` finds what the first one stored, and
 * shows whether a change reached the storage or only the memory. Each test first stores its own
 * login, which replaces whatever an earlier test left there. Several tests hold a request or a
 * write open to fix the order of events.
 */
import { secureStorage } from '@/platform/secureStorage';
import { type AuthData, AuthDataManager, emptyAuthData } from './AuthDataManager';

/**
 * With 0 seconds left, `expiresAt` is 0, which means unknown, not expired. With -10 it lies ten
 * seconds in the past.
 */
const createLogin = (accessToken: string, secondsLeft = 0): AuthData => ({
  username: '42',
  accessToken,
  refreshToken: `refresh ${accessToken}`,
  expiresAt: secondsLeft && Date.now() + secondsLeft * 1000,
});

const requestNewTokens = jest.fn<Promise<AuthData>, [AuthData]>();
/** Returns a new manager that knows only the stored login, as after a restart of the app. */
const startApp = () => new AuthDataManager('LOGIN', requestNewTokens);

beforeEach(() => {
  // The new token lasts an hour, well beyond the margin of five minutes, so reading it doesn't
  // start another renewal.
  requestNewTokens.mockReset().mockImplementation(async () => createLogin('new', 3600));
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

it.each([
  { expiry: 'in less than five minutes', secondsLeft: 299, token: 'new' },
  { expiry: 'in more than five minutes', secondsLeft: 301, token: 'old' },
  { expiry: 'at an unknown time', secondsLeft: 0, token: 'old' },
])('returns the $token access token if the old one expires $expiry', async ({ secondsLeft, token }) => {
  // With 299 s left, now + 300000 ms is later than the expiry, so the token is renewed; with 301 s
  // it isn't.
  await startApp().setAuthData(createLogin('old', secondsLeft));
  expect(await startApp().getAccessToken()).toBe(token);
  expect(JSON.parse((await secureStorage.getItem('LOGIN')) ?? '')).toMatchObject({ accessToken: token });
});

it('renews the login only once for requests that need a token at the same time', async () => {
  const manager = startApp();
  await manager.setAuthData(createLogin('old', 10));
  expect(await Promise.all([manager.getAccessToken(), manager.getAccessToken()])).toEqual(['new', 'new']);
  expect(requestNewTokens).toHaveBeenCalledTimes(1);
});

it('keeps the login if its renewal fails, and throws only if the token has already expired', async () => {
  const manager = startApp();
  requestNewTokens.mockRejectedValue(new Error('No answer'));
  await manager.setAuthData(createLogin('old', 10));
  expect(await manager.getAccessToken()).toBe('old');
  await manager.setAuthData(createLogin('old', -10));
  // The failed renewal has cleared `pendingRenewal`, so this call sends a new request instead of
  // reusing the old failure.
  await expect(manager.getAccessToken()).rejects.toThrow('No answer');
  expect(await startApp().hasLogin()).toBe(true);
  requestNewTokens.mockResolvedValue(createLogin('new', 3600));
  expect(await manager.getAccessToken()).toBe('new');
});

it.each([
  { event: 'a logout', change: (manager: AuthDataManager) => manager.clear(), token: '' },
  {
    event: 'a new login',
    change: (manager: AuthDataManager) => manager.setAuthData(createLogin('other')),
    token: 'other',
  },
])('discards renewed tokens that arrive after $event', async ({ change, token }) => {
  const manager = startApp();
  await manager.setAuthData(createLogin('old', 10));
  let completeRenewal = (_: AuthData) => {};
  // Keeps the renewal open, so that the login changes while it is under way.
  requestNewTokens.mockReturnValueOnce(new Promise((resolve) => (completeRenewal = resolve)));
  const pendingToken = manager.getAccessToken();
  await change(manager);
  completeRenewal(createLogin('late', 3600));
  // The change replaced the login object, so the late tokens are dropped and the waiting caller
  // gets the current token.
  expect(await pendingToken).toBe(token);
  expect(await startApp().getAccessToken()).toBe(token);
});

it('overwrites the stored login at logout if it cannot be removed', async () => {
  const manager = startApp();
  await manager.setAuthData(createLogin('old'));
  jest.spyOn(secureStorage, 'removeItem').mockRejectedValue(new Error('locked'));
  await manager.clear();
  expect(JSON.parse((await secureStorage.getItem('LOGIN')) ?? '')).toEqual(emptyAuthData());
});

it('removes the stored login at logout even if it is still being written', async () => {
  const manager = startApp();
  const { setItem } = secureStorage;
  let completeWrite = () => {};
  jest.spyOn(secureStorage, 'setItem').mockImplementationOnce(async (...item) => {
    await new Promise<void>((resolve) => (completeWrite = resolve));
    await setItem(...item);
  });
  const changes = [manager.setAuthData(createLogin('old')), manager.clear()];
  // Lets the queued write start and set `completeWrite`. Without this pause, the next line would
  // call the empty function and the write would never end.
  await Promise.resolve();
  completeWrite();
  await Promise.all(changes);
  expect(await secureStorage.getItem('LOGIN')).toBeNull();
});

it('returns no token after a logout while the stored login is still being removed', async () => {
  const manager = startApp();
  await manager.setAuthData(createLogin('old'));
  jest.spyOn(secureStorage, 'removeItem').mockReturnValue(new Promise(() => {}));
  // Not awaited, because the removal never ends. The memory is emptied at once, and the store is
  // no longer read.
  void manager.clear();
  expect(await manager.getAccessToken()).toBe('');
});
