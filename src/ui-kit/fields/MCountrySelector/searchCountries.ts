import { countries } from '@/ui-kit/countries/countries';

const searchable = countries.map((country) => ({ country, name: country.region.toLowerCase() }));

/** By name only, also where calling codes are listed. */
export const searchCountries = (text: string) => {
  const wanted = text.toLowerCase();
  return searchable.filter(({ name }) => name.includes(wanted)).map(({ country }) => country);
};
