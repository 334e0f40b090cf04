import type { IncomingMessage } from 'node:http';

export const API_BASE = '/vyronline/api/ver3';

/** An HTTP request whose body has been received and parsed. */
export type IncomingRequest = {
  method: string;
  path: string;
  search: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  /** The URL at which the sender reaches this server, for example `http://10.0.2.2:8080` in an Android emulator. URLs
   * in the response must begin with it. */
  origin: string;
  rawBody: string;
  /** Null if the request has no body, undefined if the body is invalid JSON. */
  body: unknown;
};

function receiveBody(request: IncomingMessage): Promise<string> {
  return new Promise((resolve, reject) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', () => resolve(Buffer.concat(chunks).toString()));
    request.on('error', reject);
  });
}

/** Parses a form or JSON. Returns null if there is no body, and undefined if the JSON is invalid. */
function parseBody(rawBody: string, contentType = ''): unknown {
  if (!rawBody) return null;
  if (contentType.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(rawBody));
  }
  try {
    return JSON.parse(rawBody);
  } catch {
    return undefined;
  }
}

export async function parseRequest(request: IncomingMessage): Promise<IncomingRequest> {
  const { method = 'GET', url = '/', headers } = request;
  const [path = '/', ...searchParts] = url.split('?'); // the query itself may contain question marks
  const search = searchParts.join('?');
  const rawBody = await receiveBody(request);
  return {
    method,
    path,
    search,
    query: Object.fromEntries(new URLSearchParams(search)),
    headers,
    origin: `http://${headers.host}`,
    rawBody,
    body: parseBody(rawBody, headers['content-type']),
  };
}

export const removeApiBase = (path: string) => (path.startsWith(`${API_BASE}/`) ? path.slice(API_BASE.length) : path);

/** In a pattern such as `/messages/*`, the `*` matches any single segment of the path. */
export function matchesPath(pattern: string, path: string) {
  const pathSegments = removeApiBase(path).split('/');
  const patternSegments = pattern.split('/');
  return (
    pathSegments.length === patternSegments.length &&
    patternSegments.every((segment, index) => segment === '*' || segment === pathSegments[index])
  );
}
