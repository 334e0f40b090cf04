import { connectApi } from './connection';

export const MOCK_SERVER_URL = 'https://club.test';

type CreateResponse = () => Response | Promise<Response>;

export const createErrorResponse = (status: number, body: object = {}) =>
  new Response(JSON.stringify(body), { status });

/** Replaces the server in tests. `responses` maps requests such as "GET /path" to the body of the response, or to a
 * function that creates a `Response`. All other requests fail with status 400. Returns the growing list of requests. */
export const mockServer = (responses: Record<string, unknown>) => {
  const requests: string[] = [];
  connectApi({
    getApiUrl: () => MOCK_SERVER_URL,
    getLanguage: () => null,
    isMemberLoggedIn: () => true,
    onLoginEnded: async () => {},
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const request = `${init?.method} ${String(url).replace(MOCK_SERVER_URL, '')}`;
    requests.push(request);
    const response = responses[request];
    if (typeof response === 'function') return (response as CreateResponse)();
    return request in responses
      ? new Response(JSON.stringify(response))
      : createErrorResponse(400, { errorCode: 'REFUSED' });
  });
  return requests;
};
