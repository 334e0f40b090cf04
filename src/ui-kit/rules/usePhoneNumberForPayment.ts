import { useEffect, useState } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { type FacilityLocation, getCountryOfFacility } from './facilityCountry';
import { createPhone, findCountryByCallingCode, getDefaultCountry, getPhoneNumberError } from './payerAlias';

/** Holds and validates the payer's phone number on a payment page. Swish and Vipps need it. */
export function usePhoneNumberForPayment(
  initialNumber: string | null | undefined,
  initialCallingCode: number | null | undefined,
  facility: FacilityLocation,
) {
  const { t } = useTranslation();
  const [number, setNumber] = useState(initialNumber);
  // The latest number that isn't empty, so that the error of an invalid number stays when the member clears the field.
  const [numberToValidate, setNumberToValidate] = useState(initialNumber);
  // Despite the name, this is the country whose calling code is selected.
  const [selectedCountryCode, setSelectedCountryCode] = useState<CountryEntry>();
  const defaultCountry = getDefaultCountry(getCountryOfFacility(facility));

  // Selects the member's own calling code or, if it is unknown, the facility's.
  useEffect(() => {
    setSelectedCountryCode(findCountryByCallingCode(initialCallingCode, defaultCountry));
  }, [initialCallingCode, defaultCountry]);

  const error = numberToValidate ? getPhoneNumberError(numberToValidate, selectedCountryCode) : null;

  return {
    phoneNumberForPayment: number,
    setPhoneNumberForPayment: (typed: string) => {
      setNumber(typed);
      if (typed) setNumberToValidate(typed);
    },
    phoneNumberValidationError: error ? t(`errors:${error}`) : '',
    isValidPhoneNumber: !error, // also true without any number, which the server then refuses
    selectedCountryCode,
    setSelectedCountryCode,
    getPayerAlias: () => createPhone(number, selectedCountryCode),
  };
}
