import { type CountryEntry, countries } from '@/ui-kit/countries/countries';

/** The maximum length of a phone number. Leading zeros don't count, because only some members type them. */
const MAX_DIGITS = 15;

type WithCallingCode = Pick<CountryEntry, 'callingCode'>;

/** Returns "7" for "+7 7", and an empty string for "N/A". */
const getCallingCodeDigits = (country?: WithCallingCode) => country?.callingCode.match(/\d+/)?.[0] ?? '';

/** Finds the country with the longest matching calling code. A number that begins with "+1684" is from American Samoa,
 * not from the United States ("+1"). */
const findCountryOfNumber = (digits: string) =>
  countries
    .filter((country) => getCallingCodeDigits(country) && digits.startsWith(getCallingCodeDigits(country)))
    .sort((a, b) => getCallingCodeDigits(b).length - getCallingCodeDigits(a).length)[0];

/** Removes the calling code from a typed or pasted phone number, because the code has its own field. If it is the code
 * of another country than `selectedCountry`, also returns that `country`. */
export const parsePhoneNumber = (text: string, selectedCountry?: WithCallingCode, isCountryLocked = false) => {
  const digits = text.replace(/\D/g, '');
  const withoutZeros = digits.replace(/^0+/, '');
  const hasCallingCode = /^(\D*\+|\s*00)/.test(text); // begins with "+" or "00"
  if (!hasCallingCode) {
    const zeroCount = digits.length - withoutZeros.length; // leading zeros don't count towards the maximum
    return { number: digits.slice(0, zeroCount + MAX_DIGITS) };
  }

  const selectedCode = getCallingCodeDigits(selectedCountry);
  if (selectedCode && withoutZeros.startsWith(selectedCode)) return { number: withoutZeros.slice(selectedCode.length) };
  const country = isCountryLocked ? undefined : findCountryOfNumber(withoutZeros);
  // A code that is unknown, or that the member can't select, stays in the number. The "+" makes the number invalid.
  if (!country) return { number: `+${withoutZeros}` };
  return { number: withoutZeros.slice(getCallingCodeDigits(country).length), country };
};
