import { refuse, serve } from '@/foundation/api/mockServer';
import { createReduxStore } from '@/foundation/store/store';
import { clearReceiptData } from './actions';
import { getReceipt } from './operations';

afterEach(() => jest.restoreAllMocks());

it('says of which receipt it speaks, and keeps the last one through a failure', async () => {
  const store = createReduxStore();
  serve({ 'GET /receipts/1': { id: 1 } });
  await store.dispatch(getReceipt(1));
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

it('shows the receipt that was asked for last, however late the first one comes', async () => {
  const store = createReduxStore();
  let answerFirst = (_: Response) => {};
  const first = new Promise<Response>((resolve) => {
    answerFirst = resolve;
  });
  serve({ 'GET /receipts/1': () => first, 'GET /receipts/2': { id: 2 } });
  const loads = [store.dispatch(getReceipt(1)), store.dispatch(getReceipt(2))];
  await loads[1];
  answerFirst(refuse(500));
  await loads[0];
  expect(store.getState().receipts).toMatchObject({ receipt: { id: 2 }, receiptError: null });
});
