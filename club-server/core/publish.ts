import { privateFields } from '../records';
import { Reply } from './reply';

/** Addresses that lead to this server are kept without its origin. */
const addressFields = new Set(['contentUrl', 'documentUrl', 'url', 'api3Url']);

/** Writes records for the app: without what is private, and with addresses that work for the sender. */
export function publish(answer: unknown, origin: string, status = 200): Reply {
  if (answer instanceof Reply) return answer;
  const body = JSON.stringify(answer ?? {}, (key, value) => {
    if (privateFields.has(key)) return undefined;
    return addressFields.has(key) && typeof value === 'string' && value.startsWith('/') ? origin + value : value;
  });
  return new Reply(body, { 'content-type': 'application/json' }, status);
}
