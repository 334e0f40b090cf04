import type { CustomerProfile } from '@/foundation/models/records';
import { countries } from '@/ui-kit/countries/countries';
import {
  fillInPerson,
  getCountries,
  getPersonForm,
  isSamePerson,
  type Person,
  toFilledValues,
  toRegistration,
} from './registration';

const findCountry = (wanted: string) => countries.find(({ code }) => code === wanted);

const frida: Person = {
  sex: 'female',
  firstName: 'Frida',
  lastName: 'Fernleaf',
  street: 'Otter Street 12',
  careOf: '',
  postalCode: '10001',
  city: 'Otterby',
  phone: '0701740620',
  country: findCountry('NO'),
  callingCode: findCountry('NO'),
};
const entered = {
  identity: { personalIdNumber: '', birthDate: null },
  person: frida,
  terms: { email: 'frida@otter.test', password: 'Sunny-Day-7', termsAndConditions: '2027-03-01T09:00:00.000Z' },
  consents: { 1: false, 2: true },
};

it('leaves out what nobody has said', () => {
  const registration = toRegistration({
    ...entered,
    person: { ...frida, phone: '', sex: '' },
    facilityId: 6,
    customerType: 1,
  });
  expect(JSON.parse(JSON.stringify(registration))).toEqual({
    customerType: 1,
    businessUnit: 6,
    firstName: 'Frida',
    lastName: 'Fernleaf',
    email: 'frida@otter.test',
    birthDate: '-',
    shippingAddress: { city: 'Otterby', street: 'Otter Street 12', postalCode: '10001', country: 'NO', careOf: '' },
    acceptedRegistrationTerms: '2027-03-01T09:00:00.000Z',
    password: 'Sunny-Day-7',
    consents: { 1: false, 2: true },
  });
});

it('brings back at a second pass what was entered at the first, whatever the register knows', () => {
  const filled = toFilledValues(entered);
  const known: Partial<CustomerProfile> = {
    sex: 'male',
    firstName: 'Fred',
    mobilePhone: { number: '1', countryCode: 46 },
  };
  const { country, callingCode, ...form } = frida;
  expect(getPersonForm(filled, known)).toEqual(form);
  expect(getCountries(filled, known, { location: 'NO' })).toEqual({ country, callingCode });
});

it.each([
  { who: 'a member', known: 'MALE', own: 'MALE', sex: 'MALE' },
  { who: 'a member, at a second pass', filled: 'MALE', known: 'MALE', own: 'MALE', sex: 'MALE' },
  { who: 'a member whom the register knows otherwise', known: 'M', own: 'male', sex: 'male' },
  { who: 'a newcomer, who is asked', known: 'M', own: undefined, sex: '' },
])('keeps the word that the club has for the gender of $who', ({ filled, known, own, sex }) => {
  const entry = filled ? { ...toFilledValues(entered), sex: filled } : null;
  expect(getPersonForm(entry, { sex: known } as Partial<CustomerProfile>, own).sex).toBe(sex);
});

it('takes a phone number that is no text', () => {
  const mobilePhone = { number: 701740620, countryCode: 46 };
  expect(getPersonForm(null, { mobilePhone } as object).phone).toBe('701740620');
});

it.each([
  { birthDate: '2012-03-01', legalGuardian: true },
  { birthDate: '2013-03-01', legalGuardian: undefined },
])('keeps what was agreed to, but a guardian only for $birthDate: $legalGuardian', ({ birthDate, legalGuardian }) => {
  const identity = { personalIdNumber: '', birthDate: '2012-03-01' };
  const filled = toFilledValues({ ...entered, identity, terms: { ...entered.terms, legalGuardian: true } });
  const kept = fillInPerson(filled, { ...identity, birthDate }, frida);
  expect(kept).toEqual({ ...filled, birthDate, legalGuardian });
});

it.each([
  { known: null, at: 'DK', country: 'DK', callingCode: 'DK' },
  { known: null, at: 'XX', country: 'SE', callingCode: 'SE' },
  {
    known: { shippingAddress: { street: '', postalCode: '', city: '', country: { alpha2: 'DK', name: 'Denmark' } } },
    at: 'SE',
    country: 'DK',
    callingCode: 'SE',
  },
  { known: { mobilePhone: { number: '1', countryCode: 45 } }, at: 'SE', country: 'SE', callingCode: 'DK' },
])('presumes $country and the calling code of $callingCode in $at', ({ known, at, country, callingCode }) => {
  const presumed = getCountries(null, known, { location: at });
  expect([presumed.country?.code, presumed.callingCode?.code]).toEqual([country, callingCode]);
});

const ada = { firstName: 'Ada', birthDate: '1990-01-01' };
it.each([
  { other: { ...ada, firstName: 'ada ' }, isSame: true },
  { other: { ...ada, firstName: 'Eve' }, isSame: false, why: 'twins have one birth date' },
  { other: { ...ada, birthDate: '2001-05-05' }, isSame: false, why: 'a daughter may have her name' },
  { other: { ...ada, ssn: '900101-2383' }, isSame: false },
  { one: { ...ada, ssn: '900101-2383' }, other: { ...ada, ssn: '900101-2384' }, isSame: false },
  { one: { ...ada, ssn: '900101-2383' }, other: { firstName: 'Adele', ssn: '900101-2383' }, isSame: true },
])('takes $other for the same person: $isSame', ({ one = ada, other, isSame }) => {
  expect(isSamePerson(one, other)).toBe(isSame);
});
