import { secureStorage } from '@/platform/secureStorage';
import { type AuthData, AuthDataManager, emptyAuthData } from './AuthDataManager';

const login = (accessToken: string, secondsLeft = 0): AuthData => ({
  username: '42',
  accessToken,
  refreshToken: `refresh ${accessToken}`,
  expiresAt: secondsLeft && Date.now() + secondsLeft * 1000,
});

const renew = jest.fn<Promise<AuthData>, [AuthData]>();
const startApp = () => new AuthDataManager('LOGIN', renew);

beforeEach(() => {
  renew.mockReset().mockImplementation(async () => login('new', 3600));
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

it.each([
  { secondsLeft: 299, token: 'new' },
  { secondsLeft: 301, token: 'old' },
  { secondsLeft: 0, token: 'old', why: 'the server named no end' },
])('answers the $token token $secondsLeft s before the end', async ({ secondsLeft, token }) => {
  await startApp().setAuthData(login('old', secondsLeft));
  expect(await startApp().getAccessToken()).toBe(token);
  expect(JSON.parse((await secureStorage.getItem('LOGIN')) ?? '')).toMatchObject({ accessToken: token });
});

it('renews once for all requests that ask meanwhile', async () => {
  const manager = startApp();
  await manager.setAuthData(login('old', 10));
  expect(await Promise.all([manager.getAccessToken(), manager.getAccessToken()])).toEqual(['new', 'new']);
  expect(renew).toHaveBeenCalledTimes(1);
});

it('keeps a login that cannot be renewed for now, and its token while that holds', async () => {
  const manager = startApp();
  renew.mockRejectedValue(new Error('No answer'));
  await manager.setAuthData(login('old', 10));
  expect(await manager.getAccessToken()).toBe('old');
  await manager.setAuthData(login('old', -10));
  await expect(manager.getAccessToken()).rejects.toThrow('No answer');
  expect(await startApp().hasLogin()).toBe(true);
  renew.mockResolvedValue(login('new', 3600));
  expect(await manager.getAccessToken()).toBe('new');
});

it.each([
  { what: 'a logout', change: (manager: AuthDataManager) => manager.clear(), token: '' },
  { what: 'a new login', change: (manager: AuthDataManager) => manager.setAuthData(login('other')), token: 'other' },
])('discards a renewal that ends after $what', async ({ change, token }) => {
  const manager = startApp();
  await manager.setAuthData(login('old', 10));
  let endRenewal = (_: AuthData) => {};
  renew.mockReturnValueOnce(new Promise((resolve) => (endRenewal = resolve)));
  const asked = manager.getAccessToken();
  await change(manager);
  endRenewal(login('late', 3600));
  expect(await asked).toBe(token);
  expect(await startApp().getAccessToken()).toBe(token);
});

it('empties a stored login that cannot be removed', async () => {
  const manager = startApp();
  await manager.setAuthData(login('old'));
  jest.spyOn(secureStorage, 'removeItem').mockRejectedValue(new Error('locked'));
  await manager.clear();
  expect(JSON.parse((await secureStorage.getItem('LOGIN')) ?? '')).toEqual(emptyAuthData());
});

it('removes a login whose writing lasts longer than the login itself', async () => {
  const manager = startApp();
  const { setItem } = secureStorage;
  let write = () => {};
  jest.spyOn(secureStorage, 'setItem').mockImplementationOnce(async (...login) => {
    await new Promise<void>((resolve) => (write = resolve));
    await setItem(...login);
  });
  const changes = [manager.setAuthData(login('old')), manager.clear()];
  await Promise.resolve();
  write();
  await Promise.all(changes);
  expect(await secureStorage.getItem('LOGIN')).toBeNull();
});

it('never reads a login back that has ended, however long its removal takes', async () => {
  const manager = startApp();
  await manager.setAuthData(login('old'));
  jest.spyOn(secureStorage, 'removeItem').mockReturnValue(new Promise(() => {}));
  void manager.clear();
  expect(await manager.getAccessToken()).toBe('');
});
