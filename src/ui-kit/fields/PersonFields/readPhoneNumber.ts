import type { CountryEntry } from '@/ui-kit/countries/countries';

/** The digits of a number as they are typed or pasted, without the calling code that has a field of its own. Zeros in
 * front do not count: some members begin with them, some don't. */
export const readPhoneNumber = (
  text: string,
  country: Pick<CountryEntry, 'callingCode'> | undefined,
  maxDigits: number,
) => {
  const digits = text.replace(/\D/g, '');
  const callingCode = country?.callingCode.replace(/\D/g, '') ?? '';
  const isInternational = text.trim().startsWith('+') || digits.startsWith(`00${callingCode}`);
  const own = isInternational ? digits.replace(new RegExp(`^0*${callingCode}`), '') : digits;
  const [zeros = ''] = own.match(/^0*/) ?? [];
  return zeros + own.slice(zeros.length, zeros.length + maxDigits);
};
