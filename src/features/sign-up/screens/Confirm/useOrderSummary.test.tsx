/*
 * Runs `useOrderSummary` with a real store and a mocked server, first through a load that fails
 * and then through a reload that succeeds.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { mockServer } from '@/foundation/api/mockServer';
import type { BusinessUnit, Order } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { useOrderSummary } from './useOrderSummary';

afterEach(() => jest.restoreAllMocks());

const anOrder = (id: number) => ({ id, preliminary: true }) as Order;

it('returns no order until its reserved value cards have loaded, and never that of an earlier purchase', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Only the order has a response at first. The requests for reservations and payment methods have
  // none, so the load as a whole fails.
  const responses: Record<string, unknown> = { 'GET /orders/12': anOrder(12) };
  mockServer(responses);
  // Order 9 stands for the earlier purchase and order 12 for the one to pay. The IDs differ, so
  // the hook must return null instead of order 9.
  const store = createReduxStore({
    ...initialState,
    orders: { ...initialState.orders, order: anOrder(9), createdOrder: anOrder(12) },
    subscription: { ...initialState.subscription, selectedBusinessUnit: { id: 1 } as BusinessUnit },
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useOrderSummary(), { wrapper });
  expect(result.current).toMatchObject({ order: null, isLoading: true });
  // The order stays hidden after the failure, even though its own request had a response.
  await waitFor(() => expect(result.current).toMatchObject({ order: null, isLoading: false }));

  // Added to the object that `mockServer` already holds, so the reload finds them.
  responses['GET /orders/12/valuecardreservations'] = [];
  responses['GET /businessunits/1/paymentmethods?order=12'] = [];
  await act(async () => result.current.load());
  await waitFor(() => expect(result.current).toMatchObject({ order: { id: 12 }, isLoading: false }));
});
