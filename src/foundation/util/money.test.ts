import { createAppCurrency, createCurrencyFormatter, getLocalPrice } from './money';

it.each([
  { amount: 123, currency: 'SEK', position: 'AFTER', text: '1.23 kr' },
  { amount: 123, currency: 'SEK', position: 'BEFORE', text: 'kr 1.23' },
  { amount: 123, currency: 'SEK', position: null, text: '1.23 SEK' },
  { amount: 123, currency: 'EUR', position: 'BEFORE', text: '1.23 EUR' },
  { amount: 800, currency: 'SEK', position: 'AFTER', text: '8 kr' },
  { amount: 1005, currency: 'SEK', position: 'AFTER', text: '10.05 kr' },
  { amount: 100.5, currency: 'SEK', position: 'AFTER', text: '1.01 kr' },
  { amount: undefined, currency: 'SEK', position: 'AFTER', text: '0 kr' },
  { amount: 850, currency: undefined, position: 'AFTER', text: '8.5' },
] as const)('formats $amount hundredths of $currency as "$text"', ({ amount, currency, position, text }) => {
  const { getFormattedPrice } = createCurrencyFormatter(createAppCurrency('SEK', 'kr', position));
  expect(getFormattedPrice({ amount, currency })).toBe(text);
});

it.each([
  { classPrice: { amount: 10000, currency: 'EUR' }, currency: 'EUR' },
  { classPrice: { amount: 9000, currency: 'SEK' }, currency: 'SEK' },
  { classPrice: undefined, currency: 'SEK' },
])(
  'shows a price in $currency if the class costs $classPrice and its product is priced in SEK',
  ({ classPrice, currency }) => {
    expect(getLocalPrice(classPrice, { amount: 10000, currency: 'SEK' })).toEqual({ amount: 10000, currency });
  },
);

it("writes the currency code when the club's own currency has no text", () => {
  const currency = createAppCurrency('SEK', null, 'BEFORE');
  expect(createCurrencyFormatter(currency).getFormattedPrice({ amount: 123, currency: 'SEK' })).toBe('1.23 SEK');
});

it.each([
  { alternative: { currencyCode: 'EUR', exchangeRate: 7.5345 }, text: '(1 EUR)' },
  { alternative: { currencyCode: 'EUR', exchangeRate: 0 }, text: '' },
  { alternative: { currencyCode: '', exchangeRate: 7.5345 }, text: '' },
  { alternative: undefined, text: '' },
])('formats the price in the second currency $alternative as "$text"', ({ alternative, text }) => {
  const formatter = createCurrencyFormatter(createAppCurrency('HRK', 'kn', 'AFTER'), alternative);
  expect(formatter.getAlternativeFormattedPrice({ amount: 754, currency: 'HRK' })).toBe(text);
});
