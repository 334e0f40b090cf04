import { useState } from 'react';
import type { Sex, SsnValidationResult } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import type { PersonDetail } from '@/ui-kit/fields/PersonFields/PersonField';
import { getPersonRules } from '@/ui-kit/fields/PersonFields/personRules';
import { createRule } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import {
  getInitialCountries,
  getInitialPersonForm,
  type Person,
  type PersonForm,
  type PrefillProfile,
} from '../../rules/registration';
import type { Applicant } from './useApplicant';

const getSexFromSsnValidation = (validation: SsnValidationResult | null): { sex?: Sex } =>
  validation?.sex === 'male' || validation?.sex === 'female' ? { sex: validation.sex } : {};

type Options = Applicant & {
  onNext: (person: Person) => void;
};

/** The form for the gender, name, address and phone number. It starts with the applicant's previous entries, or with
 * the data from the population register or the member's profile. */
export function usePersonalDataForm({ isMember, profile, onNext }: Options) {
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const previousEntries = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const registeredPerson = useAppSelector((state) => state.subscription.lookupCustomer);
  const ssnValidation = useAppSelector((state) => state.subscription.ssnValidationResult);
  const isSexNeeded = !useSetting('allowRegistrationWithoutSex', facility?.id);
  const isStreetNeeded = !useSetting('allowRegistrationWithoutAddress', facility?.id);
  const isPhoneNeeded = !useSetting('allowRegistrationWithoutMobile', facility?.id);
  const canChangeFirstName = useSetting('changeFirstNameOnWeb', profile?.businessUnit?.id);
  const canChangeLastName = useSetting('changeLastNameOnWeb', profile?.businessUnit?.id);

  // Set only once, so that data that arrives later doesn't overwrite what was typed.
  const [prefill] = useState<PrefillProfile>({
    ...profile,
    ...getSexFromSsnValidation(ssnValidation),
    ...registeredPerson,
  });
  const [initialValues] = useState(() => getInitialPersonForm(previousEntries, prefill, profile?.sex));
  const [countries, setCountries] = useState(() => getInitialCountries(previousEntries, prefill, facility));

  /** A field with a truthy value here is locked. Members can't change a stored gender, and they can change their name
   * only if the club allows it. For newcomers, the name, address and phone number from the population register are
   * locked. */
  const lockedFields: Partial<Record<PersonDetail, unknown>> = isMember
    ? {
        sex: profile?.sex,
        firstName: profile?.firstName && !canChangeFirstName,
        lastName: profile?.lastName && !canChangeLastName,
      }
    : {
        firstName: registeredPerson?.firstName,
        lastName: registeredPerson?.lastName,
        ...registeredPerson?.shippingAddress,
        callingCode: registeredPerson?.mobilePhone?.number,
        phone: registeredPerson?.mobilePhone?.number,
      };

  const form = useForm<PersonForm>({
    initialValues,
    rules: {
      sex: isSexNeeded ? [createRule(Boolean, 'CUSTOM_MISSING_GENDER')] : [],
      // A locked phone number isn't validated: the register may hide some of its digits, and nobody could correct it
      // here.
      ...getPersonRules(countries.callingCode, { isStreetNeeded, isPhoneNeeded: isPhoneNeeded && !lockedFields.phone }),
    },
    onSubmit: (person) => onNext({ ...person, ...countries }),
  });

  return {
    form,
    isLocked: (detail: PersonDetail) => Boolean(lockedFields[detail]),
    sex: form.values.sex || undefined,
    sexMessage: form.field('sex').touched ? form.field('sex').message : undefined,
    setSex: form.createChangeHandler('sex'),
    country: countries.country,
    setCountry: (country: CountryEntry) => setCountries({ ...countries, country }),
    callingCode: countries.callingCode,
    setCallingCode: (callingCode: CountryEntry) => setCountries({ ...countries, callingCode }),
  };
}
