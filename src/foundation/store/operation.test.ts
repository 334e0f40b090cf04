import type { PaymentMethod } from '../models/records';
import { CHANGE_PROVIDER, GLOBAL_LOAD_INITIAL_DATA } from './app/actions';
import { GLOBAL_LOGIN, LOGOUT } from './auth/actions';
import { GET_PAYMENT_METHODS } from './businessUnits/actions';
import { dispatchWithinSession } from './operation';
import { createReduxStore } from './store';

const swish: PaymentMethod[] = [{ id: 1, type: 'SWISH' }];
const card: PaymentMethod[] = [{ id: 2, type: 'CARD_CREDIT' }];

it.each([
  { change: 'a logout', reset: LOGOUT },
  { change: 'a change of installation', reset: CHANGE_PROVIDER },
])('keeps what was asked for before $change out of the state of the next member', async ({ reset }) => {
  const store = createReduxStore();
  const asked = [
    store.dispatch(GET_PAYMENT_METHODS.run(async () => swish)),
    store.dispatch(GET_PAYMENT_METHODS.run(() => Promise.reject(new Error('No answer')))),
  ];
  store.dispatch(reset());
  const fresh = store.getState();
  await Promise.all(asked);
  expect(store.getState()).toBe(fresh);

  await store.dispatch(GLOBAL_LOGIN.run(async () => 42));
  await store.dispatch(GET_PAYMENT_METHODS.run(async () => card));
  expect(store.getState()).toMatchObject({ auth: { customerId: 42 }, businessUnits: { paymentMethods: card } });
});

it('lets nobody go on from what was asked on a page whose member has logged out', async () => {
  const store = createReduxStore();
  const dispatch = dispatchWithinSession(store);
  const goOn = jest.fn();
  const fail = async () => {
    throw new Error('No answer');
  };
  const asked = [dispatch(GET_PAYMENT_METHODS.run(async () => swish)), dispatch(fail)];
  for (const answer of asked) answer.then(goOn, goOn);
  store.dispatch(LOGOUT());
  const fresh = store.getState();
  dispatch(GET_PAYMENT_METHODS.run(async () => swish)).then(goOn, goOn);
  dispatch(CHANGE_PROVIDER());
  await new Promise(setImmediate);
  expect(store.getState()).toBe(fresh);
  expect(goOn).not.toHaveBeenCalled();
});

it.each([
  { order: 'in order', sooner: 0, later: 1, meanwhile: [] },
  { order: 'out of order', sooner: 1, later: 0, meanwhile: card },
])('takes only the answer to the last question when they come $order', async ({ sooner, later, meanwhile }) => {
  const store = createReduxStore();
  const answers: (() => void)[] = [];
  const asked = [swish, card].map((methods) =>
    store.dispatch(GET_PAYMENT_METHODS.runLatest(() => new Promise((resolve) => answers.push(() => resolve(methods))))),
  );
  answers[sooner]?.();
  await asked[sooner];
  expect(store.getState().businessUnits.paymentMethods).toEqual(meanwhile);
  answers[later]?.();
  await asked[later];
  expect(store.getState().businessUnits).toMatchObject({ isPaymentMethodsLoading: false, paymentMethods: card });
});

it('has failed, and runs no longer, when a slice cannot take in what came', async () => {
  const store = createReduxStore();
  const { error } = await store.dispatch(GLOBAL_LOAD_INITIAL_DATA.run(async () => JSON.parse('null')));
  expect(error).toBeDefined();
  expect(store.getState().app.loadedInitialDataStatus).toBe('failed');
});
