import type { Period } from '@/foundation/models/records';
import { dayjs } from '@/foundation/util/dayjs';

/** Events are listed three years ahead. */
export const getEventsPeriod = (): Period => {
  const now = dayjs();
  return { start: now.toISOString(), end: now.add(3, 'year').toISOString() };
};
