/*
 * Runs the payment hook inside a real store and navigator, while the link request, the order fetch
 * and the result callback are mocks. A typical test presses Confirm, answers the link request,
 * calls `onReturn` as the bank's page would, and then moves a fake clock to let the hook's polling
 * and time limits pass. The checks look at what the screen would see (`page`, `hasFailed`,
 * `isBusy`) and at which callbacks ran. Steps are wrapped in `act`, so that promises and renders
 * have settled before the next check.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { HTTP_RESPONSE_TIMEOUT } from '@/foundation/config/constants';
import type { PaymentLink } from '@/foundation/models/records';
import type { Outcome } from '@/foundation/store/operation';
import { createReduxStore } from '@/foundation/store/store';
import { ToastContext } from '@/foundation/store/toasts/ToastContext';
import { waitForMS } from '@/foundation/util/waitForMS';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { usePayment } from './usePayment';

/**
 * `ValueCards` is there only so that a test can take the focus away from `Pay`.
 */
const Stack = createNativeStackNavigator<{ Pay: undefined; ValueCards: undefined }>();
const navigation = createNavigationContainerRef<{ Pay: undefined; ValueCards: undefined }>();
const showToast = jest.fn();
const onResult = jest.fn();

const link = { result: { url: 'https://bank.test/7' } };
const failure = { error: { code: 'SOMETHING_WENT_WRONG', options: {} } };
/**
 * `preliminary` and the amount together give the status: `true` with 900 is unpaid, `false` with 0
 * is paid, and `false` with 900 is confirmed but to be paid later.
 */
const createOrderOutcome = (preliminary: boolean, amountLeft: number) => ({
  result: { id: 7, preliminary, leftToPay: { amount: amountLeft, currency: 'SEK' } },
});
const unpaidOrder = createOrderOutcome(true, 900);

/** Mocks the request for a link. `respond` resolves the oldest request that is still pending. */
const createLinkRequest = () => {
  // Keeps the resolver of each request, so that a test decides when the link arrives and can do
  // something else first, such as unmounting the screen.
  const pendingRequests: ((outcome: Outcome<PaymentLink>) => void)[] = [];
  const requestLink = jest.fn(() => new Promise<Outcome<PaymentLink>>((resolve) => pendingRequests.push(resolve)));
  const respond = (outcome: Outcome<PaymentLink>) => act(async () => pendingRequests.shift()?.(outcome));
  return { requestLink, respond };
};

/**
 * The default mock is created anew for each call, so its call count starts at zero in each test.
 */
const openPaymentScreen = (fetchOrder = jest.fn(async () => unpaidOrder)) => {
  const { requestLink, respond } = createLinkRequest();
  // The hook reads the focus and the navigation object, so it must run inside a screen of a
  // navigator. `Pay` comes first and is therefore the one that opens.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createReduxStore()}>
      <ToastContext.Provider value={showToast}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Pay">{() => children}</Stack.Screen>
            <Stack.Screen name="ValueCards">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ToastContext.Provider>
    </Provider>
  );
  const options = { payableType: 'order' as const, requestLink, fetchOrder, onResult };
  const screen = renderHook(usePayment, { wrapper, initialProps: options });
  // `pay` resolves only after the link request has been answered. `void` keeps `act` from waiting
  // for it, as the test would otherwise hang before it reaches `respond`.
  const pressConfirm = () => act(async () => void screen.result.current.pay());
  return { ...screen, options, requestLink, fetchOrder, respond, pressConfirm };
};

