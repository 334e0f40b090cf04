import { serve } from '@/foundation/api/mockServer';
import { SsnType } from '@/foundation/config/enums';
import type { CustomerRegistrationData, Order } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import { getTranslate } from '@/foundation/util/translator';
import { clearSSNData, forgetApplicant, LOOKUP_CUSTOMER, SignatureCaseStatus, VALIDATE_SSN } from './actions';
import {
  checkForExistingPBSConsents,
  createSignatureCasesForOrder,
  generateSubscriptionSignLinkForMySubscriptions,
  updateSignatureSignStatusForOrder,
  validateCustomer,
  validateSSN,
} from './operations';

afterEach(() => jest.restoreAllMocks());

const refusal = { code: 'REFUSED', options: {} };
const found = { status: 'FOUND', data: { firstName: 'Ada' } } as const;
const valid = { isValid: true, existsInVyr: false };

describe('a personal id that is still being typed', () => {
  it.each([
    {
      started: LOOKUP_CUSTOMER.started,
      late: LOOKUP_CUSTOMER.succeeded(found, '1'),
    },
    { started: LOOKUP_CUSTOMER.started, late: LOOKUP_CUSTOMER.failed(refusal, '1') },
    {
      started: VALIDATE_SSN.started,
      late: VALIDATE_SSN.succeeded(valid, '1'),
    },
    { started: VALIDATE_SSN.started, late: VALIDATE_SSN.failed(refusal, '1') },
  ])('ignores the late $late.type', ({ started, late }) => {
    const store = createReduxStore();
    store.dispatch(started('1'));
    store.dispatch(started('12'));
    const waiting = store.getState().subscription;
    store.dispatch(late);
    expect(store.getState().subscription).toBe(waiting);

    store.dispatch(started('1'));
    store.dispatch(clearSSNData());
    const cleared = store.getState().subscription;
    expect(cleared).toMatchObject({ isFetchingLookupCustomer: false, isValidatingSSN: false });
    store.dispatch(late);
    expect(store.getState().subscription).toBe(cleared);
  });

  it('knows the answer by the id as entered, though it is sent with a hyphen', async () => {
    const store = createReduxStore();
    serve({ 'GET /services/validate/ssn?ssn=010203-1234&businessUnit=5': valid });
    await store.dispatch(validateSSN('0102031234', 5, SsnType.DANISH_CPR));
    expect(store.getState().subscription).toMatchObject({ validatingSsn: '0102031234', subscriptionStatus: 'FOUND' });
  });

  it('is not confused by the participants of an event', () => {
    const store = createReduxStore();
    store.dispatch(VALIDATE_SSN.started('3'));
    const waiting = store.getState().subscription;
    store.dispatch(VALIDATE_SSN.started(['1', '2']));
    store.dispatch({ type: VALIDATE_SSN.succeeded.type, payload: { validationSuccessResults: [] } });
    store.dispatch({ type: VALIDATE_SSN.failed.type, payload: { validationFailedResults: [] } });
    expect(store.getState().subscription).toBe(waiting);
  });
});

it('shows the errors of refused customer data on their fields', async () => {
  const store = createReduxStore();
  const newcomer: CustomerRegistrationData = {
    customerType: 1,
    businessUnit: 5,
    firstName: 'Ada',
    lastName: 'Berg',
    email: 'ada',
  };
  const setFieldError = jest.fn();
  const validate = () => store.dispatch(validateCustomer(newcomer, setFieldError, getTranslate()));
  const fieldErrors = ['EMAIL_IS_NOT_VALID', 'FIELD_IS_MANDATORY'].map((errorCode) => ({ field: 'email', errorCode }));
  serve({});
  await validate();
  expect(setFieldError).not.toHaveBeenCalled();

  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(JSON.stringify({ errorCode: 'INVALID_INPUT', fieldErrors }), { status: 400 }));
  await validate();
  const text = 'EMAIL_IS_NOT_VALID';
  expect(setFieldError.mock.calls).toEqual([
    ['email', text],
    ['email', text],
  ]);
  expect(store.getState().subscription).toMatchObject({
    isValidatingCustomer: false,
    customerValidated: false,
    errorOnValidatingCustomer: 'INVALID_INPUT',
    personalData: null,
  });

  serve({ 'POST /services/validate/customers': {} });
  await validate();
  expect(store.getState().subscription).toMatchObject({ customerValidated: true, personalData: newcomer });

  const late = validate();
  store.dispatch(forgetApplicant());
  await late;
  expect(store.getState().subscription).toMatchObject({ customerValidated: false, personalData: null });
});

