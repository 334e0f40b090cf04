/*
 * Tests the last step of the sign-up against a demo club server, with the real Redux store and
 * operations. The app's fetch is replaced by sendToDemoClub, which records each request, can make
 * it fail in a chosen way, and can run something in the app before the response arrives.
 * openConfirmPage prepares an order and a store, and pressConfirm then starts the payment as the
 * Confirm button would. Afterwards the tests compare the server's records with what the app
 * returned, mainly to show that repeated or interrupted attempts create nothing twice.
 */
import { VALIDATE_CUSTOMER } from '@/features/accounts/store/subscription/actions';
import { connectApi } from '@/foundation/api/connection';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { createErrorResponse, MOCK_SERVER_URL } from '@/foundation/api/mockServer';
import type { BusinessUnit, CustomerRegistrationData, SubscriptionProduct } from '@/foundation/models/records';
import { loadInitialData } from '@/foundation/store/app/operations';
import { LOGOUT } from '@/foundation/store/auth/actions';
import { login } from '@/foundation/store/auth/operations';
import { initialState, type RootState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { setUpTestClub, testTime } from '../../../../../club-server/testClub';
import type { DirectDebitDetails, PbsConsentInfo } from '../payment/actions';
import { prepareMembershipPayment, prepareSigning } from './operations';
import { cancelSignUpOperations, queueSignUpOperation } from './queueSignUpOperation';

const { callApi, callControlApi } = setUpTestClub();

/** After a lost request, the server has done nothing. After a lost response, it has done what was requested. */
type Fault = 'server error' | 'lost request' | 'lost response' | 'unknown login' | 'invalid bank account';
/**
 * A queue of which only the first entry is compared with a request. Faults must therefore be
 * listed in the order in which the app sends the requests, and a fault that never matches blocks
 * those behind it.
 */
let pendingFaults: { request: string; fault: Fault }[] = [];
let requests: string[] = [];
/** Something that happens in the app while it waits for the response to `request`. */
let interruption: { request: string; run: () => unknown } | undefined;

/**
 * Stands in for fetch. The position of each fault matters: those that return or throw before
 * callApi leave the server unchanged, whereas a lost response is thrown after the server has done
 * its work.
 */
const sendToDemoClub = async (address: unknown, init?: RequestInit) => {
  const path = String(address).replace(MOCK_SERVER_URL, '');
  const request = `${init?.method} ${path.replace(/\/\d+/g, '/*').replace(/\?.*/, '')}`;
  // Recorded before any fault is applied, so lost and refused requests count as well.
  requests.push(request);
  const interrupt = async () => {
    if (interruption?.request !== request) return;
    const { run } = interruption;
    // Cleared before run is called, because run may send the same request itself. Logging in Anna
    // during 'POST /auth/login' would otherwise start the interruption again without end.
    interruption = undefined;
    await run();
  };
  // Removes the fault when it is used, so each entry hits one request and a repeated request gets
  // through unless another entry follows.
  const fault = pendingFaults[0]?.request === request ? pendingFaults.shift()?.fault : undefined;
  if (fault === 'server error') return createErrorResponse(500);
  if (fault === 'unknown login') return createErrorResponse(401, { errorCode: 'USER_CREDENTIALS_ARE_INVALID' });
  if (fault === 'invalid bank account') {
    await interrupt();
    return createErrorResponse(400, { errorCode: 'BANKACCOUNT_INVALID' });
  }
  if (fault === 'lost request') throw new Error('The request was lost');
  const body = init?.body ? JSON.parse(String(init.body)) : undefined;
  const sent = Object.entries(init?.headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]);
  const headers = { ...Object.fromEntries(sent), host: '10.0.2.2:8080' }; // this computer, for an Android emulator
  const response = await callApi(String(init?.method), path, { body, headers });
  // Only 'lost response' is left here, since the other faults have ended the function above.
  if (fault) throw new Error('The response was lost');
  // The server has already handled the request, but the app doesn't know the outcome yet. That is
  // the moment at which leaving or another login is hardest to handle.
  await interrupt();
  return new Response(JSON.stringify(response.body), { status: response.status });
};

