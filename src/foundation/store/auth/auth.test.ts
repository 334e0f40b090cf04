/*
 * Dispatches the login, logout and profile operations on real stores and checks the auth state,
 * the stored tokens and the requests that result. `mockServer` answers by method and path and
 * returns the list of requests sent. A handler that returns an unresolved promise holds a response
 * back until the test releases it. Each test has a new store, but all share `vyrAuthDataManager`,
 * so it has to be emptied in between. Tests in which a response may end or renew a login get their
 * store from `restoreStore`.
 */
import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { secureStorage } from '@/platform/secureStorage';
import type { AuthData } from '../../api/AuthDataManager';
import { CustomersService } from '../../api/CustomersService';
import { vyrAuthDataManager } from '../../api/login';
import { createErrorResponse, mockServer } from '../../api/mockServer';
import type { AppData } from '../../models/AppData';
import { restoreStore } from '../../startup/restoreStore';
import { dayjs } from '../../util/dayjs';
import { getTranslate } from '../../util/translator';
import { changeProvider } from '../app/operations';
import { createReduxStore } from '../store';
import { handleAccessToken, handleForgotPassword, login, logout, updateCustomer } from './operations';
import { TokenStatus } from './reducer';

/**
 * The login response as the server sends it, with the lifetime in seconds. `createAuthData` builds
 * the form in which the app stores the same login, with a point in time instead.
 */
const tokens = { username: '42', access_token: 'mine', refresh_token: 'next', expires_in: 3600 };
const createAuthData = (login: Partial<AuthData> = {}): AuthData => ({
  username: '42',
  accessToken: 'mine',
  refreshToken: 'next',
  expiresAt: 0,
  ...login,
});
const t = getTranslate();

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(async () => {
  jest.restoreAllMocks();
  // A new store doesn't reset this manager, so without this call the next test would start with
  // the login of the previous one.
  await vyrAuthDataManager.clear();
});

it('stores a login together with the time when it expires', async () => {
  const store = createReduxStore();
  mockServer({ 'POST /auth/login': tokens });
  // Read before the request, so the expiry time is at least 3600 s later. If the response is
  // handled 5 ms after this, the difference below is 3600005 ms, hence the check for a minimum and
  // not for an exact value.
  const requestedAt = Date.now();
  await store.dispatch(login('ada@club.test', 'secret'));
  expect(store.getState().auth).toMatchObject({ customerId: 42, tokenStatus: TokenStatus.GOT_FROM_REQUEST });
  const storedLogin = JSON.parse((await secureStorage.getItem('AUTH_DATA')) ?? '');
  expect(storedLogin).toEqual(createAuthData({ expiresAt: expect.any(Number) }));
  expect(storedLogin.expiresAt - requestedAt).toBeGreaterThanOrEqual(3600000);
});

it.each([
  {
    problem: 'a refusal without an error code',
    // The one row whose error `requestTokens` replaces: the status is 401 and the body has no
    // code. A 500 without a code keeps the general message.
    response: () => createErrorResponse(401),
    code: 'INCORRECT_CREDENTIALS_TRY_AGAIN',
  },
  {
    problem: 'a refusal with an error code',
    // Because this 401 has a code, it passes through `requestTokens` unchanged, and the other
    // field of the body ends up in `errorMessageOptions`.
    response: () => createErrorResponse(401, { errorCode: 'USER_CREDENTIALS_ARE_INVALID', wrongLoginAttempts: 2 }),
    code: 'USER_CREDENTIALS_ARE_INVALID',
    options: { wrongLoginAttempts: 2 },
  },
  { problem: 'a server error', response: () => createErrorResponse(500), code: 'SOMETHING_WENT_WRONG' },
  { problem: 'a missing network', response: () => Promise.reject(new Error('offline')), code: 'SOMETHING_WENT_WRONG' },
])('shows the error $code when a login fails because of $problem', async ({ response, code, options = {} }) => {
  const store = createReduxStore();
  mockServer({ 'POST /auth/login': response });
  await store.dispatch(login('ada@club.test', 'wrong'));
  expect(store.getState().auth).toMatchObject({
    tokenStatus: TokenStatus.REQUEST_FAILED,
    errorMessage: code,
    errorMessageOptions: options,
  });
});

