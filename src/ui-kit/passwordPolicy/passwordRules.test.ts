/*
 * Tests the password rules from the single checks up to the verdict on a new password, and then
 * the count of days until a password expires. Only the last group depends on the date, so only
 * that group replaces the clock.
 */
import {
  getDaysUntilPasswordExpiration,
  getNewPasswordError,
  getPoliciesValuesForPassword,
  PasswordPolicy,
} from './passwordRules';

const { ONE_LOWERCASE_CHARACTER, ONE_UPPERCASE_CHARACTER, ONE_NUMBER, CHARACTERS_MINIMUM, ONE_SPECIAL_CHARACTER } =
  PasswordPolicy;

// Only the unaccented letters a to z count as letters, so "ÅÄÖ åäö é" fulfils nothing but the
// length. The length is counted in UTF-16 units, which is why a single emoji reaches a minimum of
// 2.
it.each([
  { password: undefined, rules: 'no rule', minimum: 8, fulfilled: [] },
  {
    password: 'Abcdefg',
    rules: 'only the rules for letters',
    minimum: 8,
    fulfilled: [ONE_LOWERCASE_CHARACTER, ONE_UPPERCASE_CHARACTER],
  },
  {
    password: 'Abcdefg1',
    rules: 'all rules except the one for special characters',
    minimum: 8,
    fulfilled: [ONE_LOWERCASE_CHARACTER, ONE_UPPERCASE_CHARACTER, ONE_NUMBER, CHARACTERS_MINIMUM],
  },
  { password: 'ÅÄÖ åäö é', rules: 'only the rule for the length', minimum: 8, fulfilled: [CHARACTERS_MINIMUM] },
  {
    password: '(',
    rules: 'the rules for the length and special characters',
    minimum: 1,
    fulfilled: [CHARACTERS_MINIMUM, ONE_SPECIAL_CHARACTER],
  },
  { password: ' ,<>!@#$%&*:;|^~', rules: 'no rule', minimum: 99, fulfilled: [] },
  { password: '👟', rules: 'only the rule for the length', minimum: 2, fulfilled: [CHARACTERS_MINIMUM] },
])('finds that "$password" fulfils $rules if the minimum length is $minimum', ({ password, minimum, fulfilled }) => {
  // The enum's numbers become string keys here, and `Number` turns them back below. Integer keys
  // are listed in ascending order, so `fulfilled` must follow the order of the enum.
  const results = Object.entries(getPoliciesValuesForPassword(password, minimum));
  expect(results).toHaveLength(5);
  expect(results.filter(([, isMet]) => isMet).map(([rule]) => Number(rule))).toEqual(fulfilled);
});

// The spread makes a separate test of each character, so a failure names the one that is not
// recognised.
it.each([...'/()=?-_+{}.[]'])('counts %s as a special character', (character) => {
  expect(getPoliciesValuesForPassword(character, 8)[ONE_SPECIAL_CHARACTER]).toBe(true);
});

// With the policy on, "abcdefg1" fails with two kinds of characters, and "Abc-1" has all four but
// only 5 of the 8 characters. With it off, spaces at the ends are removed first: " abcde " leaves
// 5 characters, one below the minimum of 6.
it.each([
  { password: 'abcdefg1', isPolicyOn: true, error: 'CUSTOM_PASSWORD_POLICY_ERROR' },
  { password: 'Abcdefg1', isPolicyOn: true, error: undefined },
  { password: 'Abc-1', isPolicyOn: true, error: 'CUSTOM_PASSWORD_POLICY_ERROR' },
  { password: '', isPolicyOn: true, error: 'CUSTOM_PASSWORD_POLICY_ERROR' },
  { password: '   ', isPolicyOn: false, error: 'CUSTOM_MISSING_PASSWORD' },
  { password: ' abcde ', isPolicyOn: false, error: 'CUSTOM_PASSWORD_MIN_CHARACTERS' },
  { password: 'abcdef', isPolicyOn: false, error: undefined },
])(
  'returns the error $error for the new password "$password" when enablePasswordPolicies is $isPolicyOn',
  ({ password, isPolicyOn, error }) => {
    // The minimum of 8 applies only while the policy is on, so "abcdef" passes without it.
    const policy = { enablePasswordPolicies: isPolicyOn, customerPasswordMinimumLength: 8 };
    expect(getNewPasswordError(password, policy)).toBe(error);
  },
);

describe('on 30 June 2026, a password that lasts 90 days', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date('2026-06-30T23:30:00Z') }));
  afterAll(() => jest.useRealTimers());

  // Dates are counted, not periods of 24 hours. The second change is slightly less than 88 full
  // days before the fixed clock, yet it counts as 88, which leaves 90 - 88 = 2. The third is 95
  // days back, hence -5.
  it.each([
    { changedAt: '2026-06-30T08:00:00Z', daysLeft: 90 },
    { changedAt: '2026-04-03T23:59:59Z', daysLeft: 2 },
    { changedAt: '2026-03-27', daysLeft: -5 },
    { changedAt: undefined, daysLeft: undefined },
  ])('has $daysLeft days left if it was changed at $changedAt', ({ changedAt, daysLeft }) => {
    expect(getDaysUntilPasswordExpiration(changedAt, 90)).toBe(daysLeft);
  });
});
