/*
 * Checks how a typed or pasted number is split into a calling code and the rest, with Sweden as
 * the selected country.
 */
import { parsePhoneNumber } from './parsePhoneNumber';

const sweden = { callingCode: '+46' };

// Only numbers without a calling code are cut: 01234567890123456 has one leading zero, so 1 + 15
// digits remain of 17.
it.each([
  { text: '0701234567', number: '0701234567' },
  { text: '070-123 45 67', number: '0701234567' },
  { text: '+46 70 123 45 67', number: '701234567' },
  { text: '+46 (0)70 123 45 67', number: '0701234567' },
  { text: '0046701234567', number: '701234567' },
  { text: '\u202A+46 70 123 45 67', number: '701234567' },
  { text: '(+46) 70 123 45 67', number: '701234567' },
  { text: '+999 12 34 56', number: '+999123456' },
  { text: '01234567890123456', number: '0123456789012345' },
  { text: 'my number', number: '' },
])('reads the phone number "$number" from "$text" if Sweden is selected', ({ text, number }) => {
  expect(parsePhoneNumber(text, sweden)).toEqual({ number });
});

// +1 684 733 1234 matches both +1 and +1684; the longer code wins and leaves 7331234.
it.each([
  { text: '+45 20 12 34 56', number: '20123456', country: 'DK' },
  { text: '0049 1512 3456789', number: '15123456789', country: 'DE' },
  { text: '+1 684 733 1234', number: '7331234', country: 'AS' },
  { text: 'tel:+4520123456', number: '20123456', country: 'DK' },
])('reads the country $country and the phone number "$number" from "$text"', ({ text, number, country }) => {
  // `toMatchObject` compares just the country's code, since the result holds the whole country
  // entry.
  expect(parsePhoneNumber(text, sweden)).toMatchObject({ number, country: { code: country } });
});

it("keeps another country's calling code in the phone number if the selected country cannot be changed", () => {
  expect(parsePhoneNumber('+45 20 12 34 56', sweden, true)).toEqual({ number: '+4520123456' });
});
