import { refuse, serve } from '@/foundation/api/mockServer';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import type { Order } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { requestCartLink } from './requestCartLink';

const order = { id: 7, preliminary: true } as Order;
const claim = 'PUT /orders/7';
const link = { result: { url: 'https://bank.test' } };

const confirm = async (answers: Record<string, unknown>) => {
  const asked = serve(answers);
  await vyrOrderDataManager.setOrderId(order.id);
  const store = createReduxStore({ ...initialState, auth: { ...initialState.auth, customerId: 42 } });
  const requestLink = jest.fn(async () => link);
  const outcome = await store.dispatch(
    requestCartLink({ order, eventUpdates: [], requestLink, onUpdateFailed: jest.fn() }),
  );
  return { asked, requestLink, outcome };
};

afterEach(() => jest.restoreAllMocks());

it('claims the order before it is paid, and leaves it for a start in the middle to find', async () => {
  const { asked, outcome } = await confirm({ [claim]: order });
  expect(asked).toEqual([claim]);
  expect(outcome).toBe(link);
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});

it('asks for nothing while the order can’t be given to its member', async () => {
  const { outcome, requestLink } = await confirm({
    [claim]: () => refuse(409, { errorCode: 'ORDER_NOT_PRELIMINARY' }),
  });
  expect(outcome).toMatchObject({ error: { code: 'ORDER_NOT_PRELIMINARY' } });
  expect(requestLink).not.toHaveBeenCalled();
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});