// Both operations throw their `CustomError` before they call `AuthService`, so the list of
// requests stays empty. The e-mail address is trimmed for this check, which is why three spaces
// count as missing.
it('sends no login request if the password is missing, and no reset request if the e-mail address is', async () => {
  const store = createReduxStore();
  const requests = mockServer({});
  await store.dispatch(login('ada@club.test', ''));
  await store.dispatch(handleForgotPassword('   '));
  expect(store.getState().auth).toMatchObject({
    errorMessage: 'CUSTOM_MISSING_LOGIN_CREDENTIALS',
    forgotPasswordErrorMessage: 'CUSTOM_MISSING_EMAIL',
  });
  expect(requests).toEqual([]);
});

// `handleAccessToken` doesn't look at the expiry time, so an expired login is still `FOUND`. A
// login needs both a token and a usable customer id: the username '0' gives none, and the search
// fails.
it.each([
  { login: 'a login', storedLogin: createAuthData(), status: TokenStatus.FOUND, pendingCustomerId: 42 },
  {
    login: 'an expired login',
    storedLogin: createAuthData({ expiresAt: 1 }),
    status: TokenStatus.FOUND,
    pendingCustomerId: 42,
  },
  {
    login: 'a login without a customer id',
    storedLogin: createAuthData({ username: '0' }),
    status: TokenStatus.NOT_FOUND,
    pendingCustomerId: null,
  },
  {
    login: 'no login',
    storedLogin: createAuthData({ accessToken: '' }),
    status: TokenStatus.NOT_FOUND,
    pendingCustomerId: null,
  },
])(
  'sets pendingCustomerId to $pendingCustomerId at startup if the phone has stored $login, but logs nobody in yet',
  async ({ storedLogin, status, pendingCustomerId }) => {
    const store = createReduxStore();
    mockServer({});
    await vyrAuthDataManager.setAuthData(storedLogin);
    await store.dispatch(handleAccessToken());
    // `customerId` stays null even for a usable login, because the id moves there only when the
    // initial data has loaded.
    expect(store.getState().auth).toMatchObject({ tokenStatus: status, pendingCustomerId, customerId: null });
  },
);

it('drops a login that succeeds only after the member has changed to another club', async () => {
  const store = createReduxStore();
  let respond = (_: Response) => {};
  // The handler passes its `resolve` function to the test, which can then answer the login
  // whenever it wants.
  mockServer({ 'POST /auth/login': () => new Promise<Response>((resolve) => (respond = resolve)) });
  const pendingLogin = store.dispatch(login('ada@club.test', 'secret'));
  // Has to finish before the response is released, so that the session check in `runLogin` runs
  // after the change of club. It then throws before `setAuthData`, and no token of the old club is
  // stored.
  await store.dispatch(changeProvider({ appName: 'Other' } as AppData, 'OTHER1'));
  respond(new Response(JSON.stringify(tokens)));
  await pendingLogin;
  expect(await vyrAuthDataManager.getAccessToken()).toBe('');
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.NOT_SEARCHED);
});

/**
 * Creates a new response for each request, because the body of a `Response` can be read only once.
 */
