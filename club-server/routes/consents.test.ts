import { setUpTestClub, testTime } from '../testClub';

const { request, callApi, callControlApi, logIn } = setUpTestClub();

const passMidnight = async () => {
  await callControlApi('PUT', '/clock', { now: testTime, frozen: true });
  await callControlApi('PUT', '/clock', { advance: 24 * 3600 });
};
const bank = (accountNumber: string, clearingNumber = '8327') => ({ bankAccount: { clearingNumber, accountNumber } });

it('registers a signed Autogiro consent at midnight, and again after a change of the account', async () => {
  const token = await logIn('nora');
  const address = '/customers/1007/consents/sedirectdebits';
  const getConsent = async () => (await callApi('GET', address, { token })).body[0];
  const { body: createdConsent } = await callApi('POST', address, {
    token,
    body: { ...bank('123 456-7'), company: 2, ssn: '' },
  });
  expect(createdConsent).toMatchObject({
    company: { id: 2, name: 'Daisy Lane Friends' },
    bankAccount: { accountNumber: '1234567', bankName: 'Piggy Bank' },
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    customerHasSignedContract: false,
  });
  await passMidnight();
  expect((await getConsent()).statuses).toEqual(createdConsent.statuses);

  const { body: cases } = await callApi('GET', '/customers/1007/signaturecases', { token });
  expect(cases).toMatchObject([{ signed: false, directDebitConsentSe: createdConsent.id }]);
  await request('POST', cases[0].documentUrl, { body: { press: 'Sign' } });
  expect(await getConsent()).toMatchObject({ statuses: [{ code: 'PENDING_ADD' }], customerHasSignedContract: true });
  await passMidnight();
  const registered = await getConsent();
  expect(registered.statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);

  const wholeConsent = { ...registered, ...bank('7654321', '5001') };
  const { body: changed } = await callApi('PUT', `${address}/${createdConsent.id}`, { token, body: wholeConsent });
  expect(changed).toMatchObject({ statuses: [{ code: 'PENDING_MODIFY' }], bankAccount: { bankName: 'Acorn Savings' } });
  await passMidnight();
  expect((await getConsent()).statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);
});

it.each([
  {
    problem: 'the account number is too short',
    sent: { ...bank('12345'), company: 2 },
    error: {
      errorCode: 'INVALID_INPUT',
      fieldErrors: [
        { field: 'bankAccount', errorCode: 'BANKACCOUNT_INVALID' },
        { field: 'bankAccount.accountNumber', errorCode: 'BANKACCOUNT_INVALID' },
      ],
    },
  },
  {
    problem: 'the member already has one for the company',
    sent: { ...bank('1234567'), company: 1, ssn: '900514-2387' },
    error: { errorCode: 'DIRECT_DEBIT_ALREADY_REGISTERED' },
  },
  {
    problem: 'the member is too young',
    sent: { ...bank('1234567'), company: 1, ssn: '20080306-1235' },
    error: { errorCode: 'DIRECT_DEBIT_INSUFFICIENT_AGE' },
  },
])('rejects an Autogiro consent if $problem', async ({ sent, error }) => {
  expect((await callApi('POST', '/services/validate/consents/sedirectdebits', { body: sent })).body).toEqual(error);
});

it('rejects a change of the account while the bank is processing the consent', async () => {
  await callControlApi('PATCH', '/records/consents/1', { set: { statuses: [{ code: 'DURING_PROCESSING_AT_BGC' }] } });
  const token = await logIn('anna');
  const address = '/customers/1001/consents/sedirectdebits';
  expect((await callApi('GET', address, { token })).body).toMatchObject([{ validActions: [] }]);
  const change = { token, body: { ...bank('1234567'), company: 1, ssn: '' } };
  expect((await callApi('PUT', `${address}/1`, change)).body.errorCode).toBe('AUTOGIRO_INVALID_BGC_STATE');
});

it.each([
  {
    result: 'the bank',
    kind: 'a four-digit',
    clearing: '8327',
    response: { status: 'FOUND', bankName: 'Piggy Bank' },
  },
  {
    result: 'the bank',
    kind: 'a five-digit',
    clearing: '50012',
    response: { status: 'FOUND', bankName: 'Acorn Savings' },
  },
  { result: 'no bank', kind: 'an unknown', clearing: '9001', response: { status: 'NOT_FOUND' } },
  {
    result: 'an error',
    kind: 'an invalid',
    clearing: '123',
    response: { fieldErrors: [{ field: 'bankClearing', errorCode: 'CLEARINGNUMBER_INVALID' }] },
  },
])('returns $result for $kind clearing number', async ({ clearing, response }) => {
  expect((await callApi('GET', `/services/banklookup?bankClearing=${clearing}`)).body).toMatchObject(response);
});

