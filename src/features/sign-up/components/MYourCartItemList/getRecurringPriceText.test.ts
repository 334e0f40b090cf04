/*
 * Checks the text of a recurring price in a table of cases: the formatted price, a slash, and the
 * number and unit of the interval.
 */
import { getRecurringPriceText } from './getRecurringPriceText';

/**
 * The amount is in hundredths, so the formatter below turns 29900 into "299 kr".
 */
const price = { amount: 29900, currency: 'SEK' };
const format = ({ amount }: typeof price) => `${amount / 100} kr`;

it.each([
  {
    payment: 'a monthly payment',
    recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 1 } },
    isEnglish: true,
    rate: '299 kr/1 MONTH',
  },
  {
    payment: 'a payment every three months',
    recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 3 } },
    isEnglish: true,
    rate: '299 kr/3 MONTHS',
  },
  {
    payment: 'a payment every three months, if the app is not in English',
    recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 3 } },
    isEnglish: false,
    rate: '299 kr/3 MONTH',
  },
  {
    payment: 'a payment without a number of months',
    recurring: { price, interval: JSON.parse('{"unit":"MONTH"}') },
    isEnglish: true,
    rate: '299 kr/1 MONTH',
  },
  { payment: 'a payment without an interval', recurring: { price }, isEnglish: true, rate: '' },
  { payment: 'a single payment', recurring: undefined, isEnglish: true, rate: '' },
])('returns "$rate" for $payment', ({ recurring, isEnglish, rate }) => {
  // toBe is strict, so a payment without a price or an interval has to give an empty string, not
  // undefined.
  expect(getRecurringPriceText(recurring, format, isEnglish)).toBe(rate);
});
