/*
 * Pins down that the search ignores case, matches any part of a name and keeps the order of the
 * country list.
 */
import { searchCountries } from './searchCountries';

/**
 * These stand between AE and US in the expected result, and `toEqual` checks that order.
 */
const kingdoms = ['GB', 'GB-ENG', 'GB-NIR', 'GB-SCT', 'GB-WLS', 'GB-ZET'];

// "aland" finds NZ because the match may start inside a word: New Ze-aland.
it.each([
  { text: 'swe', found: ['SE'] },
  { text: 'SWE', found: ['SE'] },
  { text: 'united', found: ['AE', ...kingdoms, 'US'] },
  { text: 'aland', found: ['NZ'] },
  { text: '+46', found: [] },
])('finds the countries $found for the text "$text"', ({ text, found }) => {
  expect(searchCountries(text).map(({ code }) => code)).toEqual(found);
});

it('lists every country when nothing is typed', () => {
  expect(searchCountries('')).toHaveLength(255);
});
