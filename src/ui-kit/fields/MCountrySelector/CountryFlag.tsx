import { Image } from 'react-native';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { countryFlagSize, countryFlagsMap } from '@/ui-kit/countries/countryFlags';

/** A country's flag. Screen readers skip it, because the button around it already names the country. */
export function CountryFlag({ country }: { country: CountryEntry }) {
  return <Image source={countryFlagsMap[country.code]} style={countryFlagSize} alt="" />;
}
