/*
 * Runs the hook with a real store and real navigation, while `mockServer` answers the requests and
 * records them in order. The company's settings in the mocked response decide which path the hook
 * takes: it either offers a registration page or creates the consent directly. The tests press the
 * button, let the effects run, and then compare the requests, the toasts and the current screen.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { mockServer } from '@/foundation/api/mockServer';
import type { BusinessUnit } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { ToastContext } from '@/foundation/store/toasts/ToastContext';
import type { ReturnUrlParameters } from './returnUrl';
import { useAvtalegiroConsentCreator } from './useAvtalegiroConsentCreator';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const showToast = jest.fn();
/**
 * The ids belong together: the subscription is in facility 7, which belongs to company 4, whose
 * settings are in the response to `companiesRequest`.
 */
const subscription = { businessUnit: { id: 7, name: 'Harbour' } };
const facility = { id: 7, company: { id: 4, name: 'North' } } as BusinessUnit;

const companiesRequest = 'GET /companies';
/**
 * The paths below contain customer 42, so this id must match the `customerId` that
 * `renderMySubscriptions` puts into the store.
 */
const linkRequest = 'POST /services/generatelink/registerdirectdebitconsentno';
const consentRequest = 'POST /customers/42/consents/nodirectdebits';
const subscriptionsRequest = 'GET /customers/42/subscriptions';
const pageRequired = { [companiesRequest]: [{ id: 4, settings: { useDirectDebitNoWebRegistration: true } }] };
const noPageRequired = { [companiesRequest]: [{ id: 4, settings: {} }] };

/**
 * Renders the hook inside the first screen of the stack, so `MySubscriptions` is the current route
 * until the hook navigates. `PaymentDetails` must exist as a target, but it shows nothing.
 */
const renderMySubscriptions = (facilities = [facility]) => {
  const store = createReduxStore({
    ...initialState,
    auth: { ...initialState.auth, customerId: 42 },
    businessUnits: { ...initialState.businessUnits, businessUnits: facilities },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <ToastContext.Provider value={showToast}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="MySubscriptions">{() => children}</Stack.Screen>
            <Stack.Screen name="PaymentDetails">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ToastContext.Provider>
    </Provider>
  );
  const { result } = renderHook(useAvtalegiroConsentCreator, { wrapper });
  // Reads `result.current` at each press, because the hook returns a new `createConsent` after
  // each render, and only the latest one knows the current `isCreating`.
  const press = () => void result.current[0](subscription, 'https://club.test/back');
  const pressTwice = () => {
    // This `act` doesn't wait for the responses. It only applies the state change that marks the
    // consent as being created. The asynchronous `act` below then lets the pending requests
    // finish.
    act(press);
    return act(async () => press()); // the second press must do nothing while the first one is handled
  };
  return { result, pressTwice };
};

// All tests share `showToast`, so its calls must not carry over.
beforeEach(() => showToast.mockClear());
afterEach(() => jest.restoreAllMocks());

it.each<{ outcome: string; parameters?: ReturnUrlParameters; toast: string; reloadRequests: string[] }>([
  { outcome: 'without an error', toast: 'success', reloadRequests: [subscriptionsRequest] },
  { outcome: 'with an error', parameters: { error: 'REFUSED' }, toast: 'error', reloadRequests: [] },
])(
  'closes the registration page and shows a toast of type $toast when the page returns $outcome',
  async ({ parameters, toast, reloadRequests }) => {
    const requests = mockServer({
      ...pageRequired,
      [linkRequest]: { url: 'https://bank.test' },
      [subscriptionsRequest]: [],
    });
    const { result, pressTwice } = renderMySubscriptions();
    await pressTwice();
    // The hook returns a tuple: 0 is `createConsent`, 1 the registration page, 2 `isCreating` and
    // 3 `updateConsentStatus`.
    expect(result.current[1]).toEqual({ url: 'https://bank.test' });

    const returnFromPage = () => act(async () => result.current[3](parameters));
    await returnFromPage();
    await returnFromPage(); // because a page can report its last URL more than once
    expect(result.current[1]).toBeUndefined();
    // The first return changes the result from `initial` to success or failure, which triggers the
    // effect. The second sets the same result again, so there is no second toast.
    expect(showToast.mock.calls).toEqual([[expect.objectContaining({ type: toast, style: { bottom: 50 } })]]);
    // Only a success reloads the subscriptions, and only once.
    expect(requests).toEqual([companiesRequest, linkRequest, ...reloadRequests]);
  },
);

it.each([
  {
    event: 'creating a consent',
    responses: { ...noPageRequired, [consentRequest]: { id: 1 } },
    screen: 'PaymentDetails',
    toasts: [],
  },
  { event: 'failing to create a consent', responses: noPageRequired, screen: 'MySubscriptions', toasts: ['error'] },
])('shows $screen after $event if no registration page is required', async ({ responses, screen, toasts }) => {
  // In the failing case, `mockServer` has no response for `consentRequest`, but still records the
  // request.
  const requests = mockServer(responses);
  const { result, pressTwice } = renderMySubscriptions();
  await pressTwice();
  expect(requests).toEqual([companiesRequest, consentRequest]);
  expect(navigation.getCurrentRoute()?.name).toBe(screen);
  expect(result.current[1]).toBeUndefined();
  expect(result.current[2]).toBeFalsy();
  expect(showToast.mock.calls.map(([toast]) => toast.type)).toEqual(toasts);
});

it('shows an error and sends no request if the facility of the subscription no longer exists', async () => {
  const requests = mockServer({});
  const { pressTwice } = renderMySubscriptions([]);
  await pressTwice();
  expect(requests).toEqual([]);
  // Doesn't count the toasts, because `isCreating` blocks a second press only while a consent is
  // being created.
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
});
