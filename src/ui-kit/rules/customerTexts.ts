import { countries } from '@/ui-kit/countries/countries';

type Nullable<Value> = Value | null | undefined;
type Name = { firstName?: Nullable<string>; lastName?: Nullable<string> };
type Phone = { countryCode?: Nullable<number | string>; number?: Nullable<number | string> };
type Address = {
  careOf?: Nullable<string>;
  street?: Nullable<string>;
  postalCode?: Nullable<number | string>;
  city?: Nullable<string>;
  /** A country code, or the country record that the server sends with a member's address. */
  country?: Nullable<string | { name?: Nullable<string> }>;
};

export const getName = (person: Nullable<Name>) => [person?.firstName, person?.lastName].filter(Boolean).join(' ');

/** Formats a phone number without its leading zeros, for example as "+46 701234567". */
export const getPhoneNumber = (phone: Nullable<Phone>) => {
  if (!phone?.number) return '';
  const digits = String(phone.number).replace(/^0+/, '');
  return phone.countryCode ? `+${phone.countryCode} ${digits}` : digits;
};

const getCountryName = (country: Address['country']) =>
  typeof country === 'string' ? countries.find(({ code }) => code === country)?.region : country?.name;

/** Formats an address as one line. Without a country, the line ends with a space, which isn't visible on the screen. */
export const getAddress = (address: Nullable<Address>) => {
  if (!address) return '';
  const { careOf, street, postalCode, city, country } = address;
  const parts = [careOf, street, postalCode, city].filter(Boolean);
  return `${parts.map((part) => `${part} `).join('')}${getCountryName(country) ?? ''}`;
};
