/*
 * Checks the path of the profile data through the edit form: filling it in, deciding what can be
 * changed, validating, and building the update for the server. Several functions take a person
 * from the population register, or null, together with the stored profile. `anna` serves as the
 * profile and `frida` as the registered person, so the expected values reveal which source was
 * used. The later tests share a `form` that is filled in from the profile alone.
 */
import {
  getAddressCountry,
  getCallingCode,
  getEditableFields,
  getEditNotices,
  getInitialProfileForm,
  getProfileRules,
  toCustomerUpdate,
} from './profileForm';

const sweden = { alpha2: 'SE', name: 'Sweden' };
/**
 * The calling code 45 differs from the Swedish address and facility, so a test can tell whether a
 * code comes from the phone number or from the country.
 */
const anna = {
  firstName: 'Anna',
  email: 'anna@otter.test',
  sex: 'female' as const,
  ssn: '900514-2387',
  businessUnit: { id: 1, name: 'Apple Yard', location: 'SE' },
  shippingAddress: { street: 'Otter Street 1', postalCode: '10001', city: 'Otterby', country: sweden },
  mobilePhone: { number: '0701740605', countryCode: 45 },
};
/**
 * Has only a first name and a phone number, which leaves the other fields to come from the
 * profile.
 */
const frida = { firstName: 'Frida', mobilePhone: { number: '0701740620', countryCode: 46 } };
const identity = { ssnValidate: true, ssn: '900514-2387', birthDate: '1990-05-14' };

