import { toAmount } from './parseAmount';

it.each([
  ['', 0],
  ['5', 500],
  ['0.29', 29],
  ['1.005', undefined],
  ['1,5', undefined],
  ['1e5', undefined],
  ['-5', undefined],
  ['five', undefined],
])('takes "%s" for %p', (text, amount) => expect(toAmount(text)).toBe(amount));
