import { URL } from 'node:url';
import { refuseField } from '../core/httpErrors';
import { text } from '../core/parseFields';

const loopback = ['localhost', '127.0.0.1', '[::1]'];

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** Where a page may send the member when it ends: to this machine, or to where the request came from. */
export const returnAddress = (origin: string) => (value: unknown, field: string) => {
  const address = text(value, field);
  const { protocol = '', hostname = '' } = parse(address) ?? {};
  const hosts = [...loopback, parse(origin)?.hostname];
  return /^https?:$/.test(protocol) && hosts.includes(hostname) ? address : refuseField(field, 'FIELD_INVALID_TYPE');
};

/** An address with keys at its end, written as a browser would send it. */
export function withKeys(address: string, keys: string) {
  const joined = keys ? `${address}${address.includes('?') ? '&' : '?'}${keys}` : address;
  return new URL(joined).href;
}
