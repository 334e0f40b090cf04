import { VALIDATE_CUSTOMER } from '@/features/accounts/store/subscription/actions';
import { connectApi } from '@/foundation/api/connection';
import { vyrAuthDataManager } from '@/foundation/api/login';
import { clubAddress, refuse } from '@/foundation/api/mockServer';
import type { BusinessUnit, CustomerRegistrationData, SubscriptionProduct } from '@/foundation/models/records';
import { loadInitialData } from '@/foundation/store/app/operations';
import { LOGOUT } from '@/foundation/store/auth/actions';
import { login } from '@/foundation/store/auth/operations';
import { initialState, type RootState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { openTestClub, testTime } from '../../../../../club-server/testClub';
import type { DirectDebitDetails, PbsConsentInfo } from '../payment/actions';
import { joinClub, prepareSigning } from './operations';
import { runAlone, stopWaiting } from './queueSignUpOperation';

const { ask, control } = openTestClub();

/** The club fails, never hears of the request, does as asked while its answer gets lost, knows nobody so, or no such bank
 * account. */
type Fault = 'failing' | 'unheard' | 'unanswered' | 'unknown' | 'refused';
let broken: { request: string; fault: Fault }[] = [];
let asked: string[] = [];
/** What happens on this phone while the club answers a request. */
let meanwhile: { request: string; act: () => unknown } | undefined;

const reachClub = async (address: unknown, init?: RequestInit) => {
  const path = String(address).replace(clubAddress, '');
  const request = `${init?.method} ${path.replace(/\/\d+/g, '/*').replace(/\?.*/, '')}`;
  asked.push(request);
  const fault = broken[0]?.request === request ? broken.shift()?.fault : undefined;
  if (fault === 'failing') return refuse(500);
  if (fault === 'unknown') return refuse(401, { errorCode: 'USER_CREDENTIALS_ARE_INVALID' });
  if (fault === 'refused') return refuse(400, { errorCode: 'BANKACCOUNT_INVALID' });
  if (fault === 'unheard') throw new Error('No way to the club');
  const body = init?.body ? JSON.parse(String(init.body)) : undefined;
  const sent = Object.entries(init?.headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]);
  const headers = { ...Object.fromEntries(sent), host: '10.0.2.2:8080' }; // as an Android emulator calls this machine
  const answer = await ask(String(init?.method), path, { body, headers });
  if (fault) throw new Error('The answer got lost');
  if (meanwhile?.request === request) {
    const { act } = meanwhile;
    meanwhile = undefined;
    await act();
  }
  return new Response(JSON.stringify(answer.body), { status: answer.status });
};

beforeEach(() => {
  broken = [];
  asked = [];
  meanwhile = undefined;
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(reachClub);
  connectApi({
    getApiUrl: () => clubAddress,
    getLanguage: () => null,
    isMemberIn: () => true,
    onLoginEnded: async () => {},
  });
});
afterEach(async () => {
  jest.restoreAllMocks();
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

const readRecords = async (collection: string) => (await control('GET', `/records/${collection}`)).body;

/** Somebody before the last page of the sign-up, with the order made. */
const openConfirmPage = async (facility: number, product: number, who: Partial<RootState> = {}) => {
  const { body: created } = await ask('POST', '/orders', { body: { businessUnit: facility } });
  const item = { subscriptionProduct: product, birthDate: newcomer.birthDate };
  const { body: createdOrder } = await ask('POST', `/orders/${created.id}/items/subscriptions`, { body: item });
  const selectedBusinessUnit: BusinessUnit = (await readRecords('facilities')).find(
    ({ id }: BusinessUnit) => id === facility,
  );
  const selectedSubscription: SubscriptionProduct = (await readRecords('products')).find(
    ({ id }: SubscriptionProduct) => id === product,
  );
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
    ...who,
  });
  const warn = jest.fn();
  const pbsConsentInfo = product === 705 ? danishAccount : null;
  const press = () => store.dispatch(joinClub(pbsConsentInfo, { paymentMethodId: 14 }, warn));
  return { store, press, warn, orderId: createdOrder.id };
};

