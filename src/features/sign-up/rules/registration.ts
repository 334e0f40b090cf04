import type { PersonalDataFilledValues } from '@/features/accounts/store/subscription/actions';
import type { CustomerProfile, CustomerRegistrationData, Sex } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { type FacilityLocation, getCountryOfFacility } from '@/ui-kit/rules/facilityCountry';
import { createPhone, findCountryByCallingCode, getDefaultCountry } from '@/ui-kit/rules/payerAlias';

/** What identifies the applicant. Either value may be missing. */
export type Identity = { personalIdNumber: string; birthDate: string | null };

export type PersonForm = {
  /** One of the form's three options, or the server's own word for a member's gender. Empty if nothing was chosen. */
  sex: string;
  firstName: string;
  lastName: string;
  street: string;
  careOf: string;
  postalCode: string;
  city: string;
  phone: string;
};
export type Person = PersonForm & { country?: CountryEntry; callingCode?: CountryEntry };

export type TermsForm = {
  email: string;
  password: string;
  /** The time when the terms were accepted. Empty if they weren't. */
  termsAndConditions?: string;
  legalGuardian?: boolean;
};
export type ConsentValues = Record<string, boolean>;

/** The data that the form is prefilled with, from the population register or the member's profile. */
export type PrefillProfile = Partial<CustomerProfile> | null;
/** What the applicant entered earlier in this sign-up. */
type PreviousEntries = PersonalDataFilledValues | null;

const sexes: string[] = ['male', 'female', 'other'] satisfies Sex[];

/** Returns the initial values of the form. The applicant's previous entries take precedence over the prefilled data. */
export const getInitialPersonForm = (
  previousEntries: PreviousEntries,
  prefill: PrefillProfile,
  profileSex?: string | null,
): PersonForm => {
  const address = prefill?.shippingAddress;
  const sex = previousEntries?.sex ?? prefill?.sex ?? '';
  return {
    // The server might send a value that is none of the form's options, such as "MALE" or "M". Members then keep
    // exactly what their profile says, even if the form doesn't offer it. Newcomers start with nothing selected.
    sex: sexes.includes(sex) ? sex : (profileSex ?? ''),
    firstName: previousEntries?.firstName ?? prefill?.firstName ?? '',
    lastName: previousEntries?.lastName ?? prefill?.lastName ?? '',
    street: previousEntries?.street ?? address?.street ?? '',
    careOf: previousEntries?.careOf ?? address?.careOf ?? '',
    postalCode: String(previousEntries?.postalCode ?? address?.postalCode ?? ''),
    city: previousEntries?.city ?? address?.city ?? '',
    phone: String(previousEntries?.phone ?? prefill?.mobilePhone?.number ?? ''),
  };
};

/** Returns the countries that are preselected for the address and for the calling code of the phone number. */
export const getInitialCountries = (
  previousEntries: PreviousEntries,
  prefill: PrefillProfile,
  facility: FacilityLocation,
) => {
  const facilityCountry = getDefaultCountry(getCountryOfFacility(facility));
  const phoneCode = previousEntries?.countryCode ?? prefill?.mobilePhone?.countryCode;
  // Several countries can share a calling code. The facility's country is then the most likely one.
  const isFacilityCode = facilityCountry?.callingCode === `+${phoneCode}`;
  return {
    country:
      countries.find(({ region }) => region === previousEntries?.country) ??
      countries.find(({ code }) => code === prefill?.shippingAddress?.country?.alpha2) ??
      facilityCountry,
    callingCode: !phoneCode || isFacilityCode ? facilityCountry : findCountryByCallingCode(phoneCode, facilityCountry),
  };
};

type RegistrationInput = {
  identity: Identity;
  person: Person;
  terms: TermsForm;
  consents: ConsentValues;
  facilityId: number;
  customerType: number;
};

/** Returns the data with which the server validates the applicant and creates the account. */
export const createRegistrationData = ({
  identity: { personalIdNumber, birthDate },
  person,
  terms,
  consents,
  facilityId,
  customerType,
}: RegistrationInput): CustomerRegistrationData => ({
  customerType,
  businessUnit: facilityId,
  firstName: person.firstName,
  lastName: person.lastName,
  email: terms.email,
  ssn: personalIdNumber || undefined,
  birthDate: getDateWithAPIFormat(birthDate),
  sex: person.sex || undefined,
  shippingAddress: person.country && {
    city: person.city,
    street: person.street,
    postalCode: person.postalCode,
    country: person.country.code,
    careOf: person.careOf,
  },
  mobilePhone: createPhone(person.phone, person.callingCode),
  acceptedRegistrationTerms: terms.termsAndConditions,
  haveParentalConsent: terms.legalGuardian,
  password: terms.password,
  consents,
});

type PersonIdentifiers = Pick<CustomerRegistrationData, 'ssn' | 'birthDate' | 'firstName'>;

/** Every club has these three consents: 1 is for mail, 2 for e-mail and 3 for SMS. */
export const getMassSendingPermissions = (consents: ConsentValues) => ({
  allowMassSendMail: consents[1],
  allowMassSendEmail: consents[2],
  allowMassSendSms: consents[3],
});

/** Converts the entered data to the format in which the store keeps it, so that the form can be filled in on the next
 * visit. */
export const toFilledValues = ({
  identity: { personalIdNumber, birthDate },
  person,
  terms,
  consents,
}: Pick<RegistrationInput, 'identity' | 'person' | 'terms' | 'consents'>): PersonalDataFilledValues => ({
  personalIdNumber: personalIdNumber || null,
  sex: person.sex,
  birthDate: getDateWithAPIFormat(birthDate),
  firstName: person.firstName,
  lastName: person.lastName,
  city: person.city,
  street: person.street,
  postalCode: person.postalCode || null,
  country: person.country?.region ?? '',
  careOf: person.careOf,
  phone: person.phone,
  countryCode: createPhone(person.phone, person.callingCode)?.countryCode ?? 0,
  ...terms,
  consentValues: consents,
});

/** Returns the entries to store when the terms page opens. What was entered on that page before is kept, except for the
 * parental consent if the birth date has changed. */
export const mergePerson = (
  previousEntries: PreviousEntries,
  identity: Identity,
  person: Person,
): PersonalDataFilledValues => {
  const {
    email = '',
    password = '',
    termsAndConditions,
    legalGuardian,
    consentValues = {},
    birthDate,
  } = previousEntries ?? {};
  const isSameBirthDate = birthDate === getDateWithAPIFormat(identity.birthDate);
  return toFilledValues({
    identity,
    person,
    terms: { email, password, termsAndConditions, legalGuardian: isSameBirthDate ? legalGuardian : undefined },
    consents: consentValues,
  });
};

/** Ignores capitals, and blanks before and after the name, because keyboards may add them. */
const normalizeFirstName = ({ firstName }: PersonIdentifiers) => firstName.trim().toLowerCase();

/** Compares the personal numbers if there are any, otherwise the birth dates and first names. E-mail addresses don't
 * count, because members of a family might share one. */
export const isSamePerson = (one: PersonIdentifiers, other: PersonIdentifiers) =>
  one.ssn || other.ssn
    ? one.ssn === other.ssn
    : one.birthDate === other.birthDate && normalizeFirstName(one) === normalizeFirstName(other);
