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

const resolveToken = jest.fn(async () => 'token');
const replaceToken = jest.fn(async () => 'new');
const endLogin = jest.fn();
const onAuthFailure = jest.fn();

class LockersApi extends BaseApiService {
  protected override authProvider = {
    getToken: resolveToken,
    replaceToken,
    expectRefusal: () => () => true,
    endLogin,
    expectAnswer: () => onAuthFailure,
  };
  getLockers = (path = '/lockers', params?: QueryParams) => this.get(path, params);
  returnLocker = () => this.delete('/lockers/1');
  getOwnLockers = (options?: RequestOptions) => this.getWithAuth('/lockers', undefined, options);
}

const lockers = new LockersApi('https://club.test/api/');
const fetch = jest.spyOn(globalThis, 'fetch');
const answer = (status: number, body: string) => fetch.mockResolvedValueOnce(new Response(body, { status }));
const speak = (language: string | null) =>
  connectApi({
    getApiUrl: () => null,
    getLanguage: () => language,
    isMemberIn: () => true,
    onLoginEnded: async () => {},
  });

beforeEach(() => {
  jest.clearAllMocks();
  speak('sv-SE');
});

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
const pdf = { Accept: 'application/pdf', 'Content-Type': 'application/pdf' };

it.each([
  { options: {}, headers: { ...json, Authorization: 'Bearer token', 'Accept-Language': 'sv-SE' } },
  {
    options: {
      headers: { ...pdf, Authorization: 'Basic', 'Accept-Language': 'th', 'Cache-Control': 'x' },
      noCache: true,
    },
    headers: { ...pdf, Authorization: 'Bearer token', 'Accept-Language': 'sv-SE', 'Cache-Control': 'no-cache' },
  },
])('sends $headers for $options', async ({ options, headers }) => {
  answer(200, '[]');
  await lockers.getOwnLockers(options);
  expect(fetch.mock.lastCall?.[1]?.headers).toEqual(headers);
});

it('sends no language before there is one, and no token when it cannot be had', async () => {
  speak(null);
  resolveToken.mockRejectedValueOnce(new Error('locked'));
  answer(200, '[]');
  await lockers.getOwnLockers();
  expect(fetch.mock.lastCall?.[1]?.headers).toEqual(json);
});

it.each([
  ['lockers', { free: false, size: 0, row: null, unit: undefined }, 'https://club.test/api/lockers?free=false&size=0'],
  ['/lockers?row=2', { name: 'a&b' }, 'https://club.test/api/lockers?row=2&name=a%26b'],
])('asks for %s with %o at %s', async (path, params, address) => {
  answer(200, '[]');
  await lockers.getLockers(path, params);
  expect(fetch.mock.lastCall?.[0]).toBe(address);
});

it('reports every answer 401 to the provider, and only those', async () => {
  answer(401, '{"errorCode":"EXPIRED"}');
  const refusal = { response: { status: 401, data: { errorCode: 'EXPIRED' } } };
  await expect(lockers.getLockers()).rejects.toMatchObject(refusal);
  answer(403, '{}');
  await expect(lockers.getLockers()).rejects.toMatchObject({ response: { status: 403 } });
  expect(onAuthFailure.mock.calls).toMatchObject([[refusal]]);
});

it.each([
  { refusals: 1, reason: '{}', tokens: ['token', 'new'], ends: false },
  { refusals: 2, reason: '{}', tokens: ['token', 'new'], ends: true },
  { refusals: 1, reason: '{"errorCode":"EXPIRED"}', tokens: ['token'], ends: false },
])('replaces a token refused with $reason once at the most', async ({ refusals, reason, tokens, ends }) => {
  for (let count = 0; count < refusals; count++) answer(401, reason);
  answer(200, '[]');
  await lockers.getOwnLockers().catch(() => {});
  const sent = fetch.mock.calls.map(([, init]) => new Headers(init?.headers).get('Authorization'));
  expect(sent).toEqual(tokens.map((token) => `Bearer ${token}`));
  expect(endLogin).toHaveBeenCalledTimes(ends ? 1 : 0);
  fetch.mockReset();
});

it('sends nothing under a login that cannot be renewed for now', async () => {
  resolveToken.mockRejectedValueOnce(new ApiError('The login could not be renewed', 'unanswered'));
  await expect(lockers.getOwnLockers()).rejects.toMatchObject({ isRequestError: true });
  expect(fetch).not.toHaveBeenCalled();
});

it('survives an error page that is no JSON', async () => {
  answer(502, '<h1>Bad gateway</h1>');
  const failure = await lockers.getLockers().catch((error: unknown) => error);
  expect(failure).toMatchObject({ response: { status: 502, data: '<h1>Bad gateway</h1>' } });
  expect(getErrorMessage(failure).code).toBe(SOMETHING_WENT_WRONG);
});

const wrong = { code: SOMETHING_WENT_WRONG, options: {} };
const read = {
  change: () => extractDataFromResponse(lockers.returnLocker()),
  /** Which may be none. */
  door: () => extractDataFromResponse(lockers.getLockers()),
  record: () => extractRecord<object>(lockers.getLockers() as Promise<never>),
  list: () => extractList<object>(lockers.getLockers() as Promise<never>),
};
const nothing = { change: undefined, door: undefined, record: 'refused', list: 'refused' };
const refused = { ...nothing, change: 'refused', door: 'refused' };
it.each([
  { ...refused, what: 'a web page', body: '\n<h1>Closed for maintenance</h1>' },
  { ...refused, what: 'a sentence', body: 'Closed for maintenance' },
  { ...refused, what: 'a word', body: 'OK', change: undefined },
  { ...refused, what: 'a word in quotes', body: '"OK"', change: undefined },
  { ...nothing, what: 'true', body: 'true' },
  { ...nothing, what: 'no body', body: '', list: [] },
  { ...nothing, what: 'null', body: 'null', list: [] },
  { ...nothing, what: 'an empty record', body: '{}' },
  { ...nothing, what: 'an empty list', body: '[]', list: [] },
  { ...nothing, what: 'a list with holes', body: '[null,{"id":1}]', list: [{ id: 1 }] },
  { what: 'a record', body: '{"id":1}', change: { id: 1 }, door: { id: 1 }, record: { id: 1 }, list: 'refused' },
])('believes $what, sent with a good status, only where it was asked for', async ({ body, ...expected }) => {
  for (const kind of ['change', 'door', 'record', 'list'] as const) {
    answer(200, body);
    const given = await read[kind]().catch((error) => getErrorMessage(error));
    expect([kind, given]).toEqual([kind, expected[kind] === 'refused' ? wrong : expected[kind]]);
  }
});

it('takes null for missing, but in the settings of a facility', async () => {
  answer(200, '[{"id":1,"name":null,"days":[null,{"start":null,"end":"x"}],"settings":{"showPrice":null}}]');
  const [unit] = await extractList(lockers.getLockers() as Promise<never>);
  expect(unit).toStrictEqual({ id: 1, days: [{ end: 'x' }], settings: { showPrice: null } });
});

it('gives up on a server that does not answer within 50 s', async () => {
  jest.useFakeTimers();
  fetch.mockImplementationOnce(
    (_, init) =>
      new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  const settled = jest.fn();
  lockers.getLockers().catch(settled);
  await jest.advanceTimersByTimeAsync(49999);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toHaveBeenCalledWith(expect.objectContaining({ isRequestError: true, response: undefined }));
  jest.useRealTimers();
});
