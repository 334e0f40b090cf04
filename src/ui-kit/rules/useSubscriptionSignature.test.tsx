/*
 * Follows a contract from the press of the button to the reloaded subscriptions, with a real store
 * and mocked service calls. Each row checks how often the browser opens and the subscriptions
 * reload.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CustomersService } from '@/foundation/api/CustomersService';
import { GLOBAL_LOGIN } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { openInAppBrowser } from '@/platform/browser';
import { useSubscriptionSignature } from './useSubscriptionSignature';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // `openInAppBrowser` isn't created by `spyOn` here, so its calls are cleared explicitly to let
  // each row count from zero.
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

it.each([
  { contract: 'an unsigned contract', signed: false, canOpen: true, openCount: 1, reloadCount: 1 },
  { contract: 'a contract that cannot be opened', signed: false, canOpen: false, openCount: 1, reloadCount: 0 },
  { contract: 'a signed contract', signed: true, canOpen: true, openCount: 0, reloadCount: 0 },
])(
  'reloads the subscriptions only after an unsigned contract has been opened: $contract',
  async ({ signed, canOpen, openCount, reloadCount }) => {
    const contract = { id: 1, subscription: 8, signed, documentUrl: 'https://sign.test/1' };
    const getSignatureCases = jest
      .spyOn(CustomersService, 'getSignatureCasesForCustomer')
      .mockResolvedValue([contract]);
    const getSubscriptions = jest.spyOn(CustomersService, 'getCustomerSubscriptions').mockResolvedValue([]);
    // `jest.mocked` only adapts the type, so the imported function must already be a mock.
    const openBrowser = jest.mocked(openInAppBrowser).mockImplementation(async () => {
      if (!canOpen) throw new Error('no browser');
    });
    const store = createReduxStore();
    // Without a customer id in the store, `sign` would return at once.
    store.dispatch(GLOBAL_LOGIN.succeeded(42));
    const { result } = renderHook(useSubscriptionSignature, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });

    const press = () => void result.current[0]({ id: 8 });
    // Rerenders the hook while the contract is loading, so that the second press gets a `sign`
    // that sees `isLoading` and returns. Only one request is therefore expected.
    act(press);
    await act(async () => press());
    expect(getSignatureCases).toHaveBeenCalledTimes(1);
    expect(openBrowser).toHaveBeenCalledTimes(openCount);
    expect(getSubscriptions).toHaveBeenCalledTimes(reloadCount);
    // Even a signed or unopened contract must not stay in the store, or it could be handled again.
    expect(store.getState().subscription.subscriptionSignCaseForMySubscriptions).toBeNull();
  },
);
