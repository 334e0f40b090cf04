/*
 * Runs the receipt operation against a real store and a mocked server, and checks the receipts
 * state after a failed load, a clear and two overlapping requests.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { createReduxStore } from '@/foundation/store/store';
import { clearReceiptData } from './actions';
import { getReceipt } from './operations';

afterEach(() => jest.restoreAllMocks());

it('keeps the previous receipt when another one fails to load', async () => {
  const store = createReduxStore();
  mockServer({ 'GET /receipts/1': { id: 1 } });
  await store.dispatch(getReceipt(1));
  // The mock server has no answer for receipt 2, so this load fails with REFUSED.
  await store.dispatch(getReceipt(2));
  expect(store.getState().receipts).toEqual({
    isReceiptLoading: false,
    requestedReceiptId: 2,
    receipt: { id: 1 },
    receiptError: 'REFUSED',
    receiptErrorOptions: {},
  });
  store.dispatch(clearReceiptData());
  expect(store.getState().receipts).toMatchObject({ isReceiptLoading: false, receipt: null, receiptError: null });
});

it('ignores a response that arrives after a newer request for another receipt', async () => {
  const store = createReduxStore();
  let respondToFirstRequest = (_: Response) => {};
  const firstResponse = new Promise<Response>((resolve) => {
    respondToFirstRequest = resolve;
  });
  mockServer({ 'GET /receipts/1': () => firstResponse, 'GET /receipts/2': { id: 2 } });
  // Both requests start before either is awaited, which makes receipt 2 the latest. The first one
  // is answered last, with a 500 error that must not reach receiptError.
  const requests = [store.dispatch(getReceipt(1)), store.dispatch(getReceipt(2))];
  await requests[1];
  respondToFirstRequest(createErrorResponse(500));
  await requests[0];
  expect(store.getState().receipts).toMatchObject({ receipt: { id: 2 }, receiptError: null });
});
