import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { serve } from '@/foundation/api/mockServer';
import type { BusinessUnit } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { ToastContext } from '@/foundation/store/toasts/ToastContext';
import type { ReturnUrlParameters } from './returnUrl';
import { useAvtalegiroConsentCreator } from './useAvtalegiroConsentCreator';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const showToast = jest.fn();
const subscription = { businessUnit: { id: 7, name: 'Harbour' } };
const facility = { id: 7, company: { id: 4, name: 'North' } } as BusinessUnit;

const companies = 'GET /companies';
const link = 'POST /services/generatelink/registerdirectdebitconsentno';
const consents = 'POST /customers/42/consents/nodirectdebits';
const subscriptions = 'GET /customers/42/subscriptions';
const withPage = { [companies]: [{ id: 4, settings: { useDirectDebitNoWebRegistration: true } }] };
const withoutPage = { [companies]: [{ id: 4, settings: {} }] };

const openMySubscriptions = (facilities = [facility]) => {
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
  const press = () => void result.current[0](subscription, 'https://club.test/back');
  const create = () => {
    act(press);
    return act(async () => press()); // while the first one runs
  };
  return { result, create };
};

beforeEach(() => showToast.mockClear());
afterEach(() => jest.restoreAllMocks());

it.each<{ ending: string; parameters?: ReturnUrlParameters; toast: string; reloads: string[] }>([
  { ending: 'without a word', toast: 'success', reloads: [subscriptions] },
  { ending: 'with an error', parameters: { error: 'REFUSED' }, toast: 'error', reloads: [] },
])('shows the registration page until it ends $ending', async ({ parameters, toast, reloads }) => {
  const asked = serve({ ...withPage, [link]: { url: 'https://bank.test' }, [subscriptions]: [] });
  const { result, create } = openMySubscriptions();
  await create();
  expect(result.current[1]).toEqual({ url: 'https://bank.test' });

  const end = () => act(async () => result.current[3](parameters));
  await end();
  await end(); // a page may report its last address more than once
  expect(result.current[1]).toBeUndefined();
  expect(showToast.mock.calls).toEqual([[expect.objectContaining({ type: toast, style: { bottom: 50 } })]]);
  expect(asked).toEqual([companies, link, ...reloads]);
});

it.each([
  {
    consent: 'a new consent',
    answers: { ...withoutPage, [consents]: { id: 1 } },
    screen: 'PaymentDetails',
    toasts: [],
  },
  { consent: 'a refused consent', answers: withoutPage, screen: 'MySubscriptions', toasts: ['error'] },
])('shows $screen after $consent, without a page', async ({ answers, screen, toasts }) => {
  const asked = serve(answers);
  const { result, create } = openMySubscriptions();
  await create();
  expect(asked).toEqual([companies, consents]);
  expect(navigation.getCurrentRoute()?.name).toBe(screen);
  expect(result.current[1]).toBeUndefined();
  expect(result.current[2]).toBeFalsy();
  expect(showToast.mock.calls.map(([toast]) => toast.type)).toEqual(toasts);
});

it('says that it cannot find the company of a facility that has closed', async () => {
  const asked = serve({});
  const { create } = openMySubscriptions([]);
  await create();
  expect(asked).toEqual([]);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
});
