import { privateFields } from '../records';
import { Reply } from './responseData';

/** Addresses that lead to this server are kept without its origin. */
const addressFields = new Set(['contentUrl', 'documentUrl', 'url', 'api3Url']);

const isEmpty = (value: unknown) =>
  value === null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

type Options = {
  /** Where the sender reaches the club. */
  origin: string;
  status?: number;
  /** As some clubs do: no list without entries, and no field without a value. */
  leavesOutEmpty?: boolean;
};

/** Writes records for the app: without what is private, and with addresses that work for the sender. */
export function publish(answer: unknown, { origin, status = 200, leavesOutEmpty = false }: Options): Reply {
  if (answer instanceof Reply) return answer;
  const body = JSON.stringify(answer ?? {}, function (this: unknown, key, value) {
    if (privateFields.has(key)) return undefined;
    if (leavesOutEmpty && key !== '' && !Array.isArray(this) && isEmpty(value)) return undefined;
    return addressFields.has(key) && typeof value === 'string' && value.startsWith('/') ? origin + value : value;
  });
  return new Reply(body, { 'content-type': 'application/json' }, status);
}
