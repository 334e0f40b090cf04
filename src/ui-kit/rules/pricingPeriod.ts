/*
 * Turns the unit and count of a price interval into a translated text.
 */
import type { PriceInterval } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

const textKeys = {
  YEAR: 'subscription:perYear',
  MONTH: 'subscription:perMonth',
  WEEK: 'subscription:perWeek',
} as const;

/** Returns text such as "per month" or "per 3 months". */
export const getPricingPeriod = (
  unit: PriceInterval['unit'] | null | undefined,
  numberOf: number | null | undefined,
  t: Translate,
) => {
  const key = unit && textKeys[unit];
  // Covers a missing unit as well as one without a text key.
  if (!key) return '';
  // Null, 0 and 1 use the text without a number.
  return numberOf && numberOf > 1 ? t(`${key}WithInterval`, { numberOf }) : t(key);
};
