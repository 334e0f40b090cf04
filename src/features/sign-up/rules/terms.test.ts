import { areTermsAsked, isGuardianNeeded } from './terms';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00') });
});
afterAll(() => {
  jest.useRealTimers();
});

it.each([
  { acceptedAt: null, renewedOn: '2020-01-01', areAsked: true },
  { acceptedAt: null, renewedOn: null, areAsked: true },
  { acceptedAt: '2019-12-31T12:00:00.000Z', renewedOn: '2020-01-01', areAsked: true },
  { acceptedAt: '2020-01-01T12:00:00.000Z', renewedOn: '2020-01-01', areAsked: false },
  { acceptedAt: '2019-12-31T12:00:00.000Z', renewedOn: undefined, areAsked: false },
])('asks who accepted at $acceptedAt, with terms of $renewedOn: $areAsked', ({ acceptedAt, renewedOn, areAsked }) => {
  expect(areTermsAsked(acceptedAt, renewedOn)).toBe(areAsked);
});

it.each([
  { born: '2011-03-02', ageOfConsent: 16, isNeeded: true },
  { born: '2011-03-01', ageOfConsent: 16, isNeeded: false },
  { born: '2011-03-02', ageOfConsent: 0, isNeeded: true },
  { born: '2010-03-02', ageOfConsent: 18, isNeeded: true },
  { born: null, ageOfConsent: 16, isNeeded: false },
])('needs a guardian for who was born $born, below $ageOfConsent: $isNeeded', ({ born, ageOfConsent, isNeeded }) => {
  expect(isGuardianNeeded(born, ageOfConsent)).toBe(isNeeded);
});
