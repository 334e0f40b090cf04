import { getRecurringPriceText } from './getRecurringPriceText';

const price = { amount: 29900, currency: 'SEK' };
const format = ({ amount }: typeof price) => `${amount / 100} kr`;

it.each([
  { recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 1 } }, isEnglish: true, rate: '299 kr/1 MONTH' },
  { recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 3 } }, isEnglish: true, rate: '299 kr/3 MONTHS' },
  { recurring: { price, interval: { unit: 'MONTH' as const, numberOf: 3 } }, isEnglish: false, rate: '299 kr/3 MONTH' },
  { recurring: { price, interval: JSON.parse('{"unit":"MONTH"}') }, isEnglish: true, rate: '299 kr/1 MONTH' },
  { recurring: { price }, isEnglish: true, rate: '' },
  { recurring: undefined, isEnglish: true, rate: '' },
])(
  'returns "$rate" for the recurring price $recurring, with a plural "S" only in English',
  ({ recurring, isEnglish, rate }) => {
    expect(getRecurringPriceText(recurring, format, isEnglish)).toBe(rate);
  },
);
