/*
 * Runs the payment thunks and actions on a store from createReduxStore, with mockServer standing
 * in for the API, and checks the resulting state and the requests sent. Much of it is about
 * timing: results that arrive after a newer request, or after the form was cleared, must leave the
 * state alone. The other tests cover which account kinds are accepted, which signature case is
 * chosen and which outcome a receipt leads to. Each test creates its own store, so no payment
 * state passes from one to the next.
 */
import { UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS as UPDATE_ACCOUNT } from '@/features/accounts/store/customer/actions';
import { mockServer } from '@/foundation/api/mockServer';
import type { AutogiroConsent } from '@/foundation/models/records';
import { createReduxStore } from '@/foundation/store/store';
import {
  clearBankLookupDetailsForMyPaymentDetails,
  clearUpdatingSwedishDirectDebitInfoInPaymentDetails,
  BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS as LOOK_UP,
} from './actions';
import {
  generateAutogiroSignLinkForMyPaymentDetails,
  handleAvtalegiroConsentForReceipt,
  lookupBankUsingClearingNumber,
  updateDirectDebitConsent,
  validateDirectDebit,
} from './operations';

// Undoes spies after each test, so that a function replaced in one test isn't still replaced in
// the next.
afterEach(() => jest.restoreAllMocks());

const refusal = { code: 'REFUSED', options: {} };

describe('the bank lookup', () => {
  // The second argument of both action creators becomes `meta`, the clearing number that the
  // reducer compares with the latest one.
  it.each([
    { lateAction: LOOK_UP.succeeded({ status: 'FOUND', bankName: 'Piggy Bank' }, '8327') },
    { lateAction: LOOK_UP.failed(refusal, '8327') },
  ])('ignores a late $lateAction.type for an earlier clearing number', ({ lateAction }) => {
    const store = createReduxStore();
    store.dispatch(LOOK_UP.started('8327'));
    // Replaces 8327 as the latest number, so both late actions, which carry 8327, no longer match.
    store.dispatch(LOOK_UP.started('5001'));
    const stateBefore = store.getState().payment;
    store.dispatch(lateAction);
    // Compares by identity: a reducer case that returns without changing its draft yields the same
    // state object, so even an equal copy would fail here.
    expect(store.getState().payment).toBe(stateBefore);
    store.dispatch(clearBankLookupDetailsForMyPaymentDetails());
    // After clearing, the remembered number is null, which 8327 doesn't match either. Loading
    // therefore stays null instead of becoming false.
    store.dispatch(lateAction);
    expect(store.getState().payment).toMatchObject({ loadingBankDetailsForMyPages: null, bankDetailsForMyPages: null });
  });

  it('uses only the response to the latest request', async () => {
    const store = createReduxStore();
    // Replaced by the promise's own resolve function once the first request is made, which lets
    // the test decide when that response arrives.
    let resolveLate = (_: Response) => {};
    // The second route expects `&` as %26. Unencoded, `12&3` would end the parameter after 12.
    mockServer({
      'GET /services/banklookup?bankClearing=8327': () => new Promise<Response>((resolve) => (resolveLate = resolve)),
      'GET /services/banklookup?bankClearing=12%263': { status: 'FOUND', bankName: 'Acorn Savings' },
    });
    // Not awaited, because its response is held back until after the second lookup; awaiting it
    // here would never finish.
    const first = store.dispatch(lookupBankUsingClearingNumber('8327'));
    await store.dispatch(lookupBankUsingClearingNumber('12&3'));
    resolveLate(new Response(JSON.stringify({ status: 'FOUND', bankName: 'Piggy Bank' })));
    // Lets the first thunk finish handling its late response. Without this, the check could run
    // before a wrong overwrite had happened.
    await first;
    expect(store.getState().payment.lookupBank).toMatchObject({ bankName: 'Acorn Savings' });
  });
});

it('ignores the result of saving a bank account if the form has been closed in the meantime', () => {
  const store = createReduxStore();
  store.dispatch(UPDATE_ACCOUNT.started());
  // Sets the updating flag back to null, which the reducer takes to mean that nobody is waiting
  // for the result.
  store.dispatch(clearUpdatingSwedishDirectDebitInfoInPaymentDetails());
  const closed = store.getState().payment;
  store.dispatch(UPDATE_ACCOUNT.succeeded({ id: 1 } as AutogiroConsent, undefined));
  store.dispatch(UPDATE_ACCOUNT.failed(refusal, undefined));
  expect(store.getState().payment).toEqual(closed);
});

it('rejects a bank account that is not Swedish, without sending a request', async () => {
  const store = createReduxStore();
  const requests = mockServer({});
  // The first argument is the kind of direct debit. Validation ends with an error code in the
  // state, and the empty request list shows that the refusal happens before any call to the
  // server.
  await store.dispatch(validateDirectDebit('DIRECT_DEBIT_NO', '1234567', '8327', 1, '', 1));
  expect(store.getState().payment.errorOnValidatingDirectDebit).toBe('SOMETHING_WENT_WRONG');
  expect(requests).toEqual([]);
});

