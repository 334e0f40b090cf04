import { HTTP_RESPONSE_TIMEOUT } from '../config/constants';
import { isRecord } from '../util/isRecord';
import { ApiError, type ApiResponse } from './ApiError';
import type { BearerTokenAuthProvider } from './BearerTokenAuthProvider';
import { reduxLanguageResolver } from './connection';
import { addQuery, joinUrl, type QueryParams } from './urls';

export type RequestOptions = {
  headers?: Record<string, string>;
  responseType?: 'json' | 'blob';
  /** Prevents caches between the app and the server from returning an old response. */
  noCache?: boolean;
};
type RequestParts = [
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  path: string,
  params?: QueryParams,
  data?: unknown,
  options?: RequestOptions,
];

const defaultHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** Removes null fields and list entries from a response, because null means the same as a missing value. Only
 * `settings` keep them: there, a facility's null overrides the club's value. (`JSON.parse` with a reviver takes four
 * times as long.) */
const dropNulls = (value: unknown) => {
  if (Array.isArray(value)) {
    for (let index = value.length - 1; index >= 0; index--) {
      if (value[index] === null) value.splice(index, 1);
      else dropNulls(value[index]);
    }
  } else if (isRecord(value)) {
    for (const name in value) {
      if (value[name] === null) delete value[name];
      else if (name !== 'settings') dropNulls(value[name]);
    }
  }
};

/** Returns whether the server sent a web page or JSON instead of the requested file. */
const isPageOrJson = (response: Response) =>
  /^(text.html|application.json)/.test(response.headers.get('content-type') ?? '');

const parseBody = (text: string) => {
  try {
    const data = JSON.parse(text);
    dropNulls(data);
    return data;
  } catch {
    return text;
  }
};

const readBody = (response: Response, responseType: RequestOptions['responseType']) =>
  responseType === 'blob' && response.ok && !isPageOrJson(response) ? response.blob() : response.text().then(parseBody);

/** Creates the error for a response with a good status but the wrong content, such as a web page that says "closed for
 * maintenance". */
const createUnusableResponseError = (response: ApiResponse) =>
  new ApiError('The response has unexpected content', 'answered', { ...response, data: undefined });

/** Returns whether a response contains text where the app expects JSON. After a change, a single word such as "OK" is
 * fine; a web page or a sentence isn't, because it may say that the server is closed for maintenance. */
const isUnexpectedText = (data: unknown, method: RequestParts[0]) =>
  typeof data === 'string' && (method === 'GET' ? data !== '' : /[\s<]/.test(data.trim()));

const isEmpty = (data: unknown) => !data || (isRecord(data) && !(data instanceof Blob) && !Object.keys(data).length);

/** Returns the record in a response, or undefined if there is none. Meant for changes: the server may confirm them with
 * the changed record, but also with an empty response, "OK", `true` or a list. */
export const extractDataFromResponse = async <Data>(request: Promise<ApiResponse<Data>>): Promise<Data | undefined> => {
  const { data } = await request;
  return isRecord(data) && !isEmpty(data) ? data : undefined;
};

/** Returns the record in a response. Throws if there is none, if it is empty, or if it lacks one of the
 * `requiredFields`. */
export const extractRecord = async <Data extends object>(
  request: Promise<ApiResponse<Data>>,
  ...requiredFields: (keyof Data)[]
) => {
  const response = await request;
  const { data } = response;
  if (!isRecord(data) || isEmpty(data) || requiredFields.some((name) => !data[name]))
    throw createUnusableResponseError(response);
  return data;
};

/** Returns the list in a response, without entries that aren't records. An empty response counts as an empty list.
 * Throws if the response contains anything but a list. */
export const extractList = async <Item>(request: Promise<ApiResponse<Item[]>>) => {
  const response = await request;
  if (response.data && !Array.isArray(response.data)) throw createUnusableResponseError(response);
  return (response.data || []).filter(isRecord);
};

/** Adds the `Authorization` header, unless `token` is undefined. A guest's token is empty, but sent all the same. */
const withToken = (token: string | undefined, options: RequestOptions = {}): RequestOptions =>
  token === undefined ? options : { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } };

/** Returns whether the server refused the token. A 401 response with an error code has another cause, such as an
 * expired password. */
const isTokenRefused = (error: unknown) =>
  error instanceof ApiError &&
  error.response?.status === 401 &&
  !(isRecord(error.response.data) && (error.response.data as { errorCode?: string }).errorCode);

/** The base class of all services. Sends all requests to the server, except those for images. */
export class BaseApiService {
  protected authProvider?: BearerTokenAuthProvider;

  constructor(private readonly baseUrlOrResolver: string | (() => string)) {}

  protected get<Data>(path: string, params?: QueryParams, options?: RequestOptions) {
    return this.send<Data>('GET', path, params, undefined, options);
  }

