/*
 * Checks both ends of the period in which the member is reminded, and the cases without a
 * reminder, with the clock fixed at 12 October 2026.
 */
import { getPasswordReminderDays } from './getPasswordReminderDays';

// Months count from 0, so 9 is October. The date is in local time.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 9, 12, 9) }));
afterAll(() => jest.useRealTimers());

// From 14 July to 12 October is 90 days, the whole lifetime, so 0 days are left. With the policy
// off, 16 July would leave 2 days, so only the policy can cause the null.
it.each([
  { situation: 'the password expires in 4 days', changedAt: '2026-07-18', policies: true, days: null },
  { situation: 'the password expires in 3 days', changedAt: '2026-07-17', policies: true, days: 3 },
  { situation: 'the password expires today', changedAt: '2026-07-14', policies: true, days: 0 },
  { situation: 'the password expired yesterday', changedAt: '2026-07-13', policies: true, days: null },
  { situation: 'the club has no password policy', changedAt: '2026-07-16', policies: false, days: null },
  { situation: 'the date of the last change is unknown', changedAt: undefined, policies: true, days: null },
])('getPasswordReminderDays returns $days when $situation', ({ changedAt, policies, days }) => {
  const policy = { enablePasswordPolicies: policies, customerPasswordLifetimeValue: 90 };
  expect(getPasswordReminderDays(changedAt, policy)).toBe(days);
});
