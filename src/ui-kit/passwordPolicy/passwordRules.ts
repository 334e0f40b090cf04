import { getDurationInDates, getToday } from '@/foundation/util/dates';

export const DEFAULT_MIN_PASSWORD_CHARACTERS = 8;
export const DEFAULT_MAXIMUM_PASSWORD_LENGTH = 255;
export const DEFAULT_PASSWORD_LIFETIME_DAYS = 90;
export const DEFAULT_MAX_PASSWORD_WRONG_ATTEMPTS = 5;
export const PASSWORD_EXPIRATION_REMIND_FROM_DAYS = 3;
/** Holds where the club has no password policy. */
export const REGULAR_PASSWORD_MIN_CHARACTERS = 6;

export enum PasswordPolicy {
  ONE_LOWERCASE_CHARACTER = 1,
  ONE_UPPERCASE_CHARACTER,
  ONE_NUMBER,
  CHARACTERS_MINIMUM,
  ONE_SPECIAL_CHARACTER,
}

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

const REQUIRED_KINDS_OF_CHARACTERS = 3;

type Policy = { enablePasswordPolicies: boolean; customerPasswordMinimumLength: number };

/** The code of what keeps a new password from being accepted. Blanks around it do not count. */
export const getNewPasswordError = (
  password: string | null | undefined,
  { enablePasswordPolicies, customerPasswordMinimumLength }: Policy,
) => {
  const text = password?.trim() ?? '';
  if (enablePasswordPolicies) {
    const { [PasswordPolicy.CHARACTERS_MINIMUM]: isLongEnough, ...kindsOfCharacters } = getPoliciesValuesForPassword(
      text,
      customerPasswordMinimumLength,
    );
    const isVaried = Object.values(kindsOfCharacters).filter(Boolean).length >= REQUIRED_KINDS_OF_CHARACTERS;
    return isLongEnough && isVaried ? undefined : 'CUSTOM_PASSWORD_POLICY_ERROR';
  }
  if (!text) return 'CUSTOM_MISSING_PASSWORD';
  return text.length < REGULAR_PASSWORD_MIN_CHARACTERS ? 'CUSTOM_PASSWORD_MIN_CHARACTERS' : undefined;
};

/** Negative once the password has expired. */
export const getDaysUntilPasswordExpiration = (changedAt: string | null | undefined, lifetimeInDays: number) =>
  changedAt ? lifetimeInDays - getDurationInDates(changedAt, getToday()) : undefined;
