import { MAX_AGE, MIN_AGE } from '@/foundation/config/constants';

/** 29 February becomes 1 March where the year has none. */
const reduceYear = (date: Date, years: number) => {
  const reduced = new Date(date);
  reduced.setFullYear(date.getFullYear() - years);
  return reduced;
};

/** Ends with yesterday, so many years back: whoever reaches the age today is still too young. */
export const getBirthDateRange = (minAge?: string | null) => {
  const now = new Date();
  const yesterday = new Date(now);
  yesterday.setDate(now.getDate() - 1);
  const youngest = Number(/^\d+/.exec(minAge ?? '')?.[0] ?? MIN_AGE);
  return { earliest: reduceYear(now, MAX_AGE), latest: reduceYear(yesterday, youngest) };
};
