import type { OwnErrorCode } from '@/foundation/util/errors';

/** Gives the code of what is wrong with a field's value, or nothing. It may look at the form's other values. */
export type Rule<Values, Value, Code = OwnErrorCode> = (value: Value, values: Values) => Code | null | undefined;

export const must =
  <Values, Value>(holds: (value: Value, values: Values) => boolean, code: OwnErrorCode): Rule<Values, Value> =>
  (value, values) =>
    holds(value, values) ? null : code;

/** Blanks are no answer. */
export const isFilled = (text: string | null | undefined) => Boolean(text?.trim());

const emailPattern = /^[a-z\d._%+-]+@[a-z\d.-]+\.[a-z]{1,4}$/i;

export const isEmail = (text: string | null | undefined) => emailPattern.test(text?.trim() ?? '');
