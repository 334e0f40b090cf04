import { privateFields } from '../records';
import { ResponseData } from './responseData';

/** Fields that contain URLs. URLs of this server are stored as paths, and get the server's origin only in responses. */
const urlFields = new Set(['contentUrl', 'documentUrl', 'url', 'api3Url']);

const isEmpty = (value: unknown) =>
  value === null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

type Options = {
  /** The URL at which the sender reaches this server. */
  origin: string;
  status?: number;
  /** Leaves out fields that are null or empty, as the servers of some clubs do. */
  omitEmptyFields?: boolean;
};

/** Converts a route's result to the JSON that the app gets: without private fields, and with URLs that work for the
 * sender. Web pages and files are returned unchanged. */
export function serializeResponse(
  result: unknown,
  { origin, status = 200, omitEmptyFields = false }: Options,
): ResponseData {
  if (result instanceof ResponseData) return result;
  // Called for each value in the result. `this` is the object or list that contains the value.
  const body = JSON.stringify(result ?? {}, function (this: unknown, key, value) {
    if (privateFields.has(key)) return undefined;
    const isField = key !== '' && !Array.isArray(this); // the key is empty for the result itself
    if (omitEmptyFields && isField && isEmpty(value)) return undefined;
    return urlFields.has(key) && typeof value === 'string' && value.startsWith('/') ? origin + value : value;
  });
  return new ResponseData(body, { 'content-type': 'application/json' }, status);
}