const createExpiredPasswordResponse = () =>
  createErrorResponse(401, { errorCode: 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID' });

it('logs the member out if the server reports that the password has expired', async () => {
  mockServer({ 'POST /auth/login': tokens, 'GET /customers/42': createExpiredPasswordResponse });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  // The caller still gets the error, so it is caught here. The test dispatches no logout itself:
  // the refused request has to cause it.
  await CustomersService.getCustomer(42).catch(() => 'refused');
  expect(store.getState().auth).toMatchObject({ customerId: null, errorMessage: 'USER_CREDENTIALS_HAVE_EXPIRED' });
});

// Two requests start under the first login. One is refused at once and ends that login; the other
// is refused only after the second login. Both logins get the token 'mine', so the value of the
// token can't show which login a response belongs to.
it('keeps a member logged in if a late response reports that the previous password had expired', async () => {
  let respondLate = (_: Response) => {};
  mockServer({
    'POST /auth/login': tokens,
    'GET /customers/42': createExpiredPasswordResponse,
    'GET /customers/42/devices': () => new Promise<Response>((resolve) => (respondLate = resolve)),
  });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  // Not awaited, because the response comes only after the next login. The `catch` is attached at
  // once, so that the rejection is never unhandled.
  const late = CustomersService.getCustomerDevices(42).catch(() => 'refused');
  await CustomersService.getCustomer(42).catch(() => 'refused'); // logs the member out
  await store.dispatch(login('ada@club.test', 'a new secret'));
  respondLate(createExpiredPasswordResponse());
  // Waits until the late refusal has been processed. Otherwise the checks below could pass before
  // it had any effect.
  expect(await late).toBe('refused');
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.GOT_FROM_REQUEST);
  expect(await vyrAuthDataManager.getAccessToken()).toBe('mine');
});

/**
 * Contains the `refresh_token` from `tokens`, so the two must be changed together.
 */
const renewalRequest = 'POST /oauth/access_token?grant_type=refresh_token&refresh_token=next';
/** Sends a request for which the app must renew the login first. */
const requestWithExpiredToken = async () => {
  // Replaces the stored login with one that expired 1 ms after the start of 1970. The store isn't
  // touched, so the member stays logged in there.
  await vyrAuthDataManager.setAuthData(createAuthData({ expiresAt: 1 }));
  // Not awaited, because a test may hold back the response to the renewal, and this request would
  // then wait for it.
  void CustomersService.getCustomer(42).catch(() => {});
  // Lets the promise callbacks that are already queued run first, so that the renewal has been
  // sent when this function returns.
  await new Promise(setImmediate);
};

it('logs the member out if the server refuses to renew the login', async () => {
  mockServer({ 'POST /auth/login': tokens, [renewalRequest]: () => createErrorResponse(400) });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  await requestWithExpiredToken();
  expect(store.getState().auth).toMatchObject({ customerId: null, errorMessage: 'LOGIN_HAS_ENDED' });
});

it('keeps a member logged in if a late response refuses to renew their previous login', async () => {
  let respondLate = (_: Response) => {};
  const requests = mockServer({
    'POST /auth/login': tokens,
    [renewalRequest]: () => new Promise<Response>((resolve) => (respondLate = resolve)),
  });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  await requestWithExpiredToken();
  await store.dispatch(login('ada@club.test', 'secret'));
  respondLate(createErrorResponse(400));
  // The request that caused the renewal was discarded, so there is no promise to await. This gives
  // the app time to handle the late refusal.
  await new Promise(setImmediate);
  // Proves that a renewal was sent. Without it, the test would also pass if the late response
  // never existed.
  expect(requests).toContain(renewalRequest);
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.GOT_FROM_REQUEST);
});

// The login is renewed only if the refused data belongs to the member who is logged in. The ids
// are compared as numbers, so '042' matches 42. A refusal for member 41 says nothing about the
// login of member 42.
it.each([
  { username: '42', owner: 42, isRenewed: true },
  { username: '042', owner: 42, isRenewed: true },
  { username: '42', owner: 41, isRenewed: false },
])(
  'renews the login of member $username after a refused request for the data of member $owner: $isRenewed',
  async (row) => {
    // Used up in order: the first request for the data is refused, and the repeated one succeeds.
    // For owner 41 nothing is repeated, and the second response is left over.
    const responses = [createErrorResponse(401), new Response(JSON.stringify({ id: row.owner }))];
    const data = `GET /customers/${row.owner}`;
    const newTokens = { ...tokens, username: row.username };
    const requests = mockServer({
      'POST /auth/login': newTokens,
      [renewalRequest]: newTokens,
      [data]: () => responses.shift(),
    });
    const store = await restoreStore();
    await store.dispatch(login('ada@club.test', 'secret'));
    await CustomersService.getCustomer(row.owner).catch(() => {});
    // For owner 42 this gives four requests: login, data, renewal, data. For owner 41 it gives
    // two: login and data.
    expect(requests).toEqual(['POST /auth/login', data, ...(row.isRenewed ? [renewalRequest, data] : [])]);
    // Holds in every row: a refusal that doesn't lead to a renewal must not log the member out
    // either.
    expect(store.getState().auth.customerId).toBe(42);
  },
);

