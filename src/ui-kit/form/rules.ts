import type { AppErrorCode } from '@/foundation/util/errors';

/** Returns an error code if a field's value is invalid. `values` holds the whole form, for rules that compare
 * fields. */
export type Rule<Values, Value, Code = AppErrorCode> = (value: Value, values: Values) => Code | null | undefined;

/** Creates a rule that returns `code` unless `isValid` accepts the value. */
export const createRule =
  <Values, Value>(isValid: (value: Value, values: Values) => boolean, code: AppErrorCode): Rule<Values, Value> =>
  (value, values) =>
    isValid(value, values) ? null : code;

/** Returns false if the text is missing or empty, or consists only of spaces. */
export const isFilled = (text: string | null | undefined) => Boolean(text?.trim());

const emailPattern = /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{1,4}$/i;

export const isEmail = (text: string | null | undefined) => emailPattern.test(text?.trim() ?? '');
