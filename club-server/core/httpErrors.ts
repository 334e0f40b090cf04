import type { ErrorCode, FieldErrorCode } from './errorCodes';

export type FieldError = { field: string; errorCode: FieldErrorCode; [value: string]: unknown };

/** Thrown by a handler on purpose; the server turns it into the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(`Refused with ${status}`);
  }
}

/** `values` are those that the text of the code needs. */
export function refuse(
  status: number,
  errorCode?: ErrorCode,
  values: Record<string, unknown> = {},
  fieldErrors?: FieldError[],
): never {
  throw new Refusal(status, { errorCode, ...values, fieldErrors });
}

export function refuseFields(fieldErrors: FieldError[]): never {
  refuse(400, 'INVALID_INPUT', {}, fieldErrors);
}

export function refuseField(field: string, errorCode: FieldErrorCode, values: Record<string, unknown> = {}): never {
  refuseFields([{ field, errorCode, ...values }]);
}