beforeEach(() => {
  // `showToast`, `onResult` and `leave` are shared between tests, so their recorded calls must be
  // cleared.
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('requests only one payment link if Confirm is pressed twice', async () => {
  const { result, pressConfirm, requestLink, respond } = openPaymentScreen();
  await pressConfirm();
  // The state is already `preparing`, so `pay` returns before it requests anything.
  await pressConfirm();
  expect(result.current.isBusy).toBe(true);
  await respond(link);
  expect(requestLink).toHaveBeenCalledTimes(1);
  expect(result.current.page?.url).toBe(link.result.url);
});

it("ignores a second return from the bank's page", async () => {
  const { result, pressConfirm, respond } = openPaymentScreen(jest.fn(async () => createOrderOutcome(false, 0)));
  await pressConfirm();
  await respond(link);
  // Keeps the page's props from before the first return, because `page` is gone once the payment
  // is done.
  const page = result.current.page;
  await act(async () => {
    page?.onReturn({ receiptid: '3', orderid: '7' });
    // The first return has already moved the state to `verifying`, which has no entry for
    // `PAGE_CLOSED`, so this cancellation neither shows the error dialog nor starts another check.
    page?.onReturn({ orderid: '7', cancelled: 'true' });
  });
  expect(onResult.mock.calls).toEqual([[{ receiptid: '3', orderid: '7' }]]);
  expect(result.current).toMatchObject({ page: undefined, hasFailed: false, isBusy: true });
});

it('shows the error dialog and enables Confirm again after a cancelled payment', async () => {
  const { result, pressConfirm, fetchOrder, respond } = openPaymentScreen();
  await pressConfirm();
  await respond(link);
  await act(async () => void result.current.page?.onReturn({ orderid: '7', cancelled: 'true' }));
  expect(onResult).not.toHaveBeenCalled();
  // This is the check that follows a failure at once. The dialog's own polling would add a second
  // request only after 3 s, and the clock stands still here.
  expect(fetchOrder).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ page: undefined, hasFailed: true, isBusy: false });
});

describe("a payment reported by the bank's page", () => {
  const returnUnpaid = async () => unpaidOrder;
  const returnPaid = async () => createOrderOutcome(false, 0);
  const returnError = async () => failure;
  // Answers exactly when the time limit for verifying has been reached, so no second request may
  // follow.
  const timeOut = () => waitForMS(HTTP_RESPONSE_TIMEOUT).then(() => failure);

  it.each([
    {
      madeOrFailed: 'made',
      situation: 'the server confirms it at the third request',
      fetches: [returnUnpaid, returnError, returnPaid],
      isPaid: true,
    },
    {
      madeOrFailed: 'failed',
      situation: 'three responses in a row show the order as unpaid',
      fetches: [returnUnpaid, returnUnpaid, returnUnpaid],
      isPaid: false,
    },
    {
      madeOrFailed: 'made',
      situation: 'the order fails to load three times',
      fetches: [returnError, returnError, returnError],
      isPaid: true,
    },
    { madeOrFailed: 'made', situation: 'the server does not respond in time', fetches: [timeOut], isPaid: true },
  ])('counts as $madeOrFailed if $situation', async ({ fetches, isPaid }) => {
    const fetchOrder = jest.fn();
    // Queues one response per expected request, so the call count below shows whether the polling
    // stopped at the right one.
    for (const fetch of fetches) fetchOrder.mockImplementationOnce(fetch);
    const { result, pressConfirm, respond } = openPaymentScreen(fetchOrder);
    await pressConfirm();
    await respond(link);
    await act(async () => void result.current.page?.onReturn({ orderid: '7', receiptid: '3' }));
    // The bank's page stays mounted while the server is asked, so the form can't be used in the
    // meantime.
    expect(result.current.page?.isVerifying).toBe(true);
    // Requests are 3 s apart, so three of them take place at 0, 3 and 6 s. The fake clock also
    // moves `Date.now()`, which the time limit is measured with.
    await act(() => jest.advanceTimersByTimeAsync(HTTP_RESPONSE_TIMEOUT));
    expect(fetchOrder).toHaveBeenCalledTimes(fetches.length);
    expect(onResult).toHaveBeenCalledTimes(isPaid ? 1 : 0);
    // A payment that counts as made ends in `done`, which keeps the form disabled. A failed one
    // ends in `unsure`, which enables it.
    expect(result.current).toMatchObject({ page: undefined, hasFailed: !isPaid, isBusy: isPaid });
  });
});

