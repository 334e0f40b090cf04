import type { PayerAlias } from '@/foundation/models/records';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';

const MIN_DIGITS = 7;

const findByCode = (wanted: string | null) => countries.find(({ code }) => code === wanted);

/** The country whose calling code a payer has before choosing one: Sweden where the facility names no known country. */
export const getDefaultEntry = (country: string | null) => findByCode(country) ?? findByCode('SE');

/** Countries share calling codes: the first in the list's order answers for all of them. */
export const getCallingCodeEntry = (callingCode: number | null | undefined, defaultEntry?: CountryEntry) => {
  const wanted = callingCode ? `+${callingCode}` : defaultEntry?.callingCode;
  return countries.find((entry) => entry.callingCode === wanted) ?? defaultEntry;
};

/** "+7 7" is told as 7; "N/A" is no calling code. */
const readCallingCode = ({ callingCode }: Pick<CountryEntry, 'callingCode'>) =>
  Number.parseInt(callingCode.slice(1), 10) || null;

/** The code of the first rule that a payer's number breaks. */
export const getPhoneNumberError = (number: string, entry?: Pick<CountryEntry, 'callingCode'>) => {
  if (!/^\d+$/.test(number) || (entry && !readCallingCode(entry))) return 'PHONENUMBER_INVALID';
  return number.length < MIN_DIGITS ? 'CUSTOM_PHONE_MIN_CHARACTERS' : null;
};

/** The payer's number as the payment service takes it; the number stays as it was typed. */
export const createPayerAlias = (number?: string | null, entry?: CountryEntry): PayerAlias | undefined => {
  const countryCode = entry && readCallingCode(entry);
  return number && countryCode ? { number: String(number), countryCode } : undefined;
};
