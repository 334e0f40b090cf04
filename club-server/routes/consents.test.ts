/*
 * Checks payment consents and subscription contracts from the requests of the app to the effects
 * that follow later. Members act through the API with their token, and on web pages by posting the
 * name of the button they press to a URL that the API returned. Some changes take effect only at
 * midnight, which `passMidnight` brings about through the control API's clock. Two tests expect a
 * newly registered consent to have the id 6, so they must start from the same records.
 */
import { setUpTestClub, testTime } from '../testClub';

const { request, callApi, callControlApi, logIn } = setUpTestClub();

/**
 * The clock is first set to a known time and frozen, then moved by 24 hours in seconds, so one
 * midnight is passed whatever time of day `testTime` is. A second call starts from `testTime`
 * again, so repeated calls don't lead further into the future.
 */
const passMidnight = async () => {
  await callControlApi('PUT', '/clock', { now: testTime, frozen: true });
  await callControlApi('PUT', '/clock', { advance: 24 * 3600 });
};
/**
 * The default clearing number is one that the bank lookup knows, so tests about other things
 * needn't give one.
 */
const bank = (accountNumber: string, clearingNumber = '8327') => ({ bankAccount: { clearingNumber, accountNumber } });

it('registers a signed Autogiro consent or a changed bank account at the next midnight', async () => {
  const token = await logIn('nora');
  const address = '/customers/1007/consents/sedirectdebits';
  // Taking the first consent works because this member has no other when the test starts.
  const getConsent = async () => (await callApi('GET', address, { token })).body[0];
  const { body: createdConsent } = await callApi('POST', address, {
    token,
    body: { ...bank('123 456-7'), company: 2, ssn: '' },
  });
  // The space and the hyphen in '123 456-7' are removed before the number is stored. The two
  // statuses stand for two open steps: the signature and the registration.
  expect(createdConsent).toMatchObject({
    company: { id: 2, name: 'Daisy Lane Friends' },
    bankAccount: { accountNumber: '1234567', bankName: 'Piggy Bank' },
    statuses: [{ code: 'PENDING_ADD' }, { code: 'CONTRACT_NOT_SIGNED' }],
    validActions: ['UPDATE'],
    customerHasSignedContract: false,
  });
  await passMidnight();
  // A midnight without a signature changes nothing, which shows that time alone doesn't register
  // the consent.
  expect((await getConsent()).statuses).toEqual(createdConsent.statuses);

  const { body: cases } = await callApi('GET', '/customers/1007/signaturecases', { token });
  // Creating the consent also opened a signature case for it, so the app doesn't have to request
  // one separately.
  expect(cases).toMatchObject([{ signed: false, directDebitConsentSe: createdConsent.id }]);
  await request('POST', cases[0].documentUrl, { body: { press: 'Sign' } });
  // The signature removes one status at once, but PENDING_ADD remains until the next midnight.
  expect(await getConsent()).toMatchObject({ statuses: [{ code: 'PENDING_ADD' }], customerHasSignedContract: true });
  await passMidnight();
  const registered = await getConsent();
  expect(registered.statuses).toEqual([{ code: 'REGISTERED_AT_BCG' }]);

  // The body is the consent as the server returned it, with another bank account. The route must
  // therefore accept fields such as `statuses` that the member can't change.
  const wholeConsent = { ...registered, ...bank('7654321', '5001') };
  const { body: changed } = await callApi('PUT', `${address}/${createdConsent.id}`, { token, body: wholeConsent });
  // A changed account needs no new signature. It waits in PENDING_MODIFY and is registered by one
  // midnight.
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
  // The request has no token, so an existing consent can be recognised only from the body, which
  // is why that case includes the `ssn` of a member.
  expect((await callApi('POST', '/services/validate/consents/sedirectdebits', { body: sent })).body).toEqual(error);
});

it('rejects a new bank account while the bank is processing the Autogiro consent', async () => {
  // The status is written straight into the record, so the test needs no steps that would lead to
  // it.
  await callControlApi('PATCH', '/records/consents/1', { set: { statuses: [{ code: 'DURING_PROCESSING_AT_BGC' }] } });
  const token = await logIn('anna');
  const address = '/customers/1001/consents/sedirectdebits';
  // The empty `validActions` tells the app not to offer a change. The request below checks that
  // the server also refuses one that is sent anyway.
  expect((await callApi('GET', address, { token })).body).toMatchObject([{ validActions: [] }]);
  const change = { token, body: { ...bank('1234567'), company: 1, ssn: '' } };
  expect((await callApi('PUT', `${address}/1`, change)).body.errorCode).toBe('AUTOGIRO_INVALID_BGC_STATE');
});