describe('after a failed payment', () => {
  // Never settles, so only the hook's own time limit can end the wait.
  const neverRespond = () => new Promise<never>(() => {});
  const cancelled = { orderid: '7', cancelled: 'true' };
  const declined = { error: 'DECLINED' };
  const leave = jest.fn();

  const failPayment = async (returnParameters: ReturnUrlParameters) => {
    const fetchOrder = jest.fn(async () => unpaidOrder);
    const screen = openPaymentScreen(fetchOrder);
    await screen.pressConfirm();
    await screen.respond(link);
    await act(async () => void screen.result.current.page?.onReturn(returnParameters));
    // Long enough for both kinds of failure: a declined or cancelled payment fails at once, and a
    // reported one after its third unpaid response at 6 s. The dialog is then open and its polling
    // is running.
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(screen.result.current).toMatchObject({ hasFailed: true, isBusy: false });
    return screen;
  };

  it.each([
    {
      payment: 'a reported payment',
      returnParameters: { receiptid: '3', orderid: '7' },
      resultParameters: { receiptid: '3', orderid: '7' },
    },
    { payment: 'a declined payment', returnParameters: declined, resultParameters: { orderid: '7' } },
  ])('opens the result page when $payment goes through after all', async ({ returnParameters, resultParameters }) => {
    const { result, fetchOrder } = await failPayment(returnParameters);
    // The first poll fails, which must neither show a toast nor stop the polling. The next one
    // finds the order paid.
    fetchOrder.mockResolvedValueOnce(failure as never).mockResolvedValue(createOrderOutcome(false, 0));
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    // Only a reported payment has a receipt's id to pass on. After a declined one, the parameters
    // are built from the order, without the bank's error.
    expect(onResult.mock.calls).toEqual([[resultParameters]]);
    expect(showToast).not.toHaveBeenCalled();
    expect(result.current).toMatchObject({ hasFailed: false, isBusy: true });
  });

  it.each([
    {
      closedOrNot: 'not closed',
      situation: 'the server now reports the order as paid',
      returnParameters: declined,
      fetch: async () => createOrderOutcome(false, 0),
      ms: 60_000,
      leaveCount: 0,
    },
    {
      closedOrNot: 'closed',
      situation: 'the server still reports the order as unpaid',
      returnParameters: declined,
      fetch: async () => unpaidOrder,
      ms: 0,
      leaveCount: 1,
    },
    {
      closedOrNot: 'not closed',
      situation: 'the server has not responded for 4.9 s',
      returnParameters: declined,
      fetch: neverRespond,
      ms: 4900,
      leaveCount: 0,
    },
    {
      closedOrNot: 'closed',
      situation: 'the server has not responded for 5 s',
      returnParameters: declined,
      fetch: neverRespond,
      ms: 5000,
      leaveCount: 1,
    },
    {
      closedOrNot: 'closed',
      situation: 'the member had cancelled the payment',
      returnParameters: cancelled,
      fetch: neverRespond,
      ms: 0,
      leaveCount: 1,
    },
  ])(
    'the screen is $closedOrNot together with the error dialog if $situation',
    async ({ returnParameters, fetch, ms, leaveCount }) => {
      // The polls up to here saw an unpaid order. The response under test is set only afterwards,
      // so it applies to the check that `leaveAfterFailure` makes.
      const { result, fetchOrder } = await failPayment(returnParameters);
      fetchOrder.mockImplementation(fetch);
      await act(async () => {
        result.current.leaveAfterFailure(leave);
        await jest.advanceTimersByTimeAsync(ms);
      });
      expect(leave).toHaveBeenCalledTimes(leaveCount);
    },
  );

  it('does not leave the page that the member opens after closing the error dialog', async () => {
    const { result, fetchOrder } = await failPayment(declined);
    // The response comes after 2 s, within the 5 s limit, so the member has already moved on when
    // the hook decides whether to leave.
    fetchOrder.mockImplementation(() => waitForMS(2000).then(() => unpaidOrder));
    await act(async () => result.current.leaveAfterFailure(leave));
    await act(async () => navigation.navigate('ValueCards'));
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(leave).not.toHaveBeenCalled();
  });

  it('closes the screen with the error dialog, even if an earlier check of the order is still pending', async () => {
    const fetchOrder = jest.fn(async () => unpaidOrder);
    const { result, pressConfirm, respond } = openPaymentScreen(fetchOrder);
    await pressConfirm();
    await respond(link);
    // Holds back the check that follows the failure, so the state is still `checking` when the
    // dialog is closed.
    fetchOrder.mockImplementationOnce(() => waitForMS(3000).then(() => unpaidOrder));
    await act(async () => void result.current.page?.onReturn(declined));
    // The second check gets its unpaid response at once. The state is disabled but the same as
    // before the check, so it doesn't count as a new payment, and `leave` is called.
    await act(async () => result.current.leaveAfterFailure(leave));
    expect(leave).toHaveBeenCalledTimes(1);
  });

  it("closes the bank's page of a second payment if the first one turns out to have been successful", async () => {
    const { result, pressConfirm, respond, fetchOrder } = await failPayment(cancelled);
    let respondLate = (_: typeof unpaidOrder) => {};
    fetchOrder.mockImplementationOnce(() => new Promise((resolve) => (respondLate = resolve)));
    // Lets the dialog's next poll start. Its request stays open until `respondLate` is called, by
    // which time the second payment is under way.
    await act(() => jest.advanceTimersByTimeAsync(3000));
    await act(async () => result.current.closeFailureDialog());
    await pressConfirm();
    await respond(link);
    expect(result.current.page?.url).toBe(link.result.url);
    // In `paying`, a settled order leads through `checking` to `done`, which takes away the bank's
    // page before the member can pay again.
    await act(async () => respondLate(createOrderOutcome(false, 0)));
    expect(result.current.page).toBeUndefined();
    expect(onResult).toHaveBeenCalledTimes(1);
  });

  it('shows the receipt of a second payment, even if a check of the first one finds the order paid sooner', async () => {
    const { result, pressConfirm, respond, fetchOrder } = await failPayment(cancelled);
    let respondLate = (_: typeof unpaidOrder) => {};
    fetchOrder.mockImplementationOnce(() => new Promise((resolve) => (respondLate = resolve)));
    // Closing the dialog starts a last check, which takes the held-back response. It belongs to
    // the first payment, which has no receipt.
    await act(async () => result.current.closeFailureDialog());
    await pressConfirm();
    await respond(link);
    fetchOrder.mockImplementationOnce(() => waitForMS(1000).then(() => createOrderOutcome(false, 0)));
    await act(async () => void result.current.page?.onReturn({ receiptid: '3', orderid: '7' }));
    // The state is `verifying`, so the late check leaves the result page to the verification. Its
    // own response arrives 1 s later and brings the receipt's id.
    await act(async () => respondLate(createOrderOutcome(false, 0)));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(onResult.mock.calls).toEqual([[{ receiptid: '3', orderid: '7' }]]);
  });
});

