/*
 * Checks which results of asynchronous work may still reach the store: none from before a logout
 * or a change of club, and with `runLatest` only that of the newest call. The tests use a real
 * store with the payment methods as the sample slice, and they control when each promise settles.
 */
import type { PaymentMethod } from '../models/records';
import { CHANGE_PROVIDER, GLOBAL_LOAD_INITIAL_DATA } from './app/actions';
import { GLOBAL_LOGIN, LOGOUT } from './auth/actions';
import { GET_PAYMENT_METHODS } from './businessUnits/actions';
import { createPageDispatch } from './operation';
import { createReduxStore } from './store';

const swish: PaymentMethod[] = [{ id: 1, type: 'SWISH' }];
const card: PaymentMethod[] = [{ id: 2, type: 'CARD_CREDIT' }];

it.each([
  { change: 'a logout', reset: LOGOUT },
  { change: 'a change to another club', reset: CHANGE_PROVIDER },
])('ignores responses to requests made before $change', async ({ reset }) => {
  const store = createReduxStore();
  // One load succeeds and one fails, so both the `succeeded` and the `failed` action have to be
  // held back.
  const pendingLoads = [
    store.dispatch(GET_PAYMENT_METHODS.run(async () => swish)),
    store.dispatch(GET_PAYMENT_METHODS.run(() => Promise.reject(new Error('No answer')))),
  ];
  // Runs before either result is handled, because code after an `await` continues only once this
  // synchronous code has ended.
  store.dispatch(reset());
  const stateAfterReset = store.getState();
  await Promise.all(pendingLoads);
  // `toBe` demands the same object, so not even an equal copy of the state passes.
  expect(store.getState()).toBe(stateAfterReset);

  // Each run remembers the session in which it starts, so operations that start after the reset
  // work normally.
  await store.dispatch(GLOBAL_LOGIN.run(async () => 42));
  await store.dispatch(GET_PAYMENT_METHODS.run(async () => card));
  expect(store.getState()).toMatchObject({ auth: { customerId: 42 }, businessUnits: { paymentMethods: card } });
});

it("ignores a page's actions after a logout, and never settles the promises that the page is waiting for", async () => {
  const store = createReduxStore();
  // Must be created before the logout, because it remembers the session of this moment.
  const dispatch = createPageDispatch(store);
  const onSettled = jest.fn();
  const fail = async () => {
    throw new Error('No answer');
  };
  // An operation's promise resolves even when its work fails, so a plain thunk is needed to
  // produce a rejection.
  const pendingResults = [dispatch(GET_PAYMENT_METHODS.run(async () => swish)), dispatch(fail)];
  for (const pendingResult of pendingResults) pendingResult.then(onSettled, onSettled);
  store.dispatch(LOGOUT());
  const stateAfterLogout = store.getState();
  dispatch(GET_PAYMENT_METHODS.run(async () => swish)).then(onSettled, onSettled);
  dispatch(CHANGE_PROVIDER());
  // Lets all pending promise callbacks run first. Awaiting the results themselves would hang,
  // because they never settle.
  await new Promise(setImmediate);
  expect(store.getState()).toBe(stateAfterLogout);
  expect(onSettled).not.toHaveBeenCalled();
});

// `sooner` and `later` are positions in [swish, card], where card belongs to the latest call.
// `meanwhile` is the stored list between the two responses: still empty if swish answers first,
// already card if card does.
it.each([
  { order: 'in order', sooner: 0, later: 1, meanwhile: [] },
  { order: 'out of order', sooner: 1, later: 0, meanwhile: card },
])(
  'stores only the response to the latest request when responses arrive $order',
  async ({ sooner, later, meanwhile }) => {
    const store = createReduxStore();
    // The work starts as soon as it is dispatched, so the responders are in the order of the
    // calls.
    const responders: (() => void)[] = [];
    const pendingLoads = [swish, card].map((methods) =>
      store.dispatch(
        GET_PAYMENT_METHODS.runLatest(() => new Promise((resolve) => responders.push(() => resolve(methods)))),
      ),
    );
    responders[sooner]?.();
    await pendingLoads[sooner];
    expect(store.getState().businessUnits.paymentMethods).toEqual(meanwhile);
    responders[later]?.();
    await pendingLoads[later];
    expect(store.getState().businessUnits).toMatchObject({ isPaymentMethodsLoading: false, paymentMethods: card });
  },
);

it('reports an operation as failed when a reducer throws on its result', async () => {
  const store = createReduxStore();
  // The work itself succeeds with null, which the type checker accepts because `JSON.parse`
  // returns `any`. The error arises only when the reducer handles `succeeded`.
  const { error } = await store.dispatch(GLOBAL_LOAD_INITIAL_DATA.run(async () => JSON.parse('null')));
  expect(error).toBeDefined();
  expect(store.getState().app.loadedInitialDataStatus).toBe('failed');
});
