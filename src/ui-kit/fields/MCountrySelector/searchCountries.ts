import { countries } from '@/ui-kit/countries/countries';

const searchableCountries = countries.map((country) => ({ country, name: country.region.toLowerCase() }));

/** Finds countries by a part of their name, never by calling code. */
export const searchCountries = (text: string) => {
  const lowercaseText = text.toLowerCase();
  return searchableCountries.filter(({ name }) => name.includes(lowercaseText)).map(({ country }) => country);
};
