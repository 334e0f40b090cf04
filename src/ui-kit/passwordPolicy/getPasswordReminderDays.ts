import { getDaysUntilPasswordExpiration, PASSWORD_EXPIRATION_REMIND_FROM_DAYS } from './passwordRules';
import type { usePasswordPolicy } from './usePasswordPolicy';

type Policy = Pick<ReturnType<typeof usePasswordPolicy>, 'enablePasswordPolicies' | 'customerPasswordLifetimeValue'>;

/** Returns the days until the password expires if the member should be reminded of it now, otherwise null. */
export const getPasswordReminderDays = (changedAt: string | null | undefined, policy: Policy) => {
  const days = getDaysUntilPasswordExpiration(changedAt, policy.customerPasswordLifetimeValue);
  const isDue = days !== undefined && days >= 0 && days <= PASSWORD_EXPIRATION_REMIND_FROM_DAYS;
  return policy.enablePasswordPolicies && isDue ? days : null;
};
