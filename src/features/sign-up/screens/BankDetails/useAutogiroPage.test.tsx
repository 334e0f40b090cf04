/*
 * Runs the hook against a real store and a mocked server, and checks which requests it sends and
 * when it opens the next step. `openPage` sets up a member with a personal id, a company and a
 * debit method, all of which Next needs, and returns helpers for typing and pressing Next. Tests
 * about timing use a delayed response, so they can act while a request is still pending.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { mockServer } from '@/foundation/api/mockServer';
import type { BusinessUnit, CustomerProfile, SubscriptionProduct } from '@/foundation/models/records';
import { initialState, type RootState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import type { DirectDebitDetails } from '../../store/payment/actions';
import { useAutogiroPage } from './useAutogiroPage';

afterEach(() => jest.restoreAllMocks());

/**
 * The 42 is the customer id that `openPage` puts into the store.
 */
const LIST = 'GET /customers/42/consents/sedirectdebits';
const CHECK = 'POST /services/validate/consents/sedirectdebits';
const account = { clearingNumber: '8327', accountNumber: '1234567', bankName: 'Piggy Bank' };
/**
 * Listed before the matching consent in the first test, so simply taking the first consent would
 * fill in the wrong account.
 */
const otherCompanyConsent = { id: 6, company: { id: 2 }, bankAccount: { ...account, clearingNumber: '5001' } };
const companyConsent = { id: 7, company: { id: 1 }, bankAccount: account };

/** Creates a response that stays pending until the test calls `sendResponse`. */
const createDelayedResponse = () => {
  // A placeholder until the first request arrives. `respond` then replaces it with the resolver of
  // that request's promise.
  let sendResponse = (_: Response) => {};
  // Each request gets its own promise and overwrites the resolver, so `sendResponse` answers the
  // latest request.
  const respond = () => new Promise<Response>((resolve) => (sendResponse = resolve));
  return {
    respond,
    sendResponse: (body: unknown) => act(async () => sendResponse(new Response(JSON.stringify(body)))),
  };
};

/**
 * The entries in `responses` are spread last, so a test can override the bank lookups.
 * `savedAccount` stands for an account stored by an earlier visit to this step.
 */
const openPage = async (responses: Record<string, unknown>, savedAccount: DirectDebitDetails | null = null) => {
  const requests = mockServer({
    'GET /services/banklookup?bankClearing=5001': { status: 'FOUND', bankName: 'Acorn Savings' },
    'GET /services/banklookup?bankClearing=50011': { status: 'NOT_FOUND' },
    ...responses,
  });
  const state: RootState = {
    ...initialState,
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, customerProfile: { ssn: '19900514-2387' } as CustomerProfile },
    payment: { ...initialState.payment, directDebitDetails: savedAccount },
    subscription: {
      ...initialState.subscription,
      selectedBusinessUnit: { id: 1, company: { id: 1 } } as BusinessUnit,
      selectedSubscription: { id: 701, debitMethod: 'DIRECT_DEBIT_SE' } as SubscriptionProduct,
    },
  };
  const store = createReduxStore(state);
  const setActiveTabIndex = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useAutogiroPage({ activeTabIndex: 3, setActiveTabIndex }), { wrapper });
  // Lets the request for existing consents, sent when the hook mounts, settle before the test goes
  // on. A delayed response stays pending.
  await act(async () => {});
  // Needs two separate `act` calls. Each change copies the other number from the last render, so
  // changing both in one go would put the old clearing number back.
  const type = async (clearingNumber: string, accountNumber: string) => {
    await act(async () => result.current.changeClearingNumber(clearingNumber));
    await act(async () => result.current.changeAccountNumber(accountNumber));
  };
  // Deliberately doesn't wait for the promise of `next`. Otherwise a test with a delayed response
  // would hang here, before it could send the response.
  const next = () => act(async () => void result.current.next());
  return { page: result, requests, store, type, next, setActiveTabIndex };
};

it('opens the next step without validating a bank account that the company already uses', async () => {
  const { page, requests, next, store, setActiveTabIndex } = await openPage({
    [LIST]: [otherCompanyConsent, companyConsent],
  });
  expect(page.current).toMatchObject({ ...account, canGoNext: true });
  await next();
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
  expect(store.getState().payment.directDebitDetails).toMatchObject({ ...account, companyId: 1 });
  // No validation and no bank lookup: the bank name comes from the consent too.
  expect(requests).toEqual([LIST]);
});

it('keeps a typed or saved bank account when the account from an earlier direct debit consent loads', async () => {
  const { respond, sendResponse } = createDelayedResponse();
  const { page, type } = await openPage({ [LIST]: respond });
  await type('50 01', '7654321');
  // The consents are still loading, and going on now could miss that the company already has one.
  expect(page.current.canGoNext).toBe(false);
  await sendResponse([companyConsent]);
  const typed = { clearingNumber: '5001', accountNumber: '7654321', bankName: 'Acorn Savings', canGoNext: true };
  expect(page.current).toMatchObject(typed);

  // The saved account number differs from the consent's 1234567, which shows that the saved
  // account wins.
  const kept = { ...account, accountNumber: '99', ssn: '', companyId: 1 };
  expect((await openPage({ [LIST]: [companyConsent] }, kept)).page.current.accountNumber).toBe('99');
});

it('removes blanks and hyphens from a pasted number before shortening it', async () => {
  const { page, type } = await openPage({ [LIST]: [] });
  // Without its blanks and hyphens the account number has 12 digits, of which 10 are kept. Cutting
  // first would leave '1234 567-8' and so only 8 digits.
  await type('5001 -1', '1234 567-890 12');
  expect(page.current).toMatchObject({ clearingNumber: '50011', accountNumber: '1234567890' });
});

it('stays on the page if the account number changes while it is being validated', async () => {
  const { respond, sendResponse } = createDelayedResponse();
  const { page, type, next, setActiveTabIndex } = await openPage({ [LIST]: [], [CHECK]: respond });
  await type('5001', '7654321');
  await next();
  // The pending check is about 7654321, which is no longer in the field, so its successful answer
  // must not open the next step.
  await act(async () => page.current.changeAccountNumber('7654322'));
  await sendResponse({});
  expect(setActiveTabIndex).not.toHaveBeenCalled();
  // The first check has been answered by now, so this sends a new one for 7654322.
  await next();
  await sendResponse({});
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
});

it('loads the existing consents again when Next is pressed, if they could not be loaded before', async () => {
  let isBroken = true;
  // Reads `isBroken` at each request, so the test can repair the server between two presses of
  // Next.
  const list = () => (isBroken ? new Response('{}', { status: 500 }) : new Response(JSON.stringify([companyConsent])));
  // Consent 7 belongs to the same company but has another account, so it is updated with PUT
  // instead of a new one being checked with POST.
  const change = 'PUT /services/validate/consents/sedirectdebits/7';
  const { requests, type, next, setActiveTabIndex } = await openPage({ [LIST]: list, [change]: {} });
  await type('5001', '7654321');
  await next();
  expect(setActiveTabIndex).not.toHaveBeenCalled();
  isBroken = false;
  await next();
  expect(requests).toContain(change);
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
});