it('fills in the form from the population register, and the missing fields from the profile', () => {
  // The first name and phone number exist in both sources, and the register wins. The address is
  // only in the profile, and the last name is in neither, so it becomes empty text.
  expect(getInitialProfileForm({ registeredPerson: frida, profile: anna }, identity)).toEqual({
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
  {
    member: 'a member in the population register',
    registeredPerson: frida,
    profile: anna,
    country: 'SE',
    callingCode: '+46',
  },
  {
    member: 'a member with a Danish phone number',
    registeredPerson: null,
    profile: anna,
    country: 'SE',
    callingCode: '+45',
  },
  {
    member: 'a member of a Norwegian facility without an address or phone number',
    registeredPerson: null,
    profile: { businessUnit: { id: 6, name: 'Fern Fjord', location: 'NO' } },
    country: 'NO',
    callingCode: '+47',
  },
  {
    member: 'a member with an unknown calling code',
    registeredPerson: null,
    profile: { mobilePhone: { number: '5550100', countryCode: 999 } },
    country: 'SE',
    callingCode: '+999',
  },
])(
  'selects the country $country and the calling code $callingCode for $member',
  ({ registeredPerson, profile, country, callingCode }) => {
    expect(getAddressCountry({ registeredPerson, profile })?.code).toBe(country);
    // The codes are stored as numbers but expected as text with a plus sign: 46 becomes "+46". The
    // unknown 999 is still expected as "+999", not replaced by the code of the selected country.
    expect(getCallingCode({ registeredPerson, profile }).callingCode).toBe(callingCode);
  },
);

/**
 * These permissions cover three fields only, so the cases for the gender and the phone number
 * depend on other conditions.
 */
const noPermissions = { birthDate: false, firstName: false, lastName: false };
const allPermissions = { birthDate: true, firstName: true, lastName: true };

it.each([
  {
    state: 'locked',
    situation: 'the club allows no change',
    field: 'firstName',
    registeredPerson: null,
    profile: anna,
    canChange: noPermissions,
    isEditable: false,
  },
  {
    state: 'editable',
    situation: 'the club allows changes',
    field: 'firstName',
    registeredPerson: null,
    profile: anna,
    canChange: allPermissions,
    isEditable: true,
  },
  {
    state: 'locked',
    situation: 'it comes from the population register',
    field: 'firstName',
    registeredPerson: frida,
    profile: anna,
    canChange: allPermissions,
    isEditable: false,
  },
  {
    state: 'editable',
    situation: 'it is still empty',
    field: 'lastName',
    registeredPerson: frida,
    profile: anna,
    canChange: noPermissions,
    isEditable: true,
  },
  {
    state: 'locked',
    situation: 'it has been stored',
    field: 'sex',
    registeredPerson: null,
    profile: anna,
    canChange: allPermissions,
    isEditable: false,
  },
  {
    state: 'locked',
    situation: 'the club allows no change',
    field: 'birthDate',
    registeredPerson: null,
    profile: { birthDate: '1990-05-14' },
    canChange: noPermissions,
    isEditable: false,
  },
  {
    state: 'editable',
    situation: 'it is still empty',
    field: 'birthDate',
    registeredPerson: null,
    profile: {},
    canChange: noPermissions,
    isEditable: true,
  },
  {
    state: 'editable',
    situation: 'it comes from the profile',
    field: 'phone',
    registeredPerson: null,
    profile: anna,
    canChange: noPermissions,
    isEditable: true,
  },
  {
    state: 'locked',
    situation: 'it comes from the population register',
    field: 'phone',
    registeredPerson: frida,
    profile: anna,
    canChange: allPermissions,
    isEditable: false,
  },
] as const)(
  'the field "$field" is $state if $situation',
  ({ field, registeredPerson, profile, canChange, isEditable }) => {
    // The empty text is the personal number, so it can't be what locks the birth date in these
    // cases.
    expect(getEditableFields({ registeredPerson, profile }, '', canChange)[field]).toBe(isEditable);
  },
);

// An empty birth date is editable even without permission, so here the personal number alone locks
// it. Its first six digits are enough.
it('locks the birth date when there is a personal number', () => {
  expect(getEditableFields({ registeredPerson: null, profile: {} }, '900514', allPermissions).birthDate).toBe(false);
});

it.each([
  {
    member: 'a member with a Swedish personal number',
    registeredPerson: null,
    profile: anna,
    notices: ['personalData:addressWarning', 'personalData:genderChangeMsg'],
  },
  {
    member: 'a member who has just been found in the population register',
    registeredPerson: frida,
    profile: anna,
    notices: ['personalData:singleBannerForGender'],
  },
  {
    member: 'a member without a stored personal number or gender',
    registeredPerson: null,
    profile: { ...anna, ssn: null, sex: null },
    notices: [],
  },
])('returns the notices $notices for $member', ({ registeredPerson, profile, notices }) => {
  expect(getEditNotices({ registeredPerson, profile })).toEqual(notices);
});

const form = getInitialProfileForm({ registeredPerson: null, profile: anna }, identity);

it.each([
  {
    situation: 'the personal number is missing',
    field: 'ssn',
    change: { ssn: '' },
    callingCode: '+46',
    error: 'CUSTOM_MISSING_PERSONAL_ID',
  },
  {
    situation: 'the server has rejected the personal number',
    field: 'ssn',
    change: {},
    callingCode: '+46',
    error: 'SSN_INVALID_SE',
  },
  {
    situation: 'the member has no personal number',
    field: 'ssn',
    change: { ssnValidate: false },
    callingCode: '+46',
    error: null,
  },
  {
    situation: 'the phone number is too short',
    field: 'phone',
    change: { phone: '123456' },
    callingCode: '+46',
    error: 'CUSTOM_PHONE_MIN_CHARACTERS',
  },
  {
    situation: 'the phone number contains a hyphen',
    field: 'phone',
    change: { phone: '070-1740605' },
    callingCode: '+46',
    error: 'PHONENUMBER_INVALID',
  },
  {
    situation: 'the calling code is invalid',
    field: 'phone',
    change: {},
    callingCode: 'N/A',
    error: 'PHONENUMBER_INVALID',
  },
] as const)(
  'returns the error $error for the field "$field" if $situation',
  ({ field, change, callingCode, error }) => {
    const values = { ...form, ...change };
    // The server's error is passed in every case, yet a missing personal number reports its own
    // error first, and `ssnValidate: false` suppresses the rejection.
    const rules = getProfileRules('SSN_INVALID_SE', { callingCode });
    const errors = rules[field].map((rule) => rule(values[field], values));
    // `find` gives undefined when no rule objects, which has to become null for the comparison.
    expect(errors.find(Boolean) ?? null).toBe(error);
  },
);

it('sends no personal number if the member has none, and "-" for a missing birth date', () => {
  const update = toCustomerUpdate({ ...form, ssnValidate: false, birthDate: '' }, anna, {
    sex: 'other',
    callingCode: { callingCode: '+999' },
    currentBusinessUnitId: 2,
  });
  // The form still contains a personal number, so `ssnValidate` alone has to keep it out of the
  // update.
  expect(update).not.toHaveProperty('ssn');
  // The facility 1 comes from the profile although the current one is 2, and the text "+999" is
  // sent as the number 999.
  expect(update).toMatchObject({
    businessUnit: 1,
    birthDate: '-',
    mobilePhone: { number: '0701740605', countryCode: 999 },
  });
});
