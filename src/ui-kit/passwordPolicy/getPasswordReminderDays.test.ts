import { getPasswordReminderDays } from './getPasswordReminderDays';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 9, 12, 9) }));
afterAll(() => jest.useRealTimers());

it.each([
  { changedAt: '2026-07-18', policies: true, days: null },
  { changedAt: '2026-07-17', policies: true, days: 3 },
  { changedAt: '2026-07-14', policies: true, days: 0 },
  { changedAt: '2026-07-13', policies: true, days: null },
  { changedAt: '2026-07-16', policies: false, days: null },
  { changedAt: undefined, policies: true, days: null },
])(
  'returns $days reminder days for a password changed on $changedAt (policies enabled: $policies)',
  ({ changedAt, policies, days }) => {
    const policy = { enablePasswordPolicies: policies, customerPasswordLifetimeValue: 90 };
    expect(getPasswordReminderDays(changedAt, policy)).toBe(days);
  },
);
