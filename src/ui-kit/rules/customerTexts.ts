import { countries } from '@/ui-kit/countries/countries';

type Maybe<Value> = Value | null | undefined;
type Name = { firstName?: Maybe<string>; lastName?: Maybe<string> };
type Phone = { countryCode?: Maybe<number | string>; number?: Maybe<number | string> };
type Address = {
  careOf?: Maybe<string>;
  street?: Maybe<string>;
  postalCode?: Maybe<number | string>;
  city?: Maybe<string>;
  /** A country code, or the record that the server sends with a member's own address. */
  country?: Maybe<string | { name?: Maybe<string> }>;
};

export const getName = (person: Maybe<Name>) => [person?.firstName, person?.lastName].filter(Boolean).join(' ');

export const getPhoneNumber = (phone: Maybe<Phone>) => {
  if (!phone?.number) return '';
  const digits = String(phone.number).replace(/^0+/, '');
  return phone.countryCode ? `+${phone.countryCode} ${digits}` : digits;
};

const getCountryName = (country: Address['country']) =>
  typeof country === 'string' ? countries.find(({ code }) => code === country)?.region : country?.name;

/** One line; without a country it ends in a blank. */
export const getAddress = (address: Maybe<Address>) => {
  if (!address) return '';
  const { careOf, street, postalCode, city, country } = address;
  const parts = [careOf, street, postalCode, city].filter(Boolean);
  return `${parts.map((part) => `${part} `).join('')}${getCountryName(country) ?? ''}`;
};
