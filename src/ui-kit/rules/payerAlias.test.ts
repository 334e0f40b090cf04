/*
 * Checks the country preselected for a payer, the validation of a typed number and the phone
 * record built from both. The cases use the imported country list, so they depend on its codes
 * and, where countries share a calling code, on its order.
 */
import { countries } from '@/ui-kit/countries/countries';
import { createPhone, findCountryByCallingCode, getDefaultCountry, getPhoneNumberError } from './payerAlias';

const findCountry = (countryCode: string) => countries.find(({ code }) => code === countryCode);

// Calling code 0 counts as missing, so the default country's code is used; 999 matches no country
// and falls back to the default itself.
it.each([
  { member: 'a Swede in Denmark', callingCode: 46, facility: 'DK', selected: 'SE' },
  { member: 'a new member in Denmark', callingCode: undefined, facility: 'DK', selected: 'DK' },
  { member: 'a new member without a facility', callingCode: 0, facility: null, selected: 'SE' },
  { member: 'a Norwegian (BV is the first with +47)', callingCode: 47, facility: 'SE', selected: 'BV' },
  { member: 'a member with an unknown calling code in Croatia', callingCode: 999, facility: 'HR', selected: 'HR' },
])('preselects the country $selected for $member', ({ callingCode, facility, selected }) => {
  expect(findCountryByCallingCode(callingCode, getDefaultCountry(facility))?.code).toBe(selected);
});

// Characters are checked before length: 070-12 is also too short but is reported as invalid.
it.each([
  { number: '0701234', country: 'SE', error: null },
  { number: '070123', country: 'SE', error: 'CUSTOM_PHONE_MIN_CHARACTERS' },
  { number: '070-12', country: 'SE', error: 'PHONENUMBER_INVALID' },
  { number: '0701 234567', country: 'SE', error: 'PHONENUMBER_INVALID' },
  { number: '0701234567', country: 'EU', error: 'PHONENUMBER_INVALID' },
])('returns the error $error for the phone number $number in $country', ({ number, country, error }) => {
  expect(getPhoneNumberError(number, findCountry(country))).toBe(error);
});

it.each([
  { number: '0701234567', country: 'SE', alias: { number: '0701234567', countryCode: 46 } },
  { number: 701234567, country: 'SE', alias: { number: '701234567', countryCode: 46 } },
  { number: '12', country: 'AG', alias: { number: '12', countryCode: 1268 } },
  { number: '7012345678', country: 'KZ', alias: { number: '7012345678', countryCode: 7 } },
  { number: '0701234567', country: 'LGBT', alias: undefined },
  { number: '', country: 'SE', alias: undefined },
  { number: '0701234567', country: 'nowhere', alias: undefined },
])('creates the phone record $alias for the number $number in $country', ({ number, country, alias }) => {
  // The cast lets the case with a numeric number through the type check; `createPhone` turns it
  // into a string.
  expect(createPhone(number as string, findCountry(country))).toEqual(alias);
});
