/*
 * Checks `getPriceRate` with one formatted price. Without a period the price comes back unchanged,
 * and the plural ending needs both a number other than 1 and English.
 */
import { getPriceRate } from './getPriceRate';

// The last two cases differ only in `isEnglish`, which isolates the effect of the language.
it.each([
  { perPeriod: 'without a period', terminationTime: undefined, isEnglish: true, rate: '299 kr' },
  { perPeriod: 'per month', terminationTime: { numberOf: 1, unit: 'MONTH' }, isEnglish: true, rate: '299 kr/1 MONTH' },
  {
    perPeriod: 'per three months in English',
    terminationTime: { numberOf: 3, unit: 'MONTH' },
    isEnglish: true,
    rate: '299 kr/3 MONTHS',
  },
  {
    perPeriod: 'per three months in another language',
    terminationTime: { numberOf: 3, unit: 'MONTH' },
    isEnglish: false,
    rate: '299 kr/3 MONTH',
  },
])('formats a price $perPeriod as "$rate"', ({ terminationTime, isEnglish, rate }) => {
  expect(getPriceRate('299 kr', terminationTime, isEnglish)).toBe(rate);
});