it.each([
  {
    kind: 'DIRECT_DEBIT_SE' as const,
    expectedRequests: ['PUT /customers/42/consents/sedirectdebits/7'],
    error: undefined,
  },
  {
    kind: 'DIRECT_DEBIT_NO' as const,
    expectedRequests: [],
    error: { code: 'SOMETHING_WENT_WRONG' },
  },
])(
  'updateDirectDebitConsent sends the requests $expectedRequests for $kind',
  async ({ kind, expectedRequests, error }) => {
    const requests = mockServer({ 'PUT /customers/42/consents/sedirectdebits/7': {} });
    // The consent id 7 and the customer id 42 both end up in the path of the expected request. The
    // result is read from the outcome that the thunk returns, not from the store.
    const outcome = await createReduxStore().dispatch(updateDirectDebitConsent(7, kind, 42, '1234567', '8327', 1, ''));
    expect(requests).toEqual(expectedRequests);
    // For the Swedish kind this expects undefined, so any error fails the test. For the other kind
    // only the code has to match, and the error may have more fields.
    expect(outcome.error).toEqual(error && expect.objectContaining(error));
  },
);

it('finds the signature case of an Autogiro consent, skipping cases without a document', async () => {
  const store = createReduxStore();
  // Case 1 belongs to consent 8. Case 2 belongs to consent 7 but is the one to skip, which leaves
  // case 3.
  const cases = [
    { id: 1, directDebitConsentSe: 8, documentUrl: '/pages/1' },
    { id: 2, directDebitConsentSe: 7, documentUrl: '' },
    { id: 3, directDebitConsentSe: 7, documentUrl: '/pages/3' },
  ];
  mockServer({ 'GET /customers/42/signaturecases': cases });
  await store.dispatch(generateAutogiroSignLinkForMyPaymentDetails(42, 7));
  expect(store.getState().payment.autogiroSignCaseForMyPaymentDetails).toEqual(cases[2]);
});

describe('Avtalegiro after a purchase', () => {
  // The company id 4 is the same as the one in the receipt below, which is how the company's
  // settings are found. An empty list of companies therefore makes the company unknown.
  const withPage = [{ id: 4, settings: { useDirectDebitNoWebRegistration: true } }];
  const withoutPage = [{ id: 4, settings: {} }];
  const consent = (code: string) => ({ id: 9, status: { code } });
  const created = consent('NOT_ACTIVATED');
  const make = 'POST /customers/42/consents/nodirectdebits';
  const register = 'POST /services/generatelink/registerdirectdebitconsentno';

  // A row states only what differs from the defaults: a receipt that requires DIRECT_DEBIT_NO, no
  // linked consent, and a company without a registration page.
  it.each([
    { what: 'a receipt that requires no consent', required: [], outcome: { status: 'valid' } },
    { what: 'an approved consent', linked: consent('AT_DIRECT_DEBIT_PROVIDER'), outcome: { status: 'valid' } },
    {
      what: 'a missing consent and a company with a registration page',
      companies: withPage,
      outcome: { status: 'web-registration', registrationUrl: '/page' },
      makes: register,
    },
    {
      what: 'a missing consent and a company without a registration page',
      outcome: { status: 'newly-created', consent: created },
      makes: make,
    },
    {
      what: 'a missing consent and an unknown company',
      companies: [],
      outcome: { status: 'incomplete', consent: null },
    },
    {
      what: 'an inactive consent and a company with a registration page',
      companies: withPage,
      linked: consent('NOT_ACTIVATED'),
      outcome: { status: 'web-registration' },
      makes: register,
    },
    {
      what: 'an inactive consent and a company without a registration page',
      linked: consent('NOT_ACTIVATED'),
      outcome: { status: 'incomplete', consent: consent('NOT_ACTIVATED') },
    },
    { what: 'a failed request for the companies', companies: null, outcome: { status: 'failed' } },
  ])(
    'gets the status $outcome.status for $what',
    async ({ required = ['DIRECT_DEBIT_NO'], linked, companies = withoutPage, outcome, makes }) => {
      const store = createReduxStore();
      // The default for `companies` replaces undefined but not null. A null therefore leaves out
      // the route for the companies, so that request fails, while an empty list is still served as
      // a valid response.
      const requests = mockServer({
        'GET /receipts/5': {
          debitConsents: { required, directDebitNo: linked && { id: linked.id } },
          sellerDetails: { company: { id: 4 } },
        },
        'GET /customers/42/consents/nodirectdebits/9': linked,
        ...(companies && { 'GET /companies': companies }),
        [make]: created,
        [register]: { url: '/page' },
      });
      await store.dispatch(handleAvtalegiroConsentForReceipt(42, 5, 'https://club.test/back'));
      // Extra fields are allowed, so a row may give just the status.
      expect(store.getState().payment.avtalegiroConsentStatus).toMatchObject(outcome);
      // Looks only at POST requests, the ones that create a consent or a registration link. A row
      // without `makes` must send neither.
      expect(requests.filter((request) => request.startsWith('POST'))).toEqual(makes ? [makes] : []);
    },
  );
});
