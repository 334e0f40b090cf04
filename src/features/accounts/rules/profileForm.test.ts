import {
  getAddressCountry,
  getCallingCode,
  getNotices,
  getOpenFields,
  getProfileForm,
  getProfileRules,
  toCustomerUpdate,
} from './profileForm';

const sweden = { alpha2: 'SE', name: 'Sweden' };
const anna = {
  firstName: 'Anna',
  email: 'anna@otter.test',
  sex: 'female' as const,
  ssn: '900514-2387',
  businessUnit: { id: 1, name: 'Apple Yard', location: 'SE' },
  shippingAddress: { street: 'Otter Street 1', postalCode: '10001', city: 'Otterby', country: sweden },
  mobilePhone: { number: '0701740605', countryCode: 45 },
};
const frida = { firstName: 'Frida', mobilePhone: { number: '0701740620', countryCode: 46 } };
const identity = { ssnValidate: true, ssn: '900514-2387', birthDate: '1990-05-14' };

it('fills the form from the register first, then from the profile', () => {
  expect(getProfileForm({ found: frida, profile: anna }, identity)).toEqual({
    ...identity,
    firstName: 'Frida',
    lastName: '',
    street: 'Otter Street 1',
    careOf: '',
    postalCode: '10001',
    city: 'Otterby',
    phone: '0701740620',
  });
});

it.each([
  { who: 'a member whom the register knows', found: frida, profile: anna, country: 'SE', callingCode: '+46' },
  { who: 'a member with a Danish phone', found: null, profile: anna, country: 'SE', callingCode: '+45' },
  {
    who: 'a newcomer in Norway',
    found: null,
    profile: { businessUnit: { id: 6, name: 'Fern Fjord', location: 'NO' } },
    country: 'NO',
    callingCode: '+47',
  },
  {
    who: 'a member with a code that no country has',
    found: null,
    profile: { mobilePhone: { number: '5550100', countryCode: 999 } },
    country: 'SE',
    callingCode: '+999',
  },
])('starts $who with $country and $callingCode', ({ found, profile, country, callingCode }) => {
  expect(getAddressCountry({ found, profile })?.code).toBe(country);
  expect(getCallingCode({ found, profile }).callingCode).toBe(callingCode);
});

const nothingAllowed = { birthDate: false, firstName: false, lastName: false };
const everythingAllowed = { birthDate: true, firstName: true, lastName: true };

it.each([
  { field: 'firstName', found: null, profile: anna, allowed: nothingAllowed, isOpen: false },
  { field: 'firstName', found: null, profile: anna, allowed: everythingAllowed, isOpen: true },
  { field: 'firstName', found: frida, profile: anna, allowed: everythingAllowed, isOpen: false },
  { field: 'lastName', found: frida, profile: anna, allowed: nothingAllowed, isOpen: true },
  { field: 'sex', found: null, profile: anna, allowed: everythingAllowed, isOpen: false },
  { field: 'birthDate', found: null, profile: { birthDate: '1990-05-14' }, allowed: nothingAllowed, isOpen: false },
  { field: 'birthDate', found: null, profile: {}, allowed: nothingAllowed, isOpen: true },
  { field: 'phone', found: null, profile: anna, allowed: nothingAllowed, isOpen: true },
  { field: 'phone', found: frida, profile: anna, allowed: everythingAllowed, isOpen: false },
] as const)('leaves $field open: $isOpen', ({ field, found, profile, allowed, isOpen }) => {
  expect(getOpenFields({ found, profile }, '', allowed)[field]).toBe(isOpen);
});

it('fixes the birth date while there is a personal id', () => {
  expect(getOpenFields({ found: null, profile: {} }, '900514', everythingAllowed).birthDate).toBe(false);
});

it.each([
  { found: null, profile: anna, notices: ['personalData:addressWarning', 'personalData:genderChangeMsg'] },
  { found: frida, profile: anna, notices: ['personalData:singleBannerForGender'] },
  { found: null, profile: { ...anna, ssn: null, sex: null }, notices: [] },
])('tells $notices', ({ found, profile, notices }) => {
  expect(getNotices({ found, profile })).toEqual(notices);
});

const form = getProfileForm({ found: null, profile: anna }, identity);

it.each([
  { field: 'ssn', change: { ssn: '' }, callingCode: '+46', error: 'CUSTOM_MISSING_PERSONAL_ID' },
  { field: 'ssn', change: {}, callingCode: '+46', error: 'SSN_INVALID_SE' },
  { field: 'ssn', change: { ssnValidate: false }, callingCode: '+46', error: null },
  { field: 'phone', change: { phone: '123456' }, callingCode: '+46', error: 'CUSTOM_PHONE_MIN_CHARACTERS' },
  { field: 'phone', change: { phone: '070-1740605' }, callingCode: '+46', error: 'PHONENUMBER_INVALID' },
  { field: 'phone', change: {}, callingCode: 'N/A', error: 'PHONENUMBER_INVALID' },
] as const)('holds $error against $field after $change in $callingCode', ({ field, change, callingCode, error }) => {
  const values = { ...form, ...change };
  const rules = getProfileRules('SSN_INVALID_SE', { callingCode });
  const errors = rules[field].map((rule) => rule(values[field], values));
  expect(errors.find(Boolean) ?? null).toBe(error);
});

it('sends no personal id for a member without one, and tells that no birth date is known', () => {
  const sent = toCustomerUpdate({ ...form, ssnValidate: false, birthDate: '' }, anna, {
    sex: 'other',
    callingCode: { callingCode: '+999' },
    currentBusinessUnitId: 2,
  });
  expect(sent).not.toHaveProperty('ssn');
  expect(sent).toMatchObject({
    businessUnit: 1,
    birthDate: '-',
    mobilePhone: { number: '0701740605', countryCode: 999 },
  });
});
