/*
 * Tests `requestCartLink` with a real store and a mocked server. The link request itself is a mock
 * function, so the recorded requests show only what the operation sends on its own.
 */
import { createErrorResponse, mockServer } from '@/foundation/api/mockServer';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import type { Order } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { requestCartLink } from './requestCartLink';

/**
 * Has no `customer`, which is what makes the operation assign the order. The cast allows leaving
 * out the other fields.
 */
const order = { id: 7, preliminary: true } as Order;
const assignOrder = 'PUT /orders/7';
const link = { result: { url: 'https://bank.test' } };

const confirm = async (responses: Record<string, unknown>) => {
  const requests = mockServer(responses);
  await vyrOrderDataManager.setOrderId(order.id);
  // The member must be logged in, because without a `customerId` the assignment is skipped.
  const store = createReduxStore({ ...initialState, auth: { ...initialState.auth, customerId: 42 } });
  const requestLink = jest.fn(async () => link);
  const outcome = await store.dispatch(
    requestCartLink({ order, eventUpdates: [], requestLink, onUpdateFailed: jest.fn() }),
  );
  return { requests, requestLink, outcome };
};

afterEach(() => jest.restoreAllMocks());

it('assigns the order to the member before requesting the payment link, and keeps the cart id', async () => {
  const { requests, outcome } = await confirm({ [assignOrder]: order });
  expect(requests).toEqual([assignOrder]);
  // `toBe` checks that the very same outcome object is passed through, not a copy.
  expect(outcome).toBe(link);
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});

it('requests no payment link if the order cannot be assigned to the member', async () => {
  const { outcome, requestLink } = await confirm({
    [assignOrder]: () => createErrorResponse(409, { errorCode: 'ORDER_NOT_PRELIMINARY' }),
  });
  expect(outcome).toMatchObject({ error: { code: 'ORDER_NOT_PRELIMINARY' } });
  expect(requestLink).not.toHaveBeenCalled();
  // The stored cart id survives the failure, so the cart can still be found.
  expect(await vyrOrderDataManager.getOrderId()).toBe(7);
});
