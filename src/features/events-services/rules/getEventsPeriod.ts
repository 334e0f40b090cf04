/*
 * Gives a period from the moment of the call to three years later.
 */
import type { Period } from '@/foundation/models/records';
import { dayjs } from '@/foundation/util/dayjs';

export const getEventsPeriod = (): Period => {
  const now = dayjs();
  return { start: now.toISOString(), end: now.add(3, 'year').toISOString() };
};
