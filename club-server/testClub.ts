import { Agent, request as httpRequest, type IncomingHttpHeaders } from 'node:http';
import { startClubServer } from './startClubServer';

type RequestOptions = { body?: unknown; token?: string; headers?: Record<string, string> };
type TestResponse = { status: number | undefined; headers: IncomingHttpHeaders; text: string };

const agent = new Agent({ keepAlive: true });

/** Uses Node's HTTP client, because the Jest preset replaces Node's `fetch`. */
const sendRequest = (method: string, url: string, headers: Record<string, string>, body = ''): Promise<TestResponse> =>
  new Promise((resolve, reject) => {
    const request = httpRequest(url, { agent, method, headers }, (response) => {
      const chunks: Buffer[] = [];
      response.on('data', (chunk: Buffer) => chunks.push(chunk));
      response.on('end', () => {
        resolve({ status: response.statusCode, headers: response.headers, text: Buffer.concat(chunks).toString() });
      });
    });
    request.on('error', reject);
    request.end(body);
  });

/** A Wednesday, 10:00 in the clubs' time zone. */
export const testTime = '2025-03-05T09:00:00.000Z';

/** Starts a demo club for the tests in a file, resets it before each test, and returns functions that call it. */
export function setUpTestClub() {
  let server: Awaited<ReturnType<typeof startClubServer>>;
  beforeAll(async () => {
    server = await startClubServer({ now: testTime });
  });
  beforeEach(() => callControlApi('POST', '/reset', { now: testTime }));
  afterAll(() => server.stop());

  const request = async (method: string, path: string, { body, token, headers }: RequestOptions = {}) => {
    const allHeaders = {
      'content-type': 'application/json',
      ...(token && { authorization: `Bearer ${token}` }),
      ...headers,
    };
    const { text, ...response } = await sendRequest(
      method,
      new URL(path, server.address).href,
      allHeaders,
      JSON.stringify(body),
    );
    return { ...response, body: response.headers['content-type'] === 'application/json' ? JSON.parse(text) : text };
  };
  /** `path` is relative to the API's base path, as in the request log. */
  const callApi = (method: string, path: string, options?: RequestOptions) =>
    request(method, `/vyronline/api/ver3${path}`, options);
  const callControlApi = (method: string, path: string, body?: unknown) =>
    request(method, `/club-control${path}`, { body });
  const logIn = async (name: string): Promise<string> => {
    const credentials = { username: `${name}@otter.test`, password: 'Sunny-Day-7' };
    return (await callApi('POST', '/auth/login', { body: credentials })).body.access_token;
  };
  return { request, callApi, callControlApi, logIn };
}
