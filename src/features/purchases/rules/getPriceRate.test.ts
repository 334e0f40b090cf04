import { getPriceRate } from './getPriceRate';

it.each([
  { price: 'without a period', terminationTime: undefined, isEnglish: true, rate: '299 kr' },
  { price: 'per month', terminationTime: { numberOf: 1, unit: 'MONTH' }, isEnglish: true, rate: '299 kr/1 MONTH' },
  {
    price: 'per three months in English',
    terminationTime: { numberOf: 3, unit: 'MONTH' },
    isEnglish: true,
    rate: '299 kr/3 MONTHS',
  },
  {
    price: 'per three months in another language',
    terminationTime: { numberOf: 3, unit: 'MONTH' },
    isEnglish: false,
    rate: '299 kr/3 MONTH',
  },
])('formats a price $price as "$rate"', ({ terminationTime, isEnglish, rate }) => {
  expect(getPriceRate('299 kr', terminationTime, isEnglish)).toBe(rate);
});
