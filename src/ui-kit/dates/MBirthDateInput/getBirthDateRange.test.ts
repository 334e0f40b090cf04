/*
 * Checks both ends of the birth date range against a fixed clock, including a change of year and a
 * leap day.
 */
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { getBirthDateRange } from './getBirthDateRange';

afterEach(() => jest.useRealTimers());

// "-5" doesn't start with a digit, so it falls back to `MIN_AGE` like a missing value. In the last
// case, 29 February 2028 minus 18 years is 29 February 2010, which rolls over to 1 March.
it.each([
  { today: '2026-12-20', minAge: '18', earliest: '1906-12-20', latest: '2008-12-19' },
  { today: '2026-12-20', minAge: '18 years', earliest: '1906-12-20', latest: '2008-12-19' },
  { today: '2026-12-20', minAge: undefined, earliest: '1906-12-20', latest: '2026-12-19' },
  { today: '2026-12-20', minAge: '0', earliest: '1906-12-20', latest: '2026-12-19' },
  { today: '2026-12-20', minAge: '-5', earliest: '1906-12-20', latest: '2026-12-19' },
  { today: '2027-01-01', minAge: '16', earliest: '1907-01-01', latest: '2010-12-31' },
  { today: '2028-03-01', minAge: '18', earliest: '1908-03-01', latest: '2010-03-01', why: 'yesterday was 29 February' },
])(
  'allows birth dates from $earliest to $latest if today is $today and the minimum age is "$minAge"',
  ({ today, minAge, ...expected }) => {
    // A time without an offset is read as local time, so the local date is `today` in every time
    // zone.
    jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
    const { earliest, latest } = getBirthDateRange(minAge);
    expect({ earliest: getDateWithAPIFormat(earliest), latest: getDateWithAPIFormat(latest) }).toMatchObject({
      earliest: expected.earliest,
      latest: expected.latest,
    });
  },
);
