import type { CustomerProfile, CustomerUpdate, Sex } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import type { TranslationKey } from '@/translations/tables';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { getPersonRules } from '@/ui-kit/fields/PersonFields/personRules';
import { createRule, isFilled } from '@/ui-kit/form/rules';
import { isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';
import { getDefaultCountry } from '@/ui-kit/rules/payerAlias';
import { getCustomerTypeAndFacility } from './getCustomerTypeAndFacility';

type Person = Partial<CustomerProfile> | null;
/** Where the form gets its data from. `registeredPerson` is the entry in the Swedish population register for the
 * personal number that the member has entered. It takes precedence over the stored profile. */
export type ProfileSources = { registeredPerson: Person; profile: Person };

export type ProfileForm = {
  /** False if the member has no personal number. */
  ssnValidate: boolean;
  ssn: string;
  birthDate: string;
  firstName: string;
  lastName: string;
  street: string;
  careOf: string;
  postalCode: string;
  city: string;
  phone: string;
};
type Identity = Pick<ProfileForm, 'ssnValidate' | 'ssn' | 'birthDate'>;

/** Fills in the form from the population register and, where the register has no value, from the profile. */
export const getInitialProfileForm = (
  { registeredPerson, profile }: ProfileSources,
  identity: Identity,
): ProfileForm => {
  const getValue = (get: (person: Person) => string | undefined) => String(get(registeredPerson) || get(profile) || '');
  return {
    ...identity,
    firstName: getValue((person) => person?.firstName),
    lastName: getValue((person) => person?.lastName),
    street: getValue((person) => person?.shippingAddress?.street),
    careOf: getValue((person) => person?.shippingAddress?.careOf),
    postalCode: getValue((person) => person?.shippingAddress?.postalCode),
    city: getValue((person) => person?.shippingAddress?.city),
    phone: getValue((person) => person?.mobilePhone?.number),
  };
};

/** Returns the country of the member's address. If there is none, returns the facility's country. */
export const getAddressCountry = ({ registeredPerson, profile }: ProfileSources) => {
  const country = registeredPerson?.shippingAddress?.country ?? profile?.shippingAddress?.country;
  return (
    countries.find(({ code }) => code === country?.alpha2) ?? getDefaultCountry(profile?.businessUnit?.location ?? null)
  );
};

/** The country of the calling code. If no country in the list has that code, only `callingCode` is set. */
export type CallingCode = Pick<CountryEntry, 'callingCode'> & Partial<CountryEntry>;

/** Returns the calling code of the member's phone number. If none is stored, returns the calling code of the facility's
 * country. */
export const getCallingCode = ({ registeredPerson, profile }: ProfileSources): CallingCode => {
  const storedCode = registeredPerson?.mobilePhone?.countryCode || profile?.mobilePhone?.countryCode;
  const facilityCountry = getDefaultCountry(profile?.businessUnit?.location ?? null);
  if (!storedCode && facilityCountry) return facilityCountry;
  const callingCode = `+${storedCode}`;
  return countries.find((country) => country.callingCode === callingCode) ?? { callingCode };
};

/** Whether the club allows members to change a name or birth date that is already stored. */
type ChangePermissions = { birthDate: boolean; firstName: boolean; lastName: boolean };

/** Returns for each field whether the member can edit it. Data from the population register is locked, and so are a
 * stored personal number and gender. A stored name or birth date can only be changed if the club allows it. */
export const getEditableFields = (
  { registeredPerson, profile }: ProfileSources,
  personalId: string,
  canChange: ChangePermissions,
) => ({
  ssn: !profile?.ssn,
  birthDate: !personalId && (!profile?.birthDate || canChange.birthDate), // a personal number contains the birth date
  sex: !profile?.sex,
  firstName: !registeredPerson?.firstName && (!profile?.firstName || canChange.firstName),
  lastName: !registeredPerson?.lastName && (!profile?.lastName || canChange.lastName),
  street: !registeredPerson?.shippingAddress?.street,
  careOf: !registeredPerson?.shippingAddress?.careOf,
  postalCode: !registeredPerson?.shippingAddress?.postalCode,
  city: !registeredPerson?.shippingAddress?.city,
  country: !registeredPerson?.shippingAddress?.country,
  callingCode: !registeredPerson?.mobilePhone?.countryCode,
  phone: !registeredPerson?.mobilePhone?.number,
});

/** Returns the text keys of the notices that are shown while the profile is being edited. */
export const getEditNotices = ({ registeredPerson, profile }: ProfileSources): TranslationKey[] => {
  const hasSwedishId = isFacilityInSweden(profile?.businessUnit) && profile?.ssn;
  if (hasSwedishId && !registeredPerson) return ['personalData:addressWarning', 'personalData:genderChangeMsg'];
  return profile?.sex ? ['personalData:singleBannerForGender'] : [];
};

/** Returns the validation rules of the profile form. `personalIdError` is the result of the server's check of the
 * personal number. */
export const getProfileRules = (personalIdError: string | null, callingCode: CallingCode) => ({
  ssn: [
    createRule(
      (ssn: string, { ssnValidate: hasPersonalId }: ProfileForm) => !hasPersonalId || isFilled(ssn),
      'CUSTOM_MISSING_PERSONAL_ID',
    ),
    (_: string, { ssnValidate: hasPersonalId }: ProfileForm) => (hasPersonalId ? personalIdError : null),
  ],
  ...getPersonRules(callingCode),
});

type SelectedValues = {
  sex?: Sex;
  country?: CountryEntry;
  callingCode: CallingCode;
  currentBusinessUnitId: number | null;
};

/** Returns the body of the request that saves the profile form. It also contains the unchanged fields. */
export const toCustomerUpdate = (
  form: ProfileForm,
  profile: Partial<CustomerProfile>,
  { sex, country, callingCode, currentBusinessUnitId }: SelectedValues,
): CustomerUpdate => ({
  ...getCustomerTypeAndFacility(profile, currentBusinessUnitId),
  ...(form.ssnValidate && { ssn: form.ssn }), // left out if the member has no personal number
  birthDate: getDateWithAPIFormat(form.birthDate),
  email: profile.email ?? '',
  firstName: form.firstName,
  lastName: form.lastName,
  ...(sex && { sex }),
  shippingAddress: {
    city: form.city,
    street: form.street,
    postalCode: form.postalCode,
    country: country?.code ?? 'SE',
    careOf: form.careOf,
  },
  mobilePhone: { number: form.phone, countryCode: Number.parseInt(callingCode.callingCode, 10) },
});
