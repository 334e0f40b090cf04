/*
 * Checks the two sign-up rules on accepting terms against tables of cases. Age depends on today's
 * date, so the clock is frozen before the first case and released after the last; the birth dates
 * in the second table are chosen around that frozen day.
 */
import { mustAcceptTerms, needsParentalConsent } from './terms';

beforeAll(() => {
  // The time has no zone, so it is read as local time and the day is 1 March everywhere. Somebody
  // born on 2011-03-01 turns 16 today, and somebody born on 2011-03-02 is still 15.
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00') });
});
afterAll(() => {
  jest.useRealTimers();
});

it.each([
  { terms: 'changed terms that were never accepted', acceptedAt: null, changedOn: '2020-01-01', isRequired: true },
  { terms: 'terms that were never accepted', acceptedAt: null, changedOn: null, isRequired: true },
  {
    terms: 'terms that have changed since they were accepted',
    acceptedAt: '2019-12-31T12:00:00.000Z',
    changedOn: '2020-01-01',
    isRequired: true,
  },
  {
    terms: 'terms that changed before they were accepted',
    acceptedAt: '2020-01-01T12:00:00.000Z',
    changedOn: '2020-01-01',
    isRequired: false,
  },
  {
    terms: 'accepted terms that never changed',
    acceptedAt: '2019-12-31T12:00:00.000Z',
    changedOn: undefined,
    isRequired: false,
  },
])('mustAcceptTerms returns $isRequired for $terms', ({ acceptedAt, changedOn, isRequired }) => {
  // `toBe` demands a real boolean, so a null or undefined change date must not leak out as the
  // result.
  expect(mustAcceptTerms(acceptedAt, changedOn)).toBe(isRequired);
});

it.each([
  { applicant: 'a 15-year-old applicant', born: '2011-03-02', ageOfConsent: 16, isNeeded: true },
  { applicant: 'a 16-year-old applicant', born: '2011-03-01', ageOfConsent: 16, isNeeded: false },
  { applicant: 'a 15-year-old applicant', born: '2011-03-02', ageOfConsent: 0, isNeeded: true },
  { applicant: 'a 16-year-old applicant', born: '2010-03-02', ageOfConsent: 18, isNeeded: true },
  { applicant: 'an applicant without a birth date', born: null, ageOfConsent: 16, isNeeded: false },
])(
  'needsParentalConsent returns $isNeeded for $applicant if the age of consent is $ageOfConsent',
  ({ born, ageOfConsent, isNeeded }) => {
    // An age of consent of 0 counts as unset and falls back to DEFAULT_AGE, so the third row only
    // holds while that default is above 15.
    expect(needsParentalConsent(born, ageOfConsent)).toBe(isNeeded);
  },
);
