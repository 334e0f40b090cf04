import { MAX_AGE, MIN_AGE } from '@/foundation/config/constants';

/** 29 February becomes 1 March if the earlier year isn't a leap year. */
const subtractYears = (date: Date, years: number) => {
  const earlierDate = new Date(date);
  earlierDate.setFullYear(date.getFullYear() - years);
  return earlierDate;
};

/** Returns the earliest and the latest birth date that a member can enter. The latest date is counted from yesterday,
 * because a member who reaches the minimum age today is still too young. */
export const getBirthDateRange = (minAge?: string | null) => {
  const now = new Date();
  const yesterday = new Date(now);
  yesterday.setDate(now.getDate() - 1);
  const minimumAge = Number(/^\d+/.exec(minAge ?? '')?.[0] ?? MIN_AGE); // 18 for both "18" and "18 years"
  return { earliest: subtractYears(now, MAX_AGE), latest: subtractYears(yesterday, minimumAge) };
};
