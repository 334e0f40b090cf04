import { type CountryEntry, countries } from '@/ui-kit/countries/countries';

const MAX_DIGITS = 15;

type Code = Pick<CountryEntry, 'callingCode'>;

/** "+7 7" is told as 7; "N/A" is no calling code. */
const getCode = (country?: Code) => country?.callingCode.match(/\d+/)?.[0] ?? '';

/** The longest code counts: a number that begins with "+1684" is from Samoa, not from the country of "+1". */
const findCountry = (digits: string) =>
  countries
    .filter((country) => getCode(country) && digits.startsWith(getCode(country)))
    .sort((a, b) => getCode(b).length - getCode(a).length)[0];

/** The digits of a number as they are typed or pasted, without the calling code that has a field of its own. Another
 * country's comes along for that field; where none may or can, the number keeps it, and the rules refuse it. Zeros
 * in front do not count: some members begin with them, some don't. */
export const readPhoneNumber = (text: string, own?: Code, isCodeFixed = false) => {
  const digits = text.replace(/\D/g, '');
  const withoutZeros = digits.replace(/^0+/, '');
  const zeroCount = digits.length - withoutZeros.length;
  if (!/^(\D*\+|\s*00)/.test(text)) return { number: digits.slice(0, zeroCount + MAX_DIGITS) };

  const ownCode = getCode(own);
  if (ownCode && withoutZeros.startsWith(ownCode)) return { number: withoutZeros.slice(ownCode.length) };
  const country = isCodeFixed ? undefined : findCountry(withoutZeros);
  return country ? { number: withoutZeros.slice(getCode(country).length), country } : { number: `+${withoutZeros}` };
};
