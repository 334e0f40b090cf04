import { getAgeLimits, getBirthDateError } from './getBirthDateError';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00') });
});
afterAll(() => {
  jest.useRealTimers();
});

it.each([
  { born: '', error: 'CUSTOM_MISSING_DATE_OF_BIRTH' },
  { born: '1990-2-1', error: 'CUSTOM_DATE_INVALID' },
  { born: '1990-02-30', error: 'CUSTOM_DATE_INVALID' },
  { born: '2027-03-02', error: 'CUSTOM_DATE_INVALID_FUTURE_DATE' },
  { born: '2027-03-01', error: undefined },
  { born: '1907-03-01', error: 'CUSTOM_DATE_INVALID_TOO_OLD_DATE' },
  { born: '1907-03-02', error: undefined },
  { born: '2009-03-01', minAge: 18, error: undefined },
  { born: '2009-03-02', minAge: 18, error: 'CUSTOM_AUTOGIRO_AGE_DATE_OF_BIRTH' },
  { born: '2007-03-02', maxAge: 19, error: undefined },
  { born: '2007-03-01', maxAge: 19, error: 'CUSTOM_MAX_YOUTH_DATE_OF_BIRTH' },
])(
  'returns the error $error for the birth date $born with the minimum age $minAge and the maximum age $maxAge',
  ({ born, error, ...limits }) => {
    expect(getBirthDateError(born, limits)?.code).toBe(error);
  },
);

const settings = { signAutogiroMinAge: 18, registerCustomerMinAge: 13, youthMaxAge: 19 };
it.each([
  { debitMethod: 'MANUAL_DEBIT' as const, type: 1, limits: { minAge: 13, maxAge: undefined } },
  { debitMethod: 'DIRECT_DEBIT_SE' as const, type: 1, limits: { minAge: 18, maxAge: undefined } },
  { debitMethod: 'MANUAL_DEBIT' as const, type: 6, limits: { minAge: 13, maxAge: 19 } },
])(
  'has a maximum age only for the youth customer type, and a higher minimum for Autogiro ($type, $debitMethod)',
  ({ debitMethod, type, limits }) => {
    expect(getAgeLimits({ debitMethod }, type, settings)).toEqual(limits);
  },
);
