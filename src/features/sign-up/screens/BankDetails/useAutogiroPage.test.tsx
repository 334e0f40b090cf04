import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { serve } from '@/foundation/api/mockServer';
import type { BusinessUnit, CustomerProfile, SubscriptionProduct } from '@/foundation/models/records';
import { initialState, type RootState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import type { DirectDebitDetails } from '../../store/payment/actions';
import { useAutogiroPage } from './useAutogiroPage';

afterEach(() => jest.restoreAllMocks());

const LIST = 'GET /customers/42/consents/sedirectdebits';
const CHECK = 'POST /services/validate/consents/sedirectdebits';
const account = { clearingNumber: '8327', accountNumber: '1234567', bankName: 'Piggy Bank' };
const elsewhere = { id: 6, company: { id: 2 }, bankAccount: { ...account, clearingNumber: '5001' } };
const here = { id: 7, company: { id: 1 }, bankAccount: account };

/** An answer that the test gives when it likes. */
const answerLater = () => {
  let give = (_: Response) => {};
  const answer = () => new Promise<Response>((resolve) => (give = resolve));
  return { answer, give: (body: unknown) => act(async () => give(new Response(JSON.stringify(body)))) };
};

const openPage = async (answers: Record<string, unknown>, kept: DirectDebitDetails | null = null) => {
  const asked = serve({
    'GET /services/banklookup?bankClearing=5001': { status: 'FOUND', bankName: 'Acorn Savings' },
    'GET /services/banklookup?bankClearing=50011': { status: 'NOT_FOUND' },
    ...answers,
  });
  const state: RootState = {
    ...initialState,
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, customerProfile: { ssn: '19900514-2387' } as CustomerProfile },
    payment: { ...initialState.payment, directDebitDetails: kept },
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
  await act(async () => {});
  const type = async (clearingNumber: string, accountNumber: string) => {
    await act(async () => result.current.changeClearingNumber(clearingNumber));
    await act(async () => result.current.changeAccountNumber(accountNumber));
  };
  const next = () => act(async () => void result.current.next());
  return { page: result, asked, store, type, next, setActiveTabIndex };
};

it("goes on at once with the account that this facility's company has", async () => {
  const { page, asked, next, store, setActiveTabIndex } = await openPage({ [LIST]: [elsewhere, here] });
  expect(page.current).toMatchObject({ ...account, canGoNext: true });
  await next();
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
  expect(store.getState().payment.directDebitDetails).toMatchObject({ ...account, companyId: 1 });
  expect(asked).toEqual([LIST]);
});

it('overwrites nothing that was typed before the known accounts arrived, nor what was kept', async () => {
  const { answer, give } = answerLater();
  const { page, type } = await openPage({ [LIST]: answer });
  await type('50 01', '7654321');
  expect(page.current.canGoNext).toBe(false);
  await give([here]);
  const typed = { clearingNumber: '5001', accountNumber: '7654321', bankName: 'Acorn Savings', canGoNext: true };
  expect(page.current).toMatchObject(typed);

  const kept = { ...account, accountNumber: '99', ssn: '', companyId: 1 };
  expect((await openPage({ [LIST]: [here] }, kept)).page.current.accountNumber).toBe('99');
});

it('takes blanks and hyphens out of a number before it cuts it', async () => {
  const { page, type } = await openPage({ [LIST]: [] });
  await type('5001 -1', '1234 567-890 12');
  expect(page.current).toMatchObject({ clearingNumber: '50011', accountNumber: '1234567890' });
});

it('goes on only with the numbers that were checked', async () => {
  const { answer, give } = answerLater();
  const { page, type, next, setActiveTabIndex } = await openPage({ [LIST]: [], [CHECK]: answer });
  await type('5001', '7654321');
  await next();
  await act(async () => page.current.changeAccountNumber('7654322'));
  await give({});
  expect(setActiveTabIndex).not.toHaveBeenCalled();
  await next();
  await give({});
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
});

it('reads a list that could not be had before it asks for a new consent', async () => {
  let isBroken = true;
  const list = () => (isBroken ? new Response('{}', { status: 500 }) : new Response(JSON.stringify([here])));
  const change = 'PUT /services/validate/consents/sedirectdebits/7';
  const { asked, type, next, setActiveTabIndex } = await openPage({ [LIST]: list, [change]: {} });
  await type('5001', '7654321');
  await next();
  expect(setActiveTabIndex).not.toHaveBeenCalled();
  isBroken = false;
  await next();
  expect(asked).toContain(change);
  expect(setActiveTabIndex).toHaveBeenCalledWith(4);
});
