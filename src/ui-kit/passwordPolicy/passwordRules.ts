import { getDurationInDates, getToday } from '@/foundation/util/dates';

export const DEFAULT_MIN_PASSWORD_CHARACTERS = 8;
export const DEFAULT_MAXIMUM_PASSWORD_LENGTH = 255;
export const DEFAULT_PASSWORD_LIFETIME_DAYS = 90;
export const DEFAULT_MAX_PASSWORD_WRONG_ATTEMPTS = 5;
export const PASSWORD_EXPIRATION_REMIND_FROM_DAYS = 3;
/** The minimum length for clubs without a password policy. */
export const REGULAR_PASSWORD_MIN_CHARACTERS = 6;

export enum PasswordPolicy {
  ONE_LOWERCASE_CHARACTER = 1,
  ONE_UPPERCASE_CHARACTER,
  ONE_NUMBER,
  CHARACTERS_MINIMUM,
  ONE_SPECIAL_CHARACTER,
}

/** Returns for each rule whether the password fulfils it. */
export const getPoliciesValuesForPassword = (
  password: string | null | undefined,
  minimumLength: number,
): Record<PasswordPolicy, boolean> => {
  const text = password ?? '';
  return {
    [PasswordPolicy.ONE_LOWERCASE_CHARACTER]: /[a-z]/.test(text),
    [PasswordPolicy.ONE_UPPERCASE_CHARACTER]: /[A-Z]/.test(text),
    [PasswordPolicy.ONE_NUMBER]: /[0-9]/.test(text),
    [PasswordPolicy.CHARACTERS_MINIMUM]: text.length >= minimumLength,
    [PasswordPolicy.ONE_SPECIAL_CHARACTER]: /[/()=?\-_+{}.[\]]/.test(text),
  };
};

/** A new password must contain three of the four kinds: lowercase letters, uppercase letters, numbers and special
 * characters. */
const REQUIRED_KINDS_OF_CHARACTERS = 3;

type Policy = { enablePasswordPolicies: boolean; customerPasswordMinimumLength: number };

/** Returns an error code if a new password breaks the club's rules. Ignores spaces at both ends. */
export const getNewPasswordError = (
  password: string | null | undefined,
  { enablePasswordPolicies, customerPasswordMinimumLength }: Policy,
) => {
  const text = password?.trim() ?? '';
  if (!enablePasswordPolicies) {
    if (!text) return 'CUSTOM_MISSING_PASSWORD';
    return text.length < REGULAR_PASSWORD_MIN_CHARACTERS ? 'CUSTOM_PASSWORD_MIN_CHARACTERS' : undefined;
  }

  const ruleResults = getPoliciesValuesForPassword(text, customerPasswordMinimumLength);
  // All rules but the one for the length ask for a kind of character, such as a number.
  const { [PasswordPolicy.CHARACTERS_MINIMUM]: isLongEnough, ...kindsOfCharacters } = ruleResults;
  const hasEnoughKinds = Object.values(kindsOfCharacters).filter(Boolean).length >= REQUIRED_KINDS_OF_CHARACTERS;
  return isLongEnough && hasEnoughKinds ? undefined : 'CUSTOM_PASSWORD_POLICY_ERROR';
};

/** Returns the days until the password expires, or a negative number if it has expired. Undefined if the date of the
 * last change is unknown. */
export const getDaysUntilPasswordExpiration = (changedAt: string | null | undefined, lifetimeInDays: number) =>
  changedAt ? lifetimeInDays - getDurationInDates(changedAt, getToday()) : undefined;
