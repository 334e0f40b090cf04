import type { ErrorOptions } from '@/foundation/util/errors';
import type { Translate } from '@/foundation/util/translator';

type Policy = { customerMaxWrongLoginAttempts: number; customerPasswordLifetimeValue: number };
export type LoginPrompt = { text: string; canReset: boolean };

const isLocked = (code: string | null) => code === 'USER_ACCOUNT_IS_LOCKED';
const isExpired = (code: string | null) => code === 'USER_CREDENTIALS_HAVE_EXPIRED';

/** These failures stay on the screen, because the member has to act on them. */
export const belongsToPrompt = (code: string | null, { wrongLoginAttempts }: ErrorOptions) =>
  isLocked(code) || isExpired(code) || Boolean(wrongLoginAttempts);

/** Some texts name the club's limits, which the server's answer does not hold. */
export const getLoginError = (code: string, options: ErrorOptions, policy: Policy, t: Translate) =>
  t(`errors:${code}`, {
    ...options,
    totalAttempts: policy.customerMaxWrongLoginAttempts,
    passwordLifetimeDays: policy.customerPasswordLifetimeValue,
  });

export const getLoginPrompt = (
  code: string | null,
  options: ErrorOptions,
  policy: Policy,
  t: Translate,
): LoginPrompt | null => {
  if (code && (isLocked(code) || isExpired(code))) {
    return { text: getLoginError(code, options, policy, t), canReset: true };
  }
  if (!options.wrongLoginAttempts) return null;
  const remainingAttempts = policy.customerMaxWrongLoginAttempts - Number(options.wrongLoginAttempts);
  // The club may allow more than the app knows of.
  const text =
    remainingAttempts < 0
      ? t('errors:USER_CREDENTIALS_ARE_INVALID')
      : t('errors:LOGIN_UNSUCCESSFUL_INVALID_CREDENTIALS_WITH_ATTEMPTS', { remainingAttempts });
  return { text, canReset: false };
};
