import { fetchCustomerProfile } from '@/features/accounts/store/customer/operations';
import { secureStorage } from '@/platform/secureStorage';
import type { AuthData } from '../../api/AuthDataManager';
import { CustomersService } from '../../api/CustomersService';
import { vyrAuthDataManager } from '../../api/login';
import { refuse, serve } from '../../api/mockServer';
import type { AppData } from '../../models/AppData';
import { restoreStore } from '../../startup/restoreStore';
import { dayjs } from '../../util/dayjs';
import { getTranslate } from '../../util/translator';
import { changeProvider } from '../app/operations';
import { createReduxStore } from '../store';
import { handleAccessToken, handleForgotPassword, login, logout, updateCustomer } from './operations';
import { TokenStatus } from './reducer';

const tokens = { username: '42', access_token: 'mine', refresh_token: 'next', expires_in: 3600 };
const stored = (login: Partial<AuthData> = {}): AuthData => ({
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
  await vyrAuthDataManager.clear();
});

it('keeps a login for the next start, and remembers when it ends', async () => {
  const store = createReduxStore();
  serve({ 'POST /auth/login': tokens });
  const askedAt = Date.now();
  await store.dispatch(login('ada@club.test', 'secret'));
  expect(store.getState().auth).toMatchObject({ customerId: 42, tokenStatus: TokenStatus.GOT_FROM_REQUEST });
  const kept = JSON.parse((await secureStorage.getItem('AUTH_DATA')) ?? '');
  expect(kept).toEqual(stored({ expiresAt: expect.any(Number) }));
  expect(kept.expiresAt - askedAt).toBeGreaterThanOrEqual(3600000);
});

it.each([
  { refusal: 'a refusal without a reason', answer: () => refuse(401), code: 'INCORRECT_CREDENTIALS_TRY_AGAIN' },
  {
    refusal: 'a refusal with a reason',
    answer: () => refuse(401, { errorCode: 'USER_CREDENTIALS_ARE_INVALID', wrongLoginAttempts: 2 }),
    code: 'USER_CREDENTIALS_ARE_INVALID',
    options: { wrongLoginAttempts: 2 },
  },
  { refusal: 'a broken server', answer: () => refuse(500), code: 'SOMETHING_WENT_WRONG' },
  { refusal: 'a network away', answer: () => Promise.reject(new Error('offline')), code: 'SOMETHING_WENT_WRONG' },
])('tells $refusal as $code', async ({ answer, code, options = {} }) => {
  const store = createReduxStore();
  serve({ 'POST /auth/login': answer });
  await store.dispatch(login('ada@club.test', 'wrong'));
  expect(store.getState().auth).toMatchObject({
    tokenStatus: TokenStatus.REQUEST_FAILED,
    errorMessage: code,
    errorMessageOptions: options,
  });
});

it('asks the club nothing while something is left to fill in', async () => {
  const store = createReduxStore();
  const asked = serve({});
  await store.dispatch(login('ada@club.test', ''));
  await store.dispatch(handleForgotPassword('   '));
  expect(store.getState().auth).toMatchObject({
    errorMessage: 'CUSTOM_MISSING_LOGIN_CREDENTIALS',
    forgotPasswordErrorMessage: 'CUSTOM_MISSING_EMAIL',
  });
  expect(asked).toEqual([]);
});

it.each([
  { what: 'a login', kept: stored(), status: TokenStatus.FOUND, waitingCustomerId: 42 },
  {
    what: 'a login that has run out',
    kept: stored({ expiresAt: 1 }),
    status: TokenStatus.FOUND,
    waitingCustomerId: 42,
  },
  {
    what: 'a login of nobody',
    kept: stored({ username: '0' }),
    status: TokenStatus.NOT_FOUND,
    waitingCustomerId: null,
  },
  { what: 'no login', kept: stored({ accessToken: '' }), status: TokenStatus.NOT_FOUND, waitingCustomerId: null },
])('finds $what at the start, and signs nobody in yet: $status', async ({ kept, status, waitingCustomerId }) => {
  const store = createReduxStore();
  serve({});
  await vyrAuthDataManager.setAuthData(kept);
  await store.dispatch(handleAccessToken());
  expect(store.getState().auth).toMatchObject({ tokenStatus: status, waitingCustomerId, customerId: null });
});

it('keeps no login that the club grants while the member changes to another club', async () => {
  const store = createReduxStore();
  let grant = (_: Response) => {};
  serve({ 'POST /auth/login': () => new Promise<Response>((resolve) => (grant = resolve)) });
  const asked = store.dispatch(login('ada@club.test', 'secret'));
  await store.dispatch(changeProvider({ appName: 'Other' } as AppData, 'OTHER1'));
  grant(new Response(JSON.stringify(tokens)));
  await asked;
  expect(await vyrAuthDataManager.getAccessToken()).toBe('');
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.NOT_SEARCHED);
});

it('ends the login of an expired password, but never that of who has logged in since', async () => {
  const expired = () => refuse(401, { errorCode: 'USER_PASSWORD_HAS_EXPIRED_ACCESS_TOKEN_NO_LONGER_VALID' });
  let answerLate = (_: Response) => {};
  serve({
    'POST /auth/login': tokens,
    'GET /customers/42': expired,
    'GET /customers/42/devices': () => new Promise<Response>((resolve) => (answerLate = resolve)),
  });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  const late = CustomersService.getCustomerDevices(42).catch(() => 'refused');
  await CustomersService.getCustomer(42).catch(() => 'refused');
  expect(store.getState().auth).toMatchObject({ customerId: null, errorMessage: 'USER_CREDENTIALS_HAVE_EXPIRED' });

  await store.dispatch(login('ada@club.test', 'a new secret'));
  answerLate(expired());
  expect(await late).toBe('refused');
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.GOT_FROM_REQUEST);
  expect(await vyrAuthDataManager.getAccessToken()).toBe('mine');
});

