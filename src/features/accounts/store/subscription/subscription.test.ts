/*
 * Tests the subscription state through a real store: thunks or plain actions are dispatched, and
 * the state or the sent requests are compared with what is expected. `mockServer` answers the
 * requests listed in its argument, keyed by method and path, and a request that isn't listed
 * fails. It returns the list of sent requests, which shows whether a contract was created or
 * merely looked up. Each test creates its own store, so no state carries over between them.
 */
import { mockServer } from '@/foundation/api/mockServer';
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

// Removes the spy on `fetch`, which would otherwise keep answering in later tests.
afterEach(() => jest.restoreAllMocks());

const error = { code: 'REFUSED', options: {} };
const foundPerson = { status: 'FOUND', data: { firstName: 'Ada' } } as const;
const validNumber = { isValid: true, existsInVyr: false };

describe('the check of a personal number', () => {
  it.each([
    {
      started: LOOKUP_CUSTOMER.started,
      lateAction: LOOKUP_CUSTOMER.succeeded(foundPerson, '1'),
    },
    { started: LOOKUP_CUSTOMER.started, lateAction: LOOKUP_CUSTOMER.failed(error, '1') },
    {
      started: VALIDATE_SSN.started,
      lateAction: VALIDATE_SSN.succeeded(validNumber, '1'),
    },
    { started: VALIDATE_SSN.started, lateAction: VALIDATE_SSN.failed(error, '1') },
  ])('ignores a late $lateAction.type after the number has been changed or cleared', ({ started, lateAction }) => {
    const store = createReduxStore();
    store.dispatch(started('1'));
    // Typing on changes the remembered number from '1' to '12', which makes the response for '1'
    // outdated.
    store.dispatch(started('12'));
    const stateBefore = store.getState().subscription;
    store.dispatch(lateAction);
    // `toBe` compares the object itself, so even a copy with equal contents would fail: an ignored
    // action must not make selectors see a change.
    expect(store.getState().subscription).toBe(stateBefore);

    // Asks for '1' again, so that the late action would match if the clearing didn't set the
    // remembered number back to null.
    store.dispatch(started('1'));
    store.dispatch(clearSSNData());
    const cleared = store.getState().subscription;
    expect(cleared).toMatchObject({ isFetchingLookupCustomer: false, isValidatingSSN: false });
    store.dispatch(lateAction);
    expect(store.getState().subscription).toBe(cleared);
  });

  it('accepts the response for a Danish number, although the request adds a hyphen to the number', async () => {
    const store = createReduxStore();
    mockServer({ 'GET /services/validate/ssn?ssn=010203-1234&businessUnit=5': validNumber });
    // The request contains 010203-1234, but the action's meta must keep 0102031234 as typed. With
    // the hyphenated number, the reducer would take the response for an outdated one, and the
    // status would stay null.
    await store.dispatch(validateSSN('0102031234', 5, SsnType.DANISH_CPR));
    expect(store.getState().subscription).toMatchObject({ validatingSsn: '0102031234', subscriptionStatus: 'FOUND' });
  });

  it('is not affected when the numbers of event participants are checked', () => {
    const store = createReduxStore();
    store.dispatch(VALIDATE_SSN.started('3'));
    const stateBefore = store.getState().subscription;
    store.dispatch(VALIDATE_SSN.started(['1', '2']));
    // Written as plain objects without meta: undefined differs from the remembered '3', so the
    // reducer leaves the state alone.
    store.dispatch({ type: VALIDATE_SSN.succeeded.type, payload: { validationSuccessResults: [] } });
    store.dispatch({ type: VALIDATE_SSN.failed.type, payload: { validationFailedResults: [] } });
    expect(store.getState().subscription).toBe(stateBefore);
  });
});

describe("the check of a newcomer's personal data", () => {
  const newcomer: CustomerRegistrationData = {
    customerType: 1,
    businessUnit: 5,
    firstName: 'Ada',
    lastName: 'Berg',
    email: 'ada',
  };

  it('shows only the first error of an invalid field, and stores no data', async () => {
    const store = createReduxStore();
    const setFieldError = jest.fn();
    const validate = () => store.dispatch(validateCustomer(newcomer, setFieldError, getTranslate()));
    // No request is listed, so the validation fails without field errors, and there is nothing to
    // pass to the form.
    mockServer({});
    await validate();
    expect(setFieldError).not.toHaveBeenCalled();

    const fieldErrors = ['EMAIL_IS_NOT_VALID', 'FIELD_IS_MANDATORY'].map((errorCode) => ({
      field: 'email',
      errorCode,
    }));
    // Replaces `fetch` itself to set the status 400 and the error body. The same Response object
    // is returned for each call and its body can be read only once, so this suits a single
    // request.
    jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValue(new Response(JSON.stringify({ errorCode: 'INVALID_INPUT', fieldErrors }), { status: 400 }));
    await validate();
    const text = 'EMAIL_IS_NOT_VALID';
    // Two errors for the field give two calls, but both with the first text, so the second can't
    // overwrite it with FIELD_IS_MANDATORY.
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
  });

  it('stores valid data, but not if the sign-up ends before the response arrives', async () => {
    const store = createReduxStore();
    const validate = () => store.dispatch(validateCustomer(newcomer, jest.fn(), getTranslate()));
    mockServer({ 'POST /services/validate/customers': {} });
    await validate();
    // The server's reply is empty, so the stored data must be what was submitted.
    expect(store.getState().subscription).toMatchObject({ customerValidated: true, personalData: newcomer });

    // Not awaited yet, so `forgetApplicant` comes between the start and the response. It sets
    // `isValidatingCustomer` to false, at which the reducer drops the response; it also removes
    // the data stored by the first call.
    const late = validate();
    store.dispatch(forgetApplicant());
    await late;
    expect(store.getState().subscription).toMatchObject({ customerValidated: false, personalData: null });
  });
});

