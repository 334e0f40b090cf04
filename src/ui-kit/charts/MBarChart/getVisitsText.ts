import type { Translate } from '@/foundation/util/translator';

/** "08 Visits" but "9 Visits": the leading zero ends below nine. */
export const getVisitsText = (t: Translate, count: number) => {
  const visits = Math.round(count);
  return `${count < 9 ? '0' : ''}${visits} ${t(visits === 1 ? 'profilePage:visit' : 'profilePage:visit_plural')}`;
};
