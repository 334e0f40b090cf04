/*
 * Tests the path of a request from its headers and URL to the extracted data, through a small
 * subclass of the base service. `fetch` and the auth provider are mocks, so the tests see what is
 * sent and decide what comes back. Each queued response serves one `fetch` call, in order, so a
 * test must queue one for every request it expects, including a retry. The tables near the end run
 * the same bodies through all the extracting functions.
 */
import { getErrorMessage, SOMETHING_WENT_WRONG } from '../util/errors';
import { ApiError } from './ApiError';
import {
  BaseApiService,
  extractDataFromResponse,
  extractList,
  extractRecord,
  type RequestOptions,
} from './BaseApiService';
import { connectApi } from './connection';
import type { QueryParams } from './urls';

const getToken = jest.fn(async () => 'token');
const renewRefusedToken = jest.fn(async () => 'new');
const endLogin = jest.fn();
const onAuthFailure = jest.fn();

class LockersApi extends BaseApiService {
  protected override authProvider = {
    getToken,
    renewRefusedToken,
    createRenewalCheck: () => () => true,
    endLogin,
    createAuthFailureHandler: () => onAuthFailure,
  };
  getLockers = (path = '/lockers', params?: QueryParams) => this.get(path, params);
  returnLocker = () => this.delete('/lockers/1');
  getOwnLockers = (options?: RequestOptions) => this.getWithAuth('/lockers', undefined, options);
}

/**
 * The base URL ends with a slash, so the URL test also shows that joining it with `/lockers` or
 * `lockers` gives a single slash.
 */
const lockers = new LockersApi('https://club.test/api/');
const fetch = jest.spyOn(globalThis, 'fetch');
const mockResponse = (status: number, body: string) => fetch.mockResolvedValueOnce(new Response(body, { status }));
const setLanguage = (language: string | null) =>
  connectApi({
    getApiUrl: () => null,
    getLanguage: () => language,
    isMemberLoggedIn: () => true,
    onLoginEnded: async () => {},
  });

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so `getToken` still returns `token`.
  // Queued responses stay as well.
  jest.clearAllMocks();
  setLanguage('sv-SE');
});

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
const pdf = { Accept: 'application/pdf', 'Content-Type': 'application/pdf' };

// The second case sets every header to show which source wins: the options replace the default
// content types, but the token, the language and `no-cache` are applied after the options and
// replace their values.
it.each([
  { given: 'no options', options: {}, headers: { ...json, Authorization: 'Bearer token', 'Accept-Language': 'sv-SE' } },
  {
    given: 'options for all headers',
    options: {
      headers: { ...pdf, Authorization: 'Basic', 'Accept-Language': 'th', 'Cache-Control': 'x' },
      noCache: true,
    },
    headers: { ...pdf, Authorization: 'Bearer token', 'Accept-Language': 'sv-SE', 'Cache-Control': 'no-cache' },
  },
])(
  'options can replace the content type of a request, but not its token or language ($given)',
  async ({ options, headers }) => {
    mockResponse(200, '[]');
    await lockers.getOwnLockers(options);
    expect(fetch.mock.lastCall?.[1]?.headers).toEqual(headers);
  },
);

it('sends no language if none is set, and no token if it cannot be read from the phone', async () => {
  setLanguage(null);
  // This is a plain error, not an `ApiError`, so the request is still sent, only without the
  // `Authorization` header.
  getToken.mockRejectedValueOnce(new Error('locked'));
  mockResponse(200, '[]');
  await lockers.getOwnLockers();
  expect(fetch.mock.lastCall?.[1]?.headers).toEqual(json);
});

// The values `false` and 0 are sent, while null and undefined are left out. A path that already
// has a query gets the parameters after `&`, and the `&` within a value is encoded.
it.each([
  ['lockers', { free: false, size: 0, row: null, unit: undefined }, 'https://club.test/api/lockers?free=false&size=0'],
  ['/lockers?row=2', { name: 'a&b' }, 'https://club.test/api/lockers?row=2&name=a%26b'],
])('joins the path %s and the parameters %o into the URL %s', async (path, params, url) => {
  mockResponse(200, '[]');
  await lockers.getLockers(path, params);
  expect(fetch.mock.lastCall?.[0]).toBe(url);
});

it('reports only responses with status 401 to the auth provider', async () => {
  mockResponse(401, '{"errorCode":"EXPIRED"}');
  const refusal = { response: { status: 401, data: { errorCode: 'EXPIRED' } } };
  await expect(lockers.getLockers()).rejects.toMatchObject(refusal);
  mockResponse(403, '{}');
  await expect(lockers.getLockers()).rejects.toMatchObject({ response: { status: 403 } });
  // The outer list must match in length, so a report of the 403 response would make this fail.
  expect(onAuthFailure.mock.calls).toMatchObject([[refusal]]);
});