describe('a contract', () => {
  const listRequest = 'GET /customers/42/signaturecases';
  const createRequest = 'POST /customers/42/signaturecases';
  // `orderFields` comes last, so a row can replace a default, even with undefined for an anonymous
  // order.
  const createOrder = (orderFields: object) =>
    ({ id: 12, customer: { id: 42 }, subscriptionItems: [{ id: 1 }], ...orderFields }) as Order;
  const unsignedCase = { order: { id: 12 }, signed: false, documentUrl: 'open' };
  const createdCase = { signed: false, documentUrl: 'new' };

  it.each([
    {
      reusedOrCreated: 'reused',
      existing: 'an unsigned contract',
      cases: [unsignedCase],
      orderFields: {},
      url: 'open',
      requests: [listRequest],
    },
    {
      reusedOrCreated: 'created',
      existing: 'a signed contract',
      cases: [{ ...unsignedCase, signed: true }],
      orderFields: {},
      url: 'new',
      requests: [listRequest, createRequest],
    },
    {
      reusedOrCreated: 'created',
      existing: "another order's contract",
      cases: [{ ...unsignedCase, order: { id: 13 } }],
      orderFields: {},
      url: 'new',
      requests: [listRequest, createRequest],
    },
    {
      reusedOrCreated: 'not created',
      existing: 'no contract for an order without subscriptions',
      cases: [],
      orderFields: { subscriptionItems: [] },
      url: null,
      requests: [listRequest],
    },
    {
      reusedOrCreated: 'reused',
      existing: 'an unsigned contract for an anonymous order',
      cases: [unsignedCase],
      orderFields: { customer: undefined },
      url: 'open',
      requests: ['PUT /orders/12', listRequest],
    },
  ])('is $reusedOrCreated if the server returns $existing', async ({ cases, orderFields, url, requests }) => {
    const store = createReduxStore();
    // The creation would succeed in each row, so a needless POST shows up in `sentRequests`
    // instead of going unnoticed.
    const sentRequests = mockServer({ 'PUT /orders/12': {}, [listRequest]: cases, [createRequest]: createdCase });
    // Having no contract isn't a failure: for the order without subscriptions, the URL is null but
    // the status is SUCCESS.
    expect(await store.dispatch(createSignatureCasesForOrder(42, createOrder(orderFields)))).toBe(url);
    expect(sentRequests).toEqual(requests);
    expect(store.getState().subscription).toMatchObject({
      loadingSignatureSignUrl: false,
      signatureSignUrl: url,
      signatureCaseStatus: SignatureCaseStatus.SUCCESS,
    });
  });

  it('has no URL if the server fails to create it', async () => {
    const store = createReduxStore();
    // The list is empty and the POST isn't listed, so creating fails; the thunk then resolves to
    // null instead of rejecting.
    mockServer({ [listRequest]: [] });
    expect(await store.dispatch(createSignatureCasesForOrder(42, createOrder({})))).toBeNull();
    expect(store.getState().subscription.signatureCaseStatus).toBe(SignatureCaseStatus.FAILED);
  });

  it.each([
    { signedOrNot: 'unsigned', cases: [unsignedCase], status: SignatureCaseStatus.UPDATED_NEED_TO_SIGN },
    {
      signedOrNot: 'signed',
      cases: [{ ...unsignedCase, signed: true }],
      status: SignatureCaseStatus.UPDATED_ALREADY_SIGNED,
    },
  ])('is reported as $signedOrNot when the member returns from the signing page', async ({ cases, status }) => {
    const store = createReduxStore();
    mockServer({ [listRequest]: cases });
    await store.dispatch(updateSignatureSignStatusForOrder(42, 12));
    expect(store.getState().subscription.signatureCaseStatus).toBe(status);
  });

  it('is found by its subscription, even if it is already signed', async () => {
    const store = createReduxStore();
    const contract = { subscription: 8, signed: true, documentUrl: 'contract' };
    // The first contract belongs to another subscription and the second has no document, so simply
    // taking the first one for subscription 8 would fail.
    mockServer({ [listRequest]: [{ ...contract, subscription: 7 }, { subscription: 8, signed: false }, contract] });
    await store.dispatch(generateSubscriptionSignLinkForMySubscriptions(42, 8));
    expect(store.getState().subscription.subscriptionSignCaseForMySubscriptions).toEqual(contract);
  });
});

it.each([
  { consentOrNone: 'a consent', situation: 'the member has one', response: [{ company: { id: 3 } }], hasConsent: true },
  {
    consentOrNone: 'no consent',
    situation: 'the member has only one for another company',
    response: [{ company: { id: 4 } }],
    hasConsent: false,
  },
  { consentOrNone: 'no consent', situation: 'the request fails', response: undefined, hasConsent: false },
])('reports $consentOrNone for Danish direct debit if $situation', async ({ response, hasConsent }) => {
  const onResult = jest.fn();
  // Without a response the request isn't listed and fails, which must count as no consent.
  mockServer(response ? { 'GET /customers/42/consents/dkdirectdebits': response } : {});
  await createReduxStore().dispatch(checkForExistingPBSConsents(42, 3, onResult));
  // One call with one argument: the caller hears the result exactly once, even after a failure.
  expect(onResult.mock.calls).toEqual([[hasConsent]]);
});
