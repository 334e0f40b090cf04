import { connectApi } from '@/foundation/api/connection';

export const clubAddress = 'https://club.test';

/** For tests: answers each request as listed under "GET /path", refuses all others, and gives the list of what was asked. */
export const serve = (answers: Record<string, unknown>) => {
  const asked: string[] = [];
  connectApi({ getApiUrl: () => clubAddress, getLanguage: () => null, onPasswordExpired: async () => {} });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = `${init?.method} ${String(address).replace(clubAddress, '')}`;
    asked.push(request);
    return request in answers
      ? new Response(JSON.stringify(answers[request]))
      : new Response('{"errorCode":"REFUSED"}', { status: 400 });
  });
  return asked;
};
