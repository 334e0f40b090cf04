import type { Translate } from '@/foundation/util/translator';

/** Formats the number of visits. Only numbers below 9 get a leading zero: "08 Visits", but "9 Visits". */
export const getVisitsText = (t: Translate, count: number) => {
  const visits = Math.round(count);
  return `${count < 9 ? '0' : ''}${visits} ${t(visits === 1 ? 'profilePage:visit' : 'profilePage:visit_plural')}`;
};
