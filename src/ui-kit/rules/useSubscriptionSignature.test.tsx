import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CustomersService } from '@/foundation/api/CustomersService';
import { GLOBAL_LOGIN } from '@/foundation/store/auth/actions';
import { createReduxStore } from '@/foundation/store/store';
import { openInAppBrowser } from '@/platform/browser';
import { useSubscriptionSignature } from './useSubscriptionSignature';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

it.each([
  { contract: 'that waits', signed: false, canOpen: true, opened: 1, reloads: 1 },
  { contract: 'that waits, without a browser', signed: false, canOpen: false, opened: 1, reloads: 0 },
  { contract: 'that is signed', signed: true, canOpen: true, opened: 0, reloads: 0 },
])('opens a contract $contract $opened times', async ({ signed, canOpen, opened, reloads }) => {
  const contract = { id: 1, subscription: 8, signed, documentUrl: 'https://sign.test/1' };
  const find = jest.spyOn(CustomersService, 'getSignatureCasesForCustomer').mockResolvedValue([contract]);
  const reload = jest.spyOn(CustomersService, 'getCustomerSubscriptions').mockResolvedValue([]);
  const browser = jest.mocked(openInAppBrowser).mockImplementation(async () => {
    if (!canOpen) throw new Error('no browser');
  });
  const store = createReduxStore();
  store.dispatch(GLOBAL_LOGIN.succeeded(42));
  const { result } = renderHook(useSubscriptionSignature, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  const press = () => void result.current[0]({ id: 8 });
  act(press);
  await act(async () => press());
  expect(find).toHaveBeenCalledTimes(1);
  expect(browser).toHaveBeenCalledTimes(opened);
  expect(reload).toHaveBeenCalledTimes(reloads);
  expect(store.getState().subscription.subscriptionSignCaseForMySubscriptions).toBeNull();
});
