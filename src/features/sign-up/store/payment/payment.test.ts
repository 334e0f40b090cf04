import { UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS as UPDATE_ACCOUNT } from '@/features/accounts/store/customer/actions';
import { serve } from '@/foundation/api/mockServer';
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

afterEach(() => jest.restoreAllMocks());

const refusal = { code: 'REFUSED', options: {} };

describe('the bank of a clearing number that is still being typed', () => {
  it.each([
    { late: LOOK_UP.succeeded({ status: 'FOUND', bankName: 'Piggy Bank' }, '8327') },
    { late: LOOK_UP.failed(refusal, '8327') },
  ])('ignores the late $late.type', ({ late }) => {
    const store = createReduxStore();
    store.dispatch(LOOK_UP.started('8327'));
    store.dispatch(LOOK_UP.started('5001'));
    const waiting = store.getState().payment;
    store.dispatch(late);
    expect(store.getState().payment).toBe(waiting);
    store.dispatch(clearBankLookupDetailsForMyPaymentDetails());
    store.dispatch(late);
    expect(store.getState().payment).toMatchObject({ loadingBankDetailsForMyPages: null, bankDetailsForMyPages: null });
  });

  it('takes the answer to the last question only', async () => {
    const store = createReduxStore();
    let answerLate = (_: Response) => {};
    serve({
      'GET /services/banklookup?bankClearing=8327': () => new Promise<Response>((resolve) => (answerLate = resolve)),
      'GET /services/banklookup?bankClearing=12%263': { status: 'FOUND', bankName: 'Acorn Savings' },
    });
    const first = store.dispatch(lookupBankUsingClearingNumber('8327'));
    await store.dispatch(lookupBankUsingClearingNumber('12&3'));
    answerLate(new Response(JSON.stringify({ status: 'FOUND', bankName: 'Piggy Bank' })));
    await first;
    expect(store.getState().payment.lookupBank).toMatchObject({ bankName: 'Acorn Savings' });
  });
});

it('says nothing of an account that was saved after its form had been closed', () => {
  const store = createReduxStore();
  store.dispatch(UPDATE_ACCOUNT.started());
  store.dispatch(clearUpdatingSwedishDirectDebitInfoInPaymentDetails());
  const closed = store.getState().payment;
  store.dispatch(UPDATE_ACCOUNT.succeeded({ id: 1 } as AutogiroConsent, undefined));
  store.dispatch(UPDATE_ACCOUNT.failed(refusal, undefined));
  expect(store.getState().payment).toEqual(closed);
});

it('checks Swedish accounts only', async () => {
  const store = createReduxStore();
  const asked = serve({});
  await store.dispatch(validateDirectDebit('DIRECT_DEBIT_NO', '1234567', '8327', 1, '', 1));
  expect(store.getState().payment.errorOnValidatingDirectDebit).toBe('SOMETHING_WENT_WRONG');
  expect(asked).toEqual([]);
});

it.each([
  { kind: 'DIRECT_DEBIT_SE' as const, requests: ['PUT /customers/42/consents/sedirectdebits/7'], error: undefined },
  { kind: 'DIRECT_DEBIT_NO' as const, requests: [], error: { code: 'SOMETHING_WENT_WRONG' } },
])('changes the account of a $kind consent with $requests', async ({ kind, requests, error }) => {
  const asked = serve({ 'PUT /customers/42/consents/sedirectdebits/7': {} });
  const outcome = await createReduxStore().dispatch(updateDirectDebitConsent(7, kind, 42, '1234567', '8327', 1, ''));
  expect(asked).toEqual(requests);
  expect(outcome.error).toEqual(error && expect.objectContaining(error));
});

it('passes over a signature case that has no document', async () => {
  const store = createReduxStore();
  const cases = [
    { id: 1, directDebitConsentSe: 8, documentUrl: '/pages/1' },
    { id: 2, directDebitConsentSe: 7, documentUrl: '' },
    { id: 3, directDebitConsentSe: 7, documentUrl: '/pages/3' },
  ];
  serve({ 'GET /customers/42/signaturecases': cases });
  await store.dispatch(generateAutogiroSignLinkForMyPaymentDetails(42, 7));
  expect(store.getState().payment.autogiroSignCaseForMyPaymentDetails).toEqual(cases[2]);
});

describe('Avtalegiro after a purchase', () => {
  const withPage = [{ id: 4, settings: { useDirectDebitNoWebRegistration: true } }];
  const withoutPage = [{ id: 4, settings: {} }];
  const consent = (code: string) => ({ id: 9, status: { code } });
  const created = consent('NOT_ACTIVATED');
  const make = 'POST /customers/42/consents/nodirectdebits';
  const register = 'POST /services/generatelink/registerdirectdebitconsentno';

  it.each([
    { what: 'no consent wanted', required: [], outcome: { status: 'valid' } },
    { what: 'an approved consent', linked: consent('AT_DIRECT_DEBIT_PROVIDER'), outcome: { status: 'valid' } },
    {
      what: 'no consent, and a page to make one',
      companies: withPage,
      outcome: { status: 'web-registration', registrationUrl: '/page' },
      makes: register,
    },
    { what: 'no consent and no page', outcome: { status: 'newly-created', consent: created }, makes: make },
    { what: 'no consent and an unknown seller', companies: [], outcome: { status: 'incomplete', consent: null } },
    {
      what: 'an unfinished consent and a page',
      companies: withPage,
      linked: consent('NOT_ACTIVATED'),
      outcome: { status: 'web-registration' },
      makes: register,
    },
    {
      what: 'an unfinished consent and no page',
      linked: consent('NOT_ACTIVATED'),
      outcome: { status: 'incomplete', consent: consent('NOT_ACTIVATED') },
    },
    { what: 'a list of companies that fails', companies: null, outcome: { status: 'failed' } },
  ])(
    'with $what is $outcome.status',
    async ({ required = ['DIRECT_DEBIT_NO'], linked, companies = withoutPage, outcome, makes }) => {
      const store = createReduxStore();
      const asked = serve({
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
      expect(store.getState().payment.avtalegiroConsentStatus).toMatchObject(outcome);
      expect(asked.filter((request) => request.startsWith('POST'))).toEqual(makes ? [makes] : []);
    },
  );
});
