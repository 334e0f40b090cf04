import { URL } from 'node:url';
import { throwFieldError } from '../core/httpErrors';
import { text } from '../core/parseFields';

const loopbackHosts = ['localhost', '127.0.0.1', '[::1]'];

function parseUrl(url: string) {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** Returns a parser for the URL to which a page redirects in the end. It only accepts URLs on this machine or on the
 * host that the request was sent to, so that a link can't lead members to a foreign site. */
export const createReturnUrlParser = (origin: string) => (value: unknown, field: string) => {
  const url = text(value, field);
  const { protocol = '', hostname = '' } = parseUrl(url) ?? {};
  const allowedHosts = [...loopbackHosts, parseUrl(origin)?.hostname];
  return /^https?:$/.test(protocol) && allowedHosts.includes(hostname)
    ? url
    : throwFieldError(field, 'FIELD_INVALID_TYPE');
};

/** Appends query parameters to a URL, and encodes the URL as a browser would. */
export function appendQuery(url: string, query: string) {
  const fullUrl = query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
  return new URL(fullUrl).href;
}
