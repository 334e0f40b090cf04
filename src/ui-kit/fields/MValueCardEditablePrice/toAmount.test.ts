/*
 * Pins the rounding: "1.005" gives 100, because 1.005 * 100 is 100.49999999999999 in floating
 * point.
 */
import { toAmount } from './toAmount';

it.each([
  ['', 0],
  ['5', 500],
  ['0.29', 29],
  ['1.005', 100],
  ['-5', undefined],
  ['five', undefined],
])('takes "%s" for %p', (text, amount) => expect(toAmount(text)).toBe(amount));
