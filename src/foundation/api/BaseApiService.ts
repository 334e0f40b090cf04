import { HTTP_RESPONSE_TIMEOUT } from '../config/constants';
import { isRecord } from '../util/isRecord';
import { ApiError, type ApiResponse } from './ApiError';
import type { BearerTokenAuthProvider } from './BearerTokenAuthProvider';
import { reduxLanguageResolver } from './connection';
import { addQuery, joinAddress, type QueryParams } from './urls';

export type RequestOptions = {
  headers?: Record<string, string>;
  responseType?: 'json' | 'blob';
  /** Whatever lies between the app and the server must not answer from its memory. */
  noCache?: boolean;
};
type RequestParts = [
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  path: string,
  params?: QueryParams,
  data?: unknown,
  options?: RequestOptions,
];

const standardHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** `null` says no more than a field that is left out, so it goes here for all. Only `settings` keep it: there a facility
 * says with it that the installation's value does not count. (A reviver would make parsing four times as slow.) */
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

/** A document was asked for, and a page or a record came. */
const isNoDocument = (answer: Response) =>
  /^(text.html|application.json)/.test(answer.headers.get('content-type') ?? '');
const parse = (text: string) => {
  try {
    const answer = JSON.parse(text);
    dropNulls(answer);
    return answer;
  } catch {
    return text;
  }
};

const readBody = (answer: Response, responseType: RequestOptions['responseType']) =>
  responseType === 'blob' && answer.ok && !isNoDocument(answer) ? answer.blob() : answer.text().then(parse);

/** A good status says little: a page that reads "closed for maintenance" may come with one, too. */
const refuseAnswer = (response: ApiResponse) =>
  new ApiError('The server answered with something else', 'answered', { ...response, data: undefined });

/** "OK" will do for a change, but not where something was asked for. A web page is never an answer, and a sentence may say
 * that the club is closed. */
const isWrongText = (data: unknown, method: RequestParts[0]) =>
  typeof data === 'string' && (method === 'GET' ? data !== '' : /[\s<]/.test(data.trim()));

const isEmpty = (data: unknown) => !data || (isRecord(data) && !(data instanceof Blob) && !Object.keys(data).length);

/** What the server says of a change it made, which may be nothing: a word, a list or `true` say no more. */
export const extractDataFromResponse = async <Data>(request: Promise<ApiResponse<Data>>): Promise<Data | undefined> => {
  const { data } = await request;
  return isRecord(data) && !isEmpty(data) ? data : undefined;
};

/** A record that was asked for, or that the app goes on with: believed only when there is something in it, and all that
 * it is known by. */
export const extractRecord = async <Data extends object>(
  request: Promise<ApiResponse<Data>>,
  ...needed: (keyof Data)[]
) => {
  const response = await request;
  const { data } = response;
  if (!isRecord(data) || isEmpty(data) || needed.some((name) => !data[name])) throw refuseAnswer(response);
  return data;
};

/** A list of records. The server may answer with no body where it has nothing to list. */
export const extractList = async <Item>(request: Promise<ApiResponse<Item[]>>) => {
  const response = await request;
  if (response.data && !Array.isArray(response.data)) throw refuseAnswer(response);
  return (response.data || []).filter(isRecord);
};

const addToken = (token: string | undefined, options: RequestOptions = {}): RequestOptions =>
  token === undefined ? options : { ...options, headers: { ...options.headers, Authorization: `Bearer ${token}` } };

const isRefusedWithoutReason = (error: unknown) =>
  error instanceof ApiError &&
  error.response?.status === 401 &&
  !(isRecord(error.response.data) && (error.response.data as { errorCode?: string }).errorCode);

/** Every request of the app leaves through a service object derived from this class. */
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

  /** A token that is refused without a reason is replaced once. */
  private async sendWithToken<Data>(...[method, path, params, data, options]: RequestParts) {
    const { authProvider } = this;
    const attempt = (token?: string) => this.send<Data>(method, path, params, data, addToken(token, options));
    const token = await this.findToken();
    const isAboutLogin = authProvider?.expectRefusal(path);
    try {
      return await attempt(token);
    } catch (error) {
      const isRunOut = isRefusedWithoutReason(error) && isAboutLogin?.();
      const renewed = token && isRunOut && (await authProvider?.replaceToken(token));
      if (!renewed) throw error;
      return await attempt(renewed).catch((secondError: unknown) => {
        if (isRefusedWithoutReason(secondError)) authProvider?.endLogin(renewed);
        throw secondError;
      });
    }
  }

  /** When the device does not give the token, the request goes out without one and the server's answer decides. A login
   * that cannot be renewed for now is a request that cannot be sent. */
  private async findToken() {
    try {
      return await this.authProvider?.getToken();
    } catch (error) {
      if (error instanceof ApiError) throw error;
      return undefined;
    }
  }

  private async send<Data>(...request: RequestParts) {
    const onAuthFailure = this.authProvider?.expectAnswer();
    try {
      return await this.request<Data>(...request);
    } catch (error) {
      const failure = error instanceof ApiError ? error : new ApiError('The request could not be written', 'unsent');
      if (failure.response?.status === 401) onAuthFailure?.(failure);
      throw failure;
    }
  }

  private async request<Data>(...[method, path, params, data, options = {}]: RequestParts): Promise<ApiResponse<Data>> {
    const base = typeof this.baseUrlOrResolver === 'function' ? this.baseUrlOrResolver() : this.baseUrlOrResolver;
    const language = reduxLanguageResolver();
    const headers = {
      ...standardHeaders,
      ...options.headers,
      ...(language && { 'Accept-Language': language }),
      ...(options.noCache && { 'Cache-Control': 'no-cache' }),
    };
    const address = addQuery(joinAddress(base, path), params);
    const body = data === undefined ? undefined : JSON.stringify(data);
    const timeout = new AbortController();
    const timer = setTimeout(() => timeout.abort(), HTTP_RESPONSE_TIMEOUT);
    try {
      const answer = await fetch(address, { method, headers, body, signal: timeout.signal });
      const response: ApiResponse<Data> = {
        data: await readBody(answer, options.responseType),
        status: answer.status,
        statusText: answer.statusText,
        headers: Object.fromEntries(answer.headers.entries()),
      };
      if (!answer.ok) throw new ApiError(`The server answered ${answer.status}`, 'answered', response);
      if (isWrongText(response.data, method)) throw refuseAnswer(response);
      return response;
    } catch (error) {
      if (error instanceof ApiError) throw error;
      const hasTimedOut = timeout.signal.aborted;
      const message = hasTimedOut ? 'The server did not answer in time' : 'No answer';
      throw new ApiError(message, 'unanswered', undefined, hasTimedOut);
    } finally {
      clearTimeout(timer);
    }
  }
}