  protected post<Data>(path: string, params?: QueryParams, data?: unknown, options?: RequestOptions) {
    return this.send<Data>('POST', path, params, data, options);
  }

  protected put<Data>(path: string, params?: QueryParams, data?: unknown, options?: RequestOptions) {
    return this.send<Data>('PUT', path, params, data, options);
  }

  protected delete<Data>(path: string, params?: QueryParams, options?: RequestOptions) {
    return this.send<Data>('DELETE', path, params, undefined, options);
  }

  protected getWithAuth<Data>(path: string, params?: QueryParams, options?: RequestOptions) {
    return this.sendWithToken<Data>('GET', path, params, undefined, options);
  }

  protected postWithAuth<Data>(path: string, params?: QueryParams, data?: unknown, options?: RequestOptions) {
    return this.sendWithToken<Data>('POST', path, params, data, options);
  }

  protected putWithAuth<Data>(path: string, params?: QueryParams, data?: unknown, options?: RequestOptions) {
    return this.sendWithToken<Data>('PUT', path, params, data, options);
  }

  protected deleteWithAuth<Data>(path: string, params?: QueryParams, options?: RequestOptions) {
    return this.sendWithToken<Data>('DELETE', path, params, undefined, options);
  }

  /** Sends a request with the member's token. If the server refuses the token, renews it and tries once more. */
  private async sendWithToken<Data>(...[method, path, params, data, options]: RequestParts) {
    const { authProvider } = this;
    const sendRequest = (token?: string) => this.send<Data>(method, path, params, data, withToken(token, options));
    const token = await this.findToken();
    const canRenewToken = authProvider?.createRenewalCheck(path);
    try {
      return await sendRequest(token);
    } catch (error) {
      const shouldRenewToken = isTokenRefused(error) && canRenewToken?.();
      const renewedToken = token && shouldRenewToken && (await authProvider?.renewRefusedToken(token));
      if (!renewedToken) throw error;
      return await sendRequest(renewedToken).catch((retryError: unknown) => {
        if (isTokenRefused(retryError)) authProvider?.endLogin(renewedToken);
        throw retryError;
      });
    }
  }

  /** Returns undefined if the phone can't read the stored token: then the request is sent without a token, and the
   * server decides. Throws if the token has expired and can't be renewed. */
  private async findToken() {
    try {
      return await this.authProvider?.getToken();
    } catch (error) {
      if (error instanceof ApiError) throw error;
      return undefined;
    }
  }

  /** Sends a request, and tells the auth provider if the response has status 401. Throws nothing but `ApiError`s. */
  private async send<Data>(...request: RequestParts) {
    const onAuthFailure = this.authProvider?.createAuthFailureHandler();
    try {
      return await this.fetchResponse<Data>(...request);
    } catch (error) {
      const apiError = error instanceof ApiError ? error : new ApiError('The request could not be created', 'unsent');
      if (apiError.response?.status === 401) onAuthFailure?.(apiError);
      throw apiError;
    }
  }

  private async fetchResponse<Data>(
    ...[method, path, params, data, options = {}]: RequestParts
  ): Promise<ApiResponse<Data>> {
    const baseUrl = typeof this.baseUrlOrResolver === 'function' ? this.baseUrlOrResolver() : this.baseUrlOrResolver;
    const language = reduxLanguageResolver();
    const headers = {
      ...defaultHeaders,
      ...options.headers,
      ...(language && { 'Accept-Language': language }),
      ...(options.noCache && { 'Cache-Control': 'no-cache' }),
    };
    const url = addQuery(joinUrl(baseUrl, path), params);
    const body = data === undefined ? undefined : JSON.stringify(data);
    const timeoutController = new AbortController();
    const timer = setTimeout(() => timeoutController.abort(), HTTP_RESPONSE_TIMEOUT);
    try {
      const rawResponse = await fetch(url, { method, headers, body, signal: timeoutController.signal });
      const response: ApiResponse<Data> = {
        data: await readBody(rawResponse, options.responseType),
        status: rawResponse.status,
        statusText: rawResponse.statusText,
        headers: Object.fromEntries(rawResponse.headers.entries()),
      };
      if (!rawResponse.ok)
        throw new ApiError(`The server responded with status ${rawResponse.status}`, 'answered', response);
      if (isUnexpectedText(response.data, method)) throw createUnusableResponseError(response);
      return response;
    } catch (error) {
      if (error instanceof ApiError) throw error;
      const hasTimedOut = timeoutController.signal.aborted;
      const message = hasTimedOut ? 'The server did not respond in time' : 'No response';
      throw new ApiError(message, 'unanswered', undefined, hasTimedOut);
    } finally {
      clearTimeout(timer);
    }
  }
}
