import type { NameIn } from '@/translations/tables';
import { dayjs } from './dayjs';
import { isRecord } from './isRecord';
import type { Translate } from './translator';

/** The code of an error that the app itself has found. Each has a translation, unlike some codes from the server. */
export type AppErrorCode = NameIn<'errors'>;
export type ErrorOptions = Record<string, string | number>;
export type FieldError = { field: string; errorCode: string; options: ErrorOptions };
/** The error of a failed operation: its code, and the values for the placeholders in the text for this code. */
export type ErrorMessage = { code: string; options: ErrorOptions; fieldErrors?: FieldError[] };
/** Creates an error that the app itself has found, for code that reports errors without throwing them. */
export const createErrorMessage = (code: AppErrorCode, options: ErrorOptions = {}): ErrorMessage => ({ code, options });
/** Shows the member an error that doesn't stop the operation, for example that part of the data is missing. */
export type ShowError = (error: ErrorMessage) => void;
type OverrideTexts = Record<string, string>;

export const SOMETHING_WENT_WRONG = 'SOMETHING_WENT_WRONG';
export const INVALID_INPUT = 'INVALID_INPUT';

/** An error that the app throws on purpose. The member sees the text for its code. */
export class CustomError extends Error {
  readonly isCustom = true;

  constructor(
    readonly errorCode: AppErrorCode,
    message?: string,
  ) {
    super(message);
  }
}

const dateOptionNames = ['startDate', 'endDate', 'earliestTimepoint', 'maxDate', 'minDate'];

/** The properties of an error response that appear in the text for its code. */
const optionNamesByCode: Record<string, string[]> = {
  COUPON_INVALID_TIME: ['startDate', 'endDate'],
  RESOURCE_REQUIREMENT_DOES_NOT_CONTAIN_RESOURCE: ['requirementName', 'resourceName'],
  TOO_EARLY_TO_BOOK: ['earliestTimepoint'],
  TOO_EARLY_TO_UNFREEZE: ['earliestDay'],
  TOO_LATE_TO_BOOK: ['minutesBefore'],
  TOO_LATE_TO_BOOK_WAITING_LIST: ['minutesBefore'],
  TOO_LATE_TO_CANCEL: ['minutesBefore'],
  TOO_LATE_TO_CANCEL_RULE: ['latestLocalized'],
  CUSTOMER_DELETE_NOT_ALLOWED: ['errorMessage'],
  USER_CREDENTIALS_ARE_INVALID: ['wrongLoginAttempts'],
};

/** The properties of a field error that appear in the text for its code. */
const optionNamesByFieldCode: Record<string, string[]> = {
  CARDNUMBER_ALREADY_EXISTS: ['fullName'],
  EMAIL_ALREADY_EXISTS_NAME: ['fullName'],
  SSN_ALREADY_EXISTS_NAME: ['fullName'],
  DATERANGE_MUST_BE_LONGER_THAN: ['numUnits'],
  DATERANGE_MUST_BE_SHORTER_THAN: ['numUnits'],
  TIMERANGE_MUST_BE_SHORTER_THAN: ['numUnits'],
  DATE_AGE_TOO_OLD: ['maxAge'],
  SSN_AGE_TOO_OLD: ['maxAge'],
  DATE_AGE_TOO_YOUNG: ['minAge'],
  SSN_AGE_TOO_YOUNG: ['minAge'],
  DATE_MUST_BE_EARLIER_THAN: ['maxDate'],
  TIMEPOINT_MUST_BE_EARLIER_THAN: ['maxDate'],
  DATE_MUST_BE_LATER_THAN: ['minDate'],
  TIMEPOINT_MUST_BE_LATER_THAN: ['minDate'],
  FIELD_NOT_ANY_OF: ['list'],
  NUMBER_DIGITS_MAX: ['maxDigits'],
  NUMBER_DIGITS_MIN: ['minDigits'],
  NUMBER_DIGITS_MINMAX: ['maxDigits', 'minDigits'],
  NUMBER_VALUE_MAX: ['maxValue'],
  STRING_TOO_LONG: ['maxValue'],
  NUMBER_VALUE_MIN: ['minValue'],
  STRING_TOO_SHORT: ['minValue'],
};

type ErrorBody = Record<string, unknown>;

