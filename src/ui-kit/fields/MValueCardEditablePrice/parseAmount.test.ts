/*
 * Pins which strings count as amounts; "1.005" is rejected because the pattern allows two
 * decimals.
 */
import { parseAmount } from './parseAmount';

it.each([
  ['', 0],
  ['5', 500],
  ['0.29', 29],
  ['1.005', undefined],
  ['1,5', undefined],
  ['1e5', undefined],
  ['-5', undefined],
  ['five', undefined],
])('converts the typed amount "%s" to %p cents', (text, amount) => expect(parseAmount(text)).toBe(amount));
