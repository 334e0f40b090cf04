import type { NameIn } from '@/translations/tables';
import { dayjs } from './dayjs';
import { isRecord } from './isRecord';
import type { Translate } from './translator';

/** What the app itself finds wrong has a text. The club may know codes that have none. */
export type OwnErrorCode = NameIn<'errors'>;
export type ErrorOptions = Record<string, string | number>;
export type FieldError = { field: string; errorCode: string; options: ErrorOptions };
/** How every failed operation ends: a code that has a text, and the values that the text names. */
export type ErrorMessage = { code: string; options: ErrorOptions; fieldErrors?: FieldError[] };
/** What the app itself finds wrong, where nothing is thrown for it. */
export const ownError = (code: OwnErrorCode, options: ErrorOptions = {}): ErrorMessage => ({ code, options });
/** For work that goes on in spite of a failure: tells the member what is missing. */
export type SayError = (error: ErrorMessage) => void;
type OverrideTexts = Record<string, string>;

export const SOMETHING_WENT_WRONG = 'SOMETHING_WENT_WRONG';
export const INVALID_INPUT = 'INVALID_INPUT';

/** A failure of the client's own making. */
export class CustomError extends Error {
  readonly isCustom = true;

  constructor(
    readonly errorCode: OwnErrorCode,
    message?: string,
  ) {
    super(message);
  }
}

const dateOptions = ['startDate', 'endDate', 'earliestTimepoint', 'maxDate', 'minDate'];

const optionsOfCode: Record<string, string[]> = {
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

const optionsOfFieldCode: Record<string, string[]> = {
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

type Answered = Record<string, unknown>;

const readOption = (source: Answered, name: string): string | number => {
  const value = source[name];
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  return dateOptions.includes(name) ? dayjs(value).format('DD/MM/YYYY hh:mm A') : value;
};

/** The code comes from outside: "constructor" is one like any other. */
const readOptions = (source: Answered, code: string, namesOfCode: Record<string, string[]>): ErrorOptions => {
  const names = Object.hasOwn(namesOfCode, code) ? namesOfCode[code] : [];
  return Object.fromEntries((names ?? []).map((name) => [name, readOption(source, name)]));
};

const readFieldErrors = (answer: Answered): FieldError[] | undefined => {
  if (answer.errorCode !== INVALID_INPUT || !Array.isArray(answer.fieldErrors)) return undefined;
  const fieldErrors = answer.fieldErrors.filter(isRecord).map((entry) => {
    const errorCode = String(entry.errorCode);
    return { field: String(entry.field), errorCode, options: readOptions(entry, errorCode, optionsOfFieldCode) };
  });
  return fieldErrors.length > 0 ? fieldErrors : undefined;
};

export const getErrorMessage = (error: unknown): ErrorMessage => {
  if (!isRecord(error)) return ownError(SOMETHING_WENT_WRONG);
  if (error.isCustom === true) return { code: String(error.errorCode), options: {} };
  const answer = isRecord(error.response) ? error.response.data : undefined;
  if (!isRecord(answer) || typeof answer.errorCode !== 'string' || !answer.errorCode) {
    return ownError(SOMETHING_WENT_WRONG);
  }
  const fieldErrors = readFieldErrors(answer);
  return {
    code: answer.errorCode,
    options: readOptions(answer, answer.errorCode, optionsOfCode),
    ...(fieldErrors && { fieldErrors }),
  };
};

export const getMainErrorMessage = (
  code: string | null | undefined,
  options: ErrorOptions | undefined,
  t: Translate,
) => (code ? t(`errors:${code}`, options ?? {}) : null);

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

/** Tells a form which of its fields the server refused, and why. */
export const reportFieldErrors = (error: unknown, setFieldError: SetFieldError, t: Translate) => {
  const { fieldErrors = [] } = getErrorMessage(error);
  for (const { field } of fieldErrors) setFieldError(field, getFieldErrorMessage(field, fieldErrors, t) || undefined);
};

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
