/*
 * Collects samples of the country selector and the phone number field, each wrapped so that it can
 * be operated. The selector's wrapper keeps the chosen country itself, while the payer's wrapper
 * leaves number, country code and error message to `usePhoneNumberForPayment`.
 */
import { useState } from 'react';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { MCountrySelector } from '@/ui-kit/fields/MCountrySelector/MCountrySelector';
import { MPhoneNumber } from '@/ui-kit/fields/MPhoneNumber/MPhoneNumber';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import type { Samples } from '../types';

/**
 * Returns the whole entry for a code, or undefined if the list has no such code; the match is
 * exact, so case matters.
 */
const findCountry = (wanted: string) => countries.find(({ code }) => code === wanted);

/**
 * One state feeds both `countryCode` and `callingCode`. Without `start` it is undefined, which
 * gives the samples that are not known yet.
 */
function Country({ start, ...props }: { start?: string; disabled?: boolean; isCallingCode?: boolean }) {
  const [country, setCountry] = useState<CountryEntry | undefined>(start ? findCountry(start) : undefined);
  return <MCountrySelector {...props} countryCode={country?.code} callingCode={country} onSelect={setCountry} />;
}

/**
 * The hook supplies each value together with its setter, so the error follows from its own check
 * and not from the sample. `isDisabled` locks the number and the country code together.
 */
function Payer({ number, isDisabled }: { number?: string; isDisabled?: boolean }) {
  const payer = usePhoneNumberForPayment(number, 46, { location: 'SE' });
  return (
    <MPhoneNumber
      phoneNumber={payer.phoneNumberForPayment}
      onChangePhoneNumber={payer.setPhoneNumberForPayment}
      countryCode={payer.selectedCountryCode}
      onChangeCountryCode={payer.setSelectedCountryCode}
      errorMessage={payer.phoneNumberValidationError}
      phoneInputDisabled={isDisabled}
      countryCodeDisabled={isDisabled}
    />
  );
}

export const samples: Samples = {
  MCountrySelector: [
    { title: 'a country', Draw: () => <Country start="SE" /> },
    { title: 'a long name', Draw: () => <Country start="GS" /> },
    { title: 'not known yet', Draw: () => <Country /> },
    { title: 'a calling code', Draw: () => <Country start="HR" isCallingCode /> },
    { title: 'a calling code not known yet', Draw: () => <Country isCallingCode /> },
    { title: 'disabled', Draw: () => <Country start="SE" disabled /> },
  ],
  MPhoneNumber: [
    { title: 'a payer', Draw: () => <Payer number="0701234567" /> },
    { title: 'too short a number', Draw: () => <Payer number="0701" /> },
    { title: 'disabled', Draw: () => <Payer number="0701234567" isDisabled /> },
  ],
};