it.each([
  { responses: 'one refusal', refusals: 1, body: '{}', tokens: ['token', 'new'], endsLogin: false },
  {
    responses: 'two refusals, which end the login',
    refusals: 2,
    body: '{}',
    tokens: ['token', 'new'],
    endsLogin: true,
  },
  {
    responses: 'a refusal with an error code',
    refusals: 1,
    body: '{"errorCode":"EXPIRED"}',
    tokens: ['token'],
    endsLogin: false,
  },
])(
  'renews a refused token once, unless the response contains an error code: $responses',
  async ({ refusals, body, tokens, endsLogin }) => {
    for (let count = 0; count < refusals; count++) mockResponse(401, body);
    // The success comes after the refusals. With one refusal the retry receives it; with two, the
    // retry is refused as well and `endLogin` is called; with an error code there is no retry at
    // all.
    mockResponse(200, '[]');
    await lockers.getOwnLockers().catch(() => {});
    const sent = fetch.mock.calls.map(([, init]) => new Headers(init?.headers).get('Authorization'));
    expect(sent).toEqual(tokens.map((token) => `Bearer ${token}`));
    expect(endLogin).toHaveBeenCalledTimes(endsLogin ? 1 : 0);
    // Drops the success response that the last two cases leave unused. `clearAllMocks` would keep
    // it, and a later test would receive it.
    fetch.mockReset();
  },
);

it('sends no request while the login cannot be renewed', async () => {
  // Unlike an unreadable token, an `ApiError` from `getToken` is passed on before anything is
  // sent.
  getToken.mockRejectedValueOnce(new ApiError('The login could not be renewed', 'unanswered'));
  await expect(lockers.getOwnLockers()).rejects.toMatchObject({ isRequestError: true });
  expect(fetch).not.toHaveBeenCalled();
});

it('reports a general error if the server sends an HTML error page', async () => {
  mockResponse(502, '<h1>Bad gateway</h1>');
  const failure = await lockers.getLockers().catch((error: unknown) => error);
  // The body isn't JSON, so it is kept as text. The bad status is checked before the content, so
  // the error still holds the page.
  expect(failure).toMatchObject({ response: { status: 502, data: '<h1>Bad gateway</h1>' } });
  expect(getErrorMessage(failure).code).toBe(SOMETHING_WENT_WRONG);
});

const unusableResponse = { code: SOMETHING_WENT_WRONG, options: {} };
const loaders = {
  // This is a DELETE, so a single word such as "OK" is accepted. The other loaders use GET, where
  // any text but an empty one is an error.
  change: () => extractDataFromResponse(lockers.returnLocker()),
  /** A record that the server might not have, such as the card reader of a door. */
  optionalRecord: () => extractDataFromResponse(lockers.getLockers()),
  record: () => extractRecord<object>(lockers.getLockers() as Promise<never>),
  list: () => extractList<object>(lockers.getLockers() as Promise<never>),
};
/**
 * These are the usual outcomes for a body without a record. Each row spreads one of the two sets
 * and then overrides the kinds that differ, so `list: []` marks the bodies that count as an empty
 * list.
 */
const noContent = { change: undefined, optionalRecord: undefined, record: 'error', list: 'error' };
const unexpectedText = { ...noContent, change: 'error', optionalRecord: 'error' };
it.each([
  { ...unexpectedText, content: 'a web page', body: '\n<h1>Closed for maintenance</h1>' },
  { ...unexpectedText, content: 'a sentence', body: 'Closed for maintenance' },
  { ...unexpectedText, content: 'a word', body: 'OK', change: undefined },
  { ...unexpectedText, content: 'a word in quotes', body: '"OK"', change: undefined },
  { ...noContent, content: 'true', body: 'true' },
  { ...noContent, content: 'no body', body: '', list: [] },
  { ...noContent, content: 'null', body: 'null', list: [] },
  { ...noContent, content: 'an empty record', body: '{}' },
  { ...noContent, content: 'an empty list', body: '[]', list: [] },
  { ...noContent, content: 'a list with null entries', body: '[null,{"id":1}]', list: [{ id: 1 }] },
  {
    content: 'a record',
    body: '{"id":1}',
    change: { id: 1 },
    optionalRecord: { id: 1 },
    record: { id: 1 },
    list: 'error',
  },
])('accepts a response with $content only for the kinds of request that allow it', async ({ body, ...expected }) => {
  for (const kind of ['change', 'optionalRecord', 'record', 'list'] as const) {
    // Each loader sends one request and a response body can be read only once, so every kind needs
    // its own response.
    mockResponse(200, body);
    const outcome = await loaders[kind]().catch((error) => getErrorMessage(error));
    // The kind is part of the comparison, so that a failure shows which loader caused it.
    expect([kind, outcome]).toEqual([kind, expected[kind] === 'error' ? unusableResponse : expected[kind]]);
  }
});

it('removes null values from a response, except in the settings of a facility', async () => {
  mockResponse(200, '[{"id":1,"name":null,"days":[null,{"start":null,"end":"x"}],"settings":{"showPrice":null}}]');
  const [unit] = await extractList(lockers.getLockers() as Promise<never>);
  // `toStrictEqual` also fails if a field is present but undefined, so this proves that `name` and
  // `start` were deleted. `settings` keeps its null.
  expect(unit).toStrictEqual({ id: 1, days: [{ end: 'x' }], settings: { showPrice: null } });
});

it('fails if the server does not respond within 50 s', async () => {
  // Must come before the request, so that its timeout runs on the fake clock.
  jest.useFakeTimers();
  // This `fetch` settles only when its signal is aborted, as with a server that never answers.
  fetch.mockImplementationOnce(
    (_, init) =>
      new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  const settled = jest.fn();
  // Not awaited, because the request fails only once the clock is moved on below.
  lockers.getLockers().catch(settled);
  await jest.advanceTimersByTimeAsync(49999);
  expect(settled).not.toHaveBeenCalled();
  // 49999 ms + 1 ms reaches the limit of 50 s exactly.
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledWith(expect.objectContaining({ isRequestError: true, response: undefined }));
  jest.useRealTimers();
});
