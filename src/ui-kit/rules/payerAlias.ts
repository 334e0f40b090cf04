import type { PayerAlias } from '@/foundation/models/records';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';

const MIN_DIGITS = 7;

const findCountry = (countryCode: string | null) => countries.find(({ code }) => code === countryCode);

/** Returns the country that is preselected for a member: the country with this code or, if it is unknown, Sweden. */
export const getDefaultCountry = (countryCode: string | null) => findCountry(countryCode) ?? findCountry('SE');

/** Returns the country with this calling code or, if none is given, with the calling code of `defaultCountry`. If
 * several countries share the code, returns the first one in the list. */
export const findCountryByCallingCode = (callingCode: number | null | undefined, defaultCountry?: CountryEntry) => {
  const prefix = callingCode ? `+${callingCode}` : defaultCountry?.callingCode;
  return countries.find((country) => country.callingCode === prefix) ?? defaultCountry;
};

/** Returns 7 for "+7 7", and null for "N/A". */
const parseCallingCode = ({ callingCode }: Pick<CountryEntry, 'callingCode'>) =>
  Number.parseInt(callingCode.slice(1), 10) || null;

export const getPhoneNumberError = (number: string, country?: Pick<CountryEntry, 'callingCode'>) => {
  if (!/^\d+$/.test(number) || (country && !parseCallingCode(country))) return 'PHONENUMBER_INVALID';
  return number.length < MIN_DIGITS ? 'CUSTOM_PHONE_MIN_CHARACTERS' : null;
};

/** Returns a phone number in the form that the server expects: the number as typed, and the calling code. Undefined if
 * one of them is missing. */
export const createPhone = (number?: string | null, country?: CountryEntry): PayerAlias | undefined => {
  const countryCode = country && parseCallingCode(country);
  return number && countryCode ? { number: String(number), countryCode } : undefined;
};
