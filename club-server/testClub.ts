import { Agent, request as httpRequest, type IncomingHttpHeaders } from 'node:http';
import { startClubServer } from './startClubServer';

type Sent = { body?: unknown; token?: string; headers?: Record<string, string> };
type Answered = { status: number | undefined; headers: IncomingHttpHeaders; text: string };

const agent = new Agent({ keepAlive: true });

/** The tests run as on a phone, where `fetch` is not Node's. */
const send = (method: string, address: string, headers: Record<string, string>, body = ''): Promise<Answered> =>
  new Promise((resolve, reject) => {
    const request = httpRequest(address, { agent, method, headers }, (response) => {
      const chunks: Buffer[] = [];
      response.on('data', (chunk: Buffer) => chunks.push(chunk));
      response.on('end', () => {
        resolve({ status: response.statusCode, headers: response.headers, text: Buffer.concat(chunks).toString() });
      });
    });
    request.on('error', reject);
    request.end(body);
  });

/** A Wednesday morning. */
export const testTime = '2025-03-05T09:00:00.000Z';

/** Gives the tests of a file a club of their own, laid anew for each test. */
export function openTestClub() {
  let club: Awaited<ReturnType<typeof startClubServer>>;
  beforeAll(async () => {
    club = await startClubServer({ now: testTime });
  });
  beforeEach(() => control('POST', '/reset', { now: testTime }));
  afterAll(() => club.stop());

  const request = async (method: string, path: string, { body, token, headers }: Sent = {}) => {
    const sent = { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }), ...headers };
    const { text, ...answer } = await send(method, new URL(path, club.address).href, sent, JSON.stringify(body));
    return { ...answer, body: answer.headers['content-type'] === 'application/json' ? JSON.parse(text) : text };
  };
  /** Paths as in the log: below the API's base address. */
  const ask = (method: string, path: string, sent?: Sent) => request(method, `/vyronline/api/ver3${path}`, sent);
  const control = (method: string, path: string, body?: unknown) => request(method, `/club-control${path}`, { body });
  const logIn = async (name: string): Promise<string> => {
    const login = { username: `${name}@otter.test`, password: 'Sunny-Day-7' };
    return (await ask('POST', '/auth/login', { body: login })).body.access_token;
  };
  return { request, ask, control, logIn };
}
