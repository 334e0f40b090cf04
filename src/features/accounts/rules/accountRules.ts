import { isEmail, isFilled, must, type Rule } from '@/ui-kit/form/rules';
import { getNewPasswordError } from '@/ui-kit/passwordPolicy/passwordRules';

export type AccountForm = { email: string; oldPassword: string; password: string; confirmPassword: string };
type FieldRules = { [Field in keyof AccountForm]: Rule<AccountForm, string>[] };

/** A password is asked for, and confirmed, only with a new one. */
const withNewPassword: Rule<AccountForm, string> = (value, { password }) =>
  password && !value ? 'CUSTOM_MISSING_PASSWORD' : null;

/** The address that the club already has counts as right, whatever ours think of it. */
export const getAccountRules = (
  storedEmail: string,
  policy: Parameters<typeof getNewPasswordError>[1],
): FieldRules => ({
  email: [
    must(isFilled, 'CUSTOM_MISSING_EMAIL'),
    must((email) => email === storedEmail || isEmail(email), 'CUSTOM_INVALID_EMAIL'),
  ],
  oldPassword: [withNewPassword],
  password: [(password) => (password ? getNewPasswordError(password, policy) : null)],
  confirmPassword: [
    withNewPassword,
    must((confirmed, { password }) => confirmed === password, 'CUSTOM_PASSWORDS_DOES_NOT_MATCH'),
  ],
});