describe('the contract of an order', () => {
  const list = 'GET /customers/42/signaturecases';
  const create = 'POST /customers/42/signaturecases';
  const order = (facts: object) =>
    ({ id: 12, customer: { id: 42 }, subscriptionItems: [{ id: 1 }], ...facts }) as Order;
  const waiting = { order: { id: 12 }, signed: false, documentUrl: 'open' };
  const made = { signed: false, documentUrl: 'new' };

  it.each([
    { finds: 'a waiting one', cases: [waiting], facts: {}, address: 'open', requests: [list] },
    {
      finds: 'a signed one',
      cases: [{ ...waiting, signed: true }],
      facts: {},
      address: 'new',
      requests: [list, create],
    },
    {
      finds: "another order's",
      cases: [{ ...waiting, order: { id: 13 } }],
      facts: {},
      address: 'new',
      requests: [list, create],
    },
    { finds: 'none', cases: [], facts: { subscriptionItems: [] }, address: null, requests: [list] },
    {
      finds: 'a waiting one, for an anonymous order',
      cases: [waiting],
      facts: { customer: undefined },
      address: 'open',
      requests: ['PUT /orders/12', list],
    },
  ])('finds $finds and opens "$address"', async ({ cases, facts, address, requests }) => {
    const store = createReduxStore();
    const asked = serve({ 'PUT /orders/12': {}, [list]: cases, [create]: made });
    expect(await store.dispatch(createSignatureCasesForOrder(42, order(facts)))).toBe(address);
    expect(asked).toEqual(requests);
    expect(store.getState().subscription).toMatchObject({
      loadingSignatureSignUrl: false,
      signatureSignUrl: address,
      signatureCaseStatus: SignatureCaseStatus.SUCCESS,
    });
  });

  it('is not offered when one of its documents could not be made', async () => {
    const store = createReduxStore();
    serve({ [list]: [] });
    expect(await store.dispatch(createSignatureCasesForOrder(42, order({})))).toBeNull();
    expect(store.getState().subscription.signatureCaseStatus).toBe(SignatureCaseStatus.FAILED);
  });

  it.each([
    { is: 'waiting', cases: [waiting], status: SignatureCaseStatus.UPDATED_NEED_TO_SIGN },
    { is: 'signed', cases: [{ ...waiting, signed: true }], status: SignatureCaseStatus.UPDATED_ALREADY_SIGNED },
  ])('is known to be $is when the member comes back', async ({ cases, status }) => {
    const store = createReduxStore();
    serve({ [list]: cases });
    await store.dispatch(updateSignatureSignStatusForOrder(42, 12));
    expect(store.getState().subscription.signatureCaseStatus).toBe(status);
  });

  it('of a running subscription is found, signed or not', async () => {
    const store = createReduxStore();
    const contract = { subscription: 8, signed: true, documentUrl: 'contract' };
    serve({ [list]: [{ ...contract, subscription: 7 }, { subscription: 8, signed: false }, contract] });
    await store.dispatch(generateSubscriptionSignLinkForMySubscriptions(42, 8));
    expect(store.getState().subscription.subscriptionSignCaseForMySubscriptions).toEqual(contract);
  });
});

it.each([
  { answer: [{ company: { id: 3 } }], hasConsent: true },
  { answer: [{ company: { id: 4 } }], hasConsent: false },
  { answer: undefined, hasConsent: false },
])('reports for the Danish consents $answer: $hasConsent', async ({ answer, hasConsent }) => {
  const report = jest.fn();
  serve(answer ? { 'GET /customers/42/consents/dkdirectdebits': answer } : {});
  await createReduxStore().dispatch(checkForExistingPBSConsents(42, 3, report));
  expect(report.mock.calls).toEqual([[hasConsent]]);
});
