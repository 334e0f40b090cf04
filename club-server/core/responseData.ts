import type { ServerResponse } from 'node:http';

/** A response before it is sent. Header names must be in lower case. */
export class ResponseData {
  constructor(
    readonly body: string | Buffer,
    readonly headers: Record<string, string>,
    readonly status = 200,
  ) {}
}

export const jsonResponse = (value: unknown, status = 200) =>
  new ResponseData(JSON.stringify(value ?? {}), { 'content-type': 'application/json' }, status);

export const html = (body: string) => new ResponseData(body, { 'content-type': 'text/html; charset=utf-8' });

export const fileResponse = (body: Buffer, type: string) => new ResponseData(body, { 'content-type': type });

/** Sends the browser to another page after it has submitted a form. */
export const redirect = (address: string) => new ResponseData('', { location: address }, 303);

export function sendResponse(response: ServerResponse, { body, headers, status }: ResponseData) {
  response.writeHead(status, { ...headers, 'content-length': Buffer.byteLength(body) }).end(body);
}
