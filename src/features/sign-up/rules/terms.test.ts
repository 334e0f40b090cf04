import { mustAcceptTerms, needsParentalConsent } from './terms';

beforeAll(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T09:00:00') });
});
afterAll(() => {
  jest.useRealTimers();
});

it.each([
  { acceptedAt: null, changedOn: '2020-01-01', isRequired: true },
  { acceptedAt: null, changedOn: null, isRequired: true },
  { acceptedAt: '2019-12-31T12:00:00.000Z', changedOn: '2020-01-01', isRequired: true },
  { acceptedAt: '2020-01-01T12:00:00.000Z', changedOn: '2020-01-01', isRequired: false },
  { acceptedAt: '2019-12-31T12:00:00.000Z', changedOn: undefined, isRequired: false },
])(
  'mustAcceptTerms returns $isRequired for terms that were accepted at $acceptedAt and changed on $changedOn',
  ({ acceptedAt, changedOn, isRequired }) => {
    expect(mustAcceptTerms(acceptedAt, changedOn)).toBe(isRequired);
  },
);

it.each([
  { born: '2011-03-02', ageOfConsent: 16, isNeeded: true },
  { born: '2011-03-01', ageOfConsent: 16, isNeeded: false },
  { born: '2011-03-02', ageOfConsent: 0, isNeeded: true },
  { born: '2010-03-02', ageOfConsent: 18, isNeeded: true },
  { born: null, ageOfConsent: 16, isNeeded: false },
])(
  'needsParentalConsent returns $isNeeded at the age of consent $ageOfConsent for a child who was born on $born',
  ({ born, ageOfConsent, isNeeded }) => {
    expect(needsParentalConsent(born, ageOfConsent)).toBe(isNeeded);
  },
);
