import { openTestClub, testTime } from '../testClub';

const { request, ask, control, logIn } = openTestClub();

const passMidnight = async () => {
  await control('PUT', '/clock', { now: testTime, frozen: true });
  await control('PUT', '/clock', { advance: 24 * 3600 });
};
const bank = (accountNumber: string, clearingNumber = '8327') => ({ bankAccount: { clearingNumber, accountNumber } });

it('registers an Autogiro consent over night once it is signed, and each change of the account', async () => {
  const token = await logIn('nora');
  const address = '/customers/1007/consents/sedirectdebits';
  const consentNow = async () => (await ask('GET', address, { token })).body[0];
  const { body: made } = await ask('POST', address, { token, body: { ...bank('123 456-7'), company: 2, ssn: '' } });
  expect(made).toMatchObject({
    company: { id: 2, name: 'Daisy Lane Friends' },
    bankAccount: { accountNumber: '1234567', bankName: 'Piggy Bank' },
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    customerHasSignedContract: false,
  });
  await passMidnight();
  expect((await consentNow()).statuses).toEqual(made.statuses);

  const { body: cases } = await ask('GET', '/customers/1007/signaturecases', { token });
  expect(cases).toMatchObject([{ signed: false, directDebitConsentSe: made.id }]);
  await request('POST', cases[0].documentUrl, { body: { press: 'Sign' } });
  expect(await consentNow()).toMatchObject({ statuses: [{ code: 'PENDING_ADD' }], customerHasSignedContract: true });
  await passMidnight();
  const registered = await consentNow();
  expect(registered.statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);

  const whole = { ...registered, ...bank('7654321', '5001') };
  const { body: changed } = await ask('PUT', `${address}/${made.id}`, { token, body: whole });
  expect(changed).toMatchObject({ statuses: [{ code: 'PENDING_MODIFY' }], bankAccount: { bankName: 'Acorn Savings' } });
  await passMidnight();
  expect((await consentNow()).statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);
});

it.each([
  {
    why: 'a number that is too short',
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
    why: 'a member who has one with the company',
    sent: { ...bank('1234567'), company: 1, ssn: '900514-2387' },
    error: { errorCode: 'DIRECT_DEBIT_ALREADY_REGISTERED' },
  },
  {
    why: 'somebody too young',
    sent: { ...bank('1234567'), company: 1, ssn: '20080306-1235' },
    error: { errorCode: 'DIRECT_DEBIT_INSUFFICIENT_AGE' },
  },
])('refuses Autogiro for $why', async ({ sent, error }) => {
  expect((await ask('POST', '/services/validate/consents/sedirectdebits', { body: sent })).body).toEqual(error);
});

it('changes no account while the bank works on it', async () => {
  await control('PATCH', '/records/consents/1', { set: { statuses: [{ code: 'DURING_PROCESSING_AT_BGC' }] } });
  const token = await logIn('anna');
  const address = '/customers/1001/consents/sedirectdebits';
  expect((await ask('GET', address, { token })).body).toMatchObject([{ validActions: [] }]);
  const change = { token, body: { ...bank('1234567'), company: 1, ssn: '' } };
  expect((await ask('PUT', `${address}/1`, change)).body.errorCode).toBe('AUTOGIRO_INVALID_BGC_STATE');
});

it.each([
  { clearing: '8327', answer: { status: 'FOUND', bankName: 'Piggy Bank' } },
  { clearing: '50012', answer: { status: 'FOUND', bankName: 'Acorn Savings' } },
  { clearing: '9001', answer: { status: 'NOT_FOUND' } },
  {
    clearing: '123',
    answer: { fieldErrors: [{ field: 'bankClearing', errorCode: 'CLEARINGNUMBER_INVALID' }] },
  },
])('looks up the bank of $clearing', async ({ clearing, answer }) => {
  expect((await ask('GET', `/services/banklookup?bankClearing=${clearing}`)).body).toMatchObject(answer);
});

