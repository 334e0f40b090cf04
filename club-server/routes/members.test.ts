/*
 * Tests the member routes, from registration and profile changes to deletion, phones and answers
 * to questions. Members act with a token from `logIn`, while registration, validation and personal
 * number lookups work without one. Several tests follow a refused or repeated request with a
 * second call, which shows what was really stored.
 */
import { setUpTestClub } from '../testClub';

const { callApi, callControlApi, logIn } = setUpTestClub();

/**
 * A registration that is valid as it stands. The error cases below replace single fields of it, so
 * that each reported error comes from the replaced value.
 */
const newcomer = {
  customerType: 1,
  businessUnit: 1,
  firstName: 'Wilma',
  lastName: 'Willow',
  email: 'wilma@otter.test',
  acceptedRegistrationTerms: '2025-03-05T09:00:00.000Z',
  password: 'Rainy-Day-8',
};

it('registers a new member, but ignores a consent that cannot be given in the app', async () => {
  // Consents are sent here as a list of objects with one type id each, whereas the profile update
  // below sends one object with several ids. The routes accept both forms.
  const consents = [{ '4': true }, { '6': true }];
  const { body } = await callApi('POST', '/customers', { body: { ...newcomer, allowMassSendEmail: true, consents } });
  // Consent 6 is dropped. Consent 2 is not in the `consents` list; the request's other consent is
  // `allowMassSendEmail`.
  expect(body).toMatchObject({ firstName: 'Wilma', consents: [{ id: 2 }, { id: 4 }] });
  const login = { username: newcomer.email, password: newcomer.password };
  expect((await callApi('POST', '/auth/login', { body: login })).body.username).toBe(String(body.id));
});

