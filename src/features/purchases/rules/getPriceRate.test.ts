import { getPriceRate } from './getPriceRate';

it.each([
  { terminationTime: undefined, isEnglish: true, rate: '299 kr' },
  { terminationTime: { numberOf: 1, unit: 'MONTH' }, isEnglish: true, rate: '299 kr/1 MONTH' },
  { terminationTime: { numberOf: 3, unit: 'MONTH' }, isEnglish: true, rate: '299 kr/3 MONTHS' },
  { terminationTime: { numberOf: 3, unit: 'MONTH' }, isEnglish: false, rate: '299 kr/3 MONTH' },
])('formats a price and its period as "$rate"', ({ terminationTime, isEnglish, rate }) => {
  expect(getPriceRate('299 kr', terminationTime, isEnglish)).toBe(rate);
});
