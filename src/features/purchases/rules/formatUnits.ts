/*
 * Joins a number and its translated unit; only exactly 1 takes the singular, so 0 gets the plural.
 */
import type { Translate } from '@/foundation/util/translator';

export const formatUnits = (units: number, t: Translate) =>
  `${units} ${t(units === 1 ? 'subscription:unit' : 'subscription:units')}`;