it('registers Avtalegiro on its page, and asks for it no longer', async () => {
  const token = await logIn('nils');
  const actions = async () =>
    (await ask('GET', '/customers/1004/subscriptions', { token })).body.map(
      (subscription: { actions: string[] }) => subscription.actions,
    );
  const receipt = async () => (await ask('GET', '/receipts/8011', { token })).body.debitConsents;
  expect(await actions()).toEqual([['CREATE_DIRECTDEBITCONSENT_NO'], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  expect(await receipt()).toEqual({ required: ['DIRECT_DEBIT_NO'] });

  const returnUrl = 'http://localhost:1/paymentresult?created=directDebitConsentNo';
  const registration = { token, body: { company: 4, customer: 1004, returnUrl } };
  const { body: link } = await ask('POST', '/services/generatelink/registerdirectdebitconsentno', registration);
  expect((await request('POST', link.url, { body: { press: 'Register' } })).headers.location).toBe(returnUrl);
  expect(await actions()).toEqual([[], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  expect(await receipt()).toEqual({ required: ['DIRECT_DEBIT_NO'], directDebitNo: { id: 6 } });

  const address = '/customers/1004/consents/nodirectdebits';
  const statusNow = async () => (await ask('GET', `${address}/6`, { token })).body.status.code;
  expect(await statusNow()).toBe('AT_DIRECT_DEBIT_PROVIDER');
  await passMidnight();
  expect(await statusNow()).toBe('ACTIVE');
  expect((await ask('POST', address, { token, body: { company: 4 } })).body.errorCode).toBe(
    'DIRECT_DEBIT_ALREADY_REGISTERED',
  );
  const { body: direct } = await ask('POST', address, { token, body: { company: 5 } });
  expect(direct).toMatchObject({ company: { id: 5 }, kid: expect.any(String), status: { code: 'NOT_ACTIVATED' } });
});

it('takes Danish accounts of the right length, one for each company', async () => {
  const token = await logIn('dorte');
  const send = (bankRegNumber: string, company: number) =>
    ask('POST', '/customers/1005/consents/dkdirectdebits', {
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
    const { body } = await ask('POST', '/orders', { token, body: { businessUnit: 4, customer: 1007 } });
    const everyDay = { subscriptionProduct: 701, birthDate: '1999-09-09' };
    order = (await ask('POST', `/orders/${body.id}/items/subscriptions`, { token, body: everyDay })).body;
  });
  const buy = async () => {
    const payment = { order: order.id, returnUrl: 'http://localhost:1/', paymentMethod: 14 };
    const { body: link } = await ask('POST', '/services/generatelink/payment', { body: payment });
    await request('POST', link.url, { body: { press: 'Pay' } });
  };
  const openCases = async () => (await ask('GET', '/customers/1007/signaturecases', { token })).body;
  const bought = async () => (await ask('GET', '/customers/1007/subscriptions', { token })).body[0];

  it('is one for the whole order, and may be signed before it is paid', async () => {
    const openCase = (item: { id: number }) =>
      ask('POST', '/customers/1007/signaturecases', { token, body: { subscriptionBooking: item.id } });
    const cases = await Promise.all(order.subscriptionItems.map(openCase));
    expect(new Set(cases.map(({ body }) => body.id)).size).toBe(1);
    await request('POST', cases[0]?.body.documentUrl, { body: { press: 'Sign' } });
    await buy();
    expect(await openCases()).toMatchObject([{ signed: true, order: { id: order.id } }]);
    expect((await bought()).actions).toEqual([]);
  });

  it('waits for a member who bought without signing', async () => {
    await buy();
    const { id, actions } = await bought();
    expect(actions).toEqual(['SIGN_CONTRACT']);
    const [contract] = await openCases();
    expect(contract).toMatchObject({ signed: false, subscription: id, order: { id: order.id } });
    expect((await request('GET', contract.documentUrl)).body).toContain('>Sign</button>');
    await request('POST', contract.documentUrl, { body: { press: 'Sign' } });
    expect((await bought()).actions).toEqual([]);
  });
});
