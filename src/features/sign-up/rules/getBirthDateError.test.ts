/*
 * Tests the birth date check on both sides of each limit, and the choice of age limits for a
 * membership. The clock is frozen, because ages and future dates are judged against the current
 * time.
 */
import { getAgeLimits, getBirthDateError } from './getBirthDateError';

beforeAll(() => {
  // The time is after midnight, so a birth date of today, read as the start of the day, already
  // lies in the past.
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00') });
});
// Gives the real clock back once the tests are done.
afterAll(() => {
  jest.useRealTimers();
});

// Neighboring rows differ by one day around a limit. Somebody born on 2009-03-02 is still 17 on
// the frozen date and too young for 18, while 2007-03-02 gives 19, which a maximum of 19 still
// allows.
it.each([
  { birthDate: 'a missing birth date', born: '', error: 'CUSTOM_MISSING_DATE_OF_BIRTH' },
  { birthDate: 'a date without leading zeros', born: '1990-2-1', error: 'CUSTOM_DATE_INVALID' },
  { birthDate: 'a date that does not exist', born: '1990-02-30', error: 'CUSTOM_DATE_INVALID' },
  { birthDate: 'a birth date tomorrow', born: '2027-03-02', error: 'CUSTOM_DATE_INVALID_FUTURE_DATE' },
  { birthDate: 'a birth date today', born: '2027-03-01', error: undefined },
  { birthDate: 'a 120th birthday today', born: '1907-03-01', error: 'CUSTOM_DATE_INVALID_TOO_OLD_DATE' },
  { birthDate: 'a 120th birthday tomorrow', born: '1907-03-02', error: undefined },
  { birthDate: 'an 18th birthday today, with a minimum age of 18', born: '2009-03-01', minAge: 18, error: undefined },
  {
    birthDate: 'an 18th birthday tomorrow, with a minimum age of 18',
    born: '2009-03-02',
    minAge: 18,
    error: 'CUSTOM_AUTOGIRO_AGE_DATE_OF_BIRTH',
  },
  { birthDate: 'a 20th birthday tomorrow, with a maximum age of 19', born: '2007-03-02', maxAge: 19, error: undefined },
  {
    birthDate: 'a 20th birthday today, with a maximum age of 19',
    born: '2007-03-01',
    maxAge: 19,
    error: 'CUSTOM_MAX_YOUTH_DATE_OF_BIRTH',
  },
])('returns the error $error for $birthDate', ({ born, error, minAge, maxAge }) => {
  // A valid date returns null, which `?.` turns into the undefined of the table. Only the code is
  // compared, not the options.
  expect(getBirthDateError(born, { minAge, maxAge })?.code).toBe(error);
});

/**
 * The three ages differ, so a mix-up between the settings would show in the result.
 */
const settings = { signAutogiroMinAge: 18, registerCustomerMinAge: 13, youthMaxAge: 19 };
it.each([
  {
    membership: 'a regular membership',
    debitMethod: 'MANUAL_DEBIT' as const,
    type: 1,
    limits: { minAge: 13, maxAge: undefined },
  },
  {
    membership: 'a membership that is paid by Autogiro',
    debitMethod: 'DIRECT_DEBIT_SE' as const,
    type: 1,
    limits: { minAge: 18, maxAge: undefined },
  },
  {
    membership: 'a youth membership',
    debitMethod: 'MANUAL_DEBIT' as const,
    type: 6,
    limits: { minAge: 13, maxAge: 19 },
  },
])('returns the age limits $limits for $membership', ({ debitMethod, type, limits }) => {
  // `toEqual` ignores properties that are undefined, so a missing `maxAge` would pass as well.
  expect(getAgeLimits({ debitMethod }, type, settings)).toEqual(limits);
});