it.each([
  {
    bankOrError: 'the bank',
    numberType: 'a four-digit clearing number',
    clearing: '8327',
    response: { status: 'FOUND', bankName: 'Piggy Bank' },
  },
  {
    bankOrError: 'the bank',
    numberType: 'a five-digit clearing number',
    clearing: '50012',
    response: { status: 'FOUND', bankName: 'Acorn Savings' },
  },
  {
    bankOrError: 'no bank',
    numberType: 'an unknown clearing number',
    clearing: '9001',
    response: { status: 'NOT_FOUND' },
  },
  {
    bankOrError: 'an error',
    numberType: 'an invalid clearing number',
    clearing: '123',
    response: { fieldErrors: [{ field: 'bankClearing', errorCode: 'CLEARINGNUMBER_INVALID' }] },
  },
])('a bank lookup returns $bankOrError for $numberType', async ({ clearing, response }) => {
  // An unknown number such as 9001 has a valid form and gives the status NOT_FOUND, whereas 123 is
  // too short and gives a field error. `toMatchObject` lets the answers contain further fields.
  expect((await callApi('GET', `/services/banklookup?bankClearing=${clearing}`)).body).toMatchObject(response);
});

/** Registers an Avtalegiro consent for Nils on its web page. Returns the URL to which the page leads back. */
const registerAvtalegiro = async (token: string, returnUrl: string) => {
  // The route reads `company` and `returnUrl` from this body. The member comes from the token, so
  // `customer` has no influence.
  const registration = { token, body: { company: 4, customer: 1004, returnUrl } };
  const { body: link } = await callApi('POST', '/services/generatelink/registerdirectdebitconsentno', registration);
  // Pressing the button is answered with a redirect. Its `location` header is read here, so
  // `request` must not follow it.
  return (await request('POST', link.url, { body: { press: 'Register' } })).headers.location;
};