it('clears the customer id and the stored login after a logout', async () => {
  const store = createReduxStore();
  await vyrAuthDataManager.setAuthData(createAuthData());
  await store.dispatch(handleAccessToken());
  await store.dispatch(logout());
  expect(store.getState().auth).toMatchObject({ tokenStatus: TokenStatus.CLEARED, customerId: null });
  // Reads the storage directly, to show that the entry itself is gone from the phone.
  expect(await secureStorage.getItem('AUTH_DATA')).toBeNull();
});

// The PUT request never gets a response, so only `lastPasswordChangedTime` can show whether the
// password was saved. The times are compared as points in time: '09:00:00.000Z' and '09:00:00Z'
// are different strings but the same moment, so that row counts as not saved.
it.each([
  {
    savedOrNot: 'saved',
    situation: 'its change time is newer than before',
    timeBefore: '2024-01-01T09:00:00.000Z',
    timeAfter: '2024-03-01T09:00:00.000Z',
  },
  {
    savedOrNot: 'not saved',
    situation: 'its change time is the same as before',
    timeBefore: '2024-01-01T09:00:00.000Z',
    timeAfter: '2024-01-01T09:00:00Z',
  },
  {
    savedOrNot: 'not saved',
    situation: 'its change time is missing',
    timeBefore: '2024-01-01T09:00:00.000Z',
    timeAfter: undefined,
  },
  {
    savedOrNot: 'not saved',
    situation: 'its change time was missing before, and is old',
    timeBefore: undefined,
    timeAfter: '2024-03-01T09:00:00.000Z',
  },
  {
    savedOrNot: 'saved',
    situation: 'its change time was missing before, and is recent',
    timeBefore: undefined,
    timeAfter: dayjs().format(),
  },
  {
    savedOrNot: 'not saved',
    situation: 'there was no profile to compare with',
    timeBefore: null,
    timeAfter: '2024-03-01T09:00:00.000Z',
  },
])('reports a new password as $savedOrNot after a lost response if $situation', async (row) => {
  const member = (lastPasswordChangedTime?: string) => ({ id: 42, lastPasswordChangedTime });
  const store = createReduxStore();
  // Null means that no profile was fetched at all, and undefined that the profile lacks the time.
  // Only in the second case does the limit of 24 hours apply.
  if (row.timeBefore !== null) {
    mockServer({ 'GET /customers/42': member(row.timeBefore) });
    await store.dispatch(fetchCustomerProfile(42));
  }
  // Set up after the first fetch, so that the store keeps the old time while the server already
  // reports the new one.
  mockServer({
    'PUT /customers/42': () => Promise.reject(new Error('offline')),
    'GET /customers/42': member(row.timeAfter),
  });
  await store.dispatch(updateCustomer({ password: 'a new secret' }, 42));
  expect(store.getState().auth.isUpdateCustomerSuccess).toBe(row.savedOrNot === 'saved');
});

it("shows the server's errors next to the form's fields, and then reports the update as failed", async () => {
  const store = createReduxStore();
  const fieldErrors = [
    { field: 'email', errorCode: 'FIELD_MANDATORY' },
    { field: 'mobilePhone', errorCode: 'NUMBER_DIGITS_MIN', minDigits: 5 },
  ];
  mockServer({ 'PUT /customers/42': () => createErrorResponse(400, { errorCode: 'INVALID_INPUT', fieldErrors }) });
  // Checks the order at the moment of the call: the fields get their errors while the update still
  // counts as loading, before the failure reaches the store.
  const setFieldError = jest.fn(() => expect(store.getState().auth.isUpdateCustomerLoading).toBe(true));
  await store.dispatch(updateCustomer({ email: '' }, 42, setFieldError, t));
  expect(setFieldError.mock.calls).toEqual([
    ['email', t('errors:FIELD_MANDATORY')],
    ['mobilePhone', t('errors:NUMBER_DIGITS_MIN', { minDigits: 5 })],
  ]);
  // `updateCustomer` rethrows the error after it has filled the fields, so the form also gets the
  // general code.
  expect(store.getState().auth).toMatchObject({ customerUpdateError: 'INVALID_INPUT', isUpdateCustomerSuccess: false });
});
