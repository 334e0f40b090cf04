/*
 * Shows a country's flag by its code; the empty alt marks it as decoration for screen readers.
 */
import { Image } from 'expo-image';
import type { CountryEntry } from '../countries/countries';
import { countryFlagSize, countryFlagsMap } from '../countries/countryFlags';

export function CountryFlag({ country }: { country: CountryEntry }) {
  return <Image source={countryFlagsMap[country.code]} style={countryFlagSize} alt="" />;
}
