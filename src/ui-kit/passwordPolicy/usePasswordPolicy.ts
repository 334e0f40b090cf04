/*
 * Combines the club's password settings into one memoised object. The policy is on only if both
 * the club's setting and the argument are true, and the argument defaults to the state of a
 * feature flag. The numbers are filled in even when the policy is off, so a caller has to check
 * `enablePasswordPolicies` before applying them.
 */
import { useMemo } from 'react';
import { Feature, feature } from '@/foundation/config/features';
import { useSetting } from '@/foundation/store/useSetting';
import {
  DEFAULT_MAX_PASSWORD_WRONG_ATTEMPTS,
  DEFAULT_MAXIMUM_PASSWORD_LENGTH,
  DEFAULT_MIN_PASSWORD_CHARACTERS,
  DEFAULT_PASSWORD_LIFETIME_DAYS,
} from './passwordRules';

/** Returns the club's settings for passwords, with defaults for missing ones. The returned object stays the same until
 * a setting changes. */
export function usePasswordPolicy(areStrongPasswordsAllowed = feature(Feature.STRONG_PASSWORD_POLICY).enabled) {
  const isEnabled = useSetting('enablePasswordPolicies');
  const minimumLength = useSetting('customerPasswordMinimumLength');
  const lifetime = useSetting('customerPasswordLifetimeValue');
  const maximumLength = useSetting('customerPasswordMaximumLength');
  const wrongAttempts = useSetting('customerMaxWrongLoginAttempts');
  // `||` replaces 0 as well as a missing value, so a lifetime of 0 becomes 90 days. A new input
  // must also be added to the dependencies, or the object would keep its old value.
  return useMemo(
    () => ({
      enablePasswordPolicies: Boolean(isEnabled) && areStrongPasswordsAllowed,
      customerPasswordMinimumLength: minimumLength || DEFAULT_MIN_PASSWORD_CHARACTERS,
      customerPasswordLifetimeValue: lifetime || DEFAULT_PASSWORD_LIFETIME_DAYS,
      customerPasswordMaximumLength: maximumLength || DEFAULT_MAXIMUM_PASSWORD_LENGTH,
      customerMaxWrongLoginAttempts: wrongAttempts || DEFAULT_MAX_PASSWORD_WRONG_ATTEMPTS,
    }),
    [areStrongPasswordsAllowed, isEnabled, minimumLength, lifetime, maximumLength, wrongAttempts],
  );
}