it.each([
  { settled: 'paid', fetchedOrder: createOrderOutcome(false, 0), payLater: undefined },
  { settled: 'confirmed', fetchedOrder: createOrderOutcome(false, 900), payLater: 'true' },
])(
  'opens the result page of an order that was $settled, even if the request for the payment link failed',
  async ({ fetchedOrder, payLater }) => {
    const { pressConfirm, respond } = openPaymentScreen(jest.fn(async () => fetchedOrder));
    await pressConfirm();
    await respond(failure);
    // The toast about the failed request appears before the order is checked, so it is shown even
    // though the result page opens.
    expect(showToast).toHaveBeenCalledTimes(1);
    expect(onResult.mock.calls).toEqual([[{ orderid: '7', payLater }]]);
  },
);

it('checks an order again before the next payment if the previous check failed', async () => {
  const fetchOrder = jest.fn().mockResolvedValueOnce(failure).mockResolvedValueOnce(unpaidOrder);
  const { result, pressConfirm, requestLink, respond } = openPaymentScreen(fetchOrder);
  await pressConfirm();
  await respond(failure);
  // The failed check leads to `unsure`, which enables the form although the order's status is
  // unknown.
  expect(result.current.isBusy).toBe(false);
  await pressConfirm();
  expect(fetchOrder).toHaveBeenCalledTimes(2);
  // The second press first fetches the order, and only its unpaid response leads on to `form` and
  // a new link request.
  expect(requestLink).toHaveBeenCalledTimes(2);
});

it('opens the result of the paid order, even if the screen has switched to another order meanwhile', async () => {
  const { result, pressConfirm, respond, rerender, options } = openPaymentScreen(
    jest.fn(async () => createOrderOutcome(false, 0)),
  );
  await pressConfirm();
  // The new `onResult` is a separate mock. The shared one must still be called, because the hook
  // copied its options when Confirm was pressed.
  rerender({ ...options, onResult: jest.fn() });
  await respond(link);
  await act(async () => void result.current.page?.onReturn({ orderid: '7' }));
  expect(onResult).toHaveBeenCalledTimes(1);
});

it('shows no error and fetches no order after the member has left the screen', async () => {
  const { pressConfirm, respond, fetchOrder, unmount } = openPaymentScreen();
  await pressConfirm();
  unmount();
  // The link request is still answered after the unmount, but the hook then ignores the event,
  // which skips both the toast and the check.
  await respond(failure);
  expect(showToast).not.toHaveBeenCalled();
  expect(fetchOrder).not.toHaveBeenCalled();
});
