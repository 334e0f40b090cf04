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
const answered = (data: unknown) => ({ response: { data } });
const unexplained = { code: SOMETHING_WENT_WRONG, options: {} };

it.each([
  { failure: 'no network', error: new Error('offline'), message: unexplained },
  { failure: 'nothing at all', error: undefined, message: unexplained },
  { failure: 'a page in place of an answer', error: answered('<h1>Bad gateway</h1>'), message: unexplained },
  { failure: 'an empty code', error: answered({ errorCode: '' }), message: unexplained },
  {
    failure: 'a refusal of our own',
    error: new CustomError('CUSTOM_MISSING_EMAIL'),
    message: { code: 'CUSTOM_MISSING_EMAIL', options: {} },
  },
  {
    failure: 'a cancellation too late',
    error: answered({ errorCode: 'TOO_LATE_TO_CANCEL', minutesBefore: 60, customer: 'Ada' }),
    message: { code: 'TOO_LATE_TO_CANCEL', options: { minutesBefore: 60 } },
  },
  {
    failure: 'a booking too early',
    error: answered({ errorCode: 'TOO_EARLY_TO_BOOK', earliestTimepoint: '2025-03-05T18:30' }),
    message: { code: 'TOO_EARLY_TO_BOOK', options: { earliestTimepoint: '05/03/2025 06:30 PM' } },
  },
  {
    failure: 'invalid input without its fields',
    error: answered({ errorCode: INVALID_INPUT, fieldErrors: [] }),
    message: { code: INVALID_INPUT, options: {} },
  },
  {
    failure: 'invalid input',
    error: answered({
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
])('makes $message.code of $failure', ({ error, message }) => {
  expect(getErrorMessage(error)).toEqual(message);
});

it('shows a code without a text as it is, so the app may not name one itself', () => {
  // @ts-expect-error A misspelt code
  const { errorCode } = new CustomError('CUSTOM_MISSING_EMIAL');
  expect(getMainErrorMessage(errorCode, {}, t)).toBe('CUSTOM_MISSING_EMIAL');
});

const fieldErrors = [
  { field: 'couponName', errorCode: 'ID_NOT_FOUND', options: {} },
  { field: 'couponName', errorCode: 'FIELD_MANDATORY', options: {} },
];

it.each([
  { field: 'couponName', code: INVALID_INPUT, text: t('errors:ID_NOT_FOUND') },
  { field: 'couponName', code: INVALID_INPUT, own: { ID_NOT_FOUND: 'No such coupon' }, text: 'No such coupon' },
  { field: 'quantity', code: INVALID_INPUT, text: 'Invalid input parameter.' },
  {
    field: 'couponName',
    code: 'TOO_LATE_TO_BOOK',
    text: 'Not bookable later than 5 minutes before start time.',
  },
  { field: 'couponName', code: null, text: null },
])('says "$text" beside the field $field for $code', ({ field, code, own, text }) => {
  const options = { minutesBefore: 5 };
  expect(getFieldErrorMessageOrGenericErrorMessage(field, code, options, fieldErrors, t, own)).toBe(text);
});

it('says nothing beside a field that was accepted', () => {
  expect([getFieldErrorMessage('email', fieldErrors, t), getFieldErrorMessage('email', null, t)]).toEqual([null, null]);
});
