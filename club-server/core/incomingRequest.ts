import type { IncomingMessage } from 'node:http';

export const API_BASE = '/vyronline/api/ver3';

/** A request as it came, read once. */
export type Incoming = {
  method: string;
  path: string;
  search: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  /** How the sender reaches this server, so that addresses in the answer work there too. */
  origin: string;
  rawBody: string;
  /** Null without a body, undefined for one that cannot be read. */
  body: unknown;
};

function textOf(request: IncomingMessage): Promise<string> {
  return new Promise((resolve, reject) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', () => resolve(Buffer.concat(chunks).toString()));
    request.on('error', reject);
  });
}

function parse(rawBody: string, contentType = ''): unknown {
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

export async function readIncoming(request: IncomingMessage): Promise<Incoming> {
  const { method = 'GET', url = '/', headers } = request;
  const [path = '/', ...rest] = url.split('?');
  const search = rest.join('?');
  const rawBody = await textOf(request);
  return {
    method,
    path,
    search,
    query: Object.fromEntries(new URLSearchParams(search)),
    headers,
    origin: `http://${headers.host}`,
    rawBody,
    body: parse(rawBody, headers['content-type']),
  };
}

/** As tests name it: below the API's base address, or whole for other addresses. */
export const shortPath = (path: string) => (path.startsWith(`${API_BASE}/`) ? path.slice(API_BASE.length) : path);

/** `*` in a pattern stands for any one step. */
export function fitsPath(pattern: string, path: string) {
  const steps = shortPath(path).split('/');
  const wanted = pattern.split('/');
  return steps.length === wanted.length && wanted.every((step, index) => step === '*' || step === steps[index]);
}