// The same personal number, with month 13, gives the SE error in facility 1 and the DK error in
// facility 5. The short form 900514-2387 is recognized as taken even without the century. With the
// test starting on 2025-03-05, somebody born on 2012-03-06 is one day short of 13.
it.each([
  { data: { firstName: ' ' }, field: 'firstName', errorCode: 'FIELD_MANDATORY' },
  { data: { email: 'wilma' }, field: 'email', errorCode: 'EMAIL_INVALID' },
  { data: { email: 'Anna@otter.test' }, field: 'email', errorCode: 'EMAIL_ALREADY_EXISTS' },
  { data: { ssn: '19901314-2387' }, field: 'ssn', errorCode: 'SSN_INVALID_SE' },
  { data: { ssn: '19901314-2387', businessUnit: 5 }, field: 'ssn', errorCode: 'SSN_INVALID_DK' },
  { data: { ssn: '900514-2387' }, field: 'ssn', errorCode: 'SSN_ALREADY_EXISTS' },
  { data: { birthDate: '2025-02-30' }, field: 'birthDate', errorCode: 'DATE_INVALID' },
  { data: { birthDate: '2012-03-06' }, field: 'birthDate', errorCode: 'DATE_AGE_TOO_YOUNG', minAge: 13 },
  {
    data: { mobilePhone: { number: '070-1', countryCode: 46 } },
    field: 'mobilePhone',
    errorCode: 'PHONENUMBER_INVALID',
  },
  { data: { acceptedRegistrationTerms: null }, field: 'acceptedRegistrationTerms', errorCode: 'FIELD_MANDATORY' },
  { data: { password: 'Short-1' }, field: 'password', errorCode: 'INVALID_PASSWORD_MINIMUM_LENGTH' },
  { data: { password: 'Willow-Day-8' }, field: 'password', errorCode: 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NAME' },
])('returns $errorCode for the registration of a new member with $data', async ({ data, ...error }) => {
  // `error` holds everything in the case except `data`, so `minAge` is expected only where it is
  // listed. The exact comparison also fails if a second field error appears.
  const { status, body } = await callApi('POST', '/services/validate/customers', { body: { ...newcomer, ...data } });
  expect({ status, body }).toEqual({ status: 400, body: { errorCode: 'INVALID_INPUT', fieldErrors: [error] } });
});

it('rejects a new password if the old one is wrong', async () => {
  const token = await logIn('anna');
  const passwords = { password: 'Rainy-Day-8', oldPassword: 'guess' };
  expect((await callApi('PUT', '/customers/1001', { token, body: passwords })).body.fieldErrors).toEqual([
    { field: 'oldPassword', errorCode: 'PASSWORD_INVALID' },
  ]);
  // Logging in again shows that the refused change left the old password in place.
  expect(await logIn('anna')).toEqual(expect.any(String));
});

it('changes only the profile fields in the request, and keeps the password if the new one is empty', async () => {
  const token = await logIn('anna');
  // Both consents are set to false, but only 2 is withdrawn and 4 stays. `lastName` is not sent
  // and keeps its value.
  const changes = { firstName: 'Annie', password: '', consents: { '2': false, '4': false } };
  const { body } = await callApi('PUT', '/customers/1001', { token, body: changes });
  expect(body).toMatchObject({ firstName: 'Annie', lastName: 'Applegate', consents: [{ id: 4 }] });
  expect(await logIn('anna')).toEqual(expect.any(String));
});

it.each([
  { lastDigit: 0, result: 'invalid', lookup: { errorCode: 'INVALID_INPUT' }, validation: { isValid: false } },
  {
    lastDigit: 1,
    result: 'found in the population register',
    lookup: { status: 'FOUND' },
    validation: { isValid: true, birthDate: '1991-02-03', sex: 'male' },
  },
  {
    lastDigit: 5,
    result: 'missing from the population register',
    lookup: { status: 'NOT_FOUND' },
    validation: { isValid: true },
  },
  {
    lastDigit: 9,
    result: 'valid, but not looked up',
    lookup: { status: 'NOT_ACTIVATED' },
    validation: { isValid: true },
  },
])('treats a personal number that ends in $lastDigit as $result', async ({ lastDigit, lookup, validation }) => {
  // The four numbers differ only in the last digit, and both services are asked about the same
  // number. A valid number can still be missing from the register, so `isValid` and the lookup's
  // `status` are separate results.
  const query = `?ssn=19910203-123${lastDigit}&businessUnit=1`;
  expect((await callApi('GET', `/services/personlookup${query}`)).body).toMatchObject(lookup);
  expect((await callApi('GET', `/services/validate/ssn${query}`)).body).toMatchObject(validation);
});

it('refuses to delete a member who has an unpaid invoice', async () => {
  const refused = await callApi('DELETE', '/customers/1001', { token: await logIn('anna') });
  const error = { errorCode: 'CUSTOMER_DELETE_NOT_ALLOWED', errorMessage: 'An invoice is still unpaid.' };
  expect(refused).toMatchObject({ status: 409, body: error });
});

it("erases a deleted member's data, and still rejects a login with an empty username and password", async () => {
  const token = await logIn('nora');
  expect((await callApi('DELETE', '/customers/1007', { token })).status).toBe(200);
  // The token still works after the deletion, and the record remains with blank fields. A login
  // with a blank username must therefore not match this record.
  expect((await callApi('GET', '/customers/1007', { token })).body).toMatchObject({ firstName: '', email: '' });
  expect((await callApi('POST', '/auth/login', { body: { username: '', password: '' } })).status).toBe(401);
});

it('updates a phone that is already registered instead of adding it again', async () => {
  const token = await logIn('nora');
  const phone = { customer: 1007, deviceId: 'Moss-1', deviceModel: 'Moss', platform: 'ios', manufaturer: 'M' };
  const send = (firebaseToken: string) =>
    callApi('POST', '/customers/1007/devices', { token, body: { ...phone, firebaseToken } });
  const { body: first } = await send('one');
  // Making the phone primary between the two registrations sets `lastBecamePrimary`, so the last
  // check can show that the second one keeps it while replacing the token.
  await callApi('POST', `/customers/1007/devices/${first.id}/primary`, { token });
  const { body: again } = await send('two');
  expect(again).toMatchObject({ id: first.id, firebaseToken: 'two', lastBecamePrimary: expect.any(String) });
});

it.each([
  { problem: 'it is empty and the question is required', parameter: 3, value: '', errorCode: 'FIELD_MANDATORY' },
  {
    problem: 'it is a word instead of a number',
    parameter: 3,
    value: 'many',
    errorCode: 'FIELD_INVALID_TYPE',
  },
  {
    problem: 'it is not one of the options',
    parameter: 6,
    value: { name: 'Plaid' },
    errorCode: 'FIELD_INVALID_TYPE',
  },
])('rejects an answer to a question if $problem', async ({ parameter, value, errorCode }) => {
  const answer = { token: await logIn('nora'), body: { parameter, value } };
  const { body } = await callApi('POST', '/customers/1007/owndefinedparametervalues', answer);
  expect(body.fieldErrors).toEqual([{ field: 'value', errorCode }]);
  // The number of stored answers shows that the rejected one was not saved.
  expect((await callControlApi('GET', '/records/answers')).body).toHaveLength(2);
});

it('accepts an empty selection as an answer, even to a required question', async () => {
  // The question is made required first, as otherwise the test would not show that an empty list
  // counts as an answer, unlike the empty text rejected above.
  await callControlApi('PATCH', '/records/questions/7', { set: { required: true } });
  const body = { parameter: 7, value: [] };
  const answer = await callApi('POST', '/customers/1007/owndefinedparametervalues', {
    token: await logIn('nora'),
    body,
  });
  expect(answer.body).toMatchObject(body);
});
