import { getDaysOfReminder } from './getPasswordReminderDays';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 9, 12, 9) }));
afterAll(() => jest.useRealTimers());

it.each([
  { changedAt: '2026-07-18', policies: true, days: null },
  { changedAt: '2026-07-17', policies: true, days: 3 },
  { changedAt: '2026-07-14', policies: true, days: 0 },
  { changedAt: '2026-07-13', policies: true, days: null },
  { changedAt: '2026-07-16', policies: false, days: null },
  { changedAt: undefined, policies: true, days: null },
])('gives a password of $changedAt, with policies $policies, the reminder $days', ({ changedAt, policies, days }) => {
  const policy = { enablePasswordPolicies: policies, customerPasswordLifetimeValue: 90 };
  expect(getDaysOfReminder(changedAt, policy)).toBe(days);
});