type ReduxStore = ReturnType<typeof createReduxStore>;
const logInAnna = (store: ReduxStore) => store.dispatch(login('anna@otter.test', 'Sunny-Day-7'));

const typeAnew = (store: ReduxStore, changes: Partial<CustomerRegistrationData>) => {
  store.dispatch(VALIDATE_CUSTOMER.started());
  store.dispatch(VALIDATE_CUSTOMER.succeeded({ ...newcomer, ...changes }, undefined));
};

const findNewcomers = async () =>
  (await readRecords('members')).filter(({ email }: { email: string }) => email === newcomer.email);

describe.each<Fault>(['failing', 'unheard', 'unanswered'])('a newcomer whose request is %s', (fault) => {
  it.each([
    { request: 'POST /customers', facility: 1, product: 701 },
    { request: 'POST /auth/login', facility: 1, product: 701 },
    { request: 'GET /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
    { request: 'POST /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
    { request: 'POST /customers/*/consents/dkdirectdebits', facility: 5, product: 705 },
    { request: 'PUT /orders/*', facility: 1, product: 701 },
    { request: 'POST /services/generatelink/payment', facility: 1, product: 701 },
  ])('has one account, one consent and a page to pay on after $request', async ({ request, facility, product }) => {
    const { press, warn, orderId } = await openConfirmPage(facility, product);
    broken = [{ request, fault }];
    const first = await press();
    expect(warn).not.toHaveBeenCalled();
    expect(Boolean(first.error)).toBe(!request.includes('consents'));

    const { result } = await press();
    expect(result).toEqual({ url: expect.any(String) });
    const members = await findNewcomers();
    expect(members).toHaveLength(1);
    const consents = await readRecords('consents');
    expect(consents.filter(({ owner }: { owner: number }) => owner === members[0].id)).toHaveLength(1);
    const orders = await readRecords('orders');
    expect(orders.find(({ id }: { id: number }) => id === orderId)).toMatchObject({ customer: { id: members[0].id } });
  });
});

const saveAccount = 'POST /customers/*/consents/sedirectdebits';

it.each<{ story: string; faults: Fault[]; says: string }>([
  { story: 'twice without an answer', faults: ['unheard', 'failing'], says: 'CUSTOM_BANK_ACCOUNT_UNSURE' },
  { story: 'refused', faults: ['refused'], says: 'BANKACCOUNT_INVALID' },
  { story: 'refused after a lost answer', faults: ['unheard', 'refused'], says: 'BANKACCOUNT_INVALID' },
])('pays, and hears of it, when the bank account is $story', async ({ faults, says }) => {
  const { press, warn } = await openConfirmPage(1, 701);
  broken = faults.map((fault) => ({ request: saveAccount, fault }));
  expect(await press()).toHaveProperty('result.url');
  expect(warn.mock.calls).toEqual([[expect.objectContaining({ code: says })]]);
  expect(asked.filter((request) => request === saveAccount)).toHaveLength(faults.length);
});

describe('a newcomer whose account was made though nobody heard of it', () => {
  const create = 'POST /customers';
  const logIn = 'POST /auth/login';

  it.each<{ story: string; faults: [string, Fault][]; failures: number; requests: string[] }>([
    {
      story: 'is not signed up again while nobody can be asked',
      faults: [
        [create, 'unanswered'],
        [logIn, 'unheard'],
      ],
      failures: 2,
      requests: [create, logIn, logIn],
    },
    {
      story: 'is logged in when the second request finds the first one',
      faults: [
        [create, 'unanswered'],
        [logIn, 'unknown'],
      ],
      failures: 1,
      requests: [create, logIn, create, logIn],
    },
  ])('$story', async ({ faults, failures, requests }) => {
    const { press } = await openConfirmPage(1, 702);
    broken = faults.map(([request, fault]) => ({ request, fault }));
    for (let count = 0; count < failures; count += 1) expect(await press()).toHaveProperty('error');
    expect(await press()).toHaveProperty('result.url');
    expect(asked.slice(0, requests.length)).toEqual(requests);
    expect(await findNewcomers()).toHaveLength(1);
  });

  it('has there what was typed since, a new password too', async () => {
    const { press, store } = await openConfirmPage(1, 702);
    broken = [{ request: create, fault: 'unanswered' }];
    await press();
    typeAnew(store, { lastName: 'Birch', password: 'Rainy-Day-8' });
    expect(await press()).toHaveProperty('result.url');
    expect(await findNewcomers()).toMatchObject([{ lastName: 'Birch', password: 'Rainy-Day-8' }]);
  });

  it('has it alone, whoever joins next on this phone', async () => {
    const { press, store } = await openConfirmPage(1, 702);
    broken = [{ request: create, fault: 'unanswered' }];
    await press();
    const son = { firstName: 'Bo', birthDate: '2001-05-05', password: 'Rainy-Day-8' };
    typeAnew(store, son);
    expect(await press()).toHaveProperty('error.fieldErrors.0.errorCode', 'EMAIL_ALREADY_EXISTS');
    typeAnew(store, { ...son, email: 'son@otter.test' });
    expect(await press()).toHaveProperty('result.url');
    expect(await findNewcomers()).toMatchObject([{ firstName: 'Ada', password: newcomer.password }]);
    expect((await readRecords('members')).at(-1)).toMatchObject({ ...son, email: 'son@otter.test' });
  });

  it.each([
    { request: create, event: 'somebody else logs in' },
    { request: logIn, event: 'somebody else logs in' },
    { request: create, event: 'the sign-up is left' },
    { request: logIn, event: 'the sign-up is left' },
  ])('is not let in when $event during $request', async ({ request, event }) => {
    const { press, store } = await openConfirmPage(1, 702);
    const isLeft = event === 'the sign-up is left';
    meanwhile = { request, act: () => (isLeft ? stopWaiting() : logInAnna(store)) };
    expect(await press()).toHaveProperty('error');
    expect(store.getState().auth.customerId).toBe(isLeft ? null : 1001);
  });
});

it('keeps nobody waiting for what was asked for by somebody who has logged out', async () => {
  const { store } = await openConfirmPage(1, 701);
  void store.dispatch(runAlone(() => new Promise(() => {})));
  store.dispatch(LOGOUT());
  expect(await store.dispatch(runAlone(async () => 'done'))).toEqual({ result: 'done' });
});

it('runs once when Confirm is pressed twice', async () => {
  const { press } = await openConfirmPage(1, 701);
  await Promise.all([press(), press()]);
  expect(asked.filter((request) => request === 'POST /customers')).toHaveLength(1);
  expect(asked.filter((request) => request.startsWith('POST /customers/*/consents'))).toHaveLength(1);
});

describe('a member', () => {
  const becomeAnna = async () => {
    const { store } = await openConfirmPage(1, 701);
    await logInAnna(store);
    await store.dispatch(loadInitialData(1001));
    const { auth, customer } = store.getState();
    asked = [];
    return { auth, customer };
  };

  it.each([
    { request: 'GET /customers/*/subscriptions', facility: 5, product: 705 },
    { request: 'PUT /customers/*', facility: 1, product: 701 },
    { request: 'GET /customers/*/consents/sedirectdebits', facility: 1, product: 701 },
  ])(
    'who leaves during $request is asked for nothing more, and hears nothing',
    async ({ request, facility, product }) => {
      const { press, store, warn } = await openConfirmPage(facility, product, await becomeAnna());
      typeAnew(store, { businessUnit: facility, ssn: '010190-2346' });
      meanwhile = { request, act: stopWaiting };
      expect(await press()).toHaveProperty('error');
      expect(asked.at(-1)).toBe(request);
      expect(warn).not.toHaveBeenCalled();
    },
  );

  it.each([
    { place: 'elsewhere in her country', facility: 2, product: 702 },
    { place: 'where the club names no country', facility: 2, product: 702, unknown: ['location'] },
  ])('who buys $place is at home there from then on', async ({ facility, product, unknown = [] }) => {
    await control('PATCH', `/records/facilities/${facility}`, { remove: unknown });
    const { press, store } = await openConfirmPage(facility, product, await becomeAnna());
    typeAnew(store, { businessUnit: facility });
    expect(await press()).toHaveProperty('result.url');
    const [anna] = await readRecords('members');
    expect(anna).toMatchObject({ lastName: newcomer.lastName, businessUnit: { id: facility } });
  });

  const swedish = '19900514-2387';
  const danish = '010190-2346';
  it.each<{ story: string; number?: string; given?: string; hasEnded?: true; isUnread?: true; home: unknown[] }>([
    { story: 'with a membership stays', number: swedish, given: danish, home: [1, swedish] },
    { story: 'with a membership, but no number, stays', given: danish, home: [1, null] },
    { story: 'with her number alone stays', number: swedish, hasEnded: true, home: [1, swedish] },
    {
      story: 'and gives a new number moves',
      number: swedish,
      given: danish,
      hasEnded: true,
      home: [5, danish],
    },
    { story: 'without any tie moves', hasEnded: true, home: [5, null] },
    { story: 'while her memberships cannot be read stays', hasEnded: true, isUnread: true, home: [1, null] },
  ])('who buys abroad $story', async ({ number = null, given, hasEnded, isUnread, home }) => {
    await control('PATCH', '/records/members/1001', { set: { ssn: number } });
    const ended = hasEnded && { set: { statuses: [{ code: 'TERMINATED' }] } };
    if (ended) for (const id of [9301, 9302]) await control('PATCH', `/records/subscriptions/${id}`, ended);
    const { press, store } = await openConfirmPage(5, 705, await becomeAnna());
    typeAnew(store, { businessUnit: 5, ssn: given });
    if (isUnread) broken = [{ request: 'GET /customers/*/subscriptions', fault: 'failing' }];
    expect(await press()).toHaveProperty('result.url');
    const [{ lastName, ssn, businessUnit }] = await readRecords('members');
    expect([businessUnit.id, ssn]).toEqual(home);
    expect(lastName).toBe(newcomer.lastName);
  });

  it.each([
    { companyId: 1, consents: [{ id: 1, bankAccount: { clearingNumber: '5001' } }] },
    { companyId: 2, consents: [{ id: 1, bankAccount: { clearingNumber: '8327' } }, { company: { id: 2 } }] },
  ])('has the account changed that company $companyId draws from, and no other', async ({ companyId, consents }) => {
    const payment = { ...initialState.payment, directDebitDetails: { ...account, companyId } };
    const { press } = await openConfirmPage(1, 701, { ...(await becomeAnna()), payment });
    await press();
    expect(await press()).toHaveProperty('result.url');
    const own = (await readRecords('consents')).filter(
      ({ owner, kind }: { owner: number; kind: string }) => owner === 1001 && kind === 'AUTOGIRO',
    );
    expect(own).toMatchObject(consents);
    expect(asked.filter((request) => /^(POST|PUT) .*sedirectdebits/.test(request))).toHaveLength(1);
  });
});

describe('where contracts are signed first', () => {
  it('has one contract ready, and no page to pay on before it is signed', async () => {
    const { press, store, orderId, warn } = await openConfirmPage(3, 702);
    await store.dispatch(prepareSigning(warn));
    const { signatureSignUrl } = store.getState().subscription;
    expect(signatureSignUrl).toEqual(expect.any(String));
    expect(await press()).toEqual({ result: 'UNSIGNED' });

    const contracts = (await readRecords('signatureCases')).filter(
      ({ order }: { order?: { id: number } }) => order?.id === orderId,
    );
    expect(contracts).toHaveLength(1);
    await control('PATCH', `/records/signatureCases/${contracts[0].id}`, { set: { signed: true } });
    expect(await press()).toHaveProperty('result.url');
  });

  it('lets who could not be signed up in time sign after the press', async () => {
    const { press, store, warn } = await openConfirmPage(3, 702);
    broken = [{ request: 'POST /customers', fault: 'unanswered' }];
    expect(await store.dispatch(prepareSigning(warn))).toHaveProperty('error');
    expect(await press()).toEqual({ result: 'UNSIGNED' });
    expect(await findNewcomers()).toHaveLength(1);
  });
});
