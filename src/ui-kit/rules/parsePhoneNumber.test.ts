import { readPhoneNumber } from './parsePhoneNumber';

it.each([
  { pasted: '0701234567', number: '0701234567' },
  { pasted: '070-123 45 67', number: '0701234567' },
  { pasted: '+46 70 123 45 67', number: '701234567' },
  { pasted: '+46 (0)70 123 45 67', number: '0701234567' },
  { pasted: '0046701234567', number: '701234567' },
  { pasted: '+45 20 12 34 56', number: '20123456', country: 'DK' },
  { pasted: '0049 1512 3456789', number: '15123456789', country: 'DE' },
  { pasted: '+1 684 733 1234', number: '7331234', country: 'AS' },
  { pasted: '\u202A+46 70 123 45 67', number: '701234567' },
  { pasted: '(+46) 70 123 45 67', number: '701234567' },
  { pasted: 'tel:+4520123456', number: '20123456', country: 'DK' },
  { pasted: '+45 20 12 34 56', isCodeFixed: true, number: '+4520123456' },
  { pasted: '+999 12 34 56', number: '+999123456' },
  { pasted: '01234567890123456', number: '0123456789012345' },
  { pasted: 'my number', number: '' },
])('reads $number from "$pasted", and $country', ({ pasted, isCodeFixed, number, country }) => {
  const read = readPhoneNumber(pasted, { callingCode: '+46' }, isCodeFixed);
  expect([read.number, read.country?.code]).toEqual([number, country]);
});
