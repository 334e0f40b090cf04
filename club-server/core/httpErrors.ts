import type { ErrorCode, FieldErrorCode } from './errorCodes';

export type FieldError = { field: string; errorCode: FieldErrorCode; [value: string]: unknown };

/** An error that a route throws on purpose. The server responds with its status and body. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(`Request failed with HTTP status ${status}`);
  }
}

/** `values` are further fields of the response, such as a number that the app inserts into its text for the error. */
export function throwHttpError(status: number, errorCode?: ErrorCode, values: Record<string, unknown> = {}): never {
  throw new HttpError(status, { errorCode, ...values });
}

export function throwFieldErrors(fieldErrors: FieldError[]): never {
  throwHttpError(400, 'INVALID_INPUT', { fieldErrors });
}

export function throwFieldError(field: string, errorCode: FieldErrorCode, values: Record<string, unknown> = {}): never {
  throwFieldErrors([{ field, errorCode, ...values }]);
}
