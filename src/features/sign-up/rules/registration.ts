import type { PersonalDataFilledValues } from '@/features/accounts/store/subscription/actions';
import type { CustomerProfile, CustomerRegistrationData, Sex } from '@/foundation/models/records';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { type CountryEntry, countries } from '@/ui-kit/countries/countries';
import { getCountryOfFacility, type Located } from '@/ui-kit/rules/facilityCountry';
import { createPayerAlias, getCallingCodeEntry, getDefaultEntry } from '@/ui-kit/rules/payerAlias';

/** By which number or birth date somebody signs up; both may be missing. */
export type Identity = { personalIdNumber: string; birthDate: string | null };

export type PersonForm = {
  /** One of three words, or a member's own, for which the club may have others; empty while nothing is said. */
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
  /** When the terms were accepted; empty while they are not. */
  termsAndConditions?: string;
  legalGuardian?: boolean;
};
export type ConsentValues = Record<string, boolean>;

/** What is known of somebody before he says anything: by the register, or by the club. */
export type KnownPerson = Partial<CustomerProfile> | null;
/** What was entered when the page was last gone through. */
type Filled = PersonalDataFilledValues | null;

const sexes: string[] = ['male', 'female', 'other'] satisfies Sex[];

/** Where nobody has said one of the three words, a member's own goes back as it came: he cannot choose another. */
export const getPersonForm = (filled: Filled, known: KnownPerson, ownSex?: string | null): PersonForm => {
  const address = known?.shippingAddress;
  const sex = filled?.sex ?? known?.sex ?? '';
  return {
    sex: sexes.includes(sex) ? sex : (ownSex ?? ''),
    firstName: filled?.firstName ?? known?.firstName ?? '',
    lastName: filled?.lastName ?? known?.lastName ?? '',
    street: filled?.street ?? address?.street ?? '',
    careOf: filled?.careOf ?? address?.careOf ?? '',
    postalCode: String(filled?.postalCode ?? address?.postalCode ?? ''),
    city: filled?.city ?? address?.city ?? '',
    phone: String(filled?.phone ?? known?.mobilePhone?.number ?? ''),
  };
};

/** Where somebody lives and phones unless he says otherwise. */
export const getCountries = (filled: Filled, known: KnownPerson, facility: Located) => {
  const home = getDefaultEntry(getCountryOfFacility(facility));
  const callingCode = filled?.countryCode ?? known?.mobilePhone?.countryCode;
  const isOfHome = !callingCode || home?.callingCode === `+${callingCode}`;
  return {
    country:
      countries.find(({ region }) => region === filled?.country) ??
      countries.find(({ code }) => code === known?.shippingAddress?.country?.alpha2) ??
      home,
    callingCode: isOfHome ? home : getCallingCodeEntry(callingCode, home),
  };
};

type Registration = {
  identity: Identity;
  person: Person;
  terms: TermsForm;
  consents: ConsentValues;
  facilityId: number;
  customerType: number;
};

/** The whole record, as the club validates it and makes an account of it. */
export const toRegistration = ({
  identity: { personalIdNumber, birthDate },
  person,
  terms,
  consents,
  facilityId,
  customerType,
}: Registration): CustomerRegistrationData => ({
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
  mobilePhone: createPayerAlias(person.phone, person.callingCode),
  acceptedRegistrationTerms: terms.termsAndConditions,
  haveParentalConsent: terms.legalGuardian,
  password: terms.password,
  consents,
});

type Applying = Pick<CustomerRegistrationData, 'ssn' | 'birthDate' | 'firstName'>;

/** By the ids of the three consents that every club has, whatever their types. */
export const getMassSending = (consents: ConsentValues) => ({
  allowMassSendMail: consents[1],
  allowMassSendEmail: consents[2],
  allowMassSendSms: consents[3],
});

/** What the pages show again when somebody comes back to them. */
export const toFilledValues = ({
  identity: { personalIdNumber, birthDate },
  person,
  terms,
  consents,
}: Pick<Registration, 'identity' | 'person' | 'terms' | 'consents'>): PersonalDataFilledValues => ({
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
  countryCode: createPayerAlias(person.phone, person.callingCode)?.countryCode ?? 0,
  ...terms,
  consentValues: consents,
});

/** Before the last page about a person is done: what it knew earlier stays, but for a guardian's word about somebody of
 * another age. */
export const fillInPerson = (filled: Filled, identity: Identity, person: Person): PersonalDataFilledValues => {
  const { email = '', password = '', termsAndConditions, legalGuardian, consentValues = {}, birthDate } = filled ?? {};
  const isSameAge = birthDate === getDateWithAPIFormat(identity.birthDate);
  return toFilledValues({
    identity,
    person,
    terms: { email, password, termsAndConditions, legalGuardian: isSameAge ? legalGuardian : undefined },
    consents: consentValues,
  });
};

/** Keyboards write a capital and leave a blank, or they don't. */
const readName = ({ firstName }: Applying) => firstName.trim().toLowerCase();

/** An e-mail address may be a whole family's, and says nothing. */
export const isSamePerson = (one: Applying, other: Applying) =>
  one.ssn || other.ssn ? one.ssn === other.ssn : one.birthDate === other.birthDate && readName(one) === readName(other);
