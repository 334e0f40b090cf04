import type { CustomerProfile, CustomerUpdate, Sex } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import type { TranslationKey } from '@/translations/tables';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { getPersonRules } from '@/ui-kit/fields/PersonFields/personRules';
import { isFilled, must } from '@/ui-kit/form/rules';
import { isFacilityInSweden } from '@/ui-kit/rules/facilityCountry';
import { getDefaultEntry } from '@/ui-kit/rules/payerAlias';
import { getMembership } from './getCustomerTypeAndFacility';

type Person = Partial<CustomerProfile> | null;
/** The person whom the register knows by the personal id, and the member as the club does: the first wins. */
export type Sources = { found: Person; profile: Person };

export type ProfileForm = {
  /** Off for a member without a personal id. */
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

export const getProfileForm = ({ found, profile }: Sources, identity: Identity): ProfileForm => {
  const read = (get: (person: Person) => string | undefined) => String(get(found) || get(profile) || '');
  return {
    ...identity,
    firstName: read((person) => person?.firstName),
    lastName: read((person) => person?.lastName),
    street: read((person) => person?.shippingAddress?.street),
    careOf: read((person) => person?.shippingAddress?.careOf),
    postalCode: read((person) => person?.shippingAddress?.postalCode),
    city: read((person) => person?.shippingAddress?.city),
    phone: read((person) => person?.mobilePhone?.number),
  };
};

export const getAddressCountry = ({ found, profile }: Sources) => {
  const country = found?.shippingAddress?.country ?? profile?.shippingAddress?.country;
  return (
    countries.find(({ code }) => code === country?.alpha2) ?? getDefaultEntry(profile?.businessUnit?.location ?? null)
  );
};

export type CallingCode = Pick<CountryEntry, 'callingCode'> & Partial<CountryEntry>;

/** A code that no country of the list has stays what it is. */
export const getCallingCode = ({ found, profile }: Sources): CallingCode => {
  const stored = found?.mobilePhone?.countryCode || profile?.mobilePhone?.countryCode;
  const facilityCountry = getDefaultEntry(profile?.businessUnit?.location ?? null);
  if (!stored && facilityCountry) return facilityCountry;
  const callingCode = `+${stored}`;
  return countries.find((country) => country.callingCode === callingCode) ?? { callingCode };
};

/** What the club lets its members change of a name or birth date that it already has. */
type Allowed = { birthDate: boolean; firstName: boolean; lastName: boolean };

/** What a member may change: nothing that the register knows, and a personal id or gender only once. */
export const getOpenFields = ({ found, profile }: Sources, personalId: string, allowed: Allowed) => ({
  ssn: !profile?.ssn,
  birthDate: !personalId && (!profile?.birthDate || allowed.birthDate),
  sex: !profile?.sex,
  firstName: !found?.firstName && (!profile?.firstName || allowed.firstName),
  lastName: !found?.lastName && (!profile?.lastName || allowed.lastName),
  street: !found?.shippingAddress?.street,
  careOf: !found?.shippingAddress?.careOf,
  postalCode: !found?.shippingAddress?.postalCode,
  city: !found?.shippingAddress?.city,
  country: !found?.shippingAddress?.country,
  callingCode: !found?.mobilePhone?.countryCode,
  phone: !found?.mobilePhone?.number,
});

/** What a member should know before changing anything. */
export const getNotices = ({ found, profile }: Sources): TranslationKey[] => {
  const isInRegister = isFacilityInSweden(profile?.businessUnit) && profile?.ssn;
  if (isInRegister && !found) return ['personalData:addressWarning', 'personalData:genderChangeMsg'];
  return profile?.sex ? ['personalData:singleBannerForGender'] : [];
};

export const getProfileRules = (personalIdError: string | null, callingCode: CallingCode) => ({
  ssn: [
    must((ssn: string, { ssnValidate }: ProfileForm) => !ssnValidate || isFilled(ssn), 'CUSTOM_MISSING_PERSONAL_ID'),
    (_: string, { ssnValidate }: ProfileForm) => (ssnValidate ? personalIdError : null),
  ],
  ...getPersonRules(callingCode),
});

type Choices = { sex?: Sex; country?: CountryEntry; callingCode: CallingCode; currentBusinessUnitId: number | null };

/** The whole personal record, as the server wants it. */
export const toCustomerUpdate = (
  form: ProfileForm,
  profile: Partial<CustomerProfile>,
  { sex, country, callingCode, currentBusinessUnitId }: Choices,
): CustomerUpdate => ({
  ...getMembership(profile, currentBusinessUnitId),
  ...(form.ssnValidate && { ssn: form.ssn }),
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
