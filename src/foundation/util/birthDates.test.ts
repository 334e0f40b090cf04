/*
 * Checks how the century is found for two-digit birth years, and that malformed numbers and
 * impossible dates give null.
 */
import { getBirthDateFromCPR, getBirthDateFromSwedishId } from './birthDates';

// The years lie on both sides of the limits, 36 and 37 or 57 and 58. The last two rows fail
// because of an eleventh character and because 30 February doesn't exist.
it.each([
  { cpr: '0102103123', birthDate: '1910-02-01' },
  { cpr: '0102364123', birthDate: '2036-02-01' },
  { cpr: '0102374123', birthDate: '1937-02-01' },
  { cpr: '0102575123', birthDate: '2057-02-01' },
  { cpr: '0102588123', birthDate: '1858-02-01' },
  { cpr: '0102059123', birthDate: '2005-02-01' },
  { cpr: '0102379123', birthDate: '1937-02-01' },
  { cpr: '010237-912', birthDate: '1937-02-01' }, // a seventh character that isn't a digit counts as 9
  { cpr: '010210-3123', birthDate: null },
  { cpr: '3002103123', birthDate: null },
])('returns the birth date $birthDate for the Danish personal number $cpr', ({ cpr, birthDate }) => {
  expect(getBirthDateFromCPR(cpr)).toBe(birthDate);
});

describe('in 2024', () => {
  // The century of a Swedish number depends on the current year, so the clock must stand still. A
  // day in mid-June is in 2024 in every time zone.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 5, 15) }));
  afterEach(() => jest.useRealTimers());

  // 25 is greater than 24, so the year goes back one century to 1925, and a plus takes it back
  // another to 1825.
  it.each([
    { personalNumber: '240101-1234', birthDate: '2024-01-01' },
    { personalNumber: '250101-1234', birthDate: '1925-01-01' },
    { personalNumber: '240101+1234', birthDate: '1924-01-01' },
    { personalNumber: '250101+1234', birthDate: '1825-01-01' },
    { personalNumber: '24010101234', birthDate: null },
    { personalNumber: '2401-011234', birthDate: null },
    { personalNumber: '240101-123', birthDate: null },
    { personalNumber: '241301-1234', birthDate: null },
  ])(
    'returns the birth date $birthDate for the Swedish personal number $personalNumber',
    ({ personalNumber, birthDate }) => {
      expect(getBirthDateFromSwedishId(personalNumber)).toBe(birthDate);
    },
  );
});
