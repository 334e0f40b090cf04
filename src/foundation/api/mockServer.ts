import { connectApi } from './connection';

export const clubAddress = 'https://club.test';

type Answer = () => Response | Promise<Response>;

export const refuse = (status: number, body: object = {}) => new Response(JSON.stringify(body), { status });

/** For tests: answers each request as listed under "GET /path", refuses all others, and gives the list of what was
 * asked. An answer that is no plain record, or that takes its time, is listed as a function. */
export const serve = (answers: Record<string, unknown>) => {
  const asked: string[] = [];
  connectApi({
    getApiUrl: () => clubAddress,
    getLanguage: () => null,
    isMemberIn: () => true,
    onLoginEnded: async () => {},
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = `${init?.method} ${String(address).replace(clubAddress, '')}`;
    asked.push(request);
    const answer = answers[request];
    if (typeof answer === 'function') return (answer as Answer)();
    return request in answers ? new Response(JSON.stringify(answer)) : refuse(400, { errorCode: 'REFUSED' });
  });
  return asked;
};
