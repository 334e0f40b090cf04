import { countries } from '@/ui-kit/countries/countries';
import { createPayerAlias, getCallingCodeEntry, getDefaultEntry, getPhoneNumberError } from './payerAlias';

const entryOf = (wanted: string) => countries.find(({ code }) => code === wanted);

it.each([
  { payer: 'a Swede in Denmark', callingCode: 46, facility: 'DK', chosen: 'SE' },
  { payer: 'a newcomer in Denmark', callingCode: undefined, facility: 'DK', chosen: 'DK' },
  { payer: 'a newcomer nowhere', callingCode: 0, facility: null, chosen: 'SE' },
  { payer: 'a Norwegian, whose code another country holds first', callingCode: 47, facility: 'SE', chosen: 'BV' },
  { payer: 'an unknown calling code', callingCode: 999, facility: 'HR', chosen: 'HR' },
])('$payer starts with $chosen', ({ callingCode, facility, chosen }) => {
  expect(getCallingCodeEntry(callingCode, getDefaultEntry(facility))?.code).toBe(chosen);
});

it.each([
  { number: '0701234', country: 'SE', error: null },
  { number: '070123', country: 'SE', error: 'CUSTOM_PHONE_MIN_CHARACTERS' },
  { number: '070-12', country: 'SE', error: 'PHONENUMBER_INVALID' },
  { number: '0701 234567', country: 'SE', error: 'PHONENUMBER_INVALID' },
  { number: '0701234567', country: 'EU', error: 'PHONENUMBER_INVALID' },
])('$number in $country is refused with $error', ({ number, country, error }) => {
  expect(getPhoneNumberError(number, entryOf(country))).toBe(error);
});

it.each([
  { number: '0701234567', country: 'SE', alias: { number: '0701234567', countryCode: 46 } },
  { number: 701234567, country: 'SE', alias: { number: '701234567', countryCode: 46 } },
  { number: '12', country: 'AG', alias: { number: '12', countryCode: 1268 } },
  { number: '7012345678', country: 'KZ', alias: { number: '7012345678', countryCode: 7 } },
  { number: '0701234567', country: 'LGBT', alias: undefined },
  { number: '', country: 'SE', alias: undefined },
  { number: '0701234567', country: 'nowhere', alias: undefined },
])('$number in $country pays as $alias', ({ number, country, alias }) => {
  expect(createPayerAlias(number as string, entryOf(country))).toEqual(alias);
});
