import { useEffect, useState } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { getCountryOfFacility, type Located } from './facilityCountry';
import { createPayerAlias, getCallingCodeEntry, getDefaultEntry, getPhoneNumberError } from './payerAlias';

/** The mobile number that Swish and Vipps ask for, while a pay screen is open. */
export function usePhoneNumberForPayment(
  initialNumber: string | null | undefined,
  initialCallingCode: number | null | undefined,
  facility: Located,
) {
  const { t } = useTranslation();
  const [number, setNumber] = useState(initialNumber);
  // A payer may go on without a number, but not by clearing one that was refused.
  const [judgedNumber, setJudgedNumber] = useState(initialNumber);
  const [selectedCountryCode, setSelectedCountryCode] = useState<CountryEntry>();
  const defaultEntry = getDefaultEntry(getCountryOfFacility(facility));

  useEffect(() => {
    setSelectedCountryCode(getCallingCodeEntry(initialCallingCode, defaultEntry));
  }, [initialCallingCode, defaultEntry]);

  const error = judgedNumber ? getPhoneNumberError(judgedNumber, selectedCountryCode) : null;

  return {
    phoneNumberForPayment: number,
    setPhoneNumberForPayment: (typed: string) => {
      setNumber(typed);
      if (typed) setJudgedNumber(typed);
    },
    phoneNumberValidationError: error ? t(`errors:${error}`) : '',
    isValidPhoneNumber: !error,
    selectedCountryCode,
    setSelectedCountryCode,
    getPayerAlias: () => createPayerAlias(number, selectedCountryCode),
  };
}
