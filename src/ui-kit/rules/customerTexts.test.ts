/*
 * Checks how a person's name, phone number and address become display text. Empty parts are left
 * out together with their separators, and a missing record gives an empty string, not null.
 */
import { getAddress, getName, getPhoneNumber } from './customerTexts';

it.each([
  { person: { firstName: 'Åsa', lastName: 'Berg' }, name: 'Åsa Berg' },
  { person: { firstName: '', lastName: 'Berg' }, name: 'Berg' },
  { person: { firstName: 'Åsa' }, name: 'Åsa' },
  { person: { firstName: '', lastName: '' }, name: '' },
  { person: null, name: '' },
])('formats the name of $person as "$name"', ({ person, name }) => {
  expect(getName(person)).toBe(name);
});

// Leading zeros go even without a country code: 00701234567 with 46 becomes +46 701234567. Country
// code 0 counts as missing.
it.each([
  { phone: { countryCode: 46, number: '00701234567' }, text: '+46 701234567' },
  { phone: { countryCode: '45', number: 20123456 }, text: '+45 20123456' },
  { phone: { number: '0701234567' }, text: '701234567' },
  { phone: { countryCode: 0, number: '0701234567' }, text: '701234567' },
  { phone: { countryCode: 46, number: '' }, text: '' },
  { phone: undefined, text: '' },
])('formats the phone number $phone as "$text"', ({ phone, text }) => {
  expect(getPhoneNumber(phone)).toBe(text);
});

const home = { street: 'Storgatan 1', postalCode: 11122, city: 'Stockholm' };

// Country codes are matched with their case, so `se` finds no name, and the space after the city
// remains.
it.each([
  { address: { ...home, country: 'SE' }, text: 'Storgatan 1 11122 Stockholm Sweden' },
  {
    address: { ...home, careOf: 'Berg', country: { name: 'Sverige' } },
    text: 'Berg Storgatan 1 11122 Stockholm Sverige',
  },
  { address: home, text: 'Storgatan 1 11122 Stockholm ' },
  { address: { ...home, country: 'se' }, text: 'Storgatan 1 11122 Stockholm ' },
  { address: { country: { name: 'Norge' } }, text: 'Norge' },
  { address: null, text: '' },
])('formats the address $address as "$text"', ({ address, text }) => {
  expect(getAddress(address)).toBe(text);
});
