import { createRule, isEmail, isFilled, type Rule } from '@/ui-kit/form/rules';
import { getNewPasswordError } from '@/ui-kit/passwordPolicy/passwordRules';

export type AccountForm = { email: string; oldPassword: string; password: string; confirmPassword: string };
type FieldRules = { [Field in keyof AccountForm]: Rule<AccountForm, string>[] };

/** Makes the current password and the confirmation required once a new password is entered. */
const requiredWithNewPassword: Rule<AccountForm, string> = (value, { password }) =>
  password && !value ? 'CUSTOM_MISSING_PASSWORD' : null;

/** Returns the validation rules of the account form. The stored e-mail address always counts as valid, because the
 * server may accept addresses that `isEmail` doesn't. */
export const getAccountRules = (
  storedEmail: string,
  policy: Parameters<typeof getNewPasswordError>[1],
): FieldRules => ({
  email: [
    createRule(isFilled, 'CUSTOM_MISSING_EMAIL'),
    createRule((email) => email === storedEmail || isEmail(email), 'CUSTOM_INVALID_EMAIL'),
  ],
  oldPassword: [requiredWithNewPassword],
  password: [(password) => (password ? getNewPasswordError(password, policy) : null)],
  confirmPassword: [
    requiredWithNewPassword,
    createRule((confirmation, { password }) => confirmation === password, 'CUSTOM_PASSWORDS_DOES_NOT_MATCH'),
  ],
});
