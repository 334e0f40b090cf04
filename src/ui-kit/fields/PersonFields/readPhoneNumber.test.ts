/*
 * Pins how pasted numbers are cleaned: leading zeros don't count towards the limit, so
 * "0701234567" keeps ten digits while "7012345678" is cut to nine.
 */
import { readPhoneNumber } from './readPhoneNumber';

it.each([
  { pasted: '0701234567', number: '0701234567' },
  { pasted: '070-123 45 67', number: '0701234567' },
  { pasted: '+46 70 123 45 67', number: '701234567' },
  { pasted: '0046701234567', number: '701234567' },
  { pasted: '7012345678', number: '701234567' },
  { pasted: 'my number', number: '' },
])('reads $number from "$pasted"', ({ pasted, number }) => {
  expect(readPhoneNumber(pasted, { callingCode: '+46' }, 9)).toBe(number);
});