// The faults, the recorded requests and the interruption are module variables, so without this
// reset they would leak from one test into the next.
beforeEach(() => {
  pendingFaults = [];
  requests = [];
  interruption = undefined;
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(sendToDemoClub);
  connectApi({
    getApiUrl: () => MOCK_SERVER_URL,
    getLanguage: () => null,
    isMemberLoggedIn: () => true,
    onLoginEnded: async () => {},
  });
});
afterEach(async () => {
  jest.restoreAllMocks();
  // The login data is kept outside the Redux store, so a new store alone wouldn't remove it.
  await vyrAuthDataManager.clear();
});

const newcomer: CustomerRegistrationData = {
  customerType: 1,
  businessUnit: 1,
  firstName: 'Ada',
  lastName: 'Berg',
  email: 'ada@otter.test',
  acceptedRegistrationTerms: testTime,
  birthDate: '1990-01-01',
  sex: 'female',
  password: 'Sunny-Day-7',
  mobilePhone: { number: '0701740609', countryCode: 46 },
  shippingAddress: { street: 'Mill 1', postalCode: '10001', city: 'Otterby', country: 'SE' },
};
const account: DirectDebitDetails = {
  accountNumber: '7654321',
  clearingNumber: '5001',
  bankName: 'Acorn Savings',
  ssn: '',
  companyId: 1,
};
const danishAccount: PbsConsentInfo = { bankRegNumber: '1234', bankAccountNumber: '1234567890', company: 3 };

const readRecords = async (collection: string) => (await callControlApi('GET', `/records/${collection}`)).body;

/** Creates an order and a store, as they are when a newcomer opens the last step. `state` replaces whole slices. */
const openConfirmPage = async (facility: number, product: number, state: Partial<RootState> = {}) => {
  // Calls the server directly instead of through fetch, so creating the order doesn't appear in
  // `requests` and can't use up a fault.
  const { body: created } = await callApi('POST', '/orders', { body: { businessUnit: facility } });
  const item = { subscriptionProduct: product, birthDate: newcomer.birthDate };
  const { body: createdOrder } = await callApi('POST', `/orders/${created.id}/items/subscriptions`, { body: item });
  const selectedBusinessUnit: BusinessUnit = (await readRecords('facilities')).find(
    ({ id }: BusinessUnit) => id === facility,
  );
  const selectedSubscription: SubscriptionProduct = (await readRecords('products')).find(
    ({ id }: SubscriptionProduct) => id === product,
  );
  // `state` is spread last and replaces a slice completely. A test that passes its own `payment`
  // must therefore include the direct debit details, as the default for product 701 is gone.
  const store = createReduxStore({
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits: [selectedBusinessUnit] },
    subscription: {
      ...initialState.subscription,
      selectedBusinessUnit,
      selectedSubscription,
      personalData: { ...newcomer, businessUnit: facility },
    },
    payment: { ...initialState.payment, directDebitDetails: product === 701 ? account : null },
    orders: { ...initialState.orders, createdOrder },
    ...state,
  });
  const showWarning = jest.fn();
  // The product decides the kind of bank details: 701 comes with direct debit details in the
  // store, 705 with this Danish account as an argument, and 702 with neither.
  const pbsConsentInfo = product === 705 ? danishAccount : null;
  const pressConfirm = () =>
    store.dispatch(prepareMembershipPayment(pbsConsentInfo, { paymentMethodId: 14 }, showWarning));
  return { store, pressConfirm, showWarning, orderId: createdOrder.id };
};

type ReduxStore = ReturnType<typeof createReduxStore>;
const logInAnna = (store: ReduxStore) => store.dispatch(login('anna@otter.test', 'Sunny-Day-7'));

/**
 * The changes are applied to the newcomer's original data, not to what the store holds. A second
 * call loses the changes of the first unless they are passed again.
 */
const changePersonalData = (store: ReduxStore, changes: Partial<CustomerRegistrationData>) => {
  store.dispatch(VALIDATE_CUSTOMER.started());
  store.dispatch(VALIDATE_CUSTOMER.succeeded({ ...newcomer, ...changes }, undefined));
};

/**
 * Selects by email, so an account that was created twice shows up as two records.
 */
const getNewcomerRecords = async () =>
  (await readRecords('members')).filter(({ email }: { email: string }) => email === newcomer.email);