const getOption = (body: ErrorBody, name: string): string | number => {
  const value = body[name];
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  return dateOptionNames.includes(name) ? dayjs(value).format('DD/MM/YYYY hh:mm A') : value;
};

/** Returns the values for the text of an error code. Uses `hasOwn` because the code comes from the server, and could be
 * the name of a built-in property such as "constructor". */
const getOptions = (body: ErrorBody, code: string, optionNames: Record<string, string[]>): ErrorOptions => {
  const names = Object.hasOwn(optionNames, code) ? optionNames[code] : [];
  return Object.fromEntries((names ?? []).map((name) => [name, getOption(body, name)]));
};

const getFieldErrors = (body: ErrorBody): FieldError[] | undefined => {
  if (body.errorCode !== INVALID_INPUT || !Array.isArray(body.fieldErrors)) return undefined;
  const fieldErrors = body.fieldErrors.filter(isRecord).map((entry) => {
    const errorCode = String(entry.errorCode);
    return { field: String(entry.field), errorCode, options: getOptions(entry, errorCode, optionNamesByFieldCode) };
  });
  return fieldErrors.length > 0 ? fieldErrors : undefined;
};

/** Converts anything that was thrown into an error for the store. Without an error code, it becomes
 * SOMETHING_WENT_WRONG. */
export const getErrorMessage = (error: unknown): ErrorMessage => {
  if (!isRecord(error)) return createErrorMessage(SOMETHING_WENT_WRONG);
  if (error.isCustom === true) return { code: String(error.errorCode), options: {} };
  const body = isRecord(error.response) ? error.response.data : undefined;
  if (!isRecord(body) || typeof body.errorCode !== 'string' || !body.errorCode) {
    return createErrorMessage(SOMETHING_WENT_WRONG);
  }
  const fieldErrors = getFieldErrors(body);
  return {
    code: body.errorCode,
    options: getOptions(body, body.errorCode, optionNamesByCode),
    ...(fieldErrors && { fieldErrors }),
  };
};

export const getMainErrorMessage = (
  code: string | null | undefined,
  options: ErrorOptions | undefined,
  t: Translate,
) => (code ? t(`errors:${code}`, options ?? {}) : null);

/** Returns the text of a field's own error, or null if it has none. `overrideTexts` replaces the texts of some
 * codes. */
export const getFieldErrorMessage = (
  fieldName: string,
  fieldErrors: FieldError[] | null | undefined,
  t: Translate,
  overrideTexts: OverrideTexts = {},
) => {
  const fieldError = fieldErrors?.find(({ field }) => field === fieldName);
  if (!fieldError) return null;
  return overrideTexts[fieldError.errorCode] || getMainErrorMessage(fieldError.errorCode, fieldError.options, t);
};

export type SetFieldError = (field: string, message?: string) => void;

/** Shows the server's field errors in a form, each next to its field. */
export const setFieldErrors = (error: unknown, setFieldError: SetFieldError, t: Translate) => {
  const { fieldErrors = [] } = getErrorMessage(error);
  for (const { field } of fieldErrors) setFieldError(field, getFieldErrorMessage(field, fieldErrors, t) || undefined);
};

/** Returns the text to show next to a field after invalid input: the field's own error, or a general one if the server
 * reported none for it. Returns null if `code` isn't `INVALID_INPUT`. */
export const getFieldErrorMessageOrInputErrorMessage = (
  fieldName: string,
  code: string | null | undefined,
  fieldErrors: FieldError[] | null | undefined,
  t: Translate,
  overrideTexts?: OverrideTexts,
) => {
  if (code !== INVALID_INPUT) return null;
  return getFieldErrorMessage(fieldName, fieldErrors, t, overrideTexts) || getMainErrorMessage(INVALID_INPUT, {}, t);
};

/** Returns the text to show next to a field for any error code. After invalid input, that is the field's own error, or
 * a general one if the server reported none for it. */
export const getFieldErrorMessageOrGenericErrorMessage = (
  fieldName: string,
  code: string | null | undefined,
  options: ErrorOptions | undefined,
  fieldErrors: FieldError[] | null | undefined,
  t: Translate,
  overrideTexts?: OverrideTexts,
) =>
  code === INVALID_INPUT
    ? getFieldErrorMessageOrInputErrorMessage(fieldName, code, fieldErrors, t, overrideTexts)
    : getMainErrorMessage(code, options, t);
