/*
 * Checks the text for a price interval, including units without a text and counts that need no
 * number in the text.
 */
import type { PriceInterval } from '@/foundation/models/records';
import { getTranslate } from '@/foundation/util/translator';
import { getPricingPeriod } from './pricingPeriod';

it.each([
  { unit: 'MONTH', numberOf: undefined, text: 'per month' },
  { unit: 'MONTH', numberOf: 1, text: 'per month' },
  { unit: 'MONTH', numberOf: 3, text: 'per 3 months' },
  { unit: 'YEAR', numberOf: 2, text: 'per 2 years' },
  { unit: 'WEEK', numberOf: 0, text: 'per week' },
  { unit: 'DAY', numberOf: 3, text: '' },
  { unit: undefined, numberOf: 3, text: '' },
])('formats a price interval of $numberOf $unit as "$text"', ({ unit, numberOf, text }) => {
  // The table's units are plain strings, hence the cast. `DAY` has no text key, so its count of 3
  // doesn't matter.
  expect(getPricingPeriod(unit as PriceInterval['unit'], numberOf, getTranslate())).toBe(text);
});