// Three faults with seven requests give 21 cases. Each fault occurs once, during the first press,
// and the second press must complete the purchase without leaving duplicates.
describe.each<Fault>(['server error', 'lost request', 'lost response'])('a newcomer, after a %s', (fault) => {
  it.each([
    { request: 'POST /customers', facility: 1, product: 701 },
    { request: 'POST /auth/login', facility: 1, product: 701 },
    { request: 'GET /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
    { request: 'POST /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
    { request: 'POST /customers/*/consents/dkdirectdebits', facility: 5, product: 705 },
    { request: 'PUT /orders/*', facility: 1, product: 701 },
    { request: 'POST /services/generatelink/payment', facility: 1, product: 701 },
  ])(
    'gets one account, one consent and a payment link when $request is repeated',
    async ({ request, facility, product }) => {
      const { pressConfirm, showWarning, orderId } = await openConfirmPage(facility, product);
      pendingFaults = [{ request, fault }];
      const first = await pressConfirm();
      expect(showWarning).not.toHaveBeenCalled();
      // A single failure of a consent request doesn't stop the purchase: the first press already
      // succeeds, without a warning. A failure of any other request in the table ends the first
      // press with an error.
      expect(Boolean(first.error)).toBe(!request.includes('consents'));

      const { result } = await pressConfirm();
      expect(result).toEqual({ url: expect.any(String) });
      const members = await getNewcomerRecords();
      expect(members).toHaveLength(1);
      const consents = await readRecords('consents');
      // Counts the consents of the new member only, since the demo club may hold those of others.
      expect(consents.filter(({ owner }: { owner: number }) => owner === members[0].id)).toHaveLength(1);
      const orders = await readRecords('orders');
      expect(orders.find(({ id }: { id: number }) => id === orderId)).toMatchObject({
        customer: { id: members[0].id },
      });
    },
  );
});

const saveAccount = 'POST /customers/*/consents/sedirectdebits';

// In each case the purchase goes on without a saved bank account. The warning depends on the last
// answer: a clear refusal gives the server's code, while two failures without a clear answer give
// CUSTOM_BANK_ACCOUNT_UNSURE.
it.each<{ situation: string; faults: Fault[]; warning: string }>([
  {
    situation: 'saving the bank account fails twice for an unknown reason',
    faults: ['lost request', 'server error'],
    warning: 'CUSTOM_BANK_ACCOUNT_UNSURE',
  },
  { situation: 'the bank account is refused', faults: ['invalid bank account'], warning: 'BANKACCOUNT_INVALID' },
  {
    situation: 'the bank account is refused after a lost request',
    faults: ['lost request', 'invalid bank account'],
    warning: 'BANKACCOUNT_INVALID',
  },
])('returns a payment link, but shows the warning $warning, if $situation', async ({ faults, warning }) => {
  const { pressConfirm, showWarning } = await openConfirmPage(1, 701);
  pendingFaults = faults.map((fault) => ({ request: saveAccount, fault }));
  expect(await pressConfirm()).toHaveProperty('result.url');
  expect(showWarning.mock.calls).toEqual([[expect.objectContaining({ code: warning })]]);
  // The number of attempts equals the number of faults. One more attempt would find the queue
  // empty and succeed, so this shows that the app stops after a refusal and after the second
  // unknown failure.
  expect(requests.filter((request) => request === saveAccount)).toHaveLength(faults.length);
});

it('shows no warning about a refused bank account if the newcomer has left the sign-up', async () => {
  const { pressConfirm, showWarning } = await openConfirmPage(1, 701);
  pendingFaults = [{ request: saveAccount, fault: 'invalid bank account' }];
  // Runs just before the refusal is returned, so the app learns of it only after the sign-up was
  // cancelled.
  interruption = { request: saveAccount, run: cancelSignUpOperations };
  expect(await pressConfirm()).toHaveProperty('error');
  expect(showWarning).not.toHaveBeenCalled();
});

describe('a newcomer whose sign-up is interrupted', () => {
  const create = 'POST /customers';
  const logIn = 'POST /auth/login';

  // In both cases the account exists after the first press, but the app doesn't know. The second
  // press therefore tries to log in. Without a response it fails, and the third press logs in
  // again. If the login is refused, the same press sends the creation again and then logs in.
  it.each<{ loginFailure: string; faults: [string, Fault][]; failures: number; expectedRequests: string[] }>([
    {
      loginFailure: 'the next login gets no response',
      faults: [
        [create, 'lost response'],
        [logIn, 'lost request'],
      ],
      failures: 2,
      expectedRequests: [create, logIn, logIn],
    },
    {
      loginFailure: 'the next login is refused',
      faults: [
        [create, 'lost response'],
        [logIn, 'unknown login'],
      ],
      failures: 1,
      expectedRequests: [create, logIn, create, logIn],
    },
  ])(
    'gets only one account if the response to its creation is lost and $loginFailure',
    async ({ faults, failures, expectedRequests }) => {
      const { pressConfirm } = await openConfirmPage(1, 702);
      pendingFaults = faults.map(([request, fault]) => ({ request, fault }));
      for (let count = 0; count < failures; count += 1) expect(await pressConfirm()).toHaveProperty('error');
      expect(await pressConfirm()).toHaveProperty('result.url');
      // Compares only the beginning, because requests for the order and the payment follow the
      // login.
      expect(requests.slice(0, expectedRequests.length)).toEqual(expectedRequests);
      expect(await getNewcomerRecords()).toHaveLength(1);
    },
  );

  // The lost response means that the server already holds the old name and password. The second
  // press must change that account. toMatchObject also checks the length of the array, so a second
  // account would fail the test.
  it('can correct the name and password before trying again', async () => {
    const { pressConfirm, store } = await openConfirmPage(1, 702);
    pendingFaults = [{ request: create, fault: 'lost response' }];
    await pressConfirm();
    changePersonalData(store, { lastName: 'Birch', password: 'Rainy-Day-8' });
    expect(await pressConfirm()).toHaveProperty('result.url');
    expect(await getNewcomerRecords()).toMatchObject([{ lastName: 'Birch', password: 'Rainy-Day-8' }]);
  });

  // Unlike a corrected last name and password, another first name and birth date mean another
  // person. With the same email the server's refusal must reach the form, and with a new email a
  // separate account is created while Ada's stays as it was.
  it('does not share the account with the next person who signs up on the same phone', async () => {
    const { pressConfirm, store } = await openConfirmPage(1, 702);
    pendingFaults = [{ request: create, fault: 'lost response' }];
    await pressConfirm();
    const son = { firstName: 'Bo', birthDate: '2001-05-05', password: 'Rainy-Day-8' };
    changePersonalData(store, son);
    expect(await pressConfirm()).toHaveProperty('error.fieldErrors.0.errorCode', 'EMAIL_ALREADY_EXISTS');
    changePersonalData(store, { ...son, email: 'son@otter.test' });
    expect(await pressConfirm()).toHaveProperty('result.url');
    expect(await getNewcomerRecords()).toMatchObject([{ firstName: 'Ada', password: newcomer.password }]);
    // Takes the last record as the newest one.
    expect((await readRecords('members')).at(-1)).toMatchObject({ ...son, email: 'son@otter.test' });
  });

  it.each([
    { request: create, event: 'somebody else logs in' },
    { request: logIn, event: 'somebody else logs in' },
    { request: create, event: 'the newcomer leaves' },
    { request: logIn, event: 'the newcomer leaves' },
  ])('is not logged in if $event during $request', async ({ request, event }) => {
    const { pressConfirm, store } = await openConfirmPage(1, 702);
    const isLeft = event === 'the newcomer leaves';
    // The server has already created or logged in the newcomer when this runs, so the app must
    // discard a successful response.
    interruption = { request, run: () => (isLeft ? cancelSignUpOperations() : logInAnna(store)) };
    expect(await pressConfirm()).toHaveProperty('error');
    // After leaving nobody is logged in. If Anna (1001) has logged in meanwhile, the newcomer's
    // late response must not replace her.
    expect(store.getState().auth.customerId).toBe(isLeft ? null : 1001);
  });
});

it('does not wait for the pending sign-up operations of the previous member', async () => {
  const { store } = await openConfirmPage(1, 701);
  // This operation never ends, so it would block the queue for good. If logging out didn't release
  // the queue, the last line would wait until the test times out.
  void store.dispatch(queueSignUpOperation(() => new Promise(() => {})));
  store.dispatch(LOGOUT());
  expect(await store.dispatch(queueSignUpOperation(async () => 'done'))).toEqual({ result: 'done' });
});

it('creates one account and one consent when Confirm is pressed twice', async () => {
  const { pressConfirm } = await openConfirmPage(1, 701);
  // Both presses start before either has a response, so the second one can't rely on an account or
  // consent that the first has already stored.
  await Promise.all([pressConfirm(), pressConfirm()]);
  expect(requests.filter((request) => request === 'POST /customers')).toHaveLength(1);
  expect(requests.filter((request) => request.startsWith('POST /customers/*/consents'))).toHaveLength(1);
});

describe('a member', () => {
  // Uses a store of its own to log in and load Anna's data, and returns just the two slices that
  // openConfirmPage needs for a member. The recorded requests are emptied at the end, so that the
  // tests see only what the purchase sends.
  const loadStateOfAnna = async () => {
    const { store } = await openConfirmPage(1, 701);
    await logInAnna(store);
    await store.dispatch(loadInitialData(1001));
    const { auth, customer } = store.getState();
    requests = [];
    return { auth, customer };
  };

  it.each([
    { request: 'GET /customers/*/subscriptions', facility: 5, product: 705 },
    { request: 'PUT /customers/*', facility: 1, product: 701 },
    { request: 'GET /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
  ])(
    'sends no more requests and sees no warning after leaving the sign-up during $request',
    async ({ request, facility, product }) => {
      const { pressConfirm, store, showWarning } = await openConfirmPage(facility, product, await loadStateOfAnna());
      changePersonalData(store, { businessUnit: facility, ssn: '010190-2346' });
      interruption = { request, run: cancelSignUpOperations };
      expect(await pressConfirm()).toHaveProperty('error');
      // The interrupted request is the last one recorded, so nothing was sent after the sign-up
      // had been cancelled.
      expect(requests.at(-1)).toBe(request);
      expect(showWarning).not.toHaveBeenCalled();
    },
  );

  it.each([
    { place: 'in the same country', facility: 2, product: 702 },
    { place: 'in an unknown country', facility: 2, product: 702, removedFields: ['location'] },
  ])(
    'gets a new home facility after buying at a facility $place',
    async ({ facility, product, removedFields = [] }) => {
      // Must come before openConfirmPage, which copies the facility from the server into the
      // store.
      await callControlApi('PATCH', `/records/facilities/${facility}`, { remove: removedFields });
      const { pressConfirm, store } = await openConfirmPage(facility, product, await loadStateOfAnna());
      changePersonalData(store, { businessUnit: facility });
      expect(await pressConfirm()).toHaveProperty('result.url');
      const [anna] = await readRecords('members');
      expect(anna).toMatchObject({ lastName: newcomer.lastName, businessUnit: { id: facility } });
    },
  );

  const swedish = '19900514-2387';
  const danish = '010190-2346';
  // `expected` holds the id of the home facility and the personal number after buying at facility
  // 5. The home moves there only if Anna is known to have no membership and either has no number
  // yet or enters a new one. The last two cases differ only in the failed loading: unknown
  // memberships count as existing ones, so the home stays 1 instead of becoming 5.
  it.each<{
    situation: string;
    number?: string;
    newNumber?: string;
    hasNoMembership?: true;
    isLoadingBroken?: true;
    expected: unknown[];
  }>([
    { situation: 'they already had a membership', number: swedish, newNumber: danish, expected: [1, swedish] },
    { situation: 'they had a membership but no personal number', newNumber: danish, expected: [1, null] },
    {
      situation: 'they had a personal number but no membership',
      number: swedish,
      hasNoMembership: true,
      expected: [1, swedish],
    },
    {
      situation: 'they entered a new personal number and had no membership',
      number: swedish,
      newNumber: danish,
      hasNoMembership: true,
      expected: [5, danish],
    },
    { situation: 'they had neither a personal number nor a membership', hasNoMembership: true, expected: [5, null] },
    {
      situation: 'their memberships cannot be loaded',
      hasNoMembership: true,
      isLoadingBroken: true,
      expected: [1, null],
    },
  ])(
    'has the home facility and personal number $expected after buying at a foreign facility if $situation',
    async ({ number = null, newNumber, hasNoMembership, isLoadingBroken, expected }) => {
      await callControlApi('PATCH', '/records/members/1001', { set: { ssn: number } });
      const termination = hasNoMembership && { set: { statuses: [{ code: 'TERMINATED' }] } };
      // Ends both subscriptions on the server before Anna's data is loaded into the store.
      if (termination)
        for (const id of [9301, 9302]) await callControlApi('PATCH', `/records/subscriptions/${id}`, termination);
      const { pressConfirm, store } = await openConfirmPage(5, 705, await loadStateOfAnna());
      changePersonalData(store, { businessUnit: 5, ssn: newNumber });
      // Set only after Anna's data has been loaded, so that the fault can't hit a request of that
      // preparation.
      if (isLoadingBroken) pendingFaults = [{ request: 'GET /customers/*/subscriptions', fault: 'server error' }];
      expect(await pressConfirm()).toHaveProperty('result.url');
      const [{ lastName, ssn, businessUnit }] = await readRecords('members');
      expect([businessUnit.id, ssn]).toEqual(expected);
      // The other personal data is saved in each case, even when the facility and the number are
      // kept.
      expect(lastName).toBe(newcomer.lastName);
    },
  );

  // For company 1 the existing consent, with id 1, gets the new clearing number 5001. For company
  // 2 that consent keeps 8327 and a second one is added.
  it.each([
    { companyId: 1, consents: [{ id: 1, bankAccount: { clearingNumber: '5001' } }] },
    { companyId: 2, consents: [{ id: 1, bankAccount: { clearingNumber: '8327' } }, { company: { id: 2 } }] },
  ])(
    'saves a new bank account for company $companyId only once, and keeps the accounts of other companies',
    async ({ companyId, consents }) => {
      const payment = { ...initialState.payment, directDebitDetails: { ...account, companyId } };
      const { pressConfirm } = await openConfirmPage(1, 701, { ...(await loadStateOfAnna()), payment });
      await pressConfirm();
      expect(await pressConfirm()).toHaveProperty('result.url');
      const autogiroConsents = (await readRecords('consents')).filter(
        ({ owner, kind }: { owner: number; kind: string }) => owner === 1001 && kind === 'AUTOGIRO',
      );
      expect(autogiroConsents).toMatchObject(consents);
      // Counts creating and changing together over both presses, so the second press must
      // recognise that the account has been saved.
      expect(requests.filter((request) => /^(POST|PUT) .*sedirectdebits/.test(request))).toHaveLength(1);
    },
  );
});

describe('a facility that wants contracts signed before the payment', () => {
  it('creates a single contract, and allows the payment only after it has been signed', async () => {
    const { pressConfirm, store, orderId, showWarning } = await openConfirmPage(3, 702);
    // Creates the contract before Confirm is pressed and puts the address for signing into the
    // store.
    await store.dispatch(prepareSigning(showWarning));
    const { signatureSignUrl } = store.getState().subscription;
    expect(signatureSignUrl).toEqual(expect.any(String));
    expect(await pressConfirm()).toEqual({ result: 'UNSIGNED' });

    const contracts = (await readRecords('signatureCases')).filter(
      ({ order }: { order?: { id: number } }) => order?.id === orderId,
    );
    // Both prepareSigning and the first press have run by now, so the press must have reused the
    // contract.
    expect(contracts).toHaveLength(1);
    // Signs the contract directly on the server, so the next press must ask the server for its
    // state to notice it.
    await callControlApi('PATCH', `/records/signatureCases/${contracts[0].id}`, { set: { signed: true } });
    expect(await pressConfirm()).toHaveProperty('result.url');
  });

  it('asks for the signature when Confirm is pressed, if the contract could not be created earlier', async () => {
    const { pressConfirm, store, showWarning } = await openConfirmPage(3, 702);
    // The account is created but the app gets no response, so prepareSigning ends before there is
    // a contract. Pressing Confirm must pick up that account and make up for the contract, which
    // is why the result is 'UNSIGNED' and not an error.
    pendingFaults = [{ request: 'POST /customers', fault: 'lost response' }];
    expect(await store.dispatch(prepareSigning(showWarning))).toHaveProperty('error');
    expect(await pressConfirm()).toEqual({ result: 'UNSIGNED' });
    expect(await getNewcomerRecords()).toHaveLength(1);
  });
});