it('ends a login that is not renewed, but never that of who has logged in since', async () => {
  let answerLate = (_: Response) => {};
  const renewal = jest.fn(() => new Promise<Response>((resolve) => (answerLate = resolve)));
  serve({
    'POST /auth/login': tokens,
    'POST /oauth/access_token?grant_type=refresh_token&refresh_token=next': renewal,
  });
  const store = await restoreStore();
  const askWithOldToken = async () => {
    await vyrAuthDataManager.setAuthData(stored({ expiresAt: 1 }));
    void CustomersService.getCustomer(42).catch(() => {});
    await new Promise(setImmediate);
  };
  await store.dispatch(login('ada@club.test', 'secret'));
  await askWithOldToken();
  await store.dispatch(login('ada@club.test', 'secret'));
  answerLate(refuse(400));
  await new Promise(setImmediate);
  expect(store.getState().auth.tokenStatus).toBe(TokenStatus.GOT_FROM_REQUEST);

  await askWithOldToken();
  answerLate(refuse(400));
  await new Promise(setImmediate);
  expect(store.getState().auth).toMatchObject({ customerId: null, errorMessage: 'LOGIN_HAS_ENDED' });
  expect(renewal).toHaveBeenCalledTimes(2);
});

it.each([
  { username: '42', owner: 42, isRenewed: true },
  { username: '042', owner: 42, isRenewed: true },
  { username: '42', owner: 41, isRenewed: false },
])('renews the login of $username when the data of member $owner are refused: $isRenewed', async (row) => {
  const renewal = 'POST /oauth/access_token?grant_type=refresh_token&refresh_token=next';
  const answers = [refuse(401), new Response(JSON.stringify({ id: row.owner }))];
  const data = `GET /customers/${row.owner}`;
  const granted = { ...tokens, username: row.username };
  const asked = serve({ 'POST /auth/login': granted, [renewal]: granted, [data]: () => answers.shift() });
  const store = await restoreStore();
  await store.dispatch(login('ada@club.test', 'secret'));
  await CustomersService.getCustomer(row.owner).catch(() => {});
  expect(asked).toEqual(['POST /auth/login', data, ...(row.isRenewed ? [renewal, data] : [])]);
  expect(store.getState().auth.customerId).toBe(42);
});

it('forgets the member at logout', async () => {
  const store = createReduxStore();
  await vyrAuthDataManager.setAuthData(stored());
  await store.dispatch(handleAccessToken());
  await store.dispatch(logout());
  expect(store.getState().auth).toMatchObject({ tokenStatus: TokenStatus.CLEARED, customerId: null });
  expect(await secureStorage.getItem('AUTH_DATA')).toBeNull();
});

it.each([
  { known: '2024-01-01T09:00:00.000Z', now: '2024-03-01T09:00:00.000Z', isSaved: true },
  { known: '2024-01-01T09:00:00.000Z', now: '2024-01-01T09:00:00Z', isSaved: false },
  { known: '2024-01-01T09:00:00.000Z', now: undefined, isSaved: false },
  { known: undefined, now: '2024-03-01T09:00:00.000Z', isSaved: false },
  { known: undefined, now: dayjs().format(), isSaved: true },
  { known: null, now: '2024-03-01T09:00:00.000Z', isSaved: false }, // no profile to compare with
])(
  'believes in a new password whose answer was lost, after $known, when the last is of $now: $isSaved',
  async (row) => {
    const member = (lastPasswordChangedTime?: string) => ({ id: 42, lastPasswordChangedTime });
    const store = createReduxStore();
    if (row.known !== null) {
      serve({ 'GET /customers/42': member(row.known) });
      await store.dispatch(fetchCustomerProfile(42));
    }
    serve({ 'PUT /customers/42': () => Promise.reject(new Error('offline')), 'GET /customers/42': member(row.now) });
    await store.dispatch(updateCustomer({ password: 'a new secret' }, 42));
    expect(store.getState().auth.isUpdateCustomerSuccess).toBe(row.isSaved);
  },
);

it('tells the form about each refused field before it reports the failure', async () => {
  const store = createReduxStore();
  const fieldErrors = [
    { field: 'email', errorCode: 'FIELD_MANDATORY' },
    { field: 'mobilePhone', errorCode: 'NUMBER_DIGITS_MIN', minDigits: 5 },
  ];
  serve({ 'PUT /customers/42': () => refuse(400, { errorCode: 'INVALID_INPUT', fieldErrors }) });
  const setFieldError = jest.fn(() => expect(store.getState().auth.isUpdateCustomerLoading).toBe(true));
  await store.dispatch(updateCustomer({ email: '' }, 42, setFieldError, t));
  expect(setFieldError.mock.calls).toEqual([
    ['email', t('errors:FIELD_MANDATORY')],
    ['mobilePhone', t('errors:NUMBER_DIGITS_MIN', { minDigits: 5 })],
  ]);
  expect(store.getState().auth).toMatchObject({ customerUpdateError: 'INVALID_INPUT', isUpdateCustomerSuccess: false });
});
