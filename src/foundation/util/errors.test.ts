/*
 * Checks the two steps from a failure to the text that a member reads. The first table turns
 * thrown values into a code with options and perhaps field errors. The later tests start from such
 * a code and look up the text for a whole page or for one field. Two expected texts are written
 * out in English, so they depend on the wording of the translations.
 */
import {
  CustomError,
  getErrorMessage,
  getFieldErrorMessage,
  getFieldErrorMessageOrGenericErrorMessage,
  getMainErrorMessage,
  INVALID_INPUT,
  SOMETHING_WENT_WRONG,
} from './errors';
import { getTranslate } from './translator';

const t = getTranslate();
/**
 * Wraps a body the way `getErrorMessage` looks for it, under `response.data`.
 */
const createResponseError = (data: unknown) => ({ response: { data } });
const unknownError = { code: SOMETHING_WENT_WRONG, options: {} };

// The options hold only what the tables in `errors.ts` list for a code. That is why `customer` is
// dropped from the late cancellation, and `minDigits` from the `FIELD_MANDATORY` error but not
// from the `NUMBER_DIGITS_MINMAX` one. The time of the early booking has no time zone, so it is
// read as local time and the expected text is the same in every zone.
it.each([
  { failure: 'a missing network', error: new Error('offline'), message: unknownError },
  { failure: 'a missing error', error: undefined, message: unknownError },
  {
    failure: 'a response that is a web page',
    error: createResponseError('<h1>Bad gateway</h1>'),
    message: unknownError,
  },
  { failure: 'an empty error code', error: createResponseError({ errorCode: '' }), message: unknownError },
  {
    failure: 'a CustomError',
    error: new CustomError('CUSTOM_MISSING_EMAIL'),
    message: { code: 'CUSTOM_MISSING_EMAIL', options: {} },
  },
  {
    failure: 'a late cancellation',
    error: createResponseError({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60, customer: 'Ada' }),
    message: { code: 'TOO_LATE_TO_CANCEL', options: { minutesBefore: 60 } },
  },
  {
    failure: 'an early booking',
    error: createResponseError({ errorCode: 'TOO_EARLY_TO_BOOK', earliestTimepoint: '2025-03-05T18:30' }),
    message: { code: 'TOO_EARLY_TO_BOOK', options: { earliestTimepoint: '05/03/2025 06:30 PM' } },
  },
  {
    failure: 'invalid input without field errors',
    error: createResponseError({ errorCode: INVALID_INPUT, fieldErrors: [] }),
    message: { code: INVALID_INPUT, options: {} },
  },
  {
    failure: 'invalid input with field errors',
    error: createResponseError({
      errorCode: INVALID_INPUT,
      fieldErrors: [
        { field: 'ssn', errorCode: 'NUMBER_DIGITS_MINMAX', minDigits: 10, maxDigits: 12 },
        { field: 'email', errorCode: 'FIELD_MANDATORY', minDigits: 1 },
      ],
    }),
    message: {
      code: INVALID_INPUT,
      options: {},
      fieldErrors: [
        { field: 'ssn', errorCode: 'NUMBER_DIGITS_MINMAX', options: { minDigits: 10, maxDigits: 12 } },
        { field: 'email', errorCode: 'FIELD_MANDATORY', options: {} },
      ],
    },
  },
])('returns the error code $message.code for $failure', ({ error, message }) => {
  expect(getErrorMessage(error)).toEqual(message);
});

// A server may send a code that has no translation, and then the member sees the bare code,
// without the `errors:` prefix of the key.
it('shows the error code itself if there is no text for it', () => {
  // @ts-expect-error The app can only throw codes that have a text
  const { errorCode } = new CustomError('CUSTOM_MISSING_EMIAL');
  expect(getMainErrorMessage(errorCode, {}, t)).toBe('CUSTOM_MISSING_EMIAL');
});

/**
 * Both errors belong to the same field. The lookup stops at the first match, so `ID_NOT_FOUND` is
 * the one that must appear.
 */
const fieldErrors = [
  { field: 'couponName', errorCode: 'ID_NOT_FOUND', options: {} },
  { field: 'couponName', errorCode: 'FIELD_MANDATORY', options: {} },
];

// The field errors are passed in every case, but they count only if the code is `INVALID_INPUT`.
// With `TOO_LATE_TO_BOOK`, the general text wins although `couponName` has errors in the list.
it.each([
  {
    situation: 'the server rejected the field',
    field: 'couponName',
    code: INVALID_INPUT,
    text: t('errors:ID_NOT_FOUND'),
  },
  {
    situation: 'the server rejected the field, and the page has its own text for the error',
    field: 'couponName',
    code: INVALID_INPUT,
    overrideTexts: { ID_NOT_FOUND: 'No such coupon' },
    text: 'No such coupon',
  },
  {
    situation: 'the server rejected only other fields',
    field: 'quantity',
    code: INVALID_INPUT,
    text: 'Invalid input parameter.',
  },
  {
    situation: 'the request failed for another reason',
    field: 'couponName',
    code: 'TOO_LATE_TO_BOOK',
    text: 'Not bookable later than 5 minutes before start time.',
  },
  { situation: 'there was no error', field: 'couponName', code: null, text: null },
])('shows "$text" next to a field if $situation', ({ field, code, overrideTexts, text }) => {
  // Fills the placeholder in the text for `TOO_LATE_TO_BOOK`. Field errors bring their own options
  // instead.
  const options = { minutesBefore: 5 };
  expect(getFieldErrorMessageOrGenericErrorMessage(field, code, options, fieldErrors, t, overrideTexts)).toBe(text);
});

// Unlike the function tested above, this one has no general text to fall back on, whether the list
// lacks the field or there is no list.
it('returns no error for a field that the server accepted', () => {
  expect([getFieldErrorMessage('email', fieldErrors, t), getFieldErrorMessage('email', null, t)]).toEqual([null, null]);
});
