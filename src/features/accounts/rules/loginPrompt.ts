import type { ErrorOptions } from '@/foundation/util/errors';
import type { Translate } from '@/foundation/util/translator';

type Policy = { customerMaxWrongLoginAttempts: number; customerPasswordLifetimeValue: number };
/** A message about a failed login that stays on the login page, unlike a toast. */
export type LoginPrompt = { text: string; canResetPassword: boolean };

const isAccountLocked = (code: string | null) => code === 'USER_ACCOUNT_IS_LOCKED';
const isPasswordExpired = (code: string | null) => code === 'USER_CREDENTIALS_HAVE_EXPIRED';

/** Returns whether an error needs a prompt instead of a toast. */
export const needsLoginPrompt = (code: string | null, { wrongLoginAttempts }: ErrorOptions) =>
  isAccountLocked(code) || isPasswordExpired(code) || Boolean(wrongLoginAttempts);

/** Returns the text of an error. Some texts contain the club's limits, which come from the settings, not from the
 * response. */
export const formatLoginError = (code: string, options: ErrorOptions, policy: Policy, t: Translate) =>
  t(`errors:${code}`, {
    ...options,
    totalAttempts: policy.customerMaxWrongLoginAttempts,
    passwordLifetimeDays: policy.customerPasswordLifetimeValue,
  });

/** Returns the prompt for an error, or null if the error is shown as a toast instead. */
export const getLoginPrompt = (
  code: string | null,
  options: ErrorOptions,
  policy: Policy,
  t: Translate,
): LoginPrompt | null => {
  if (code && (isAccountLocked(code) || isPasswordExpired(code))) {
    return { text: formatLoginError(code, options, policy, t), canResetPassword: true };
  }
  if (!options.wrongLoginAttempts) return null;
  const remainingAttempts = policy.customerMaxWrongLoginAttempts - Number(options.wrongLoginAttempts);
  // The number is negative if the club has raised the limit since the app loaded the settings.
  const text =
    remainingAttempts < 0
      ? t('errors:USER_CREDENTIALS_ARE_INVALID')
      : t('errors:LOGIN_UNSUCCESSFUL_INVALID_CREDENTIALS_WITH_ATTEMPTS', { remainingAttempts });
  return { text, canResetPassword: false };
};
