import type { ServerResponse } from 'node:http';

/** What goes out. Header names are in lower case. */
export class Reply {
  constructor(
    readonly body: string | Buffer,
    readonly headers: Record<string, string>,
    readonly status = 200,
  ) {}
}

export const json = (value: unknown, status = 200) =>
  new Reply(JSON.stringify(value ?? {}), { 'content-type': 'application/json' }, status);

export const html = (body: string) => new Reply(body, { 'content-type': 'text/html; charset=utf-8' });

export const file = (body: Buffer, type: string) => new Reply(body, { 'content-type': type });

/** Sends a browser on after a button was pressed. */
export const redirect = (address: string) => new Reply('', { location: address }, 303);

export function send(response: ServerResponse, { body, headers, status }: Reply) {
  response.writeHead(status, { ...headers, 'content-length': Buffer.byteLength(body) }).end(body);
}
