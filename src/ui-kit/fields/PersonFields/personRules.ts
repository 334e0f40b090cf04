import type { AppErrorCode } from '@/foundation/util/errors';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { createRule, isFilled } from '@/ui-kit/form/rules';
import { getPhoneNumberError } from '@/ui-kit/rules/payerAlias';

const required = (code: AppErrorCode) => [createRule<unknown, string>(isFilled, code)];

/** Returns the validation rules for the fields about a person. The phone number is checked together with the calling
 * code of `phoneCountry`. */
export const getPersonRules = (
  phoneCountry: Pick<CountryEntry, 'callingCode'> | undefined,
  { isStreetNeeded = true, isPhoneNeeded = true } = {},
) => ({
  firstName: required('CUSTOM_MISSING_FIRST_NAME'),
  lastName: required('CUSTOM_MISSING_LAST_NAME'),
  street: isStreetNeeded ? required('CUSTOM_MISSING_ADDRESS') : [],
  postalCode: required('CUSTOM_MISSING_POSTAL_CODE'),
  city: required('CUSTOM_MISSING_CITY'),
  phone: isPhoneNeeded
    ? [...required('CUSTOM_MISSING_PHONE'), (phone: string) => getPhoneNumberError(phone, phoneCountry)]
    : [],
});
