import { openTestClub } from '../testClub';

const { ask, control, logIn } = openTestClub();

const newcomer = {
  customerType: 1,
  businessUnit: 1,
  firstName: 'Wilma',
  lastName: 'Willow',
  email: 'wilma@otter.test',
  acceptedRegistrationTerms: '2025-03-05T09:00:00.000Z',
  password: 'Rainy-Day-8',
};

it('registers a newcomer, who can log in and starts with the consents she gave', async () => {
  const consents = [{ '4': true }, { '6': true }];
  const { body } = await ask('POST', '/customers', { body: { ...newcomer, allowMassSendEmail: true, consents } });
  expect(body).toMatchObject({ firstName: 'Wilma', consents: [{ id: 2 }, { id: 4 }] });
  const login = { username: newcomer.email, password: newcomer.password };
  expect((await ask('POST', '/auth/login', { body: login })).body.username).toBe(String(body.id));
});

it.each([
  { sent: { firstName: ' ' }, field: 'firstName', errorCode: 'FIELD_MANDATORY' },
  { sent: { email: 'wilma' }, field: 'email', errorCode: 'EMAIL_INVALID' },
  { sent: { email: 'Anna@otter.test' }, field: 'email', errorCode: 'EMAIL_ALREADY_EXISTS' },
  { sent: { ssn: '19901314-2387' }, field: 'ssn', errorCode: 'SSN_INVALID_SE' },
  { sent: { ssn: '19901314-2387', businessUnit: 5 }, field: 'ssn', errorCode: 'SSN_INVALID_DK' },
  { sent: { ssn: '900514-2387' }, field: 'ssn', errorCode: 'SSN_ALREADY_EXISTS' },
  { sent: { birthDate: '2025-02-30' }, field: 'birthDate', errorCode: 'DATE_INVALID' },
  { sent: { birthDate: '2012-03-06' }, field: 'birthDate', errorCode: 'DATE_AGE_TOO_YOUNG', minAge: 13 },
  {
    sent: { mobilePhone: { number: '070-1', countryCode: 46 } },
    field: 'mobilePhone',
    errorCode: 'PHONENUMBER_INVALID',
  },
  { sent: { acceptedRegistrationTerms: null }, field: 'acceptedRegistrationTerms', errorCode: 'FIELD_MANDATORY' },
  { sent: { password: 'Short-1' }, field: 'password', errorCode: 'INVALID_PASSWORD_MINIMUM_LENGTH' },
  { sent: { password: 'Willow-Day-8' }, field: 'password', errorCode: 'PASSWORD_SHOULD_NOT_CONTAIN_CUSTOMER_NAME' },
])('refuses a newcomer with $sent', async ({ sent, ...error }) => {
  const { status, body } = await ask('POST', '/services/validate/customers', { body: { ...newcomer, ...sent } });
  expect({ status, body }).toEqual({ status: 400, body: { errorCode: 'INVALID_INPUT', fieldErrors: [error] } });
});

it('changes only what is sent, and a password only with the old one', async () => {
  const token = await logIn('anna');
  const wrong = { password: 'Rainy-Day-8', oldPassword: 'guess' };
  expect((await ask('PUT', '/customers/1001', { token, body: wrong })).body.fieldErrors).toEqual([
    { field: 'oldPassword', errorCode: 'PASSWORD_INVALID' },
  ]);
  const changes = { firstName: 'Annie', password: '', consents: { '2': false, '4': false } };
  const { body } = await ask('PUT', '/customers/1001', { token, body: changes });
  expect(body).toMatchObject({ firstName: 'Annie', lastName: 'Applegate', consents: [{ id: 4 }] });
  await logIn('anna');
});

it.each([
  { ending: 0, lookup: { errorCode: 'INVALID_INPUT' }, validation: { isValid: false } },
  { ending: 1, lookup: { status: 'FOUND' }, validation: { isValid: true, birthDate: '1991-02-03', sex: 'male' } },
  { ending: 5, lookup: { status: 'NOT_FOUND' }, validation: { isValid: true } },
  { ending: 9, lookup: { status: 'NOT_ACTIVATED' }, validation: { isValid: true } },
])('answers a personal number ending in $ending', async ({ ending, lookup, validation }) => {
  const query = `?ssn=19910203-123${ending}&businessUnit=1`;
  expect((await ask('GET', `/services/personlookup${query}`)).body).toMatchObject(lookup);
  expect((await ask('GET', `/services/validate/ssn${query}`)).body).toMatchObject(validation);
});

it('deletes only a member who owes nothing, and never lets the blank account in', async () => {
  const refused = await ask('DELETE', '/customers/1001', { token: await logIn('anna') });
  expect(refused).toMatchObject({ status: 409, body: { errorCode: 'CUSTOMER_DELETE_NOT_ALLOWED' } });
  const token = await logIn('nora');
  expect((await ask('DELETE', '/customers/1007', { token })).status).toBe(200);
  expect((await ask('GET', '/customers/1007', { token })).body).toMatchObject({ firstName: '', email: '' });
  expect((await ask('POST', '/auth/login', { body: { username: '', password: '' } })).status).toBe(401);
});

it('knows a phone by its id', async () => {
  const token = await logIn('nora');
  const phone = { customer: 1007, deviceId: 'Moss-1', deviceModel: 'Moss', platform: 'ios', manufaturer: 'M' };
  const send = (firebaseToken: string) =>
    ask('POST', '/customers/1007/devices', { token, body: { ...phone, firebaseToken } });
  const { body: first } = await send('one');
  await ask('POST', `/customers/1007/devices/${first.id}/primary`, { token });
  const { body: again } = await send('two');
  expect(again).toMatchObject({ id: first.id, firebaseToken: 'two', lastBecamePrimary: expect.any(String) });
});

it.each([
  { question: 'a required one left empty', parameter: 3, value: '', errorCode: 'FIELD_MANDATORY' },
  { question: 'a number in words', parameter: 3, value: 'many', errorCode: 'FIELD_INVALID_TYPE' },
  { question: 'an unknown option', parameter: 6, value: { name: 'Plaid' }, errorCode: 'FIELD_INVALID_TYPE' },
])('refuses $question', async ({ parameter, value, errorCode }) => {
  const answer = { token: await logIn('nora'), body: { parameter, value } };
  const { body } = await ask('POST', '/customers/1007/owndefinedparametervalues', answer);
  expect(body.fieldErrors).toEqual([{ field: 'value', errorCode }]);
  expect((await control('GET', '/records/answers')).body).toHaveLength(2);
});

it('takes the choice of no option for an answer, even where one is required', async () => {
  await control('PATCH', '/records/questions/7', { set: { required: true } });
  const body = { parameter: 7, value: [] };
  const answer = await ask('POST', '/customers/1007/owndefinedparametervalues', { token: await logIn('nora'), body });
  expect(answer.body).toMatchObject(body);
});