it('registers an Avtalegiro consent on its web page, and then no longer asks for one', async () => {
  const token = await logIn('nils');
  const getActions = async () =>
    (await callApi('GET', '/customers/1004/subscriptions', { token })).body.map(
      (subscription: { actions: string[] }) => subscription.actions,
    );
  const getDebitConsents = async () => (await callApi('GET', '/receipts/8011', { token })).body.debitConsents;
  expect(await getActions()).toEqual([['CREATE_DIRECTDEBITCONSENT_NO'], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  expect(await getDebitConsents()).toEqual({ required: ['DIRECT_DEBIT_NO'] });

  const returnUrl = 'http://localhost:1/paymentresult?created=directDebitConsentNo';
  const registration = { token, body: { company: 4, customer: 1004, returnUrl } };
  const { body: link } = await callApi('POST', '/services/generatelink/registerdirectdebitconsentno', registration);
  expect((await request('POST', link.url, { body: { press: 'Register' } })).headers.location).toBe(returnUrl);
  expect(await getActions()).toEqual([[], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  expect(await getDebitConsents()).toEqual({ required: ['DIRECT_DEBIT_NO'], directDebitNo: { id: 6 } });

  const address = '/customers/1004/consents/nodirectdebits';
  const getStatus = async () => (await callApi('GET', `${address}/6`, { token })).body.status.code;
  expect(await getStatus()).toBe('AT_DIRECT_DEBIT_PROVIDER');
  await passMidnight();
  expect(await getStatus()).toBe('ACTIVE');
  expect((await callApi('POST', address, { token, body: { company: 4 } })).body.errorCode).toBe(
    'DIRECT_DEBIT_ALREADY_REGISTERED',
  );
  const { body: secondConsent } = await callApi('POST', address, { token, body: { company: 5 } });
  expect(secondConsent).toMatchObject({
    company: { id: 5 },
    kid: expect.any(String),
    status: { code: 'NOT_ACTIVATED' },
  });
});

it('accepts Danish account numbers only with the right length, and only one consent per company', async () => {
  const token = await logIn('dorte');
  const send = (bankRegNumber: string, company: number) =>
    callApi('POST', '/customers/1005/consents/dkdirectdebits', {
      token,
      body: { bankRegNumber, bankAccountNumber: '0123456789', company },
    });
  expect((await send('123', 3)).body.fieldErrors).toEqual([
    { field: 'bankRegNumber', errorCode: 'NUMBER_DIGITS_INVALID' },
  ]);
  expect((await send('0123', 3)).body.errorCode).toBe('DIRECT_DEBIT_ALREADY_REGISTERED');
  expect((await send('0123', 1)).body).toMatchObject({ company: { id: 1 } });
});

describe('the contract of a subscription', () => {
  let token: string;
  let order: { id: number; subscriptionItems: { id: number }[] };
  beforeEach(async () => {
    token = await logIn('nora');
    const { body } = await callApi('POST', '/orders', { token, body: { businessUnit: 4, customer: 1007 } });
    const everyDay = { subscriptionProduct: 701, birthDate: '1999-09-09' };
    order = (await callApi('POST', `/orders/${body.id}/items/subscriptions`, { token, body: everyDay })).body;
  });
  const buy = async () => {
    const payment = { order: order.id, returnUrl: 'http://localhost:1/', paymentMethod: 14 };
    const { body: link } = await callApi('POST', '/services/generatelink/payment', { body: payment });
    await request('POST', link.url, { body: { press: 'Pay' } });
  };
  const getContracts = async () => (await callApi('GET', '/customers/1007/signaturecases', { token })).body;
  const getSubscription = async () => (await callApi('GET', '/customers/1007/subscriptions', { token })).body[0];

  it('covers the whole order, and can be signed before payment', async () => {
    const createContract = (item: { id: number }) =>
      callApi('POST', '/customers/1007/signaturecases', { token, body: { subscriptionBooking: item.id } });
    const cases = await Promise.all(order.subscriptionItems.map(createContract));
    expect(new Set(cases.map(({ body }) => body.id)).size).toBe(1);
    await request('POST', cases[0]?.body.documentUrl, { body: { press: 'Sign' } });
    await buy();
    expect(await getContracts()).toMatchObject([{ signed: true, order: { id: order.id } }]);
    expect((await getSubscription()).actions).toEqual([]);
  });

  it('can still be signed after payment', async () => {
    await buy();
    const { id, actions } = await getSubscription();
    expect(actions).toEqual(['SIGN_CONTRACT']);
    const [contract] = await getContracts();
    expect(contract).toMatchObject({ signed: false, subscription: id, order: { id: order.id } });
    expect((await request('GET', contract.documentUrl)).body).toContain('>Sign</button>');
    await request('POST', contract.documentUrl, { body: { press: 'Sign' } });
    expect((await getSubscription()).actions).toEqual([]);
  });
});
