import { useState } from 'react';
import type { Sex, SsnValidationResult } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import type { PersonDetail } from '@/ui-kit/fields/PersonFields/PersonField';
import { getPersonRules } from '@/ui-kit/fields/PersonFields/personRules';
import { must } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { getCountries, getPersonForm, type KnownPerson, type Person, type PersonForm } from '../../rules/registration';
import type { Applicant } from './useApplicant';

const readSex = (answer: SsnValidationResult | null): { sex?: Sex } =>
  answer?.sex === 'male' || answer?.sex === 'female' ? { sex: answer.sex } : {};

type Options = Applicant & {
  onNext: (person: Person) => void;
};

/** Asks for name, address and phone, and knows some of it from the register or from the member's profile. */
export function usePersonalDataForm({ isMember, profile, onNext }: Options) {
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const filled = useAppSelector((state) => state.subscription.personalDataFilledValues);
  const inRegister = useAppSelector((state) => state.subscription.lookupCustomer);
  const validation = useAppSelector((state) => state.subscription.ssnValidationResult);
  const needsSex = !useSetting('allowRegistrationWithoutSex', facility?.id);
  const isStreetNeeded = !useSetting('allowRegistrationWithoutAddress', facility?.id);
  const isPhoneNeeded = !useSetting('allowRegistrationWithoutMobile', facility?.id);
  const mayChangeFirstName = useSetting('changeFirstNameOnWeb', profile?.businessUnit?.id);
  const mayChangeLastName = useSetting('changeLastNameOnWeb', profile?.businessUnit?.id);

  // Taken once: what arrives later must not overwrite what was typed.
  const [known] = useState<KnownPerson>({ ...profile, ...readSex(validation), ...inRegister });
  const [initialValues] = useState(() => getPersonForm(filled, known, profile?.sex));
  const [countries, setCountries] = useState(() => getCountries(filled, known, facility));

  const locks: Partial<Record<PersonDetail, unknown>> = isMember
    ? {
        sex: profile?.sex,
        firstName: profile?.firstName && !mayChangeFirstName,
        lastName: profile?.lastName && !mayChangeLastName,
      }
    : {
        firstName: inRegister?.firstName,
        lastName: inRegister?.lastName,
        ...inRegister?.shippingAddress,
        callingCode: inRegister?.mobilePhone?.number,
        phone: inRegister?.mobilePhone?.number,
      };

  const form = useForm<PersonForm>({
    initialValues,
    rules: {
      sex: needsSex ? [must(Boolean, 'CUSTOM_MISSING_GENDER')] : [],
      // The register may hide half of a number, which nobody can change here.
      ...getPersonRules(countries.callingCode, { isStreetNeeded, isPhoneNeeded: isPhoneNeeded && !locks.phone }),
    },
    onSubmit: (person) => onNext({ ...person, ...countries }),
  });

  return {
    form,
    isLocked: (detail: PersonDetail) => Boolean(locks[detail]),
    sex: form.values.sex || undefined,
    sexMessage: form.field('sex').touched ? form.field('sex').message : undefined,
    setSex: form.change('sex'),
    country: countries.country,
    setCountry: (country: CountryEntry) => setCountries({ ...countries, country }),
    callingCode: countries.callingCode,
    setCallingCode: (callingCode: CountryEntry) => setCountries({ ...countries, callingCode }),
  };
}
