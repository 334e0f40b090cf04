/*
 * Checks how the applicant's data moves between form, store and server: the initial values and
 * countries, the entries that are merged for the store, and the data for the registration. Several
 * tests share one set of entered data and replace only the fields they are about. Some get their
 * stored entries from toFilledValues, so a change to it can also fail the tests of other
 * functions.
 */
import type { CustomerProfile } from '@/foundation/models/records';
import { countries } from '@/ui-kit/countries/countries';
import {
  createRegistrationData,
  getInitialCountries,
  getInitialPersonForm,
  isSamePerson,
  mergePerson,
  type Person,
  toFilledValues,
} from './registration';

/**
 * An unknown code gives undefined, which `Person` accepts, so a mistyped code would leave out the
 * address without a type error.
 */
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

it('leaves an empty personal number, gender or phone number out of the registration data', () => {
  const registration = createRegistrationData({
    ...entered,
    person: { ...frida, phone: '', sex: '' },
    facilityId: 6,
    customerType: 1,
  });
  // The round trip through JSON drops the keys that are undefined, such as `ssn` and `sex`. The
  // birth date isn't dropped, because null is converted to "-".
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

it('starts the form with what the applicant entered earlier, not with the data found by personal number', () => {
  const filled = toFilledValues(entered);
  // These values all differ from the entered ones, so a value from the wrong source fails the
  // test.
  const prefill: Partial<CustomerProfile> = {
    sex: 'male',
    firstName: 'Fred',
    mobilePhone: { number: '1', countryCode: 46 },
  };
  // The form's initial values don't include the two countries, so they are split off and compared
  // with the result of getInitialCountries.
  const { country, callingCode, ...form } = frida;
  expect(getInitialPersonForm(filled, prefill)).toEqual(form);
  expect(getInitialCountries(filled, prefill, { location: 'NO' })).toEqual({ country, callingCode });
});

// Only the lower-case words "male", "female" and "other" count as options. For "M" the profile's
// value is used instead, here "male", and without a profile the gender is empty.
it.each([
  { who: 'a member', prefill: 'MALE', profileSex: 'MALE', sex: 'MALE' },
  { who: 'a member who returns to the form', previousSex: 'MALE', prefill: 'MALE', profileSex: 'MALE', sex: 'MALE' },
  { who: 'a member with another value in the register', prefill: 'M', profileSex: 'male', sex: 'male' },
  { who: 'a newcomer with an unknown value in the register', prefill: 'M', profileSex: undefined, sex: '' },
])('starts the form with the gender "$sex" for $who', ({ previousSex, prefill, profileSex, sex }) => {
  // Only the gender of the earlier entry is replaced. A stored "MALE" isn't an option either, so
  // it takes the same way through the profile's value on the second visit.
  const entry = previousSex ? { ...toFilledValues(entered), sex: previousSex } : null;
  expect(getInitialPersonForm(entry, { sex: prefill } as Partial<CustomerProfile>, profileSex).sex).toBe(sex);
});

it('accepts a phone number that the server sends as a number instead of a string', () => {
  const mobilePhone = { number: 701740620, countryCode: 46 };
  // `toBe` doesn't convert types, so the number 701740620 would fail if it weren't turned into a
  // string.
  expect(getInitialPersonForm(null, { mobilePhone } as object).phone).toBe('701740620');
});

// The consent of a guardian depends on the applicant's age, so it holds only for the birth date it
// was given with.
it.each([
  { keptOrRemoved: 'kept', newBirthDate: 'the same birth date again', birthDate: '2012-03-01', legalGuardian: true },
  { keptOrRemoved: 'removed', newBirthDate: 'another birth date', birthDate: '2013-03-01', legalGuardian: undefined },
])('the parental consent is $keptOrRemoved if the applicant enters $newBirthDate', ({ birthDate, legalGuardian }) => {
  const identity = { personalIdNumber: '', birthDate: '2012-03-01' };
  const filled = toFilledValues({ ...entered, identity, terms: { ...entered.terms, legalGuardian: true } });
  const kept = mergePerson(filled, { ...identity, birthDate }, frida);
  // All other entries have to survive the merge, including the e-mail address, password and
  // consents. `toEqual` treats an undefined `legalGuardian` like a missing one.
  expect(kept).toEqual({ ...filled, birthDate, legalGuardian });
});

// The two countries are chosen independently: at a Swedish facility, a Danish address leaves the
// calling code Swedish, and a Danish phone number leaves the address Swedish. The unknown location
// "XX" falls back to Sweden.
it.each([
  { applicant: 'a newcomer', prefill: null, at: 'DK', country: 'DK', callingCode: 'DK' },
  { applicant: 'a newcomer', prefill: null, at: 'XX', country: 'SE', callingCode: 'SE' },
  {
    applicant: 'a member with a Danish address',
    prefill: { shippingAddress: { street: '', postalCode: '', city: '', country: { alpha2: 'DK', name: 'Denmark' } } },
    at: 'SE',
    country: 'DK',
    callingCode: 'SE',
  },
  {
    applicant: 'a member with a Danish phone number',
    prefill: { mobilePhone: { number: '1', countryCode: 45 } },
    at: 'SE',
    country: 'SE',
    callingCode: 'DK',
  },
])(
  'selects the country $country and the calling code of $callingCode for $applicant at a facility in $at',
  ({ prefill, at, country, callingCode }) => {
    const selected = getInitialCountries(null, prefill, { location: at });
    expect([selected.country?.code, selected.callingCode?.code]).toEqual([country, callingCode]);
  },
);

const ada = { firstName: 'Ada', birthDate: '1990-01-01' };
// One personal number is enough to make the numbers decide, so a namesake without one is a
// different person. If both numbers are equal, names and birth dates aren't compared, which is why
// Ada and Adele match.
it.each([
  { otherPerson: 'a person with the same name in lower case', other: { ...ada, firstName: 'ada ' }, isSame: true },
  { otherPerson: 'a twin', other: { ...ada, firstName: 'Eve' }, isSame: false },
  { otherPerson: 'a daughter with the same name', other: { ...ada, birthDate: '2001-05-05' }, isSame: false },
  { otherPerson: 'a namesake with a personal number', other: { ...ada, ssn: '900101-2383' }, isSame: false },
  {
    otherPerson: 'a namesake with another personal number',
    one: { ...ada, ssn: '900101-2383' },
    other: { ...ada, ssn: '900101-2384' },
    isSame: false,
  },
  {
    otherPerson: 'a person with the same personal number and another name',
    one: { ...ada, ssn: '900101-2383' },
    other: { firstName: 'Adele', ssn: '900101-2383' },
    isSame: true,
  },
])('isSamePerson returns $isSame for an applicant and $otherPerson', ({ one = ada, other, isSame }) => {
  expect(isSamePerson(one, other)).toBe(isSame);
});