it('no longer asks for an Avtalegiro consent after the member has registered it', async () => {
  const token = await logIn('nils');
  const getActions = async () =>
    (await callApi('GET', '/customers/1004/subscriptions', { token })).body.map(
      (subscription: { actions: string[] }) => subscription.actions,
    );
  const getDebitConsents = async () => (await callApi('GET', '/receipts/8011', { token })).body.debitConsents;
  expect(await getActions()).toEqual([['CREATE_DIRECTDEBITCONSENT_NO'], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  expect(await getDebitConsents()).toEqual({ required: ['DIRECT_DEBIT_NO'] });

  const returnUrl = 'http://localhost:1/paymentresult?created=directDebitConsentNo';
  expect(await registerAvtalegiro(token, returnUrl)).toBe(returnUrl);
  // The consent counts for one company. The first subscription stops asking, while the second
  // still needs a consent of its own.
  expect(await getActions()).toEqual([[], ['CREATE_DIRECTDEBITCONSENT_NO']]);
  // `required` keeps naming the type of consent after registration. What shows that it exists is
  // the added `directDebitNo` with its id.
  expect(await getDebitConsents()).toEqual({ required: ['DIRECT_DEBIT_NO'], directDebitNo: { id: 6 } });
});

it('activates a registered Avtalegiro consent at midnight', async () => {
  const token = await logIn('nils');
  await registerAvtalegiro(token, 'http://localhost:1/');
  const getStatus = async () =>
    (await callApi('GET', '/customers/1004/consents/nodirectdebits/6', { token })).body.status.code;
  // Registering on the web page brings the consent to the provider at once, but not yet to ACTIVE.
  expect(await getStatus()).toBe('AT_DIRECT_DEBIT_PROVIDER');
  await passMidnight();
  expect(await getStatus()).toBe('ACTIVE');
});

it('accepts only one Avtalegiro consent per company', async () => {
  const token = await logIn('nils');
  await registerAvtalegiro(token, 'http://localhost:1/');
  const address = '/customers/1004/consents/nodirectdebits';
  expect((await callApi('POST', address, { token, body: { company: 4 } })).body.errorCode).toBe(
    'DIRECT_DEBIT_ALREADY_REGISTERED',
  );
  const { body: secondConsent } = await callApi('POST', address, { token, body: { company: 5 } });
  // A consent created by a direct request starts as NOT_ACTIVATED, unlike one registered on the
  // web page. The `kid` is checked for its type only, so the test doesn't depend on its value.
  expect(secondConsent).toMatchObject({
    company: { id: 5 },
    kid: expect.any(String),
    status: { code: 'NOT_ACTIVATED' },
  });
});

const sendDanishConsent = async (bankRegNumber: string, company: number) => {
  // The bank numbers are strings because leading zeros count: '0123' has the four digits that are
  // accepted, and '123' is rejected.
  const body = { bankRegNumber, bankAccountNumber: '0123456789', company };
  return callApi('POST', '/customers/1005/consents/dkdirectdebits', { token: await logIn('dorte'), body });
};

it('rejects a Danish bank registration number that is too short', async () => {
  expect((await sendDanishConsent('123', 3)).body.fieldErrors).toEqual([
    { field: 'bankRegNumber', errorCode: 'NUMBER_DIGITS_INVALID' },
  ]);
});

it('accepts only one Danish direct debit consent per company', async () => {
  // This member has a consent for company 3 from the start, so the first attempt is a duplicate.
  // The same account is accepted for company 1.
  expect((await sendDanishConsent('0123', 3)).body.errorCode).toBe('DIRECT_DEBIT_ALREADY_REGISTERED');
  expect((await sendDanishConsent('0123', 1)).body).toMatchObject({ company: { id: 1 } });
});

describe('the contract of a subscription', () => {
  let token: string;
  let order: { id: number; subscriptionItems: { id: number }[] };
  // Prepares an unpaid order with a subscription for each test. `order` must be the answer to the
  // second request, since the first one returns the order before the subscription was added.
  beforeEach(async () => {
    token = await logIn('nora');
    const { body } = await callApi('POST', '/orders', { token, body: { businessUnit: 4, customer: 1007 } });
    const everyDay = { subscriptionProduct: 701, birthDate: '1999-09-09' };
    order = (await callApi('POST', `/orders/${body.id}/items/subscriptions`, { token, body: everyDay })).body;
  });
  const buy = async () => {
    const payment = { order: order.id, returnUrl: 'http://localhost:1/', paymentMethod: 14 };
    const { body: link } = await callApi('POST', '/services/generatelink/payment', { body: payment });
    // The link alone doesn't pay with this payment method. The purchase is completed when the
    // button on the page is pressed.
    await request('POST', link.url, { body: { press: 'Pay' } });
  };
  const getContracts = async () => (await callApi('GET', '/customers/1007/signaturecases', { token })).body;
  const getSubscription = async () => (await callApi('GET', '/customers/1007/subscriptions', { token })).body[0];

  it('covers the whole order, and can be signed before payment', async () => {
    const createContract = (item: { id: number }) =>
      callApi('POST', '/customers/1007/signaturecases', { token, body: { subscriptionBooking: item.id } });
    const cases = await Promise.all(order.subscriptionItems.map(createContract));
    // The requests name different items of one order and are sent without waiting for each other,
    // yet they must all return the same signature case. The set of ids therefore has one element.
    expect(new Set(cases.map(({ body }) => body.id)).size).toBe(1);
    await request('POST', cases[0]?.body.documentUrl, { body: { press: 'Sign' } });
    await buy();
    // `toMatchObject` also compares the length of the array, so this shows that the purchase
    // didn't open a second contract beside the signed one.
    expect(await getContracts()).toMatchObject([{ signed: true, order: { id: order.id } }]);
    expect((await getSubscription()).actions).toEqual([]);
  });

  it('can still be signed after payment', async () => {
    await buy();
    const { id, actions } = await getSubscription();
    // No contract was requested before the purchase, so the one found below was opened by the
    // purchase itself.
    expect(actions).toEqual(['SIGN_CONTRACT']);
    const [contract] = await getContracts();
    // The contract now names the subscription as well as the order, which lets the app get from
    // the SIGN_CONTRACT action to the right document.
    expect(contract).toMatchObject({ signed: false, subscription: id, order: { id: order.id } });
    expect((await request('GET', contract.documentUrl)).body).toContain('>Sign</button>');
    await request('POST', contract.documentUrl, { body: { press: 'Sign' } });
    expect((await getSubscription()).actions).toEqual([]);
  });
});
