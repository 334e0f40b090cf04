/*
 * Checks how amounts in hundredths become price texts, and which of two prices applies to a class.
 * Each formatting test builds the club's currency with `createAppCurrency` and passes it to
 * `createCurrencyFormatter`, so the choice of prefix or suffix is tested together with the
 * rounding.
 */
import { createAppCurrency, createCurrencyFormatter, getLocalPrice } from './money';

// The amount 100.5 needs the small number that `getPrice` adds: 1.005 is stored as slightly less,
// and would otherwise round down to 1 instead of 1.01. `as const` keeps each position a literal
// type, which `createAppCurrency` requires.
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
] as const)(
  'formats $amount hundredths of $currency as "$text" if the position of the symbol is $position',
  ({ amount, currency, position, text }) => {
    const { getFormattedPrice } = createCurrencyFormatter(createAppCurrency('SEK', 'kr', position));
    expect(getFormattedPrice({ amount, currency })).toBe(text);
  },
);

// In the second case the amounts differ, 9000 and 10000, to show that only the currency decides.
it.each([
  {
    source: 'class',
    situation: 'the class and its product have different currencies',
    classPrice: { amount: 10000, currency: 'EUR' },
  },
  {
    source: 'product',
    situation: 'the class and its product have the same currency',
    classPrice: { amount: 9000, currency: 'SEK' },
  },
  { source: 'product', situation: 'the class has no price of its own', classPrice: undefined },
])('uses the price of the $source if $situation', ({ source, classPrice }) => {
  const productPrice = { amount: 10000, currency: 'SEK' };
  expect(getLocalPrice(classPrice, productPrice)).toBe(source === 'class' ? classPrice : productPrice);
});

// Without a symbol there is no prefix, even with the position `BEFORE`, so the code follows the
// amount.
it("writes the currency code if the club's own currency has no symbol", () => {
  const currency = createAppCurrency('SEK', null, 'BEFORE');
  expect(createCurrencyFormatter(currency).getFormattedPrice({ amount: 123, currency: 'SEK' })).toBe('1.23 SEK');
});

// 754 / 7.5345 is about 100.07 hundredths, which rounds to 1. A rate of 0 must give no text,
// because the amount is divided by it. The first case also needs the feature
// `SHOW_ALTERNATIVE_CURRENCY` to be enabled.
it.each([
  { alternative: { currencyCode: 'EUR', exchangeRate: 7.5345 }, text: '(1 EUR)' },
  { alternative: { currencyCode: 'EUR', exchangeRate: 0 }, text: '' },
  { alternative: { currencyCode: '', exchangeRate: 7.5345 }, text: '' },
  { alternative: undefined, text: '' },
])('formats the price in the second currency $alternative as "$text"', ({ alternative, text }) => {
  const formatter = createCurrencyFormatter(createAppCurrency('HRK', 'kn', 'AFTER'), alternative);
  expect(formatter.getAlternativeFormattedPrice({ amount: 754, currency: 'HRK' })).toBe(text);
});
