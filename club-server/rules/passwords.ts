/*
 * Checks a stored password's age and a new password's strength against settings. The expiry check
 * looks up the settings of the member's business unit, while the strength check gets them from its
 * caller. Both depend on `enablePasswordPolicies`: without it, no password expires and only a
 * fixed minimum length applies.
 */
import type { Club } from '../core/club';
import type { FieldErrorCode } from '../core/errorCodes';
import { DAY } from '../core/time';
import type { Member } from '../records';
import type { Settings } from '../seed/settings';
import { getSettings } from './settings';

export function isPasswordExpired(club: Club, member: Member) {
  const { enablePasswordPolicies, customerPasswordLifetimeValue } = getSettings(club, member.businessUnit.id);
  const age = club.clock.now() - Date.parse(member.lastPasswordChangedTime);
  // With a lifetime of 90, a password expires once more than 90 days have passed, not at exactly
  // 90.
  return enablePasswordPolicies && age > customerPasswordLifetimeValue * DAY;
}

/**
 * A character outside these sets, such as `!`, counts as no kind: `abc123!` has only two.
 */
const characterKinds = [/[A-ZÅÄÖÆØ]/, /[a-zåäöæø]/, /\d/, /[/()=?\-_+{}.[\]]/];
const minLengthWithoutPolicies = 6;

/** Returns the error code of the first problem with a new password, or undefined. `owner` is the member whose name and
 * number the password must not contain. */
export function getPasswordError(
  password: string,
  { enablePasswordPolicies, customerPasswordMinimumLength }: Settings,
  owner: { names: (string | undefined)[]; customerNumber?: string },
): FieldErrorCode | undefined {
  if (!enablePasswordPolicies) return password.length < minLengthWithoutPolicies ? 'PASSWORD_INVALID' : undefined;
  // Every string includes the empty string, so a missing or empty name must be excluded here.
  const isInPassword = (text = '') => text !== '' && password.toLowerCase().includes(text.toLowerCase());
  if (password.length < customerPasswordMinimumLength) return 'INVALID_PASSWORD_MINIMUM_LENGTH';
  if (characterKinds.filter((kind) => kind.test(password)).length < 3) {
    return 'PASSWORD_SHOULD_CONTAIN_AT_LEAST_3_OUT_OF_UPPER_CASE_LETTER_LOWER_CASE_LETTER_NUMBER_OR_SPECIAL_CHARACTER';
  }
  if (owner.names.some(isInPassword)) return 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NAME';
  return isInPassword(owner.customerNumber) ? 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NUMBER' : undefined;
}
